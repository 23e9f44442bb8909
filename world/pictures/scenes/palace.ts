// An arcade over a far city.
import { mix } from '../colour';
import { box, layers, line, shape, times } from '../svg';
import { houses, orb, type Place, sky, stars } from './parts';

export const palace: Place = {
  behind(k) {
    const b = k.h * 0.6;
    const arch = (x: number, w: number) =>
      `M${x},${k.h * 0.66} V${k.h * 0.24} C${x},${k.h * 0.12} ${x + w * 0.3},${k.h * 0.1} ${x + w / 2},${k.h * 0.04} C${x + w * 0.7},${k.h * 0.1} ${x + w},${k.h * 0.12} ${x + w},${k.h * 0.24} V${k.h * 0.66}Z`;
    const dome = (x: number, s: number, c: string) =>
      box(x - s, b - s * 1.3, s * 2, s * 3, c) +
      shape(
        `M${x - s},${b - s * 1.2} C${x - s * 1.3},${b - s * 2.4} ${x - 2},${b - s * 2.4} ${x},${b - s * 3.3} C${x + 2},${b - s * 2.4} ${x + s * 1.3},${b - s * 2.4} ${x + s},${b - s * 1.2}Z`,
        c,
      );
    return layers(
      sky(k, 0.6),
      stars(k, 34),
      orb(k, 165, k.h * 0.3, 62),
      dome(56, 18, k.far(0.62)),
      dome(262, 22, k.far(0.62)),
      dome(300, 13, k.far(0.5)),
      dome(22, 12, k.far(0.5)),
      houses(k, b + 10, 8, 34, k.far(0.42), k.accent, 0.3),
      shape(
        `M-5,-5 H335 V${k.h + 5} H-5Z ${arch(-62, 118)} ${arch(76, 178)} ${arch(274, 118)}`,
        mix(k.top, k.ink, 0.55),
        'fill-rule="evenodd"',
      ),
      line(`${arch(-62, 118)} ${arch(76, 178)} ${arch(274, 118)}`, k.rim, 2, 'opacity=".6"'),
      box(-5, k.h * 0.66, 340, 9, mix(k.low, k.ink, 0.3)),
      times(14, i => box(6 + i * 24, k.h * 0.66 + 9, 9, 60, mix(k.low, k.ink, 0.55))),
    );
  },
  before(k) {
    return layers(
      shape(
        `M-5,-5 H64 C44,${k.h * 0.2} 30,${k.h * 0.4} 34,${k.h * 0.5} C10,${k.h * 0.56} 30,${k.h * 0.8} 20,${k.h} H-5Z`,
        mix(k.accent, k.ink, 0.62),
      ),
      line(
        `M14,0 C12,${k.h * 0.3} 4,${k.h * 0.5} 8,${k.h} M40,0 C30,${k.h * 0.24} 18,${k.h * 0.36} 20,${k.h * 0.5}`,
        k.ink,
        3,
        'opacity=".5"',
      ),
      line(`M16,${k.h * 0.5} l22,-3`, k.accent, 5),
    );
  },
};
