import { action, observable, when } from 'mobx';
import { isOnScreen } from '#/device';

/** Less is taken by the browser's own bars. */
const LEAST = 100;
/** The slowest phones need as long to bring it. */
const COMES_MS = 600;

/** The phone's keyboard. All that a page sees of it is the room that it takes. */
export class Keyboard {
  @observable accessor isUp = false;
  /** The room that it takes, or took last. */
  height = 0;

  /** Waits until it has come or gone, but not long: it may not be needed at all. */
  moves(isUp: boolean) {
    return when(() => this.isUp === isUp, { timeout: COMES_MS }).catch(() => {});
  }

  watch() {
    const view = window.visualViewport;
    if (!view || !isOnScreen()) return () => {};
    let { width, height } = view;
    const onResize = action(() => {
      const taken = height - view.height;
      const isTurned = width !== view.width;
      ({ width, height } = view);
      if (isTurned || view.scale !== 1 || Math.abs(taken) < LEAST) return;
      if (taken > 0) this.height = taken;
      // Some phones put it away and leave the field as if one still typed.
      else (document.activeElement as HTMLElement | null)?.blur();
      this.isUp = taken > 0;
    });
    view.addEventListener('resize', onResize);
    return () => view.removeEventListener('resize', onResize);
  }
}
