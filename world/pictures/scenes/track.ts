// A running track beside the harbour as the sun comes up.
import { mix } from '../colour';
import { box, layers, line, shape, times } from '../svg';
import { crest, orb, type Place, sky, W } from './parts';

export const track: Place = {
  behind(k) {
    const y = k.h * 0.48;
    const mast = (x: number, t: number) =>
      layers(
        line(`M${x},${y} V${t}`, k.far(0.3), 3.4),
        box(x - 14, t - 10, 28, 14, k.far(0.25)),
        times(6, i => box(x - 11 + (i % 3) * 8, t - 8 + Math.floor(i / 3) * 6, 5, 4, k.glow)),
      );
    return layers(
      sky(k, 0.5),
      orb(k, 165, y - 34, 74),
      times(4, i =>
        line(
          `M${-10 + i * 96},${k.h * 0.12 + (i % 2) * 26} h${k.rnd(50, 110)}`,
          mix(k.low, k.glow, 0.5),
          5,
          'opacity=".6"',
        ),
      ),
      crest(k, y - 10, 10, 4, k.far(0.6)),
      mast(36, k.h * 0.2) + mast(294, k.h * 0.2),
      box(0, y, W, k.h, mix('#3f6a4c', k.low, 0.35)),
      shape(`M140,${y} H190 L420,${k.h} H-90Z`, k.fade(mix(k.accent, k.low, 0.35), mix(k.accent, k.ink, 0.35))),
      times(7, i =>
        line(
          `M${140 + i * 8.33},${y} L${-90 + i * 85},${k.h}`,
          '#ffffff',
          1.8 + Math.abs(i - 3) * 0.5,
          'opacity=".75"',
        ),
      ),
      k.halo(165, y, 120, k.glow, 0.6),
    );
  },
};
