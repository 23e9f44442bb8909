// Snowy peaks and pines in mist.
import { mix } from '../colour';
import { box, disc, layers, times } from '../svg';
import { aside, orb, type Place, peaks, pine, sky, W } from './parts';

export const mountains: Place = {
  behind(k) {
    const y = k.h * 0.5;
    return layers(
      sky(k, 0.5),
      orb(k, 92, k.h * 0.2, 38),
      peaks(k, y, 130, 3, mix(k.glow, k.low, 0.35), k.far(0.62)),
      box(0, y - 34, W, 60, k.fade(k.low, k.low, 0, 1)),
      times(15, i => pine(i * 24 + k.rnd(-8, 8), y + 40, k.rnd(14, 26), k.far(0.5))),
      box(0, y + 40, W, 26, k.fade(k.far(0.5), k.low)),
      box(0, y + 64, W, k.h, k.low),
      times(10, i => pine(i * 38 + k.rnd(-8, 8), y + 100, k.rnd(24, 42), k.far(0.2))),
      box(0, y + 102, W, k.h, k.far(0.2)),
      times(50, () =>
        disc(k.rnd(0, W), k.rnd(0, k.h * 0.8), k.rnd(0.7, 2.4), '#ffffff', `opacity="${k.rnd(0.3, 0.9).toFixed(2)}"`),
      ),
    );
  },
  before(k) {
    return times(20, () =>
      disc(aside(k), k.rnd(0, k.h * 0.8), k.rnd(2, 5.5), '#ffffff', `opacity="${k.rnd(0.25, 0.7).toFixed(2)}"`),
    );
  },
};
