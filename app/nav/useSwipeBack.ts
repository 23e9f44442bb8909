import { type RefObject, useEffect } from 'react';
import { draggable } from './drag';
import { type Layer, nav } from './Nav';

const EDGE = 24;

/** Drags a page off the screen from its start edge, as on a phone. */
export function useSwipeBack(layer: Layer, box: RefObject<HTMLElement | null>) {
  useEffect(() => (layer.over ? undefined : swipesBack(layer)(box.current)), [layer, box]);
}

const swipesBack = (layer: Layer) =>
  draggable(page => {
    /** Towards the end side, where the page leaves. */
    const out = (x: number) => (document.dir === 'rtl' ? -x : x);
    return {
      takes: ({ x, y }, from) => {
        const { left, right } = page.getBoundingClientRect();
        const isAtEdge = (document.dir === 'rtl' ? right - from.x : from.x - left) < EDGE;
        return isAtEdge && out(x) > Math.abs(y) && nav.top === layer && nav.live.length > 1;
      },
      move: ({ x }) => nav.drag(layer, Math.max(0, out(x) / page.clientWidth)),
      end: ({ x }, speed) => {
        if (out(x) > page.clientWidth * 0.4 || out(speed.x) > 0.4) nav.back();
        if (layer.stage !== 'out') nav.drag(layer, 0);
      },
    };
  });
