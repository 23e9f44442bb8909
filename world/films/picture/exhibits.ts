// Things and hats that are shown by themselves: on a bench, on hooks, or in somebody's hand.

import { type Headwear, headwear } from '../../pictures/people/clothes/headwear';
import { held } from '../../pictures/people/held';
import { mix } from '../../pictures/print/colour';
import type { Kit } from '../../pictures/print/kit';
import { print } from '../../pictures/print/marks';
import { box, disc, layers, line, moved, shape } from '../../pictures/print/svg';
import { lamps, type Prop, props } from '../../pictures/things/props';
import { type Drama, lookOf, type Shot } from '../drama';
import type { Plane } from './places';

const [bench, rail] = [392, 176];

/** Instruments are drawn around their middle and stand on their foot; a loaf is wide. */
const lifts: { [P in Prop]?: number } = { violin: 44, cello: 44 };
const sizes: { [P in Prop]?: number } = { bread: 0.76, plant: 0.74, goggles: 0.74 };

/** Where each stands, and how large it is. */
type Spot = readonly [x: number, y: number, size: number];

/** Five things that stand close together: the large ones behind. */
const still: readonly Spot[] = [
  [70, bench, 1.2],
  [176, bench - 4, 1.2],
  [268, bench, 1.2],
  [122, bench + 34, 1.05],
  [222, bench + 34, 1.05],
];

/** A row that is longer than the picture, so that one has to go along it. */
const row = (many: number, y: number): Spot[] =>
  Array.from({ length: many }, (_, i) => [165 + (i - (many - 1) / 2) * 132, y, 1.36]);

/** Hats on both sides of somebody who wears another. */
const beside: readonly Spot[] = [
  [38, 142, 0.64],
  [98, 142, 0.64],
  [234, 142, 0.64],
  [294, 142, 0.64],
];

function spots(many: number, y: number, along: boolean): readonly Spot[] {
  if (along && many > 2) return row(many, y);
  if (many === 5) return still;
  if (many === 1) return [[165, y, 1.9]];
  return Array.from({ length: many }, (_, i) => [(330 / many) * (i + 0.5), y, 1.5]);
}

/** A hat keeps the colour that it has on somebody's head. */
function clothOf(drama: Drama, hat: string): string {
  const told = drama.episodes.flatMap(({ shots }) => shots.flatMap(({ people }) => people));
  const worn = [...drama.others.map(({ look }) => look), ...told].find(one => one.cover === hat && one.coverCloth);
  return worn?.coverCloth ?? '#24406a';
}

function thing(k: Kit, what: string, { place }: Shot, last: boolean): string {
  const marks = props[what as Prop];
  // Nothing steams over an empty cup.
  const shown = what === 'cup' && last && /empty/i.test(place) ? marks.slice(0, -1) : marks;
  const lamp = lamps[what as Prop];
  return layers(
    `<ellipse cx="0" cy="5" rx="62" ry="7" fill="${k.ink}" opacity=".4"/>`,
    moved(`translate(0,${-(lifts[what as Prop] ?? 0)})`, `<g filter="url(#${k.id}lit)">${print(k, shown)}</g>`),
    what === 'bread' && disc(26, -30, 8.4, mix(k.ink, k.top, 0.2)) + disc(27.4, -28.6, 6.6, k.low),
    lamp && shape(lamp.flame, '#fffdf0') + k.halo(lamp.at[0], lamp.at[1], lamp.reach, k.glow, 0.8),
  );
}

export function exhibits(k: Kit, drama: Drama, shot: Shot): Plane[] {
  const things = shot.things ?? [];
  const worn = shot.people.length > 0;
  if (!things.length || (shot.frame !== 'detail' && !worn)) return [];
  const wood = mix(k.ink, k.top, 0.5);
  const along = shot.move === 'right';
  const slide = along && things.length > 2 ? (things.length - 1) * 112 : 0;
  if (/hand/.test(shot.place)) {
    const look = { ...lookOf(drama, shot.line!.who), facing: 'right' as const, pose: undefined, frame: undefined };
    return [{ depth: 1, marks: moved('translate(150,330) scale(1.9)', held(k, look, things[0] as Prop, 0, 0)) }];
  }
  if (things[0]! in headwear) {
    const drop = worn ? 42 : 84;
    const hats = (worn ? beside : spots(things.length, rail + 84, along)).map(([x, y, size], i): Plane => {
      const cover = things[i] as Headwear;
      const hat = print(k, headwear[cover], { cloth: clothOf(drama, cover) });
      const hook = line(`M0,${-drop / size} v8 q0,7 7,5`, k.accent, 3);
      return {
        depth: 1,
        slide,
        marks: moved(
          `translate(${x},${y}) scale(${size})`,
          hook,
          `<g filter="url(#${k.id}lit)">${moved('translate(2,26)', hat)}</g>`,
        ),
      };
    });
    const y = (worn ? 142 - drop : rail) - 9;
    const board = box(-40, y, 410, 18, wood) + line(`M-40,${y} H370`, k.rim, 1.6, 'opacity=".7"');
    return [{ depth: 0.9, marks: board }, ...hats];
  }
  const top =
    shape(`M-40,${bench - 8} H370 V640 H-40Z`, k.fade(mix(wood, k.low, 0.3), k.ink)) +
    line(`M-40,${bench - 8} H370`, k.rim, 1.8, 'opacity=".8"');
  const shown = spots(things.length, bench, along).map(
    ([x, y, size], i): Plane => ({
      depth: y > bench ? 1.1 : 1,
      slide,
      marks: moved(
        `translate(${x},${y}) scale(${size * (sizes[things[i] as Prop] ?? 1)})`,
        thing(k, things[i]!, shot, i === things.length - 1 || things[i] !== things[i + 1]),
      ),
    }),
  );
  return [{ depth: 0.95, marks: top }, ...shown];
}
