import type { MouseEvent, PointerEvent } from 'react';

const HOLD_MS = 420;
const SLOP = 10;

/** There is one press at a time, whatever lies under the finger. */
let holding: { x: number; y: number; timer: ReturnType<typeof setTimeout> } | undefined;
let held = false;

/** What was pressed long isn't tapped as well, wherever the finger is lifted: by then a menu may lie there. */
const swallowTap = () => {
  const swallow = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  const once = { capture: true, once: true };
  addEventListener('click', swallow, once);
  addEventListener('pointerdown', () => removeEventListener('click', swallow, once), once);
};

const letGo = () => {
  clearTimeout(holding?.timer);
  holding = undefined;
};

/** Answers a long press, and a right click of a mouse: `<div {...longPress(openMenuOfIt)} />`. */
export const longPress = (run: () => void) => ({
  onPointerDown({ clientX: x, clientY: y, pointerType, isPrimary }: PointerEvent) {
    letGo();
    held = false;
    if (pointerType === 'mouse' || !isPrimary) return;
    const timer = setTimeout(() => {
      letGo();
      held = true;
      swallowTap();
      navigator.vibrate?.(10);
      run();
    }, HOLD_MS);
    holding = { x, y, timer };
  },
  onPointerMove({ clientX, clientY }: PointerEvent) {
    if (holding && Math.hypot(clientX - holding.x, clientY - holding.y) > SLOP) letGo();
  },
  onPointerUp: letGo,
  onPointerCancel: letGo,
  onContextMenu(event: MouseEvent) {
    event.preventDefault();
    // Some phones tell of a long press by themselves too.
    if (held) return;
    letGo();
    held = true;
    run();
  },
});
