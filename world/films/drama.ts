// A short drama as its file tells it, and who plays in it.
import { read } from '../content';
import { people, type Voice } from '../people';
import type { Frame } from '../pictures/frames/moments/ground';
import type { Shot as Drawn } from '../pictures/frames/moments/shot';
import type { Look } from '../pictures/people/look';
import { looks } from '../pictures/people/looks';
import type { Scene } from '../pictures/places';
import type { Light } from '../pictures/print/light';

export interface Line {
  who: string;
  text: string;
  /**
   * More than a note for the voice: `direct` searches it, so "whisper" in a close shot draws the
   * camera nearer, and the word "us" lets the eyes rest on the viewer.
   */
  how: string;
}

export interface Shot {
  seconds: number;
  /**
   * Its wording steers the camera too: `direct` looks for "downhill", "nearer" or a beginning like
   * "The same picture".
   */
  place: string; // in words
  scene: Scene;
  light: Light;
  people: Drawn['people'];
  things?: readonly string[];
  frame: Frame;
  move: 'still' | 'in' | 'out' | 'left' | 'right';
  line: Line | null;
  sound: string | null;
  caption: string | null;
}

export interface Episode {
  title: string;
  shots: readonly Shot[];
}

export interface Drama {
  title: string;
  others: readonly { name: string; look: Partial<Look>; voice: Voice }[];
  episodes: readonly Episode[];
}

export const readDrama = (name: string): Drama => read(`dramas/${name}`);

/**
 * The same name gives the same number on every run, from 0 to 9972. "A" gives 7 * 31 + 65 = 282;
 * an empty text stays at 7.
 */
export const seedOf = (text: string): number => [...text].reduce((sum, c) => (sum * 31 + c.codePointAt(0)!) % 9973, 7);

const someone = { scene: 'train', light: 'gold', view: 'front', facing: 'right' } as const;

/** Those who play in this drama only bring their look with them. */
export function lookOf({ others }: Drama, name: string): Look {
  const other = others.find(one => one.name === name);
  const known: Record<string, Look | undefined> = looks;
  // `someone` comes first and the written look last, so that a drama overrides whatever it sets
  // itself. A name in `others` wins over the same name in `looks`.
  const look = other ? ({ ...someone, seed: seedOf(name), ...other.look } as Look) : known[name];
  if (!look) throw new Error(`Who is ${name}?`);
  return look;
}

export function voiceOf({ others }: Drama, name: string): Voice {
  const voice = others.find(one => one.name === name)?.voice ?? people.find(one => one.name === name)?.voice;
  if (!voice) throw new Error(`How does ${name} speak?`);
  return voice;
}
