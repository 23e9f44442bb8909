// A stage: folds of a curtain, two beams, smoke.
import { box, disc, layers, shape, times } from '../svg';
import { type Place, W } from './parts';

export const stage: Place = {
  behind(k) {
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.ink)),
      times(15, i =>
        shape(
          `M${i * 23 - 8},0 h12 C${i * 23 + 12},${k.h * 0.4} ${i * 23 - 8},${k.h * 0.6} ${i * 23 + 6},${k.h} h-15 C${i * 23 - 18},${k.h * 0.6} ${i * 23 + 2},${k.h * 0.3} ${i * 23 - 8},0Z`,
          k.low,
          `opacity="${k.rnd(0.22, 0.5).toFixed(2)}"`,
        ),
      ),
      shape(`M60,-10 L96,-10 L316,${k.h} L96,${k.h}Z`, k.fade(k.glow, k.glow, 0.62, 0.04)),
      shape(`M292,-10 L312,-10 L190,${k.h} L10,${k.h}Z`, k.fade(k.accent, k.accent, 0.5, 0)),
      k.halo(165, k.h * 0.36, 170, k.glow, 0.5),
      times(9, () => k.halo(k.rnd(0, W), k.rnd(k.h * 0.5, k.h * 0.8), k.rnd(40, 90), k.low, 0.3)),
      times(7, i => disc(24 + i * 47, 8, 4.4, k.glow) + k.halo(24 + i * 47, 8, 18, k.glow, 0.6)),
    );
  },
  before(k) {
    return times(5, i => k.halo(i * 84, k.h * 0.74, 84, k.low, 0.45));
  },
};
