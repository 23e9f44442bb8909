// Everything that is on stage in a shot, from the back to the front.

import { layersOf } from '../../pictures/frames/moments';
import { chance } from '../../pictures/print/colour';
import { lit } from '../../pictures/print/filters';
import { kit } from '../../pictures/print/kit';
import type { Direction } from '../direct';
import { type Drama, type Shot, seedOf } from '../drama';
import { spare } from './camera';
import { exhibits } from './exhibits';
import { areaOf, type Heard, high, type Piece } from './piece';
import type { Plane } from './places';
import { momentOf, players } from './players';
import { setOf } from './sets';
import { paint, scale } from './sheet';
import { engine } from './train';

export async function stageOf(drama: Drama, shot: Shot, direction: Direction, heard: Heard): Promise<Piece[]> {
  const { frame, to, over } = direction;
  // One resolution serves all painted planes and the players. The closeness of the framing counts
  // in full, that of the move's end only by its root: a `to.near` of 4 doubles it.
  const fine = scale * spare * frame.near * Math.sqrt(to.near);
  const k = kit(shot.light, high, chance(seedOf(shot.scene + shot.light)), 'b');
  const planes = setOf(k, shot);
  if (shot.scene === 'mountains' && !shot.people.length) planes.push(engine(k));
  const { actors } = layersOf(momentOf(drama, shot, over));
  const last = actors.at(-1);
  // The halo goes behind the last actor only. It is pushed after the set and before the exhibits,
  // so it lies over the one and under the other.
  if (last) planes.push({ depth: 0.7, marks: k.halo(last.x, last.y + 20, 190, k.low, 0.35) });
  planes.push(...exhibits(k, drama, shot));
  // Joined only once all planes are drawn, so that whatever definitions drawing them added to the
  // kit are included.
  const defs = k.defs.join('') + lit(k);
  const built = await Promise.all(
    planes.map(async ({ marks, ...more }: Plane): Promise<Piece & { front?: true }> => {
      return { ...more, fine, sheets: [await paint(marks, defs, areaOf(more), fine)] };
    }),
  );
  const people = await players(drama, shot, direction, heard, fine);
  // The order of this list is the order from back to front. Planes marked `front` move behind the
  // people in it, and both groups keep their own order.
  return [...built.filter(({ front }) => !front), ...people, ...built.filter(({ front }) => front)];
}
