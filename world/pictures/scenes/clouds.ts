// Above the clouds.
import { mix } from '../colour';
import { box, disc, layers, line, times } from '../svg';
import { orb, type Place, sky, W } from './parts';

/**
 * Lays three cloud banks over the sky and the orb, from far to near. Each bank is lower and has
 * larger puffs than the one before, and its solid base hides what lies beneath. The small birds
 * come last so that no bank covers them.
 */
export const clouds: Place = {
  behind(k) {
    // s scales the puffs and their vertical scatter, and the closing box starts 0.4 of s below y
    // to fill the gaps under them.
    const bank = (y: number, s: number, c: string, lit: string) =>
      times(9, i => {
        const x = i * 42 + k.rnd(-14, 14) - 6;
        const r = s * k.rnd(0.7, 1.2);
        const t = y + k.rnd(-s * 0.5, s * 0.4);
        // The second disc has the same radius but sits 5 right and 6 down, leaving a lit crescent
        // at the upper left.
        return disc(x, t, r, lit) + disc(x + 5, t + 6, r, c);
      }) + box(0, y + s * 0.4, W, k.h, c);
    return layers(
      sky(k, 0.6),
      orb(k, 222, k.h * 0.27, 54),
      bank(k.h * 0.44, 22, mix(k.low, k.glow, 0.2), k.glow),
      bank(k.h * 0.54, 30, mix(k.low, k.top, 0.3), mix(k.low, k.glow, 0.55)),
      bank(k.h * 0.68, 40, mix(k.top, k.low, 0.25), k.low),
      times(5, i => line(`M${50 + i * 15},${k.h * 0.16 + Math.abs(i - 2) * 8} q4,-5 7,0 q3,-5 7,0`, k.ink, 1.8)),
    );
  },
};
