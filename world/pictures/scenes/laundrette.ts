// An all-night laundrette: round doors, cold lamps, a sign in the window.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { type Place, W } from './parts';

/**
 * Tiles the wall with one machine in a grid of four columns, with lamps above and the floor
 * painted over whatever hangs below 0.72 of k.h. The number given to each machine is column plus
 * row, so its variations run diagonally.
 */
export const laundrette: Place = {
  behind(k) {
    // Column step; a body is 4 narrower, and its height of 92 leaves the same gap in rows of 96.
    // Door and panel offsets are fixed numbers and do not follow it.
    const size = 84;
    const machine = (x: number, y: number, i: number) =>
      layers(
        box(x, y, size - 4, size + 8, mix(k.low, k.top, 0.5)),
        box(x, y, size - 4, 3, k.rim, 'opacity=".6"'),
        disc(x + 40, y + 50, 31, k.rim) + disc(x + 40, y + 50, 26, k.ink),
        shape(`M${x + 15},${y + 52} q12,${i % 2 ? -16 : 8} 25,0 t25,0 a25,25 0 0,1 -50,0Z`, i % 3 ? k.low : k.accent),
        shape(`M${x + 24},${y + 38} a22,22 0 0,1 18,-10 l-8,14Z`, '#ffffff', 'opacity=".5"'),
        disc(x + 12, y + 10, 3.4, i % 2 ? k.accent : k.glow) + box(x + 44, y + 7, 26, 6, k.ink),
      );
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.ink)),
      times(3, i => layers(box(14 + i * 108, 10, 86, 7, '#ffffff'), k.halo(57 + i * 108, 14, 84, k.rim, 0.7))),
      times(Math.ceil((k.h * 0.7) / 96), row => times(4, i => machine(i * size - 1, 44 + row * 96, i + row))),
      box(0, k.h * 0.72, W, k.h, k.far(0.12)),
      line(`M0,${k.h * 0.72} H330`, k.accent, 3),
    );
  },
};
