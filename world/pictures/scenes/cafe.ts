// A café terrace in the evening: an awning, a string of bulbs, a narrow street.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { houses, type Place, sky, W } from './parts';

/**
 * Sets a street between two shopfronts and paints it from far to near: sky, houses, fronts,
 * windows, awning, bulbs, ground. Most heights are fractions of k.h, so the parts keep their
 * places when the picture grows taller. The right front takes the left one's colour and mixes it
 * further towards k.ink, which tells the two sides apart.
 */
export const cafe: Place = {
  behind(k) {
    const y = k.h * 0.62;
    const front = mix(k.top, k.ink, 0.35);
    return layers(
      sky(k, 0.62),
      houses(k, y, 130, 230, k.far(0.6), k.glow, 0.22),
      shape(`M-5,${k.h} V30 L122,${k.h * 0.16} V${k.h}Z`, front) +
        shape(`M335,${k.h} V20 L226,${k.h * 0.18} V${k.h}Z`, mix(front, k.ink, 0.3)),
      shape(
        `M6,${y} V${k.h * 0.34} L54,${k.h * 0.35} V${y}Z M66,${y} V${k.h * 0.355} L108,${k.h * 0.365} V${y}Z`,
        k.fade(k.glow, k.accent),
      ),
      times(8, i =>
        shape(`M${-5 + i * 17},${k.h * 0.215 + i * 2.4} h17 l6,44 q-9,9 -18,0Z`, i % 2 ? '#fff4e2' : k.accent),
      ),
      times(6, i =>
        box(240 + (i % 2) * 44, k.h * 0.24 + Math.floor(i / 2) * 50, 22, 32, i % 3 ? mix(k.ink, k.top, 0.4) : k.glow),
      ),
      line(`M60,${k.h * 0.12} Q180,${k.h * 0.26} 340,${k.h * 0.08}`, k.ink, 1.6),
      times(9, i => {
        // The bulbs follow the wire by a sine that imitates its curve, not by sampling it, so a
        // change to one needs a change to the other. Bulb 4 sits at x 192 and about 0.176 of k.h,
        // where the wire hangs at about 0.18.
        const x = 76 + i * 29;
        const t = k.h * (0.135 + 0.053 * Math.sin(((i + 0.6) / 9) * Math.PI) - i * 0.003);
        return k.halo(x, t + 6, 24, k.glow, 0.8) + disc(x, t + 6, 4.4, k.glow);
      }),
      box(0, y, W, k.h, k.far(0.14)),
      times(6, i => line(`M-5,${y + 10 + i * 18} H335`, k.low, 1, 'opacity=".25"')),
    );
  },
};
