import { once, read } from '../../content';
import { pick } from '../lines';

interface Starter {
  readonly tags: readonly string[];
  /** What suits them. */
  readonly like: readonly string[];
  readonly is: string;
  readonly facts: readonly string[];
  readonly opening: string;
}
const starters = once((): readonly Starter[] => read('replies/invented/starters'));

/** What somebody of this name and with these tags could be: a few words that can also be drawn. */
export function ideaFor(name: string, tags: readonly string[], seed: number): string {
  const names: readonly string[] = name.toLowerCase().match(/\p{L}{4,}/gu) ?? [];
  const shared = (all: readonly string[], some: readonly string[]) => all.filter(one => some.includes(one)).length;
  // "Milo Baker" is a baker, whatever else is wanted of him; what he has to do with says more than what he is like.
  const points = ({ is, tags: about, like }: Starter) =>
    20 * shared(is.split(' '), names) + 4 * shared(about, tags) + shared(like, tags);
  const most = Math.max(...starters().map(points));
  const from = starters().filter(starter => points(starter) === most);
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
  /** All that was chosen for them. */
  tags: readonly string[];
  /** Those that say what they are like: "Grumpy". */
  manners: readonly string[];
}

/** Writes somebody of whom hardly more is known than a name. */
export function startedFrom({ name, gender, idea, tags, manners: chosen }: Beginning) {
  const known = starters().find(({ is }) => is === idea);
  const { is, facts, opening } = known ?? starters().find(one => one.is === ideaFor(name, tags, pick(99, name)))!;
  const like = chosen.join(' and ').toLowerCase() || manners[pick(manners.length, name)]!;
  const who = `${/^[aeiou]/.test(like) ? 'an' : 'a'} ${like} ${is}.`;
  const subject = { woman: 'She', man: 'He', androgynous: name }[gender];
  return {
    introduction: `${who.charAt(0).toUpperCase()}${who.slice(1)}`,
    description: [`${name} is ${who}`, ...facts.map(fact => `${subject} ${fact}.`)].join(' '),
    opening,
  };
}
