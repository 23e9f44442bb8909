import { nav } from '#/nav';

/** Tells news to whoever comes back to the main screen. On any other page they are in the middle of something. */
export async function requestCommonPopUp() {
  if (nav.live.length === 1) await (await import('./CommonPopUpManager')).showNotices();
}
