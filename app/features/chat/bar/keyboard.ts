// What a page can know of the phone's keyboard: that there is less room while it is up.

/** A finger types on the screen; a mouse comes with keys of their own. */
export const isOnScreen = () => matchMedia('(pointer: coarse)').matches;

/** Ends when the keyboard has taken its room or given it back. Where nothing moves, it doesn't wait long. */
export const keyboardMoved = () =>
  new Promise<void>(resolve => {
    visualViewport?.addEventListener('resize', () => resolve(), { once: true });
    setTimeout(resolve, 300);
  });

/** Some phones put the keyboard away and leave the field as if one still typed: ends that. */
export function blurWithKeyboard() {
  const view = window.visualViewport;
  if (!view || !isOnScreen()) return () => {};
  let { height } = view;
  const onResize = () => {
    if (view.scale === 1 && view.height - height > 100) (document.activeElement as HTMLElement | null)?.blur();
    height = view.height;
  };
  view.addEventListener('resize', onResize);
  return () => view.removeEventListener('resize', onResize);
}
