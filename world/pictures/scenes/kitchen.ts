// A restaurant kitchen: tiles, hanging pans, lamps over the pass, a flame.
import { mix } from '../colour';
import { box, disc, layers, line, moved, shape, times } from '../svg';
import { type Place, W } from './parts';

/**
 * Fills the back wall with tiles, hangs the pans and lamps before it, and then covers the lower
 * part with a steel counter. The flames and their glow are painted after the counter because they
 * rise from its top edge. Faint, overlapping discs of steam are returned as a separate piece.
 */
export const kitchen: Place = {
  behind(k) {
    // Counter top, which also sets the tiling: at k.h 400 it is 240, and 240 / 22 rounds up to 11
    // rows. Odd rows shift left by 21, half the tile step, and nine tiles still pass x 330.
    const y = k.h * 0.6;
    const steel = mix(k.low, k.top, 0.45);
    // The pan hangs from 0,0, so s scales it about its hanging point and the handle's top stays
    // put.
    const pan = (x: number, s: number) =>
      moved(
        `translate(${x},${k.h * 0.12}) scale(${s})`,
        line('M0,0 V34', k.ink, 4),
        shape('M-24,32 H24 C24,62 -24,62 -24,32Z', mix(k.accent, k.ink, 0.45)),
        line('M-24,32 H24', k.glow, 2),
      );
    // The beam starts at the shade's 44 wide rim and opens to 132 at 0.64 of k.h. That is below
    // the counter's top at 0.6, so the counter has to be painted later to cut it off.
    const lamp = (x: number) =>
      layers(
        line(`M${x},0 V${k.h * 0.26}`, k.ink, 2),
        shape(
          `M${x - 22},${k.h * 0.3} C${x - 18},${k.h * 0.24} ${x + 18},${k.h * 0.24} ${x + 22},${k.h * 0.3}Z`,
          k.accent,
        ),
        shape(`M${x - 22},${k.h * 0.3} h44 l44,${k.h * 0.34} h-132Z`, k.fade(k.glow, k.glow, 0.55, 0)),
      );
    return layers(
      box(0, 0, W, k.h, k.fade(k.low, k.top)),
      times(Math.ceil(y / 22), row =>
        times(9, i =>
          box(i * 42 - (row % 2) * 21, row * 22, 40, 20, k.glow, `opacity="${k.rnd(0.08, 0.3).toFixed(2)}"`),
        ),
      ),
      box(0, k.h * 0.1, W, 6, k.ink),
      pan(30, 1),
      pan(96, 0.8),
      pan(236, 1.05),
      pan(302, 0.85),
      lamp(64),
      lamp(270),
      times(6, i =>
        box(
          18 + i * 54,
          k.h * 0.42,
          17,
          24,
          '#fff8ea',
          `transform="rotate(${k.rnd(-4, 4).toFixed(1)} ${18 + i * 54} ${k.h * 0.42})"`,
        ),
      ),
      box(0, k.h * 0.415, W, 5, k.ink),
      box(0, y, W, k.h, steel),
      box(0, y, W, 4, k.rim),
      times(5, i =>
        shape(
          `M${264 + i * 12},${y} c-9,-22 5,-30 3,-${k.rnd(40, 76)} c12,28 14,46 6,76Z`,
          i % 2 ? k.accent : k.glow,
          'opacity=".8"',
        ),
      ),
      k.halo(292, y - 20, 90, k.accent, 0.6),
    );
  },
  // Each disc is barely visible, and the steam thickens where several overlap.
  before: k => times(7, () => disc(k.rnd(0, W), k.rnd(k.h * 0.4, k.h * 0.75), k.rnd(20, 46), k.rim, 'opacity=".06"')),
};
