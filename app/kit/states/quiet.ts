const PAUSE_MS = 400;

const isInView = (element: Element) => {
  const { top, bottom, left, right } = element.getBoundingClientRect();
  return element.checkVisibility() && bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
};

/** Something in view is still on its way. */
const isAwaited = () => [...document.querySelectorAll('.shimmer')].some(isInView);

/**
 * Comes true once everything in view is there, pictures too: `await quiet()` stands before whatever is fetched ahead, so
 * that nobody waits for it.
 */
export async function quiet() {
  for (let still = 0; still < 2; still = isAwaited() ? 0 : still + 1)
    await new Promise(resolve => setTimeout(resolve, PAUSE_MS));
}
