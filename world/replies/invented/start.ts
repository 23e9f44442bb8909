import { once, read } from '../../content';
import { pick } from '../lines';

interface Starter {
  readonly tags: readonly string[];
  readonly is: string;
  readonly facts: readonly string[];
  readonly opening: string;
}
const starters = once((): readonly Starter[] => read('replies/invented/starters'));

/** What somebody could be who is to have to do with this: a few words that can also be drawn. */
export function ideaFor(interests: readonly string[], seed: number): string {
  const fitting = starters().filter(({ tags }) => tags.some(tag => interests.includes(tag)));
  const from = fitting.length ? fitting : starters();
  return from[seed % from.length]!.is;
}

const manners = [
  'warm',
  'shy',
  'cheerful',
  'grumpy',
  'playful',
  'sarcastic',
  'calm',
  'mysterious',
  'brave',
  'dramatic',
];

interface Beginning {
  name: string;
  gender: 'woman' | 'man' | 'androgynous';
  /** What `ideaFor` gave; anything else is as good as nothing. */
  idea?: string;
  interests: readonly string[];
  /** What they are like: "Grumpy". */
  manners: readonly string[];
}

/** Writes somebody of whom hardly more is known than a name. */
export function startedFrom({ name, gender, idea, interests, manners: chosen }: Beginning) {
  const known = starters().find(({ is }) => is === idea);
  const { is, facts, opening } = known ?? starters().find(one => one.is === ideaFor(interests, pick(99, name)))!;
  const like = chosen.join(' and ').toLowerCase() || manners[pick(manners.length, name)]!;
  const who = `${/^[aeiou]/.test(like) ? 'an' : 'a'} ${like} ${is}.`;
  const subject = { woman: 'She', man: 'He', androgynous: name }[gender];
  return {
    introduction: `${who.charAt(0).toUpperCase()}${who.slice(1)}`,
    description: [`${name} is ${who}`, ...facts.map(fact => `${subject} ${fact}.`)].join(' '),
    opening,
  };
}
