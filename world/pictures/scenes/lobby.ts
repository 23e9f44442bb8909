// A grand old hotel: a staircase, keys behind the desk, guests one can see through.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { type Place, W } from './parts';

/**
 * Builds the hall from the wall forwards: pillars, stairs, rail, guests, chandelier, then a floor
 * that covers what falls below y. Stairs, rail and guests are measured from y, whereas the
 * chandelier hangs by fractions of k.h. The key rack is returned apart from the rest, by the other
 * method.
 */
export const lobby: Place = {
  behind(k) {
    const y = k.h * 0.6;
    // The outline is symmetrical about x and stands on y, and s scales it from the feet. At s 1
    // the head reaches about 78 above the floor, since the curve stops short of its control points
    // at 84.
    const ghost = (x: number, s: number) =>
      shape(
        `M${x - 13 * s},${y} C${x - 16 * s},${y - 50 * s} ${x - 12 * s},${y - 58 * s} ${x - 6 * s},${y - 62 * s} C${x - 12 * s},${y - 84 * s} ${x + 12 * s},${y - 84 * s} ${x + 6 * s},${y - 62 * s} C${x + 13 * s},${y - 58 * s} ${x + 16 * s},${y - 50 * s} ${x + 13 * s},${y}Z`,
        k.fade(k.rim, k.rim, 0.75, 0),
      );
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.far(0.4))),
      times(9, i => box(i * 38, 0, 16, y, k.low, 'opacity=".14"')),
      times(8, i => box(60 + i * 13, y - (i + 1) * 17, W, 18, mix(k.low, k.top, 0.25 + (i % 2) * 0.16))),
      line(`M52,${y - 44} L170,${y - 196} H340`, k.accent, 5),
      times(9, i => line(`M${58 + i * 13},${y - 16 - i * 17} v-34`, k.accent, 2.4)),
      ghost(236, 1),
      ghost(282, 0.8),
      ghost(28, 0.95),
      line(`M165,0 V${k.h * 0.08}`, k.ink, 3),
      times(7, i =>
        layers(
          line(
            `M165,${k.h * 0.08} Q${165 + (i - 3) * 12},${k.h * 0.16} ${165 + (i - 3) * 25},${k.h * 0.12}`,
            k.accent,
            2.4,
          ),
          disc(165 + (i - 3) * 25, k.h * 0.11, 4.6, k.glow),
          k.halo(165 + (i - 3) * 25, k.h * 0.11, 26, k.glow, 0.7),
        ),
      ),
      box(0, y, W, k.h, k.far(0.08)),
    );
  },
  // Slots and keys use the same column and row sums, so a key falls in its slot: i 7 gives a slot
  // at x 21 and a key at x 28, 4 below the slot's top. Eight keys for twelve slots leave the last
  // four empty.
  before: k =>
    layers(
      box(-5, k.h * 0.24, 66, 102, mix(k.accent, k.ink, 0.72)),
      times(12, i => box(2 + (i % 3) * 19, k.h * 0.24 + 7 + Math.floor(i / 3) * 24, 15, 18, k.ink)),
      times(8, i => line(`M${9 + (i % 3) * 19},${k.h * 0.24 + 11 + Math.floor(i / 3) * 24} v7`, k.accent, 3)),
    ),
};
