import type { RefCallback } from 'react';

export interface Drag {
  x: number;
  y: number;
}

interface Handlers {
  /** Whether a movement that began there drags the element; if not, it scrolls or selects as usual. */
  takes: (by: Drag, from: Drag & { target: Element }) => boolean;
  move: (by: Drag) => void;
  /** `speed` is in pixels a millisecond. Where the system took the finger over, both are 0. */
  end: (by: Drag, speed: Drag) => void;
}

/** A finger that taps may slip a little. */
const SLOP = 10;

/** Lets a finger or a mouse drag an element: `<div ref={draggable(…)}>`. */
export const draggable =
  (handlers: (element: HTMLElement) => Handlers): RefCallback<HTMLElement> =>
  element => {
    if (!element) return;
    const { takes, move, end } = handlers(element);
    const stop = new AbortController();
    const { signal } = stop;
    let from: (Drag & { target: Element }) | undefined;
    /** Where the finger has been in the last tenth of a second. */
    let trail: (Drag & { at: number })[] = [];
    let dragging = false;

    const onDown = (event: PointerEvent) => {
      const target = event.target as Element;
      if (!event.isPrimary || event.button || target.closest('input, textarea')) return;
      from = { x: event.clientX, y: event.clientY, target };
      trail = [{ x: 0, y: 0, at: event.timeStamp }];
    };
    const onMove = (event: PointerEvent) => {
      if (!from || !event.isPrimary) return;
      const by = { x: event.clientX - from.x, y: event.clientY - from.y };
      if (!dragging) {
        if (Math.hypot(by.x, by.y) < SLOP) return;
        if (!takes(by, from)) {
          from = undefined;
          return;
        }
        dragging = true;
        // The element follows from here on, so that it doesn't jump.
        from = { ...from, x: event.clientX, y: event.clientY };
        by.x = by.y = 0;
      }
      trail = [...trail.filter(({ at }) => event.timeStamp - at < 100), { ...by, at: event.timeStamp }];
      move(by);
    };
    const onUp = (event: PointerEvent) => {
      if (!event.isPrimary) return;
      from = undefined;
      if (!dragging) return;
      dragging = false;
      // What the finger lay on is not tapped.
      const swallow = (click: Event) => click.stopPropagation();
      element.addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => element.removeEventListener('click', swallow, { capture: true }));
      if (event.type === 'pointercancel') return end({ x: 0, y: 0 }, { x: 0, y: 0 });
      const [first, last] = [trail[0], trail[trail.length - 1]];
      const time = Math.max(event.timeStamp - first.at, 1);
      end(last, { x: (last.x - first.x) / time, y: (last.y - first.y) / time });
    };
    element.addEventListener('pointerdown', onDown, { signal });
    addEventListener('pointermove', onMove, { signal });
    addEventListener('pointerup', onUp, { signal });
    addEventListener('pointercancel', onUp, { signal });
    // Keeps the browser from scrolling with the same finger.
    element.addEventListener('touchmove', event => dragging && event.cancelable && event.preventDefault(), {
      signal,
      passive: false,
    });
    return () => stop.abort();
  };
