// An office at night, light through blinds.
import { mix } from '../colour';
import { box, layers, line, shape, times } from '../svg';
import { houses, orb, type Place, sky, W } from './parts';

/**
 * Both halves return SVG text, and later layers cover earlier ones, so the slats must follow the
 * houses and the dark frame must follow the slats. Heights scale with k.h while horizontal
 * positions are fixed numbers.
 */
export const blinds: Place = {
  behind(k) {
    return layers(
      sky(k, 0.6),
      orb(k, 238, k.h * 0.18, 26),
      houses(k, k.h * 0.62, 70, 190, k.far(0.36), k.accent, 0.25),
      times(Math.ceil((k.h * 0.66) / 15), i => box(0, i * 15, W, 6.6, mix(k.ink, k.top, 0.25))),
      line(`M58,0 V${k.h * 0.66} M272,0 V${k.h * 0.66}`, k.ink, 2),
      box(0, k.h * 0.66, W, k.h, k.far(0.08)),
      box(0, 0, 16, k.h, k.ink),
      box(314, 0, 16, k.h, k.ink),
      k.halo(40, k.h * 0.62, 120, k.accent, 0.55),
    );
  },
  // Bands are 11 high and 34 apart, and climb to the right: at k.h 500 the first starts at y 100
  // on the left and reaches y 30 on the right.
  before(k) {
    return times(7, i =>
      shape(
        `M-5,${k.h * 0.2 + i * 34} L335,${k.h * 0.06 + i * 34} v11 L-5,${k.h * 0.2 + i * 34 + 11}Z`,
        k.glow,
        'opacity=".09"',
      ),
    );
  },
};
