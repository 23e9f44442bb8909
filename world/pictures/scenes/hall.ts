// Tall windows over a chequered floor.
import { box, layers, line, shape, times } from '../svg';
import { type Place, W } from './parts';

/**
 * Draws three arched windows on a wall, then a floor in perspective, then two fading beams that
 * start at the windows and widen downwards. f is the line where wall meets floor, and the windows
 * stop 24 above it.
 */
export const hall: Place = {
  behind(k) {
    const f = k.h * 0.6;
    const win = (x: number, w: number) =>
      shape(
        `M${x},${f - 24} V${k.h * 0.16} Q${x + w / 2},${k.h * 0.02} ${x + w},${k.h * 0.16} V${f - 24}Z`,
        k.fade(k.glow, k.low),
      ) +
      line(`M${x + w / 2},${k.h * 0.09} V${f - 24} M${x},${k.h * 0.22} h${w} M${x},${k.h * 0.36} h${w}`, k.top, 2.6);
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.far(0.34))),
      win(18, 58),
      win(116, 98),
      win(254, 58),
      times(7, r =>
        times(12, c => {
          // The power 1.6 makes rows deepen towards the viewer: the first is about 6.7 high and
          // the last about 33. The extra 1 on y2 overlaps the next row.
          const y1 = f + 150 * (r / 7) ** 1.6;
          const y2 = f + 150 * ((r + 1) / 7) ** 1.6 + 1;
          // Column lines fan out from x 165 at q 6, with a spacing of 26 at f and 108.5 at the
          // bottom. Half the squares return an empty string, leaving the wall colour to show.
          const x = (q: number, y: number) => 165 + (q - 6) * (26 + (y - f) * 0.55);
          return (r + c) % 2
            ? ''
            : shape(
                `M${x(c, y1)},${y1} L${x(c + 1, y1)},${y1} L${x(c + 1, y2)},${y2} L${x(c, y2)},${y2}Z`,
                k.low,
                'opacity=".75"',
              );
        }),
      ),
      shape(`M116,${k.h * 0.16} L214,${k.h * 0.16} L330,${k.h} L40,${k.h}Z`, k.fade(k.glow, k.glow, 0.3, 0.02)),
      shape(`M18,${k.h * 0.16} h58 L150,${k.h} H-60Z`, k.fade(k.glow, k.glow, 0.22, 0)),
    );
  },
};
