import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Somebody the user can chat with. Each lies in a file of their own in `people/`. */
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
}

export interface Voice {
  base: 'slt' | 'rms' | 'awb' | 'kal16';
  /** 1 is the base voice's own. */
  pitch: number;
  /** More than 1 is faster. */
  pace: number;
}

const folder = join(fileURLToPath(import.meta.url), '../people');

/** In the order of the feed: neighbours differ in kind, place and light. */
export const people: readonly Person[] = readdirSync(folder)
  .map(file => JSON.parse(readFileSync(join(folder, file), 'utf8')) as Person)
  .sort((a, b) => Number(a.id) - Number(b.id));
