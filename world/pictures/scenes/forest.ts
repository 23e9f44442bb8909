// Old trees, shafts of light, sparks.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { aside, crest, leaf, orb, type Place, W } from './parts';

/**
 * Builds depth by painting trunks in three passes, each with fewer, thicker trees and a lower tone
 * for k.far, with undergrowth between them. The light shafts fall after the second pass, so the
 * nearest two trunks stand in front of them. Sparks close the background, and a second method
 * returns hanging branches with a few larger sparks.
 */
export const forest: Place = {
  behind(k) {
    // Trees get equal slots across W and a shift of up to 18 from the slot's middle; with n 2
    // those middles are a quarter and three quarters of the way over. s scales outline and branch
    // alike, so a thin tree gets a thin branch.
    const trunks = (n: number, wide: number, tone: number) =>
      times(n, i => {
        const x = (W / n) * (i + 0.5) + k.rnd(-18, 18);
        const s = wide * k.rnd(0.6, 1.1);
        return (
          shape(
            `M${x - s},${k.h} C${x - s * 0.5},${k.h * 0.6} ${x - s * 0.6},${k.h * 0.3} ${x - s * 0.7},-5 h${s * 1.2} C${x + s * 0.5},${k.h * 0.3} ${x + s * 0.4},${k.h * 0.6} ${x + s * 1.2},${k.h}Z`,
            k.far(tone),
          ) + line(`M${x},${k.h * k.rnd(0.1, 0.4)} q${s * 2},-20 ${s * 3.4},-${k.rnd(40, 70)}`, k.far(tone), s * 0.34)
        );
      });
    return layers(
      box(0, 0, W, k.h, k.fade(k.low, k.top)),
      orb(k, 176, k.h * 0.26, 58),
      trunks(9, 6, 0.72),
      crest(k, k.h * 0.56, 8, 5, k.far(0.6)),
      trunks(6, 11, 0.46),
      crest(k, k.h * 0.64, 10, 4, k.far(0.36)),
      times(4, i => shape(`M${120 + i * 50},-5 h20 L${20 + i * 70},${k.h * 0.8} h-60Z`, k.glow, 'opacity=".16"')),
      trunks(2, 24, 0.1),
      times(22, () => {
        const x = k.rnd(0, W);
        const y = k.rnd(k.h * 0.2, k.h * 0.8);
        return k.halo(x, y, 7, k.accent, 0.8) + disc(x, y, 1.5, k.accent);
      }),
    );
  },
  // The second branch is moved to W and flipped, so its x values count inwards from the right
  // edge. Its heights depend on i too, starting at -10 instead of 30, so the two sides are not
  // exact mirrors.
  before(k) {
    return layers(
      times(
        2,
        i =>
          `<g transform="translate(${i * W},${k.h * 0.02}) scale(${i ? -1 : 1},1)">` +
          line(`M-10,${30 - i * 40} Q50,${50 - i * 30} 104,${26 - i * 10}`, k.ink, 4) +
          times(9, j =>
            leaf(4 + j * 12, 36 - i * 34 + Math.sin(j) * 5, 34 - j, j % 2 ? 62 : -38, mix(k.ink, k.top, 0.3), k.ink),
          ) +
          '</g>',
      ),
      times(6, () => {
        const x = aside(k);
        const y = k.rnd(k.h * 0.3, k.h * 0.7);
        return k.halo(x, y, 16, k.accent, 0.9) + disc(x, y, 2.6, k.glow);
      }),
    );
  },
};
