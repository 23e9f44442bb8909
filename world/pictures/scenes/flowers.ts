// A flower shop at closing time.
import { mix } from '../colour';
import type { Kit } from '../light';
import { box, disc, layers, line, type Point, shape, times } from '../svg';
import { leaf, type Place, W } from './parts';

/**
 * Builds the shop from one repeated unit, a pot of leaves and blooms, which in turn is made of
 * flowers laid out by this table. Shelf pots come before the counter and counter pots after it, so
 * the latter stand in front. Two larger bunches form the separate foreground. The table holds
 * petal centres as multiples of the flower's radius.
 */
const petals: Point[] = [
  [0, -0.62],
  [0.6, -0.2],
  [0.38, 0.5],
  [-0.38, 0.5],
  [-0.6, -0.2],
];

/**
 * At r 10 the top petal is centred 6.2 above the middle with a radius of 5.2. The heart is painted
 * last because the petals overlap there.
 */
function flower(k: Kit, x: number, y: number, r: number, fill: string): string {
  return (
    petals.map(([a, b]) => disc(x + a * r, y + b * r, r * 0.52, fill)).join('') +
    disc(x, y, r * 0.34, mix(k.glow, k.accent, 0.25))
  );
}

/**
 * s spreads the leaves and blooms, but the pot keeps its size: its foot is always 32 below y,
 * which is why the shelf bunches are placed at the shelf's height minus 32.
 */
function bunch(k: Kit, x: number, y: number, s: number): string {
  // Chosen once per bunch so that its six flowers match. The 4 must equal the number of colours
  // listed.
  const fill = [k.accent, k.glow, mix(k.accent, k.glow, 0.5), k.low][Math.floor(k.rnd(0, 4))]!;
  return layers(
    times(7, i => leaf(x, y, s * k.rnd(0.8, 1.2), -150 + i * 20, mix('#2c7a52', k.ink, k.rnd(0.1, 0.5)), k.ink)),
    times(6, () => flower(k, x + k.rnd(-s * 0.7, s * 0.7), y - k.rnd(s * 0.4, s * 1.1), k.rnd(7, 12), fill)),
    shape(`M${x - 19},${y - 8} H${x + 19} L${x + 14},${y + 32} H${x - 14}Z`, mix(k.low, k.ink, 0.45)),
    line(`M${x - 18},${y} H${x + 18}`, k.rim, 1.4),
  );
}

export const flowers: Place = {
  behind(k) {
    // The counter begins at y + 34, so pots at y + 6 and y + 16 have their feet 4 and 14 below its
    // back edge.
    const y = k.h * 0.5;
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.low)),
      shape(`M84,${y} V${k.h * 0.18} Q165,${k.h * 0.03} 246,${k.h * 0.18} V${y}Z`, k.fade(k.glow, k.low)),
      line(`M165,${k.h * 0.1} V${y} M84,${k.h * 0.24} H246`, k.top, 4),
      k.halo(165, k.h * 0.26, 150, k.glow, 0.5),
      box(-5, k.h * 0.33, 78, 6, k.ink) + box(258, k.h * 0.33, 78, 6, k.ink),
      bunch(k, 24, k.h * 0.33 - 32, 34) + bunch(k, 300, k.h * 0.33 - 32, 38),
      box(0, y + 34, W, k.h, k.far(0.18)),
      [18, 66, 262, 312].map((x, i) => bunch(k, x, y + 6 + (i % 2) * 10, 44)).join(''),
      times(12, i => leaf(i * 30, 0, k.rnd(34, 62), k.rnd(60, 120), mix('#2c7a52', k.ink, k.rnd(0.2, 0.6)), k.ink)),
    );
  },
  before: k => bunch(k, 8, k.h * 0.74, 56) + bunch(k, 322, k.h * 0.78, 60),
};
