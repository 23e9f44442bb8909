// The places of the films, taken apart into planes that move by themselves: land passes, flames rise, a wheel turns.

import { placeOf, type Scene } from '../../pictures/places';
import type { Kit } from '../../pictures/print/kit';
import { passing } from './passing';
import { apart } from './svg';

export interface Plane {
  marks: string;
  depth: number; // 0 is the sky, 1 where people stand, more is nearer to us
  speed?: number; // points a second that it passes to the left, without an end
  slide?: number; // points that it goes to the left in the course of the shot
  life?: Life;
  front?: true; // before the people
}

/** flame: rises and falls on its foot; wheel: turns; wave: rolls to and fro; beam: comes round; swing: hangs; drive: crosses the picture;
 * pass: a light that goes by; glow: one that stays; out: one that is put out. */
type LifeKind = 'flame' | 'wheel' | 'wave' | 'beam' | 'swing' | 'drive' | 'pass' | 'out' | 'glow';
export interface Life {
  kind: LifeKind;
  x: number;
  y: number; // the point about which it moves, as a part of the height
}

/** Where a scene is cut: up to which of its marks (from the end if below 0) a plane goes, how deep it lies, how it lives. */
type Cut = readonly [to: number, depth: number, life?: Life];

const cuts: { [S in Scene]?: readonly Cut[] } = {
  mountains: [
    [4, 0],
    [12, 0.15],
    [29, 0.4],
    [40, 0.7],
  ],
  museum: [
    [4, 0.3],
    [99, 0.55],
  ],
  alley: [
    [-86, 0.15],
    [-66, 0.4],
    [999, 0.65],
  ],
  bakery: [
    [115, 0.4],
    [124, 0.45, { kind: 'flame', x: 165, y: 0.6 }],
    [999, 0.6],
  ],
  cafe: [
    [-43, 0.2],
    [-26, 0.5],
    [-7, 0.7, { kind: 'swing', x: 200, y: 0 }],
    [999, 0.5],
  ],
  fair: [
    [43, 0.1],
    [44, 0.2],
    [82, 0.2, { kind: 'wheel', x: 232, y: 0.27 }],
    [999, 0.5],
  ],
  lighthouse: [
    [50, 0],
    [52, 0.2, { kind: 'beam', x: 268, y: 0.3 }],
    [61, 0.25],
    [62, 0.3, { kind: 'wave', x: 0, y: 1 }],
    [63, 0.45, { kind: 'wave', x: 1, y: 1 }],
    [64, 0.65, { kind: 'wave', x: 2, y: 1 }],
    [65, 0.9, { kind: 'wave', x: 3, y: 1 }],
    [999, 0.3],
  ],
  kitchen: [
    [155, 0.35],
    [159, 0.5, { kind: 'swing', x: 165, y: 0 }],
    [174, 0.45],
    [179, 0.5, { kind: 'flame', x: 288, y: 0.6 }],
    [999, 0.5],
  ],
  lanterns: [
    [12, 0.25],
    [-72, 0.45],
    [999, 0.7, { kind: 'swing', x: 165, y: 0 }],
  ],
};

export function planesOf(k: Kit, scene: Scene): Plane[] {
  const marks = apart(placeOf(scene).behind(k));
  if (scene === 'train') {
    const wall = marks.findIndex(mark => mark.includes('evenodd'));
    return [...passing(k), { depth: 0.5, marks: marks.slice(wall).join('') }];
  }
  let from = 0;
  return (cuts[scene] ?? [[999, 0.4]]).map(([to, depth, life]) => {
    const part = marks.slice(from, to);
    from = to < 0 ? marks.length + to : to;
    return { depth, life, marks: part.join('') };
  });
}
