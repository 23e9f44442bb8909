// A street of signs in the rain.
import { box, layers, line, shape, times } from '../svg';
import { houses, type Place, sky, W } from './parts';

export const street: Place = {
  behind(k) {
    const b = k.h * 0.72;
    const sign = (x: number, y: number, w: number, h: number, c: string) =>
      k.halo(x + w / 2, y + h / 2, h * 0.95, c, 0.55) +
      `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="3" fill="${k.ink}" stroke="${c}" stroke-width="2.4"/>` +
      times(Math.floor(h / 17), i =>
        line(`M${x + 6},${y + 11 + i * 17} h${w - 12} M${x + w / 2},${y + 7 + i * 17} v9`, c, 2.4),
      );
    return layers(
      sky(k, 0.7),
      k.halo(165, b - 60, 210, k.glow, 0.6),
      houses(k, b, 170, 300, k.far(0.42), k.glow, 0.16),
      shape(`M-5,${k.h} L-5,${k.h * 0.06} L62,${k.h * 0.12} L62,${b} L108,${k.h}Z`, k.far(0.12)),
      shape(`M335,${k.h} L335,${k.h * 0.02} L262,${k.h * 0.1} L262,${b} L222,${k.h}Z`, k.far(0.16)),
      sign(66, k.h * 0.17, 26, 94, k.accent),
      sign(232, k.h * 0.11, 28, 76, k.glow),
      sign(236, k.h * 0.36, 22, 60, k.accent),
      times(9, i =>
        box(8 + (i % 3) * 17, k.h * 0.2 + Math.floor(i / 3) * 34, 10, 20, i % 4 ? k.low : k.accent, 'opacity=".75"'),
      ),
      times(60, () => {
        const x = k.rnd(0, W);
        const y = k.rnd(0, k.h);
        return line(`M${x},${y} l-3,${k.rnd(9, 20)}`, k.rim, 0.8, 'opacity=".4"');
      }),
    );
  },
  before(k) {
    return times(26, () => {
      const x = k.rnd(0, W);
      const y = k.rnd(0, k.h);
      return line(`M${x},${y} l-6,${k.rnd(22, 44)}`, k.rim, 1.3, 'opacity=".5"');
    });
  },
};
