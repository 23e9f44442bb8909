// The music of the films: a tune that somebody plays on a cello and hums on the way home, and a sly walk for the train.
import { chance } from '../../pictures/print/colour';
import { add, filtered, rate, type Signal, silence } from './signal';

/** Half tones above A3 (220 hertz), and how long, in beats. */
type Note = readonly [tone: number, beats: number];

export const tune: readonly Note[] = [
  [-7, 1],
  [0, 1],
  [3, 1],
  [2, 2],
  [0, 1],
  [-2, 1],
  [-7, 2],
  [-4, 1],
  [-2, 1],
  [-7, 3],
];
/**
 * Seconds. The tune has 14 beats and so lasts 5.88 seconds.
 */
const beat = 0.42;

/**
 * Twelve half tones double the frequency: 12 gives 440 hertz, and -7 about 147.
 */
const hertz = (tone: number) => 220 * 2 ** (tone / 12);

/**
 * Phase and tone run on from note to note, so the pitch glides instead of starting anew. At least
 * one note is needed, for the glide starts from the first.
 */
function sung(notes: readonly Note[], voice: (phase: number) => number, breath: number, slide: number): Signal {
  const beats = notes.reduce((sum, [, long]) => sum + long, 0);
  const out = silence(beats * beat + 0.3);
  const rnd = chance(notes.length);
  let [phase, tone, at] = [0, notes[0]![0], 0];
  for (const [next, long] of notes) {
    const end = at + long * beat;
    for (let i = Math.round(at * rate); i < end * rate; i++) {
      const t = i / rate - at;
      // Each sample covers the share `slide` of the way still left. With 0.004, about 63 percent
      // is done after 250 samples.
      tone += (next - tone) * slide;
      // The vibrato sways 0.18 of a half tone some 5.4 times a second, and takes a third of a
      // second to reach its full width.
      phase += (hertz(tone + 0.18 * Math.sin(t * 34) * Math.min(1, t * 3)) * 2 * Math.PI) / rate;
      // Three factors shape each note: a start of 90 milliseconds, an arch from 0.72 up to 1 and
      // back, and an end of 50 milliseconds that reaches zero before the next note starts.
      const swell =
        Math.min(1, t / 0.09) *
        (0.72 + 0.28 * Math.sin((Math.PI * t) / (long * beat))) *
        Math.min(1, (end - i / rate) / 0.05);
      out[i] = (voice(phase) + rnd(-breath, breath)) * swell;
    }
    at = end;
  }
  return out;
}

/**
 * Climbs from -1 to 1 in each turn of 2π and then drops back. This holds for phases from 0 up,
 * which is all that `sung` passes.
 */
const saw = (phase: number) => ((phase / Math.PI) % 2) - 1;

/** A bowed string in its wooden body. */
export function played(notes: readonly Note[], lower = 12): Signal {
  const string = sung(
    notes.map(([tone, long]) => [tone - lower, long]),
    saw,
    0.05,
    0.004,
  );
  // Three resonances at fixed heights, whatever the note. They are taken from the unsoftened
  // string and mixed under its softened sound.
  const wood = [210, 430, 980].map(at => filtered(string, 'band', at, 1.6));
  return filtered(string, 'low', 1500).map(
    (value, i) => value * 0.22 + wood.reduce((sum, one) => sum + one[i]!, 0) * 0.3,
  );
}

/** The same with a shut mouth. */
export const hummed = (notes: readonly Note[]): Signal =>
  filtered(
    sung(
      notes.map(([tone, long]) => [tone - 12, long]),
      saw,
      0.03,
      0.002,
    ),
    'low',
    420,
    1.2,
  ).map(value => value * 0.4);

/** A plucked string. */
export function plucked(tone: number, long = 0.7, soft = 0.5): Signal {
  const out = silence(long);
  // One period in whole samples, so high tones, with their short periods, are rounded more
  // coarsely.
  const length = Math.round(rate / hertz(tone));
  const rnd = chance(tone + 50);
  // A loop of noise one period long. Going round it again and again is what gives the noise a
  // pitch.
  const string = filtered(
    Float32Array.from({ length }, () => rnd(-1, 1)),
    'low',
    3200,
  );
  for (let i = 0; i < out.length; i++) {
    const at = i % length;
    out[i] = string[at]! * Math.min(1, (out.length - i) / 2000);
    // The sample is mixed with its neighbour after it has been played, so each round comes out
    // duller and a little quieter than the one before. The bright part of the sound dies first, as
    // on a real string.
    string[at] = (string[at]! * soft + string[(at + 1) % length]! * (1 - soft)) * 0.994;
  }
  return out;
}

/** Sly steps of a bass below the train's talk; a bar takes as long as four joints of the rail. */
const walks: readonly (readonly (number | null)[])[] = [
  [-19, null, -12, null, -16, null, -12, -13],
  [-14, null, -7, null, -11, null, -7, -8],
  [-19, null, -12, null, -16, null, -12, -17],
  [-18, null, -11, -12, -18, null, -19, null],
];

export function walk(seconds: number, every: number): Signal {
  const out = silence(seconds + 1);
  for (let step = 0; step * every < seconds; step++) {
    // Eight steps make a bar, and the four bars go round. A null is a rest, while a tone of 0
    // would still be played.
    const tone = walks[Math.floor(step / 8) % walks.length]![step % 8];
    if (tone != null) add(out, plucked(tone, 0.5, 0.4), step * every, step % 4 ? 0.7 : 1);
    // A light answer half a step after the third and seventh steps, 19 half tones above the bass:
    // -12 becomes 7.
    if (step % 4 === 2) add(out, plucked((tone ?? -12) + 19, 0.22, 0.6), step * every + every / 2, 0.22);
  }
  return out;
}

/** Broken chords, slowly. */
const chords = [
  [-7, 0, 3, 8],
  [-9, -2, 3, 7],
  [-12, -4, 0, 5],
  [-10, -5, 2, 5],
];

export function harp(seconds: number): Signal {
  const out = silence(seconds + 2);
  for (let step = 0; step * beat < seconds; step++) {
    const chord = chords[Math.floor(step / 6) % chords.length]!;
    // Each chord is climbed and descended in six steps, which take 2.52 seconds, with the lowest
    // string loudest. The last pluck rings for 1.6 seconds, within the two that are added at the
    // end.
    add(out, plucked([0, 1, 2, 3, 2, 1].map(i => chord[i]!)[step % 6]!, 1.6, 0.5), step * beat, step % 6 ? 0.5 : 0.9);
  }
  return out;
}

/** What an episode begins and ends with. */
export function signature(train: boolean, end: boolean): Signal {
  // Room for the longer kind: either cello phrase has five beats, 2.1 seconds, and `sung` adds
  // 0.3.
  const out = silence(2.6);
  if (!train) {
    add(
      out,
      played(
        end
          ? [
              [-4, 1],
              [-2, 1],
              [-7, 3],
            ]
          : tune.slice(0, 4),
      ),
      0,
      0.8,
    );
    return out;
  }
  // The null keeps its place in the count, so the -7 after it comes at 3 * 0.155 = 0.465 seconds
  // and a gap is heard.
  const notes = end ? [2, 1, null, -7, -19] : [-7, -4, 0, -1, 0];
  for (const [i, tone] of notes.entries())
    if (tone !== null) {
      add(out, plucked(tone, 0.9, 0.5), i * 0.155, 0.8);
      add(out, plucked(tone - 12, 0.9, 0.4), i * 0.155, 0.5);
    }
  return out;
}
