// Makes noises and tones from a few numbers.
import { chance } from '../../pictures/print/colour';
import { add, filtered, rate, type Signal, silence } from './signal';

export interface Part {
  at?: number; // seconds
  long: number; // seconds
  wave: 'noise' | 'sine' | 'reed' | 'pulse';
  from: number; // hertz
  to?: number;
  sharp?: number; // of noise: how much of a tone it has
  loud: number;
  rise?: number; // seconds
  fall?: number; // how fast it dies away; 0 holds it to the end
  shake?: readonly [hertz: number, much: number]; // of the tone
  beat?: readonly [hertz: number, much: number]; // of the loudness
  /**
   * The first sounding counts among the times, so [1, 0] means no repeat.
   */
  again?: readonly [times: number, every: number]; // seconds
}

const waves = {
  sine: (phase: number) => Math.sin(phase),
  reed: (phase: number) =>
    Math.sin(phase) + 0.5 * Math.sin(phase * 2) + 0.34 * Math.sin(phase * 3) + 0.2 * Math.sin(phase * 5),
  pulse: (phase: number) => Math.tanh(Math.sin(phase) * 4) * 0.7,
};

function part(
  { long, wave, from, to = from, sharp = 1.4, shake, beat, rise = 0.004, fall = 5 }: Part,
  seed: number,
): Signal {
  const out = silence(long);
  const rnd = chance(seed);
  // Slides by equal ratios, not equal steps: from 96 to 52 hertz it passes about 71 halfway.
  // Neither end may be 0.
  const hertz = (t: number) => from * (to / from) ** t;
  if (wave === 'noise') {
    for (let i = 0; i < out.length; i++) out[i] = rnd(-1, 1);
    out.set(filtered(out, 'band', hertz, sharp));
  } else {
    // The phase is summed sample by sample, so that a changing pitch bends the wave without making
    // it jump.
    let phase = 0;
    for (let i = 0; i < out.length; i++) {
      const wobble = shake ? 1 + shake[1] * Math.sin((i / rate) * shake[0] * 2 * Math.PI) : 1;
      phase += (hertz(i / out.length) * wobble * 2 * Math.PI) / rate;
      out[i] = waves[wave](phase) * 0.6;
    }
  }
  for (let i = 0; i < out.length; i++) {
    const t = i / rate;
    // The last 20 milliseconds run down to nothing, or a tone with `fall` 0 would break off with a
    // click.
    const end = Math.min(1, (long - t) / 0.02);
    const throb = beat ? 1 - beat[1] * (0.5 + 0.5 * Math.sin(t * beat[0] * 2 * Math.PI)) : 1;
    // The decay is measured against the length: with `fall` 5, long and short parts alike end near
    // e^-5, under one percent. `rise` must be above 0, since the first sample would otherwise be 0
    // / 0.
    out[i]! *= Math.min(1, t / rise) * Math.exp((-fall * Math.max(0, t - rise)) / long) * end * throb;
  }
  return out;
}

export function make(parts: readonly Part[]): Signal {
  // Each part ends when its last repeat does. The list must not be empty, as the maximum of
  // nothing is minus infinity.
  const ends = parts.map(({ at = 0, long, again: [n, every] = [1, 0] }) => at + long + (n - 1) * every);
  const out = silence(Math.max(...ends));
  for (const [i, one] of parts.entries()) {
    const [n, every] = one.again ?? [1, 0];
    // The seed changes with each repeat, so that knocks of noise in a row are not exact copies.
    for (let j = 0; j < n; j++) add(out, part(one, i * 17 + j + 1), (one.at ?? 0) + j * every, one.loud);
  }
  return out;
}
