// What is built for a shot: the side of a place that one sees from there.

import { eye } from '../../pictures/places/perspective';
import { corridor } from '../../pictures/places/stories/four-minutes-a-night/corridor';
import { hall } from '../../pictures/places/stories/temporarily-removed/hall';
import { mix } from '../../pictures/print/colour';
import type { Kit } from '../../pictures/print/kit';
import { box, layers, line, moved, shape, times } from '../../pictures/print/svg';
import type { Shot } from '../drama';
import { type Plane, planesOf } from './places';

/** The corridor, and lamps outside that pass its panes one after the other. */
function aisle(k: Kit): Plane[] {
  const { side } = eye(176, 250);
  const panes = [
    [0.62, 1.16],
    [1.28, 1.86],
    [2.04, 2.86],
    [3.06, 4.1],
  ] as const;
  const lights = panes.map(
    ([near, far], i): Plane => ({
      depth: 0.45,
      life: { kind: 'pass', x: i * 0.07, y: 0 },
      marks: side(k.glow, -190, [-240, 130], [near, far], 'opacity=".42"'),
    }),
  );
  return [{ depth: 0.45, marks: corridor.behind(k) }, ...lights];
}

/** A wall of wood. */
function panels(k: Kit): Plane[] {
  const wood = mix(k.top, k.low, 0.24);
  const seams = times(7, i => line(`M${-14 + i * 60},-30 V640`, mix(wood, k.ink, 0.45), 2.4));
  const light = k.halo(250, 60, 300, k.glow, 0.5);
  return [{ depth: 0.6, marks: layers(box(-30, -30, 390, 660, k.fade(wood, mix(k.top, k.ink, 0.5))), seams, light) }];
}

/** The wall at the end of the museum. Light comes through a seam that no wall should have. */
function wall(k: Kit, locks: boolean): Plane[] {
  const stone = mix(k.top, k.low, 0.35);
  const seam = line('M232,470 V150 H330', k.glow, 2.2);
  return [
    {
      depth: 0.7,
      marks: layers(
        box(-30, -30, 390, 660, k.fade(stone, mix(k.top, k.ink, 0.35))),
        shape('M-30,-30 H120 L20,640 H-30Z', k.fade(k.glow, k.glow, 0.2, 0)),
        box(-30, 470, 390, 14, mix(stone, k.ink, 0.35)),
        box(-30, 484, 390, 150, mix(k.top, k.ink, 0.6)),
        line('M232,470 V150 H330', mix(stone, k.ink, 0.4), 3),
      ),
    },
    {
      depth: 0.7,
      life: { kind: locks ? 'out' : 'glow', x: 0, y: 0 },
      marks: seam + k.halo(236, 310, 120, k.glow, 0.4),
    },
  ];
}

/** A table in the dining car, between us and those who sit at it. */
function table(k: Kit, left: boolean): Plane {
  const x = left ? 44 : 286;
  const cloth = mix(k.glow, k.low, 0.35);
  return {
    depth: 1.25,
    front: true,
    marks: layers(
      shape('M-60,520 H400 V660 H-60Z', k.fade(mix(cloth, k.top, 0.25), mix(k.top, k.ink, 0.3))),
      line('M-60,520 H400', k.rim, 2),
      k.halo(x, 452, 96, k.glow, 0.7),
      moved(
        `translate(${x},524)`,
        shape('M-5,0 V-44 H5 V0Z M-18,4 C-18,-5 18,-5 18,4Z', mix(k.accent, k.ink, 0.3)),
        shape('M-30,-42 L-17,-82 H17 L30,-42Z', k.glow),
      ),
    ),
  };
}

const mirrored = (plane: Plane): Plane => ({
  ...plane,
  speed: plane.speed && -plane.speed,
  marks: plane.speed ? plane.marks : moved('translate(330,0) scale(-1,1)', plane.marks),
});

export function setOf(k: Kit, shot: Shot): Plane[] {
  const { place, scene, light, frame, people, things } = shot;
  // Who looks to the left is seen from the other side, and so is the place behind them.
  const turned = people.length === 1 && people[0]!.facing === 'left';
  if (scene === 'train' && things?.some(one => one === 'toque' || one === 'cap')) return panels(k);
  if (scene === 'train' && (light === 'gold' || light === 'ember')) return turned ? aisle(k).map(mirrored) : aisle(k);
  if (/^The bare wall/.test(place)) return wall(k, shot.sound === 'click');
  if (scene === 'museum' && turned) return [{ depth: 0.4, marks: hall(k) }];
  const planes = planesOf(k, scene);
  if (scene === 'train' && light === 'rose' && frame !== 'detail') planes.push(table(k, turned));
  return turned ? planes.map(plane => (plane.front ? plane : mirrored(plane))) : planes;
}
