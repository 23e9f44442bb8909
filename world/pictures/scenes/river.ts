// A wide river by night, mist on the water, a lamp on the far bank.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { crest, orb, type Place, pine, sky, stars, W } from './parts';

export const river: Place = {
  behind(k) {
    const y = k.h * 0.44;
    return layers(
      sky(k, 0.45),
      stars(k, 60, 0.36),
      orb(k, 232, k.h * 0.17, 42),
      crest(k, y - 18, 12, 5, k.far(0.56)),
      times(13, i => pine(i * 27 + k.rnd(-8, 8), y, k.rnd(10, 22), k.far(0.36))),
      box(0, y, W, k.h, k.fade(mix(k.low, k.top, 0.25), k.ink)),
      times(16, i =>
        line(`M${232 - k.rnd(8, 46 - i)},${y + 8 + i * 9} h${k.rnd(20, 70)}`, k.glow, 2.4, 'opacity=".65"'),
      ),
      times(22, () => line(`M${k.rnd(-10, 300)},${y + k.rnd(10, 220)} h${k.rnd(20, 70)}`, k.rim, 1.1, 'opacity=".3"')),
      disc(54, y - 6, 3.4, k.accent) +
        k.halo(54, y - 6, 40, k.accent, 0.9) +
        line(`M50,${y + 8} h10 M46,${y + 18} h14`, k.accent, 2),
      times(
        4,
        i =>
          `<ellipse cx="${k.rnd(20, 310)}" cy="${y + 6 + i * 16}" rx="${k.rnd(70, 130)}" ry="7" fill="${k.rim}" opacity=".16"/>`,
      ),
    );
  },
  before: k =>
    times(14, i => {
      const x = i < 7 ? i * 8 - 4 : 278 + (i - 7) * 9;
      const top = k.h * k.rnd(0.62, 0.74);
      return (
        line(`M${x},${k.h} Q${x + 2},${top + 40} ${x + k.rnd(-10, 12)},${top}`, k.ink, 2.4) +
        shape(`M${x - 2},${top + 22} q-3,-22 3,-34 q6,12 2,34Z`, k.ink)
      );
    }),
};
