import { once, read } from '../content';
import { type Known, knownBy } from '../knows';
import { type Card, type Heard, hear, type Index, indexOf } from './listener';
import { type Facts, factsFrom } from './memory';
import { subjectOf } from './subjects/subject';
import { type Message, saysYoung, type Understood, understand } from './understand';

export interface Person {
  readonly id?: string;
  readonly name: string;
  readonly age?: number;
  readonly introduction?: string;
  readonly suggestions?: readonly string[];
  /** Prepared answers, to the suggestions, a plain "Hi" and questions about their own world. */
  readonly examples?: readonly { readonly user: string; readonly character: string }[];
  /** What stands after ‖ follows once the user has answered, or asks what came next. */
  readonly lines: Readonly<Record<string, readonly string[]>>;
  readonly knows?: readonly { readonly names: readonly string[]; readonly says: readonly string[] }[];
}

export interface ReplyOptions {
  /** The same seed gives the same reply to the same chat. */
  readonly seed: number;
  /** The user is under eighteen: nobody flirts. It holds as well once they say so. */
  readonly young?: boolean;
  /** Answers already given to this message; the new one differs from all of them. */
  readonly regenerate?: readonly string[];
}

type Lines = Readonly<Record<string, readonly string[]>>;

/** Words of lines that nobody young should hear. */
export const tender =
  /\b(?:kiss\w*|flirt\w*|(?:a|first|our) date|marry me|bed|naked|undress\w*|in love|handsome|gorgeous|beautiful|lover|romantic|seduc\w*|old flame|blush\w*|your (?:lips|eyes|smile|hand|waist))\b/i;

/** What somebody says who has no lines of their own: characters that users make up. */
const anybody = once((): Lines => read('replies/anybody'));
/** What everybody may be told or asked, in eight languages. */
const general = once((): Lines => read('replies/general'));

/** Where to look when a list is used up. */
const related: Lines = {
  greeting: ['howAreYou'],
  returned: ['greeting'],
  whoAreYou: ['past'],
  past: ['family'],
  family: ['past'],
  secret: ['fear', 'dream'],
  dream: ['secret', 'travels'],
  fear: ['secret'],
  love: ['yourType'],
  loved: ['love', 'compliment'],
  flirt: ['compliment'],
  likesMe: ['thinkOfMe'],
  thinkOfMe: ['likesMe'],
  joke: ['story'],
  story: ['past', 'secret'],
  userLonely: ['userSad'],
  selfDoubt: ['userSad'],
  bullied: ['userSad'],
  parting: ['userSad'],
  death: ['userSad'],
  userWorried: ['advice'],
  undecided: ['advice'],
  money: ['advice'],
  userBored: ['story', 'joke'],
  sport: ['hobby'],
  gaming: ['hobby'],
  theirJob: ['work'],
  theirMove: ['plan'],
  late: ['userTired'],
  sympathy: ['care'],
  wished: ['thanks'],
};

/** No line comes twice within this many messages. */
const memory = 60;
const longest = 300;

/** A whole number below `size`, always the same for the same place. */
export function pick(size: number, ...place: readonly (number | string)[]): number {
  let hash = 2166136261;
  for (const letter of place.join('|')) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  hash ^= hash >>> 15;
  return (Math.imul(hash, 2246822519) >>> 8) % size;
}

/** The first stretch without anything filled in is enough to know a line again. */
const startOf = (line: string) => (line.split(/\{\w+\}/).find(part => part.length > 11) ?? line).slice(0, 25);
/** Whether a text was made from a line. */
export const holds = (text: string, line: string): boolean =>
  line.split(' ‖ ').some(part => text.includes(startOf(part)));

/** What is said of a line at first. */
export const open = (line: string) => line.split(' ‖ ')[0]!;

/** What sort of question a text ends on: "what", "who" …, "yesNo", "tell" ("Tell me …"), or none. */
export function questionKind(text: string): string {
  const question = text
    .replace(/\*[^*]*\*|“[^”]*”/g, ' ')
    .match(/[^.!?]+\?/g)
    ?.at(-1);
  if (!question)
    return /(?:^|[.!*] )(?:tell|name|say|give|describe|finish|show) [^.!?]+[.!]$/i.test(text) ? 'tell' : '';
  return /\b(what|which|who|whom|whose|where|when|why|how)\b/i.exec(question)?.[1]?.toLowerCase() ?? 'yesNo';
}

