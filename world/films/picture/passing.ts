// The land that passes behind the panes of a night train. Its strips join at their ends, so they can pass for ever.

import { peaks, pine } from '../../pictures/places/land';
import { orb, sky, stars } from '../../pictures/places/sky';
import type { Kit } from '../../pictures/print/kit';
import { W } from '../../pictures/print/kit';
import { box, layers, line, moved, times } from '../../pictures/print/svg';
import type { Plane } from './places';

/** How long a strip is before it repeats. */
export const around = W * 2;

const strip = (marks: string): string => [-around, 0, around].map(x => moved(`translate(${x},0)`, marks)).join('');

export function passing(k: Kit): Plane[] {
  const y = k.h * 0.46;
  const sleepers = times(9, () => line(`M${k.rnd(0, around)},${y + k.rnd(42, 92)} h${k.rnd(40, 120)}`, k.accent, 1.6));
  const range = peaks(k, y, 74, 4, k.far(0.6), k.far(0.42));
  const hills = peaks(k, y, 58, 5, k.far(0.6), k.far(0.42));
  return [
    { depth: 0, marks: layers(sky(k, 0.5), stars(k, 30, 0.35), orb(k, 236, k.h * 0.19, 24)) },
    { depth: 0.1, speed: 9, marks: strip(range + moved(`translate(${W},0)`, hills)) },
    {
      depth: 0.2,
      speed: 74,
      marks: strip(
        layers(
          ...times(26, i => `${pine(i * 25.4 + k.rnd(-6, 6), y + 34, k.rnd(13, 24), k.far(0.2))}|`).split('|'),
          box(-1, y + 30, around + 2, 140, k.far(0.16)),
        ),
      ),
    },
    { depth: 0.25, speed: 430, marks: strip(`<g opacity=".55">${sleepers}</g>`) },
  ];
}
