// An empty opera house, seen from the stage: three rings of boxes, and a few who still come.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { type Place, W } from './parts';

export const opera: Place = {
  behind(k) {
    const plush = mix(k.low, k.top, 0.35);
    const listener = (x: number, y: number) =>
      shape(
        `M${x - 8},${y} C${x - 10},${y - 14} ${x - 6},${y - 17} ${x - 4},${y - 18} C${x - 8},${y - 30} ${x + 8},${y - 30} ${x + 4},${y - 18} C${x + 6},${y - 17} ${x + 10},${y - 14} ${x + 8},${y}Z`,
        k.rim,
        'opacity=".75"',
      );
    const ring = (row: number) => {
      const y = k.h * (0.16 + row * 0.15);
      const sag = 26 - row * 5;
      const at = (x: number) => y + sag * (1 - ((x - 165) / 175) ** 2);
      return layers(
        times(8, i => shape(`M${6 + i * 42},${at(22 + i * 42)} v-34 q13,-18 28,0 v34Z`, k.ink)),
        times(8, i => (k.rnd() > 0.62 ? listener(20 + i * 42, at(20 + i * 42)) : '')),
        shape(`M-5,${y} Q165,${y + sag * 2} 335,${y} v22 Q165,${y + 22 + sag * 2} -5,${y + 22}Z`, plush),
        line(`M-5,${y} Q165,${y + sag * 2} 335,${y}`, k.accent, 3),
        times(
          9,
          i =>
            disc(4 + i * 41, at(4 + i * 41) + 11, 3, k.glow) + k.halo(4 + i * 41, at(4 + i * 41) + 11, 17, k.glow, 0.7),
        ),
      );
    };
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.far(0.25))),
      k.halo(165, 0, 170, k.glow, 0.7),
      times(4, ring),
      times(5, row =>
        times(
          9,
          i =>
            `<rect x="${i * 40 - (row % 2) * 20}" y="${k.h * 0.72 + row * 20}" width="36" height="40" rx="12" fill="${mix(plush, k.ink, 0.3 + row * 0.12)}"/>`,
        ),
      ),
    );
  },
};
