// A kitchen with an oven arch and shelves.
import { mix } from '../colour';
import { box, layers, line, shape, times } from '../svg';
import { type Place, W } from './parts';

export const bakery: Place = {
  behind(k) {
    // The loaf sits with its flat side on y and spans x - s to x + s. The curve reaches three
    // quarters of its control height, so s = 14 gives a loaf 28 wide and about 10 high.
    const loaf = (x: number, y: number, s: number) =>
      shape(
        `M${x - s},${y} C${x - s},${y - s * 0.95} ${x + s},${y - s * 0.95} ${x + s},${y}Z`,
        mix(k.low, k.glow, k.rnd(0, 0.4)),
      ) +
      line(`M${x - s * 0.4},${y - s * 0.2} l4,-${s * 0.36} M${x + s * 0.1},${y - s * 0.2} l4,-${s * 0.38}`, k.top, 1.6);
    // The oven's floor: both arches and the flames stand on this height, so they move together.
    const o = k.h * 0.6;
    // Bricks are 43 wide at steps of 46, which leaves joints of 3, and odd rows shift by half a
    // step. The inner arch is 14 narrower on each side than the dark one below it, so a rim
    // remains. Nine flames start from x = 86 to 230, inside the opening from 76 to 254. Loaves
    // share their shelf's height and so rest on its top edge.
    return layers(
      box(0, 0, W, k.h, k.fade(k.far(0.3), k.top)),
      times(14, r =>
        times(8, i => box(i * 46 - (r % 2) * 23, r * 26, 43, 23, k.top, `opacity="${k.rnd(0.1, 0.6).toFixed(2)}"`)),
      ),
      shape(`M62,${o} V${k.h * 0.32} C62,${k.h * 0.08} 268,${k.h * 0.08} 268,${k.h * 0.32} V${o}Z`, k.ink),
      shape(
        `M76,${o} V${k.h * 0.33} C76,${k.h * 0.11} 254,${k.h * 0.11} 254,${k.h * 0.33} V${o}Z`,
        k.fade(k.low, k.glow),
      ),
      times(9, i =>
        shape(
          `M${86 + i * 18},${o} c-9,-${k.rnd(26, 50)} 8,-${k.rnd(40, 60)} 5,-${k.rnd(70, 130)} c14,40 18,70 8,130Z`,
          i % 2 ? k.accent : k.glow,
          'opacity=".65"',
        ),
      ),
      k.halo(165, k.h * 0.36, 220, k.glow, 0.6),
      [0.2, 0.38, 0.56]
        .map(
          t =>
            box(-5, k.h * t, 52, 5, k.ink) +
            loaf(14, k.h * t, 14) +
            loaf(38, k.h * t, 10) +
            box(284, k.h * t, 52, 5, k.ink) +
            loaf(300, k.h * t, 11) +
            loaf(322, k.h * t, 13),
        )
        .join(''),
    );
  },
};
