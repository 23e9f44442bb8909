// A garage in the heat of the day: a car with its lamps on, tools on the wall.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { orb, type Place, sky, W } from './parts';

/**
 * Paints the sunlit outdoors first, then a wall with an even-odd opening that frames it, then
 * slats across the top of the opening. Tools, floor, car and tyres follow in front. The car's
 * group is opened and closed by separate entries in the list, so its parts must stay between those
 * two.
 */
export const garage: Place = {
  behind(k) {
    const y = k.h * 0.58;
    const wall = mix(k.ink, k.top, 0.6);
    // Drawn round its own origin: x 0 is the middle and y 0 the bottom. The group scales it by
    // 1.16 and moves it to x 74, which puts its left end near -40, beyond the picture's edge.
    // Windscreen, bumper and lamps use the same local units.
    const car =
      'M-96,0 C-98,-30 -92,-40 -76,-44 L-56,-84 C-52,-92 -44,-94 -34,-94 H34 C44,-94 52,-92 56,-84 L76,-44 C92,-40 98,-30 96,0Z';
    return layers(
      sky(k, 0.5),
      orb(k, 104, k.h * 0.26, 46),
      shape(`M-5,${y} L60,${y - 44} L130,${y - 20} L214,${y - 60} L335,${y - 10} V${k.h} H-5Z`, mix(k.low, k.top, 0.3)),
      shape(`M-5,-5 H335 V${k.h + 5} H-5Z M40,${y + 10} V${k.h * 0.14} H252 V${y + 10}Z`, wall, 'fill-rule="evenodd"'),
      times(4, i => box(40, k.h * 0.14 + i * 9, 212, 7, mix(wall, k.low, 0.3))),
      times(6, i => {
        // i % 2 picks the column and Math.floor(i / 2) the row: i 3 gives x 298 at 0.28 of k.h.
        const [x, t] = [268 + (i % 2) * 30, k.h * (0.18 + Math.floor(i / 2) * 0.1)];
        return line(
          `M${x},${t} v${k.h * 0.05} m-5,7 a6,6 0 1,1 10,0 M${x - 5},${t - 8} v5 l5,4 l5,-4 v-5`,
          k.glow,
          4,
          'opacity=".8"',
        );
      }),
      box(0, y + 10, W, k.h, k.far(0.16)),
      `<g transform="translate(74,${y + 46}) scale(1.16)">`,
      shape(car, k.accent),
      shape('M-52,-48 L-38,-84 H38 L52,-48Z', mix(k.ink, k.low, 0.35)),
      shape('M10,-84 H38 L52,-48 H30Z', k.glow, 'opacity=".4"'),
      box(-44, -26, 88, 14, k.ink),
      box(-98, -4, 196, 9, mix(k.accent, k.ink, 0.5)),
      disc(-68, -22, 13, k.glow) + disc(68, -22, 13, k.glow),
      k.halo(-68, -22, 62, k.glow, 0.9) + k.halo(68, -22, 62, k.glow, 0.9),
      '</g>',
      times(
        3,
        i =>
          `<circle cx="304" cy="${y + 30 - i * 24}" r="24" fill="${k.ink}" stroke="${mix(k.ink, k.low, 0.4)}" stroke-width="3"/>`,
      ),
    );
  },
};
