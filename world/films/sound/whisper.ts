// Makes a whisper of a voice: the throat's tone is replaced by breath, while mouth and tongue keep their shape.
import { chance } from '../../pictures/print/colour';
import type { Signal } from './signal';

const [size, step, order] = [400, 200, 18];

/** How each sample follows from those before it, and what is left over. */
function shapeOf(frame: Signal): { follows: number[]; rest: number } {
  const alike = Array.from({ length: order + 1 }, (_, lag) => {
    let sum = lag ? 0 : 1e-9;
    for (let i = lag; i < frame.length; i++) sum += frame[i]! * frame[i - lag]!;
    return sum;
  });
  let rest = alike[0]! * 1.0001;
  let follows: number[] = [];
  for (let i = 1; i <= order; i++) {
    const more = follows.reduce((sum, value, j) => sum - value * alike[i - 1 - j]!, alike[i]!) / rest;
    follows = [...follows.map((value, j) => value - more * follows[i - 2 - j]!), more];
    rest *= 1 - more ** 2;
  }
  return { follows, rest: Math.sqrt(Math.max(0, rest) / frame.length) };
}

/** `much` is how much of the voice is breath. */
export function whispered(voice: Signal, much: number): Signal {
  const rnd = chance(voice.length);
  const out = voice.map(value => value * (1 - much) * 0.7);
  for (let start = 0; start + size < voice.length; start += step) {
    const fade = (i: number) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size);
    const { follows, rest } = shapeOf(voice.subarray(start, start + size).map((value, i) => value * fade(i)));
    const breath = new Float32Array(size);
    for (let i = 0; i < size; i++) {
      let value = rnd(-1.73, 1.73) * rest * 1.6;
      for (let j = 0; j < Math.min(order, i); j++) value += follows[j]! * breath[i - 1 - j]!;
      breath[i] = value;
      out[start + i]! += value * fade(i) * much;
    }
  }
  return out;
}
