// A glasshouse on another planet.
import { mix } from '../colour';
import { disc, layers, line, shape, times } from '../svg';
import { crest, leaf, orb, type Place, peaks, sky, stars } from './parts';

/**
 * Layers a planet's landscape first and the ribs of the glasshouse over it, so the view seems to
 * lie beyond the panes. Seven ribs spread from one point above the top edge, and three arched bars
 * cross them. A pale slanted band and the plants are painted last, in front of the frame.
 */
export const dome: Place = {
  behind(k) {
    const y = k.h * 0.58;
    return layers(
      sky(k, 0.6),
      stars(k, 24, 0.25),
      orb(k, 240, k.h * 0.17, 22),
      disc(282, k.h * 0.27, 7, k.glow, 'opacity=".8"'),
      peaks(k, y, 84, 4, k.far(0.72), k.far(0.5)),
      crest(k, y + 6, 8, 4, k.far(0.42)),
      times(7, i =>
        line(`M165,${-k.h * 0.14} Q${165 + (i - 3) * 96},${k.h * 0.2} ${165 + (i - 3) * 104},${k.h}`, k.far(0.14), 4.5),
      ),
      times(3, i =>
        line(
          `M-10,${k.h * (0.16 + i * 0.2) + 26} Q165,${k.h * (0.05 + i * 0.2)} 340,${k.h * (0.16 + i * 0.2) + 26}`,
          k.far(0.14),
          3.5,
        ),
      ),
      shape(`M40,0 L96,0 L10,${k.h} L-60,${k.h}Z`, k.glow, 'opacity=".1"'),
      times(26, i => {
        // Even leaves grow from the left edge and odd ones from the right. The right-hand ranges
        // mirror the left: x becomes 330 - x and the angle 180 - a, so -85 to 10 turns into 170 to
        // 265. Change both sides together.
        const left = i % 2 === 0;
        const t = k.h * k.rnd(0.5, 0.84);
        return leaf(
          left ? k.rnd(-10, 34) : k.rnd(296, 340),
          t,
          k.rnd(48, 92),
          left ? k.rnd(-85, 10) : k.rnd(170, 265),
          i % 5 ? mix('#1f7a5c', k.ink, k.rnd(0.05, 0.6)) : k.accent,
          k.ink,
        );
      }),
    );
  },
};
