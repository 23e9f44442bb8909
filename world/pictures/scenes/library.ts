// Shelves to the ceiling, a ladder, a lamp.
import { mix } from '../colour';
import { box, layers, line, shape, times } from '../svg';
import { type Place, W } from './parts';

/**
 * Fills both sides with random books, sets an arched window between them, and leans a ladder over
 * the right-hand shelves. The window's outline is drawn again after its bars so that the frame
 * covers their ends. The lamp's glow comes last and tints everything near it.
 */
export const library: Place = {
  behind(k) {
    const row = (x: number, y: number, w: number, tall: number, tone: number) => {
      let out = '';
      // Looping while more than 3 remains keeps each book wider than 3, even when Math.min cuts
      // the last one to fit. So b - 0.8 stays positive and a always moves on.
      for (let a = x; a < x + w - 3; ) {
        const b = Math.min(k.rnd(4, 11), x + w - a);
        // The book's top is set from the shelf upwards, so shorter books still stand on the board.
        const t = tall * k.rnd(0.62, 0.94);
        const c = k.rnd() > 0.93 ? k.accent : mix(k.rnd() > 0.5 ? k.low : k.top, k.ink, tone + k.rnd(-0.12, 0.2));
        out +=
          box(a, y + tall - t, b - 0.8, t, c) +
          (b > 7 ? box(a + 1.5, y + tall - t * 0.8, b - 4, 2, k.glow, 'opacity=".5"') : '');
        a += b;
      }
      return out + box(x, y + tall, w, 4, k.ink);
    };
    // Serves shelves 50 apart and rungs 46 apart: k.h 400 gives 8 of each. The rungs' shift of 2.9
    // per step follows the ladder's lean, so the two belong together.
    const rows = Math.ceil(k.h / 50);
    return layers(
      box(0, 0, W, k.h, k.far(0.2)),
      times(rows, i => row(0, i * 50, 104, 46, 0.3) + row(226, i * 50, 104, 46, 0.3)),
      shape(
        `M108,${k.h} L108,${k.h * 0.2} C108,${k.h * 0.04} 222,${k.h * 0.04} 222,${k.h * 0.2} L222,${k.h}Z`,
        k.fade(k.glow, k.low),
      ),
      line(`M165,${k.h * 0.07} V${k.h} M108,${k.h * 0.26} H222 M108,${k.h * 0.42} H222`, k.ink, 3.5),
      line(`M108,${k.h} L108,${k.h * 0.2} C108,${k.h * 0.04} 222,${k.h * 0.04} 222,${k.h * 0.2} L222,${k.h}`, k.ink, 6),
      line(`M262,0 L236,${k.h} M292,0 L272,${k.h}`, k.ink, 5),
      times(rows, i => line(`M${262 - i * 2.9},${i * 46 + 20} h32`, k.ink, 4)),
      k.halo(165, k.h * 0.28, 230, k.glow, 0.45),
    );
  },
};
