import { wantsCalm } from '#/device';

/** How fast what is left of the way shrinks, in milliseconds. */
const PACE = 75;

/**
 * Takes a list to its newest message and gets there whatever is added or removed meanwhile, which ends the browsers'
 * own smooth scrolling.
 */
export function glideOf(box: () => HTMLElement) {
  let frame = 0;
  const glide = {
    stop() {
      cancelAnimationFrame(frame);
      frame = 0;
    },
    toNewest() {
      if (wantsCalm()) box().scrollTop = 0;
      if (frame || wantsCalm()) return;
      const { scrollTop, clientHeight } = box();
      // The last two screens are enough to see where one goes.
      box().scrollTop = Math.max(scrollTop, -2 * clientHeight);
      let last = performance.now();
      const step = (now: number) => {
        const left = box().scrollTop;
        box().scrollTop = Math.min(0, Math.max(left * Math.exp((last - now) / PACE), left + 1));
        last = now;
        frame = left < -1 ? requestAnimationFrame(step) : 0;
      };
      frame = requestAnimationFrame(step);
    },
  };
  return glide;
}
