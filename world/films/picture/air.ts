// What is in the air: snow, rain, dust, sparks, petals, steam.
import { type Chance, chance } from '../../pictures/print/colour';
import type { Inks } from '../../pictures/print/light';
import { height, width } from './sheet';

interface AirKind {
  many: number;
  size: readonly [from: number, to: number];
  speed: readonly [x: number, y: number]; // pixels a second, for things of middle size
  sway?: number;
  long?: number; // seconds of its way that one sees at once: a streak
  ink: keyof Inks;
  strength: number;
  from?: number; // it only lives below this part of the height, and fades towards it
}

export const airs = {
  snow: { many: 56, size: [1.6, 6], speed: [-150, 260], sway: 18, ink: 'rim', strength: 0.9 },
  rain: { many: 46, size: [0.8, 1.5], speed: [-130, 1500], long: 0.035, ink: 'rim', strength: 0.42 },
  dust: { many: 20, size: [1.2, 3], speed: [7, -12], sway: 9, ink: 'glow', strength: 0.5 },
  sparks: { many: 18, size: [1.4, 3.4], speed: [26, -190], sway: 14, ink: 'accent', strength: 0.95, from: 0.1 },
  petals: { many: 18, size: [3, 7], speed: [-60, 92], sway: 30, ink: 'glow', strength: 0.85 },
  steam: { many: 11, size: [26, 64], speed: [8, -90], sway: 16, ink: 'rim', strength: 0.055, from: 0.16 },
} satisfies Record<string, AirKind>;
export type Air = keyof typeof airs;

type Ink = readonly [r: number, g: number, b: number];

const inkOf = (colour: string): Ink => [1, 3, 5].map(i => Number.parseInt(colour.slice(i, i + 2), 16)) as never;

/** A round spot, soft by one pixel, or a streak that leans as it falls. */
function spot(
  frame: Uint8Array,
  ink: Ink,
  x: number,
  y: number,
  r: number,
  strength: number,
  tail = 0,
  lean = 0,
): void {
  for (let v = Math.max(0, Math.floor(y - r - tail)); v <= Math.min(height - 1, y + r); v++) {
    const middle = x - (y - v) * lean;
    for (let u = Math.max(0, Math.floor(middle - r)); u <= Math.min(width - 1, middle + r); u++) {
      const far = tail ? Math.abs(u - middle) : Math.hypot(u - x, v - y);
      const much = Math.min(1, Math.max(0, r + 0.5 - far)) * strength;
      const at = (v * width + u) * 3;
      for (let i = 0; i < 3; i++) frame[at + i]! += (ink[i]! - frame[at + i]!) * much;
    }
  }
}

const wrapped = (value: number, length: number) => ((value % length) + length) % length;

/** `near` draws the larger half, which passes between people and the viewer. */
export function blow(frame: Uint8Array, air: Air, inks: Inks, time: number, near: boolean): void {
  const kind: AirKind = airs[air];
  const rnd: Chance = chance(air.length);
  const ink = inkOf(inks[kind.ink]);
  for (let i = 0; i < kind.many; i++) {
    const [x, y, size, phase] = [rnd(0, width + 80), rnd(0, height + 80), rnd(), rnd(0, 7)];
    if (size > 0.6 !== near) continue;
    const pace = 0.5 + size;
    const [dx, dy] = kind.speed;
    const left = wrapped(x + dx * pace * time + Math.sin(time * 1.7 + phase) * (kind.sway ?? 0), width + 80) - 40;
    const top = wrapped(y + dy * pace * time, height + 80) - 40;
    const fade = kind.from ? Math.min(1, Math.max(0, top / height - kind.from) * 3) : 1;
    const r = kind.size[0] + (kind.size[1] - kind.size[0]) * size ** 2;
    const tail = (kind.long ?? 0) * dy * pace;
    spot(frame, ink, left, top, r, kind.strength * fade * (0.55 + size * 0.45), tail, dx / dy);
  }
}
