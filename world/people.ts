import { once, readAll } from './content';

/** Somebody the user can chat with. Each lies in a file of their own, in `people/` or `cast/`. */
export interface Person {
  id: string;
  /** The id of the creator who made them. */
  creator: string;
  name: string;
  /** A line for the feed card. */
  tag: string;
  gender: 'woman' | 'man' | 'androgynous';
  age: number;
  introduction: string;
  description: string;
  opening: string;
  /** What the user might say first. */
  suggestions: string[];
  tags: string[];
  voice: Voice;
  /** Answers to the suggestions, to a plain "Hi" and to questions about their own world. */
  examples: { user: string; character: string }[];
  /** What they say, by what the user said; *actions* stand between stars, and what stands after ‖ follows on the answer. */
  lines: Record<string, string[]>;
  /** What else they can tell, and the words by which people ask for it. */
  knows?: { about: string; names: string[]; says: string[] }[];
  /** What else a user wrote who invented them. Whoever has this answers out of their own description. */
  invented?: Invention;
}

export interface Invention {
  relationship?: string;
  occupation?: string;
  /** Joined with commas. */
  hobbies?: string;
  personality?: string;
  definition?: string;
  /** "user: …" and "char: …", one a line. */
  dialogs?: string;
  /** Chosen, by their English names; more are found in the words. */
  tags?: string[];
}

export interface Voice {
  base: 'slt' | 'rms' | 'awb' | 'kal16';
  /** 1 is the base voice's own. */
  pitch: number;
  /** More than 1 is faster. */
  pace: number;
}

/** In the order of the feed: neighbours differ in kind, place and light. */
export const people: readonly Person[] = readAll('people');

/** Those whom one meets only in a story. */
export const cast = once((): readonly Person[] => readAll('cast'));

const find = (is: (person: Person) => boolean) => people.find(is) ?? cast().find(is);

export const personOf = (id: string): Person | undefined => find(person => person.id === id);

/** Stories call people by their names. */
export function personNamed(name: string): Person {
  const person = find(one => one.name === name);
  if (!person) throw new Error(`Who is ${name}?`);
  return person;
}
