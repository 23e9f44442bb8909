import type { TouchEvent } from 'react';
import { useRef } from 'react';
import { type Layer, nav } from './Nav';

const EDGE = 24;

/** Drags a page off the screen from its start edge, as on a phone. */
export function useSwipeBack(layer: Layer) {
  const drag = useRef<{ x: number; y: number; at: number; speed: number } | undefined>(undefined);
  if (layer.over) return {};

  const along = (event: TouchEvent<HTMLElement>) => {
    const box = event.currentTarget.getBoundingClientRect();
    const { clientX, clientY: y } = event.changedTouches[0];
    const x = clientX - box.left;
    return { x: document.dir === 'rtl' ? box.width - x : x, y, width: box.width };
  };
  return {
    onTouchStart(event: TouchEvent<HTMLElement>) {
      const { x, y } = along(event);
      if (x < EDGE && nav.live.indexOf(layer) > 0 && nav.top === layer)
        drag.current = { x, y, at: event.timeStamp, speed: 0 };
    },
    onTouchMove(event: TouchEvent<HTMLElement>) {
      const start = drag.current;
      if (!start) return;
      const { x, y, width } = along(event);
      // It began as scrolling.
      if (!layer.dragged && Math.abs(y - start.y) > x - start.x) {
        drag.current = undefined;
        return;
      }
      const moved = Math.max(0, (x - start.x) / width);
      start.speed = (moved - layer.dragged) / Math.max(1, event.timeStamp - start.at);
      start.at = event.timeStamp;
      nav.drag(layer, moved);
    },
    onTouchEnd() {
      const start = drag.current;
      drag.current = undefined;
      if (!start || !layer.dragged) return;
      if (layer.dragged > 0.4 || start.speed > 0.001) nav.back();
      if (layer.stage !== 'out') nav.drag(layer, 0);
    },
    onTouchCancel() {
      drag.current = undefined;
      nav.drag(layer, 0);
    },
  };
}
