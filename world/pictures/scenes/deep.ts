// Deep water behind a round window.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { aside, type Place, W } from './parts';

/**
 * Paints the water, light shafts, whale shape, jellyfish and specks across the whole picture, then
 * lays a wall with a round hole over them. That order is what confines the sea to the window. The
 * rim and its discs follow, centred on the same point as the hole, and the bubbles are returned
 * separately by the other method.
 */
export const deep: Place = {
  behind(k) {
    // Shared centre height of hole, rim and discs, with x 165. The hole's arc ends .1 beside its
    // start because SVG omits an arc whose two end points coincide.
    const y = k.h * 0.34;
    // 0.524 is about a twelfth of a turn in radians, so twelve calls close the circle. Radius 154
    // is the middle of the rim's stroke, which is 27 wide.
    const bolt = (i: number) => disc(165 + Math.cos(i * 0.524) * 154, y + Math.sin(i * 0.524) * 154, 5, k.low);
    return layers(
      box(0, 0, W, k.h, k.fade(k.low, k.ink)),
      times(4, i => shape(`M${50 + i * 64},-5 h26 L${60 + i * 90},${k.h * 0.7} h-70Z`, k.glow, 'opacity=".16"')),
      shape(
        `M34,${y - 50} C70,${y - 92} 150,${y - 84} 186,${y - 56} C206,${y - 46} 222,${y - 52} 240,${y - 74} C240,${y - 58} 250,${y - 50} 266,${y - 46} C246,${y - 36} 226,${y - 30} 200,${y - 38} C150,${y - 18} 74,${y - 20} 34,${y - 50}Z`,
        k.far(0.3),
      ),
      times(5, i => {
        // x, t and s are drawn once and reused, which keeps halo, bell and threads together. s is
        // half the bell's width: at s 10 the bell is 20 wide, with outer threads 20 long and a
        // middle one of 25.
        const x = k.rnd(40, 290);
        const t = y + k.rnd(-110, 70);
        const s = k.rnd(6, 14);
        return (
          k.halo(x, t, s * 2.6, k.accent, 0.6) +
          shape(
            `M${x - s},${t} C${x - s},${t - s * 1.5} ${x + s},${t - s * 1.5} ${x + s},${t}Z`,
            k.accent,
            'opacity=".85"',
          ) +
          line(
            `M${x - s * 0.5},${t} q3,${s} 0,${s * 2} M${x},${t} q-3,${s} 0,${s * 2.5} M${x + s * 0.5},${t} q3,${s} 0,${s * 2}`,
            k.accent,
            1,
            i % 2 ? '' : 'opacity=".7"',
          )
        );
      }),
      times(26, () => disc(k.rnd(20, 310), k.rnd(0, k.h * 0.62), k.rnd(0.8, 3), k.rim, 'opacity=".5"')),
      shape(
        `M-5,-5 H335 V${k.h + 5} H-5Z M165,${y - 140} a140,140 0 1,0 .1,0Z`,
        mix(k.ink, k.top, 0.4),
        'fill-rule="evenodd"',
      ),
      `<circle cx="165" cy="${y}" r="154" fill="none" stroke="${mix(k.top, k.ink, 0.1)}" stroke-width="27"/><circle cx="165" cy="${y}" r="140" fill="none" stroke="${k.rim}" stroke-width="2.5" opacity=".8"/>`,
      times(12, bolt),
    );
  },
  before(k) {
    return times(8, () => {
      const x = aside(k);
      const y = k.rnd(k.h * 0.1, k.h * 0.75);
      // The white glint is placed by fractions of r, up and to the left, so it stays inside the
      // bubble at any size.
      const r = k.rnd(3, 8);
      return (
        `<circle cx="${x}" cy="${y}" r="${r}" fill="${k.rim}" fill-opacity=".12" stroke="${k.rim}" stroke-width="1" opacity=".7"/>` +
        disc(x - r * 0.3, y - r * 0.35, r * 0.22, '#ffffff')
      );
    });
  },
};
