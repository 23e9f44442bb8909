// A museum after closing: columns, old bones, moonlight from above.
import { mix } from '../colour';
import { box, disc, layers, line, moved, shape, times } from '../svg';
import { type Place, W } from './parts';

/** The long neck, ribs and tail of something very old. */
const spine = 'M20,-70 C44,-96 62,-150 96,-164 C150,-180 214,-150 262,-84 C286,-56 310,-50 346,-54';

export const museum: Place = {
  behind(k) {
    const y = k.h * 0.66;
    const bone = mix(k.glow, k.low, 0.25);
    const column = (x: number) =>
      layers(
        box(x - 15, 0, 30, y, mix(k.low, k.top, 0.45)),
        box(x + 3, 0, 12, y, k.low, 'opacity=".7"'),
        line(`M${x - 7},0 V${y} M${x + 1},0 V${y}`, k.top, 1.6),
        box(x - 21, y - 16, 42, 16, mix(k.low, k.top, 0.3)),
      );
    return layers(
      box(0, 0, W, k.h, k.fade(k.top, k.far(0.5))),
      shape(`M96,0 H234 L214,54 H116Z`, k.glow, 'opacity=".85"') +
        line('M130,0 L140,54 M165,0 V54 M200,0 L190,54 M106,27 H224', k.top, 3),
      shape(`M116,54 H214 L300,${k.h} H30Z`, k.fade(k.glow, k.glow, 0.42, 0)),
      column(22),
      column(84),
      column(246),
      column(308),
      moved(
        `translate(34,${y}) scale(1.12)`,
        line(spine, bone, 7),
        times(13, i =>
          line(
            `M${108 + i * 10},${-164 + Math.abs(i - 3) * 4 + i * 1.6} q${-12 + i},${44 - Math.abs(i - 5) * 3} 4,${66 - Math.abs(i - 5) * 5}`,
            bone,
            3,
          ),
        ),
        line('M112,-158 L100,-86 L112,0 M226,-124 L238,-66 L228,0', bone, 6),
        shape('M26,-82 C8,-88 -8,-78 -16,-62 L-14,-54 L18,-56 C28,-60 32,-72 26,-82Z', bone) + disc(8, -72, 3.4, k.ink),
      ),
      box(0, y, W, k.h, k.fade(k.far(0.3), k.ink)),
      box(0, y, W, 2, k.rim, 'opacity=".6"'),
    );
  },
};
