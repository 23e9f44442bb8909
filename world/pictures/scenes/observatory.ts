// The slit of an observatory, a telescope, a sky of circles.
import { box, disc, layers, line, shape, times } from '../svg';
import { type Place, stars, W } from './parts';

export const observatory: Place = {
  behind(k) {
    const c = k.h * 0.3;
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.low)),
      stars(k, 120, 0.75),
      times(
        7,
        i =>
          `<circle cx="165" cy="${c}" r="${44 + i * 27}" fill="none" stroke="${k.glow}" stroke-width="${i % 3 ? 0.7 : 1.6}" stroke-dasharray="${k.rnd(40, 140).toFixed(0)} ${k.rnd(6, 50).toFixed(0)}" opacity=".6"/>`,
      ),
      k.halo(165, c, 150, k.glow, 0.35),
      disc(244, c - 76, 9, k.accent),
      disc(60, c + 40, 6, k.glow),
      disc(92, c - 92, 4, k.accent),
      shape(
        `M-5,-5 H52 C26,${k.h * 0.3} 30,${k.h * 0.6} 46,${k.h} H-5Z M335,-5 H278 C304,${k.h * 0.3} 300,${k.h * 0.6} 284,${k.h} H335Z`,
        k.far(0.07),
      ),
      line(
        `M52,-5 C26,${k.h * 0.3} 30,${k.h * 0.6} 46,${k.h} M278,-5 C304,${k.h * 0.3} 300,${k.h * 0.6} 284,${k.h}`,
        k.rim,
        2.2,
        'opacity=".6"',
      ),
    );
  },
};
