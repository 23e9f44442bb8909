// A night train: the land goes by behind the pane.
import { mix } from '../colour';
import { box, layers, line, shape, times } from '../svg';
import { crest, orb, type Place, peaks, pine, sky, stars, W } from './parts';

export const train: Place = {
  behind(k) {
    const y = k.h * 0.46;
    return layers(
      sky(k, 0.5),
      stars(k, 30, 0.35),
      orb(k, 236, k.h * 0.19, 24),
      peaks(k, y, 74, 4, k.far(0.6), k.far(0.42)),
      crest(k, y + 8, 6, 4, k.far(0.34)),
      times(14, i => pine(i * 25 + k.rnd(-6, 6), y + 34, k.rnd(13, 24), k.far(0.16))),
      box(0, y + 34, W, 80, k.far(0.16)),
      times(5, () => line(`M${k.rnd(0, 240)},${y + k.rnd(34, 62)} h${k.rnd(30, 90)}`, k.accent, 1.6, 'opacity=".7"')),
      shape(
        `M-5,-5 H335 V${k.h + 5} H-5Z M26,${k.h * 0.06 + 22} V${k.h * 0.6} H304 V${k.h * 0.06 + 22} Q304,${k.h * 0.06} 282,${k.h * 0.06} H48 Q26,${k.h * 0.06} 26,${k.h * 0.06 + 22}Z`,
        mix(k.ink, k.top, 0.45),
        'fill-rule="evenodd"',
      ),
      `<rect x="26" y="${k.h * 0.06}" width="278" height="${k.h * 0.54}" rx="22" fill="none" stroke="${mix(k.accent, k.ink, 0.35)}" stroke-width="3"/>`,
      shape(`M60,${k.h * 0.06} h46 L40,${k.h * 0.6} h-14 v-60Z`, k.rim, 'opacity=".1"'),
      k.halo(20, k.h * 0.5, 130, k.glow, 0.75),
      shape(`M8,${k.h * 0.5} l8,-26 h18 l8,26Z`, k.glow),
      box(22, k.h * 0.5, 6, 22, k.accent),
      box(-5, k.h * 0.64, 340, k.h, k.far(0.1)),
      line(`M0,${k.h * 0.64} H330`, mix(k.accent, k.ink, 0.35), 3),
    );
  },
};
