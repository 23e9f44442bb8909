// A crooked bookshop: a rainy window, leaning piles, hanging bulbs.
import { mix } from '../colour';
import type { Kit } from '../light';
import { box, layers, line, moved, shape, times } from '../svg';
import { houses, type Place, W } from './parts';

/**
 * Paints the view outside first, then a wall whose even-odd path leaves a rectangular hole, so the
 * houses and rain show through the window. Glazing bars, shelf books, bulbs and floor go on top of
 * that wall. The pile helper serves both halves of the scene, and these colours feed the piles as
 * well as the shelves, mixed towards k.top each time.
 */
const bindings = ['#7c2b2f', '#24566a', '#b98a3c', '#3c3a63', '#4a6a48', '#c9b28a'];

/**
 * Builds n books upwards from y. Book i has its top at y - (i + 1) * 13 and is 12 high, so with y
 * 100 the first spans 87 to 99 and the second 74 to 86. The tilt turns about the base point, so
 * higher books swing further sideways for the same angle.
 */
function pile(k: Kit, x: number, y: number, n: number): string {
  return times(n, i => {
    const w = k.rnd(46, 74);
    // The 6 must match the number of bindings, here and in the shelves, because the ! hides an
    // index past the end.
    const fill = mix(bindings[Math.floor(k.rnd(0, 6))]!, k.top, 0.25);
    return moved(
      `rotate(${k.rnd(-2.5, 2.5).toFixed(1)} ${x} ${y})`,
      box(x - w / 2 + k.rnd(-5, 5), y - (i + 1) * 13, w, 12, fill),
      box(x - w / 2 + 8, y - (i + 1) * 13 + 3, 4, 6, k.glow, 'opacity=".6"'),
    );
  });
}

export const bookshop: Place = {
  behind(k) {
    const y = k.h * 0.54;
    const wood = mix(k.ink, k.top, 0.45);
    // t is the length of the cord; the bulb's centre hangs 8 below it, so its top edge touches the
    // cord's end.
    const bulb = (x: number, t: number) =>
      layers(
        line(`M${x},0 V${t}`, k.ink, 2),
        k.halo(x, t + 8, 70, k.glow, 0.85),
        `<circle cx="${x}" cy="${t + 8}" r="8" fill="${k.glow}"/>`,
      );
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.low)),
      houses(k, y, 80, 180, k.far(0.5), k.glow, 0.25),
      times(40, () => line(`M${k.rnd(60, 280)},${k.rnd(0, y)} l-4,${k.rnd(10, 22)}`, k.rim, 1, 'opacity=".5"')),
      shape(`M-5,-5 H335 V${k.h + 5} H-5Z M74,${y} V60 H256 V${y}Z`, wood, 'fill-rule="evenodd"'),
      line(`M134,60 V${y} M196,60 V${y} M74,${60 + (y - 60) * 0.34} H256`, wood, 5),
      times(6, row =>
        times(10, i =>
          box(
            (i < 5 ? 2 : 264) + (i % 5) * 13,
            row * 42 + 8 + k.rnd(0, 6),
            11,
            32,
            mix(bindings[Math.floor(k.rnd(0, 6))]!, k.top, 0.35),
          ),
        ),
      ),
      times(6, row => box(-5, row * 42 + 42, 74, 5, k.ink) + box(261, row * 42 + 42, 74, 5, k.ink)),
      bulb(104, k.h * 0.1),
      bulb(232, k.h * 0.07),
      box(0, y, W, k.h, k.far(0.1)),
      pile(k, 40, y + 10, 8) + pile(k, 292, y + 14, 11) + pile(k, 100, y + 16, 4),
    );
  },
  before: k => pile(k, 12, k.h * 0.84, 9) + pile(k, 320, k.h * 0.84, 6),
};
