// A small radio studio high above a harbour at night.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { houses, type Place, stars, W } from './parts';

export const radio: Place = {
  behind(k) {
    const y = k.h * 0.52;
    const wall = mix(k.ink, k.top, 0.5);
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.low)),
      stars(k, 30, 0.3),
      houses(k, y + 10, 30, 100, k.far(0.3), k.glow, 0.3),
      box(0, y - 6, W, 40, mix(k.low, k.top, 0.4)),
      times(16, () => line(`M${k.rnd(0, 300)},${y + k.rnd(0, 26)} h${k.rnd(6, 26)}`, k.glow, 1.6, 'opacity=".7"')),
      shape(
        `M-5,-5 H335 V${k.h + 5} H-5Z M22,${k.h * 0.2} V${y + 24} H308 V${k.h * 0.2}Z`,
        wall,
        'fill-rule="evenodd"',
      ),
      line(`M117,${k.h * 0.2} V${y + 24} M213,${k.h * 0.2} V${y + 24}`, wall, 6),
      times(11, i =>
        shape(
          `M${i * 30},0 l15,${k.h * 0.07} l15,-${k.h * 0.07}Z M${i * 30},${k.h * 0.07} h30 l-15,${k.h * 0.06}Z`,
          k.ink,
          'opacity=".5"',
        ),
      ),
      k.halo(262, k.h * 0.14, 84, k.accent, 0.9),
      `<rect x="216" y="${k.h * 0.11}" width="92" height="30" rx="6" fill="${k.accent}"/>`,
      `<text x="262" y="${k.h * 0.11 + 21}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="16" fill="#ffffff">ON AIR</text>`,
      box(0, y + 40, W, k.h, k.far(0.1)),
      times(24, i => disc(14 + (i % 12) * 27, y + 56 + Math.floor(i / 12) * 22, 3.4, i % 5 ? k.low : k.accent)),
    );
  },
  before: k =>
    layers(
      line(`M-10,${k.h * 0.26} L34,${k.h * 0.38} L62,${k.h * 0.5}`, k.ink, 7),
      `<rect x="46" y="${k.h * 0.48}" width="34" height="54" rx="16" fill="${mix(k.ink, k.low, 0.35)}" transform="rotate(-20 62 ${k.h * 0.5})"/>`,
    ),
};
