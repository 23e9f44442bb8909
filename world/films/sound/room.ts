// What a place does to sounds, and how it sounds by itself.

import type { Scene } from '../../pictures/places';
import { chance } from '../../pictures/print/colour';
import { make, type Part } from './make';
import { add, filtered, rate, type Signal, silence } from './signal';

interface Room {
  size: number; // 1 is a large hall
  echo: number; // how much comes back
}

/**
 * Scenes that are not listed sound like `open`.
 */
const rooms: { [S in Scene]?: Room } = {
  train: { size: 0.16, echo: 0.1 },
  kitchen: { size: 0.24, echo: 0.16 },
  bakery: { size: 0.2, echo: 0.12 },
  museum: { size: 0.95, echo: 0.2 },
  hall: { size: 1, echo: 0.24 },
  library: { size: 0.3, echo: 0.08 },
  alley: { size: 0.5, echo: 0.1 },
  cafe: { size: 0.4, echo: 0.05 },
  lanterns: { size: 0.4, echo: 0.07 },
};

const open: Room = { size: 0.2, echo: 0.02 };

/** Gives back what the walls return: four ways of different length that feed themselves, then two that blur them. */
export function echoOf(sound: Signal, scene: Scene): Signal {
  const { size, echo } = rooms[scene] ?? open;
  const out = silence(sound.length / rate + 0.4 + size * 1.3);
  // Has to stay below 1, or the echo would grow instead of fading. The largest room here reaches
  // 0.83.
  const back = 0.66 + size * 0.17;
  for (const way of [0.0297, 0.0371, 0.0411, 0.0437]) {
    // The size stretches the ways: the first takes about 42 milliseconds in the hall and 17 in the
    // train.
    const line = new Float32Array(Math.round(way * (0.4 + size) * rate));
    let dull = 0;
    for (let i = 0; i < out.length; i++) {
      const at = i % line.length;
      // Read before it is overwritten: this slot holds what went in one way's length ago.
      const heard = line[at]!;
      // Follows the returning sound sluggishly, which takes off its high part. As this is what is
      // fed back, every round is duller than the last.
      dull += (heard - dull) * 0.42;
      line[at] = (sound[i] ?? 0) + dull * back;
      out[i]! += heard * 0.5 * echo;
    }
  }
  // These two run one after the other over the whole mix, and change it in place. That is why the
  // old value is taken into `now` before `out` is written.
  for (const way of [0.005, 0.0017]) {
    const line = new Float32Array(Math.round(way * rate));
    for (let i = 0; i < out.length; i++) {
      const at = i % line.length;
      const [heard, now] = [line[at]!, out[i]!];
      line[at] = now + heard * 0.6;
      out[i] = heard - now * 0.6;
    }
  }
  return out;
}

/** Seconds between two joints of the rail. */
export const joint = 0.62;

function rail(seconds: number): Signal {
  const out = silence(seconds);
  // One joint is two knocks, the second 0.13 seconds later and softer. It is made once and laid
  // down at each joint.
  const one = make([
    { wave: 'sine', long: 0.14, from: 96, to: 52, loud: 0.5, fall: 6 },
    { wave: 'noise', long: 0.05, from: 900, loud: 0.16, fall: 5 },
    { wave: 'sine', at: 0.13, long: 0.12, from: 88, to: 50, loud: 0.36, fall: 6 },
    { wave: 'noise', at: 0.13, long: 0.04, from: 1100, loud: 0.12, fall: 5 },
  ]);
  for (let at = 0.05; at < seconds; at += joint) add(out, one, at);
  return out;
}

/**
 * Steady noise, as `fall` 0 keeps it from dying away. `more` comes last and so wins over the
 * values here.
 */
const hiss = (seconds: number, from: number, loud: number, more: Partial<Part> = {}): Signal =>
  make([{ wave: 'noise', long: seconds, from, loud, rise: 0.02, fall: 0, sharp: 0.8, ...more }]);

/**
 * The fixed seed gives the same song for the same length. Each call is one short whistle that
 * glides up or down and is repeated every 0.12 seconds.
 */
function birds(seconds: number): Signal {
  const rnd = chance(4);
  const calls: Part[] = [];
  for (let at = 0.3; at < seconds - 0.3; at += rnd(0.5, 1.9)) {
    const from = rnd(2600, 4300);
    calls.push({
      wave: 'sine',
      at,
      long: 0.09,
      from,
      to: from * rnd(0.8, 1.3),
      loud: rnd(0.03, 0.1),
      rise: 0.01,
      fall: 2,
      again: [Math.floor(rnd(1, 5)), 0.12],
    });
  }
  // `make` can't take an empty list, and there are no calls when the time is 0.6 seconds or less.
  return calls.length ? make(calls) : silence(seconds);
}

/**
 * Sounds may differ in length: all start together, and the longest sets the length. Birds, for
 * one, can end before the hiss does.
 */
function both(...sounds: Signal[]): Signal {
  const out = silence(Math.max(...sounds.map(one => one.length)) / rate);
  for (const one of sounds) add(out, one, 0);
  return out;
}

/**
 * At least one drop falls, even when the time is shorter than the gap. In 10 seconds with a gap of
 * 0.23 there are 43.
 */
const drops = (seconds: number, from: number, every: number, loud: number): Signal =>
  make([{ wave: 'noise', long: 0.03, from, sharp: 5, loud, again: [Math.max(1, Math.floor(seconds / every)), every] }]);

const beds: { [S in Scene]?: (seconds: number) => Signal } = {
  train: seconds => both(rail(seconds), hiss(seconds, 120, 0.5)),
  bakery: seconds => both(rail(seconds), hiss(seconds, 240, 0.5, { beat: [5, 0.4] }), drops(seconds, 3000, 0.23, 0.2)),
  kitchen: seconds => both(rail(seconds), hiss(seconds, 380, 0.3, { beat: [9, 0.6] })),
  mountains: seconds => hiss(seconds, 460, 0.5, { sharp: 3, beat: [0.6, 0.5] }),
  lighthouse: seconds => hiss(seconds, 520, 0.5, { beat: [0.34, 0.8] }),
  fair: seconds => hiss(seconds, 560, 0.16, { beat: [3, 0.4] }),
  alley: seconds => hiss(seconds, 700, 0.12),
  cafe: seconds => both(birds(seconds), hiss(seconds, 300, 0.1)),
  lanterns: seconds => both(drops(seconds, 4200, 0.7, 0.2), hiss(seconds, 500, 0.1)),
  museum: seconds => both(hiss(seconds, 90, 0.3), drops(seconds, 1900, 1, 0.14)),
  hall: seconds => both(hiss(seconds, 90, 0.3), drops(seconds, 1900, 1, 0.14)),
  library: seconds => both(hiss(seconds, 150, 0.16), drops(seconds, 2300, 0.5, 0.1)),
};

export const bedOf = (scene: Scene, day: boolean, seconds: number): Signal => {
  const bed = (beds[scene] ?? (() => silence(seconds)))(seconds);
  // The alley alone gets birds by day or a thin high hiss by night, and skips the low-pass that
  // takes the edge off all other beds.
  return scene === 'alley' ? both(bed, day ? birds(seconds) : hiss(seconds, 4200, 0.05)) : filtered(bed, 'low', 6000);
};
