// The night train as one sees it from far away: a row of lit windows.
import { mix } from '../../pictures/print/colour';
import type { Kit } from '../../pictures/print/kit';
import { box, moved, shape, times } from '../../pictures/print/svg';
import type { Plane } from './places';

export function engine(k: Kit): Plane {
  const body = mix(k.ink, k.low, 0.3);
  // A wagon stands on y = 0 and is 56 wide. Its last window ends at 5 + 41 + 5.4 = 51.4, and the
  // coupling of 4 fills the gap to the next, which starts 60 further on.
  const wagon = (x: number) =>
    moved(
      `translate(${x},0)`,
      `<rect x="0" y="-15" width="56" height="15" rx="2.6" fill="${body}"/>`,
      times(6, i => box(5 + i * 8.2, -11, 5.4, 5.4, k.glow)),
      box(56, -4, 4, 2, body),
    );
  const front = moved(
    'translate(240,0)',
    shape('M0,0 V-17 H15 V-11 H34 C39,-11 41,-7 41,0Z M26,-11 V-20 H31 V-11Z', body),
    box(3, -13, 7, 6, k.glow),
    k.halo(42, -5, 26, k.glow, 0.9),
    k.halo(20, -4, 130, k.glow, 0.22),
  );
  // Four wagons take up 0 to 240, where the engine joins on. After scaling, its front end lies
  // near -260 + 1.9 * 281 = 274.
  const row = moved(`translate(-260,${k.h * 0.5 + 118}) scale(1.9)`, ...[0, 1, 2, 3].map(i => wagon(i * 60)), front);
  return { depth: 0.8, life: { kind: 'drive', x: 0, y: 0 }, marks: row };
}