/** A line without the question at its end, when enough is left to stand alone. */
function withoutQuestion(line: string): string {
  const cut = line.replace(/\s*[^.!?*”]+\?["”]?\s*$/, '');
  return cut.length > 24 && !cut.includes('?') && /[.!*”]$/.test(cut) ? cut : line;
}

interface Repertoire {
  readonly lines: Lines;
  readonly known: Known | undefined;
  readonly index: Index;
}

const everybodys = once(() =>
  indexOf(Object.entries(general()).map(([subject, cues]) => ({ cues, says: [], subject }))),
);
const repertoires = new WeakMap<Person, Repertoire>();

/** All that somebody can say, and how they find it again. */
function repertoireOf(person: Person): Repertoire {
  const before = repertoires.get(person);
  if (before) return before;
  const known = knownBy(person);
  const lines: Lines = { ...anybody(), ...known?.told, ...person.lines };
  const cards: Card[] = [
    ...(known?.opening.options ?? []).map(({ means, cues, says }) => ({ cues: [means, ...cues], says, opening: true })),
    ...[...(known?.knows ?? []), ...(person.knows ?? [])].map(({ names, says }) => ({ cues: names, says })),
    ...(known?.asked ?? []).map(({ ask, also, says }) => ({ cues: [ask, ...also], says })),
    ...(person.examples ?? []).map(({ user, character }) => ({
      // Whoever only says hello has something prepared for them.
      cues: user === 'Hi' ? (general().greeting ?? []) : [user],
      says: [character],
      opening: user === 'Hi' || person.suggestions?.includes(user),
    })),
  ];
  const repertoire = { lines, known, index: indexOf(cards, everybodys()) };
  repertoires.set(person, repertoire);
  return repertoire;
}

/** Patterns know many ways to say a few things: what they find speaks for a subject, and may bring in one. */
function withPatterns(heard: readonly Heard[], said: Understood): readonly Heard[] {
  const found = new Set([said.chatter, ...said.keys, ...said.acts].filter(Boolean).map(subjectOf));
  found.delete('acted');
  // The first answer is one to their first words more often than not.
  const less = heard.some(({ card, score }) => card.opening && score > 1) ? 1.3 : 0;
  const raised = heard.map(({ card, score }) => {
    if (!card.subject) return { card, score };
    return { card, score: found.has(card.subject) ? Math.max(score + 1.8, 0.2) - less : score - less };
  });
  const missing = [...found]
    .filter(subject => !heard.some(({ card }) => card.subject === subject))
    .map((subject, at) => ({ card: { cues: [], says: [], subject }, score: 0.2 - at / 10 }));
  return [...raised, ...missing].sort((one, other) => other.score - one.score);
}

/** What a person can say at this point of a chat. */
export interface Talk {
  readonly person: Person;
  readonly said: Understood;
  /** The user's earlier messages, and the character's. */
  readonly told: readonly string[];
  readonly replies: readonly string[];
  readonly facts: Facts;
  readonly young: boolean;
  readonly seed: number;
  readonly known: Known | undefined;
  /** What the message may ask for, the likeliest first. */
  readonly heard: readonly Heard[];
  /** How many replies ago a line of this list was said; 0 is the last one. */
  readonly since: (key: string, part?: string) => number;
  /** A line on one of these subjects that wasn't said yet, or not for long; none when there is none. */
  readonly choose: (keys: string | readonly string[], fits?: (line: string) => boolean, values?: Values) => string;
  /** The next of these lines, in their order, that wasn't said yet. */
  readonly tell: (lines: readonly string[]) => string;
  /** Whether a line hasn't been said yet, nor given as another answer to this message. */
  readonly isNew: (line: string) => boolean;
  /** What follows on the last reply, when its line goes on. */
  readonly follow: () => string;
  /** The next turn of the scene; none when it is over, or when this message was already answered with it. */
  readonly beat: () => string;
  /** Two lines in one breath, if that isn't too much of it. */
  readonly join: (first: string, second: string) => string;
}
type Values = Readonly<Record<string, string | undefined>>;

export function talkOf(person: Person, history: readonly Message[], text: string, options: ReplyOptions): Talk {
  const { seed, regenerate = [], young: minor } = options;
  const { lines, known, index } = repertoireOf(person);
  const said = understand(text);
  const told = history.filter(({ from }) => from === 'user').map(message => message.text);
  const replies = history.filter(({ from }) => from === 'character').map(message => message.text);
  const facts = factsFrom([...history, { from: 'user', text }]);
  const young = minor || [...told, text].some(saysYoung);
  const place = [seed, history.length, regenerate.length, person.name] as const;

  const everything = [...replies, ...regenerate].join('\n');
  const recent = [...replies.slice(-memory / 2), ...regenerate].join('\n');
  const isNew = (line: string) => !everything.includes(startOf(line));
  const values: Values = {
    it: said.it,
    age: person.age?.toString(),
    self: person.name,
    introduction: person.introduction,
    ...Object.fromEntries([...facts].map(([fact, { value }]) => [fact, value])),
  };
  /** A name with a capital letter wants one in what is filled in. */
  const filled = (hole: string, more: Values) => {
    const small = hole.charAt(0).toLowerCase() + hole.slice(1);
    const value = more[small] ?? values[small];
    return value && hole !== small ? value.charAt(0).toUpperCase() + value.slice(1) : value;
  };
  const fill = (line: string, more: Values = {}) =>
    line
      .replace(/\{(\w+)\}/g, (_, hole: string) => filled(hole, more) ?? '')
      .replace(/^\p{Ll}/u, letter => letter.toUpperCase());
  const usable = (line: string, more: Values = {}) =>
    !(young && tender.test(line)) && [...line.matchAll(/\{(\w+)\}/g)].every(([, hole = '']) => filled(hole, more));

  // Not three questions in a row.
  const tired = replies.length > 2 && replies.slice(-2).every(reply => questionKind(reply));
  const calm = (line: string) => (tired ? withoutQuestion(line) : line);

  const choose: Talk['choose'] = (keys, fits = () => true, more) => {
    const first = typeof keys === 'string' ? [keys] : keys;
    const all = [...first, ...first.flatMap(key => related[key] ?? [])];
    for (const past of [everything, recent])
      for (const key of all) {
        const left = (lines[key] ?? [])
          .map(open)
          .filter(line => !past.includes(startOf(line)) && usable(line, more) && fits(line));
        const quiet = tired ? left.map(calm).filter(line => !questionKind(line)) : [];
        const best = quiet.length ? quiet : left;
        const line = best[pick(best.length || 1, ...place, key)];
        if (line) return fill(line, more);
      }
    return '';
  };

  const tell: Talk['tell'] = ways => {
    const left = ways
      .map(open)
      .filter(way => isNew(way) && usable(way))
      .map(calm);
    const line = (tired && left.find(way => !questionKind(way))) || left[0];
    return line ? fill(line) : '';
  };

  const since: Talk['since'] = (key, part = '') => {
    const own = (lines[key] ?? []).filter(line => line.includes(part));
    const at = replies.findLastIndex(reply => own.some(line => holds(reply, line)));
    return at < 0 ? Infinity : replies.length - 1 - at;
  };

  const follow: Talk['follow'] = () => {
    const last = replies.at(-1) ?? '';
    const prepared = person.examples?.map(({ character }) => character) ?? [];
    for (const line of [...prepared, ...Object.values(lines).flat()]) {
      const parts = line.split(' ‖ ');
      const at = parts.length < 2 ? -1 : parts.findLastIndex(part => last.includes(startOf(part)));
      const next = at < 0 ? undefined : parts[at + 1];
      if (next && usable(next) && isNew(next)) return fill(next);
    }
    return '';
  };

  const beats = lines.goOn ?? [];
  const sceneAgo = since('goOn');
  const played =
    sceneAgo === Infinity ? -1 : beats.findLastIndex(line => holds(replies[replies.length - 1 - sceneAgo]!, line));
  const beat = () => {
    const line = beats[played + 1];
    return !line || !usable(line) || regenerate.some(reply => holds(reply, line)) ? '' : line;
  };

  const join = (first: string, second: string) => {
    const opening = withoutQuestion(first);
    return first && second && !opening.includes('?') && opening.length + second.length < longest
      ? `${opening} ${second}`
      : second || first;
  };

  return {
    person,
    said,
    told,
    replies,
    facts,
    young,
    seed,
    known,
    heard: withPatterns(hear(text, !told.length, index, everybodys()), said),
    since,
    choose,
    tell,
    isNew,
    follow,
    beat,
    join,
  };
}
