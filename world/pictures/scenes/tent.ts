// A fortune teller's booth: striped cloth, a lantern, the sea through a gap.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { orb, type Place, stars, W } from './parts';

export const tent: Place = {
  behind(k) {
    const y = k.h * 0.62;
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.low)),
      stars(k, 50, 0.5),
      orb(k, 196, k.h * 0.24, 30),
      box(0, k.h * 0.46, W, k.h, mix(k.low, k.top, 0.4)),
      times(9, i =>
        line(`M${130 + k.rnd(0, 80)},${k.h * 0.47 + i * 8} h${k.rnd(16, 50)}`, k.glow, 1.8, 'opacity=".7"'),
      ),
      times(7, i =>
        shape(
          `M165,-60 C${140 - i * 6},${k.h * 0.2} ${110 - i * 26},${k.h * 0.4} ${104 - i * 30},${k.h} H${134 - i * 30} C${136 - i * 26},${k.h * 0.4} ${146 - i * 6},${k.h * 0.2} 165,-60Z`,
          i % 2 ? k.accent : mix(k.ink, k.top, 0.6),
        ),
      ),
      times(7, i =>
        shape(
          `M165,-60 C${190 + i * 6},${k.h * 0.2} ${220 + i * 26},${k.h * 0.4} ${226 + i * 30},${k.h} H${196 + i * 30} C${194 + i * 26},${k.h * 0.4} ${184 + i * 6},${k.h * 0.2} 165,-60Z`,
          i % 2 ? mix(k.accent, k.ink, 0.25) : mix(k.ink, k.top, 0.4),
        ),
      ),
      line(`M62,0 V${k.h * 0.2}`, k.ink, 2),
      k.halo(62, k.h * 0.24, 110, k.glow, 0.9),
      shape(`M46,${k.h * 0.2} H78 L72,${k.h * 0.28} H52Z`, k.glow) + box(44, k.h * 0.192, 36, 5, k.ink),
      box(0, y, W, k.h, k.far(0.1)),
    );
  },
  before: k =>
    layers(
      k.halo(282, k.h * 0.6, 80, k.rim, 0.6),
      `<circle cx="282" cy="${k.h * 0.6}" r="36" fill="${k.rim}" fill-opacity=".3" stroke="${k.rim}" stroke-width="2"/>`,
      shape(`M248,${k.h * 0.6} a34,34 0 0,0 68,0Z`, k.low, 'opacity=".6"'),
      shape(`M270,${k.h * 0.625} q12,-12 24,0 l9,-7 v14 l-9,-7 q-12,12 -24,0Z`, k.accent),
      disc(272, k.h * 0.57, 4, '#ffffff', 'opacity=".8"'),
    ),
};
