// A cave full of gold, and its owner, one eye open.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { crest, type Place, W } from './parts';

/**
 * Draws a creature's head in enlarged local units, then heaps gold over it. This outline is
 * painted first, with mouth, teeth, scales and eye on top. The two crests and the coins come after
 * the group is closed, so they hide its lower part.
 */
const snout =
  'M350,20 C300,-6 250,0 214,26 L232,-14 L196,22 C160,30 120,52 92,86 C66,96 36,110 20,130 C10,146 18,160 40,160 C90,166 150,170 200,196 C250,220 310,220 350,200Z';

export const hoard: Place = {
  behind(k) {
    const y = k.h * 0.5;
    // Coordinates up to the closing tag are moved 36 right and scaled by 1.3: the eye's halo at x
    // 168 lands near 254, and the neck at 350 runs to 491, off the page. The dark lid is painted
    // after the eye and covers its upper rim.
    const scales = mix(k.ink, k.low, 0.34);
    return layers(
      box(0, 0, W, k.h, k.fade(k.ink, k.top)),
      k.halo(120, y, 240, k.glow, 0.6),
      `<g transform="translate(36,${k.h * 0.03}) scale(1.3)">`,
      shape(snout, scales),
      line('M30,148 C90,140 150,150 206,176', k.ink, 4),
      times(9, i => shape(`M${60 + i * 17},${147 + i * 2.4} l5,15 l7,-13Z`, k.glow)),
      times(40, () => line(`M${k.rnd(190, 330)},${k.rnd(40, 170)} q7,8 14,0`, k.low, 1.6, 'opacity=".5"')),
      disc(38, 124, 4, k.ink),
      k.halo(168, 84, 74, k.accent, 0.9),
      shape('M140,92 C152,66 184,60 202,76 C190,98 160,106 140,92Z', k.accent) +
        shape('M170,68 C177,78 177,90 169,98 C163,88 163,78 170,68Z', k.ink),
      shape('M132,88 C148,56 186,48 210,70 C188,62 158,66 132,88Z', k.ink),
      '</g>',
      crest(k, y + 40, 22, 3, mix(k.glow, k.low, 0.6)),
      crest(k, y + 84, 22, 3, mix(k.low, k.ink, 0.3)),
      times(90, () => {
        // Coins scatter from 30 to 190 below y. The call without arguments is compared with 0.4,
        // so it counts on a value between 0 and 1.
        const t = y + k.rnd(30, 190);
        return `<ellipse cx="${k.rnd(0, W)}" cy="${t}" rx="7" ry="${k.rnd(2.6, 5)}" fill="${k.rnd() > 0.4 ? k.glow : mix(k.glow, k.low, 0.6)}" stroke="${k.top}" stroke-width=".8"/>`;
      }),
    );
  },
};
