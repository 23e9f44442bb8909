// Dunes under a large sun.
import { mix } from '../colour';
import { layers, line, shape, times } from '../svg';
import { crest, orb, type Place, sky } from './parts';

/**
 * Puts the sun down before the ridges, so that they can cut across its lower part. A local helper
 * builds each large dune from a lit body and a shaded face. The small dark figures stand between
 * the two dunes in paint order, and the nearer dune is the same drawing flipped left to right.
 */
export const dunes: Place = {
  behind(k) {
    const y = k.h * 0.5;
    // The crest is at x 176, 34 above t, while from and to set how far below t the left and right
    // edges lie. With t 230, from 26 and to 30 the outline runs 256, 196, 260. The shaded face
    // repeats the body's right-hand curve, so an edit to one must be made in both.
    const dune = (t: number, from: number, to: number, lit: number, dark: number) =>
      shape(
        `M-5,${k.h} L-5,${t + from} C70,${t + from - 20} 120,${t - 30} 176,${t - 34} C230,${t - 10} 290,${t + to} 340,${t + to} L340,${k.h}Z`,
        mix(k.low, k.top, lit),
      ) +
      shape(
        `M176,${t - 34} C230,${t - 10} 290,${t + to} 340,${t + to} L340,${k.h} L210,${k.h} C190,${t + 90} 236,${t + 46} 176,${t - 34}Z`,
        mix(k.top, k.ink, dark),
      );
    return layers(
      sky(k, 0.55),
      orb(k, 165, k.h * 0.33, 92),
      times(3, i => line(`M${30 + i * 90},${k.h * 0.2 + i * 26} h${70 - i * 12}`, k.low, 3, 'opacity=".7"')),
      crest(k, y, 8, 4, mix(k.low, k.top, 0.25)),
      dune(y + 30, 26, 30, 0.4, 0.05),
      times(4, i => {
        // Each figure stands 17 further right and 3.4 higher than the last.
        const x = 34 + i * 17;
        const t = y + 16 - i * 3.4;
        return shape(
          `M${x},${t + 8} l1,-6 l-2,-3 l3,-5 l3,3 l3,-2 l3,4 l2,-5 l2,1 l-2,7 l-2,1 l0,5 l-1,0 l-1,-4 l-5,0 l-1,4Z`,
          k.ink,
        );
      }),
      `<g transform="translate(330,0) scale(-1,1)">${dune(y + 92, 30, 20, 0.62, 0.4)}</g>`,
    );
  },
  // Wind streaks rise 7 units at the control point, so the visible bow is about half that.
  before(k) {
    return times(12, () =>
      line(
        `M${k.rnd(-20, 260)},${k.h * k.rnd(0.5, 0.8)} q${k.rnd(20, 50)},-7 ${k.rnd(60, 110)},0`,
        k.glow,
        1.1,
        'opacity=".45"',
      ),
    );
  },
};
