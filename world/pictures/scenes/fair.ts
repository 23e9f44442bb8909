// A fair on the common after dark: a great wheel, a roundabout, strings of lamps.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { crest, type Place, sky, stars, W } from './parts';

/**
 * Places a wheel and a roundabout against a night sky, both measured from the ground line y or the
 * hub height c. The halo and the legs go under the rim, and the cabins go over it. The ground box
 * is painted last to cover anything that reaches below it. The string of lamps is a separate
 * piece, independent of those two heights.
 */
export const fair: Place = {
  behind(k) {
    const y = k.h * 0.58;
    const c = k.h * 0.27;
    // Twelve steps of 0.524 radians go once round the hub. SVG's y grows downwards, so i 0 is at
    // the right and i 3 at the bottom. as const keeps the result a pair, which lets both numbers
    // be unpacked without a check for undefined.
    const spoke = (i: number, r: number) => [232 + Math.cos(i * 0.524) * r, c + Math.sin(i * 0.524) * r] as const;
    return layers(
      sky(k, 0.6),
      stars(k, 40),
      k.halo(232, c, 150, k.glow, 0.5),
      line(`M232,${c} L196,${y} M232,${c} L268,${y}`, k.far(0.2), 6),
      `<circle cx="232" cy="${c}" r="84" fill="none" stroke="${k.accent}" stroke-width="4"/><circle cx="232" cy="${c}" r="74" fill="none" stroke="${k.far(0.3)}" stroke-width="2.4"/>`,
      times(12, i => {
        // Only the hanging point turns with the wheel; the cabin is drawn straight down from it,
        // so it stays upright at any angle.
        const [a, b] = spoke(i, 84);
        return layers(
          line(`M232,${c} L${a},${b}`, k.far(0.3), 2),
          shape(`M${a - 9},${b} h18 l-3,13 h-12Z`, i % 2 ? k.low : k.glow),
          disc(a, b, 3, k.glow),
        );
      }),
      crest(k, y - 6, 8, 4, k.far(0.34)),
      shape(`M-14,${y - 62} L54,${y - 106} L122,${y - 62}Z`, k.accent) +
        times(4, i => shape(`M54,${y - 106} L${-6 + i * 34},${y - 62} h16Z`, '#fff4e2')),
      box(-14, y - 62, 136, 9, mix(k.accent, k.ink, 0.4)) + times(9, i => disc(-8 + i * 16, y - 57, 3.4, k.glow)),
      k.halo(54, y - 30, 90, k.glow, 0.8) + times(5, i => line(`M${4 + i * 26},${y - 52} V${y}`, k.glow, 2.6)),
      box(-14, y, 136, 12, k.ink),
      box(0, y + 10, W, k.h, k.far(0.12)),
    );
  },
  // The lamps ride a wave 7 high either way. Disc and halo repeat the same position, so they must
  // be changed together.
  before: k =>
    times(
      12,
      i =>
        disc(14 + i * 28, k.h * 0.045 + Math.sin(i * 0.9) * 7, 4.4, i % 2 ? k.glow : k.accent) +
        k.halo(14 + i * 28, k.h * 0.045 + Math.sin(i * 0.9) * 7, 20, k.glow, 0.6),
    ),
};
