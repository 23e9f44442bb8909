import { plainText } from './understand';

/** Something to say, and the ways in which people ask for it. */
export interface Card {
  readonly cues: readonly string[];
  readonly says: readonly string[];
  /** Answers only the opening. */
  readonly opening?: boolean | undefined;
  /** Everybody has something to say on this: the name of their lines about it. */
  readonly subject?: string;
}

const irregular = new Map(
  'am is are was were been:be|did does done:do|has had having:have|got getting:get|went gone goes:go|told:tell|said:say|made:make|took taken:take|came:come|gave given:give|kept:keep|left:leave|lost:lose|slept:sleep|ate eaten:eat|sang sung:sing|wrote written:write|knew known:know|thought:think|bought:buy|sold:sell|stole stolen:steal|broke broken:break|fell fallen:fall|felt:feel|found:find|met:meet|ran:run|saw seen:see|won:win|wore:wear|drove driven:drive|flew:fly|child children:kid|mom mother:mum|father:dad|me my mine:i|your yours:you|dont doesnt didnt isnt arent wasnt cant wont never no:not'
    .split('|')
    .map(row => row.split(':'))
    .flatMap(([forms = '', word = '']) => forms.split(' ').map(form => [form, word] as const)),
);
const stemOf = (word: string) =>
  irregular.get(word) ??
  (word.length < 4 ? word : word.replace(/(?<=...)(?:ing|ed|er|ie|e|y|ly)?s?$/, '').replace(/(.)\1$/, '$1'));
/** Most words come again and again. */
const known = new Map<string, readonly string[]>();
function stemsOfWord(word: string): readonly string[] {
  const before = known.get(word);
  if (before) return before;
  if (known.size > 20_000) known.clear();
  const stems = (plainText(word).match(/[\p{L}\p{N}]+/gu) ?? []).map(stemOf);
  known.set(word, stems);
  return stems;
}

/** A text's words without their endings. */
export const stemsOf = (text: string): string[] =>
  (/\p{L}/u.test(text) ? text : plainText(text))
    .toLowerCase()
    .replace(/['’‘`]ll\b/g, ' will')
    .replace(/['’‘`]/g, '')
    .match(/[\p{L}\p{N}]+/gu)
    ?.flatMap(stemsOfWord) ?? [];

const sorted = (word: string) => [...word].sort().join('');

/** How much two words of a few letters look alike, from 0 to 1. */
function likeness(one: string, other: string): number {
  if (Math.abs(one.length - other.length) > 2) return 0;
  if (one.length === other.length && sorted(one) === sorted(other)) return 1;
  const [whole, compared] = [`^${one}$`, `^${other}$`];
  let shared = 0;
  for (let at = 0; at < whole.length - 1; at++) if (compared.includes(whole.slice(at, at + 2))) shared++;
  return (2 * shared) / (one.length + other.length + 2);
}

const asking =
  /\?|^(?:\W*(?:so|and|but|ok|hey|well|um|oh)\W+)*(?:what|who|where|when|why|how|which|can|could|do|does|did|are|is|was|have you|has|will|would|should|may|tell me|any)\b/i;

/** What there is to compare of a sentence. */
interface Phrase {
  readonly words: ReadonlySet<string>;
  readonly pairs: ReadonlySet<string>;
  readonly asks: boolean;
  /** The first of "I", "you", "she" … */
  readonly about: string | undefined;
  readonly first: string | undefined;
  readonly last: string | undefined;
}

function phraseOf(text: string, stems: readonly string[]): Phrase {
  return {
    words: new Set(stems),
    pairs: new Set(stems.slice(1).map((word, at) => `${stems[at]} ${word}`)),
    asks: asking.test(text),
    about: stems.find(word => /^(?:i|you|he|she|it|we|they)$/.test(word)),
    first: stems[0],
    last: stems.at(-1),
  };
}

/** Cards, and how rare the words in their cues are. */
export interface Index {
  readonly cues: readonly { readonly card: Card; readonly phrase: Phrase; readonly weight: number }[];
  /** In how many cards a word stands. */
  readonly counts: ReadonlyMap<string, number>;
  readonly size: number;
  readonly weigh: (words: Iterable<string>) => number;
}

/** What is rare is rare among the cards of `others`, too. */
export function indexOf(cards: readonly Card[], others?: Index): Index {
  const counts = new Map(others?.counts);
  const size = cards.length + (others?.size ?? 0);
  const phrases = cards.flatMap(card => card.cues.map(cue => ({ card, phrase: phraseOf(cue, stemsOf(cue)) })));
  const seen = new Map<string, Card>();
  for (const { card, phrase } of phrases)
    for (const word of phrase.words) {
      if (seen.get(word) !== card) counts.set(word, (counts.get(word) ?? 0) + 1);
      seen.set(word, card);
    }
  const weigh = (words: Iterable<string>) => {
    let weight = 0;
    for (const word of words) weight += Math.log(1 + size / (counts.get(word) ?? 1));
    return weight;
  };
  return { counts, size, weigh, cues: phrases.map(cue => ({ ...cue, weight: weigh(cue.phrase.words) })) };
}

export interface Heard {
  readonly card: Card;
  /** Above 0 it is likelier than not that the card answers the message. */
  readonly score: number;
}

const common = (one: ReadonlySet<string>, other: ReadonlySet<string>) => [...one].filter(word => other.has(word));

/** The weights were found by leaving out each cue of each person in turn and looking for it. */
function match(said: Phrase, weight: number, { weigh }: Index, cue: Index['cues'][number]): number {
  const shared = weigh(common(said.words, cue.phrase.words));
  if (!shared) return -9;
  const { phrase } = cue;
  const pairs = common(said.pairs, phrase.pairs).length / (said.pairs.size + phrase.pairs.size + 1);
  return (
    -6.2 +
    6.8 * ((2 * shared) / (weight + cue.weight)) +
    1.5 * (shared / weight) +
    0.8 * pairs +
    (said.asks === phrase.asks ? 0.3 : 0) +
    (said.about === phrase.about ? 0.4 : 0) +
    (said.words.has('not') === phrase.words.has('not') ? 0.7 : 0) +
    (said.first === phrase.first ? 0.2 : 0) +
    (said.last === phrase.last ? 0.5 : 0) -
    (cue.card.subject ? 1.5 : 0) +
    (cue.card.opening ? 1.3 : 0)
  );
}

/** Whatever has less in common isn't what was meant. */
const least = -3;

/** Finds the cards whose cues have most in common with a message, the best first; rare words count for more. */
export function hear(text: string, first: boolean, own: Index, everybodys: Index): readonly Heard[] {
  /** A word that nobody foresaw may be a slip of the thumb. */
  const mended = (word: string) => {
    if (word.length < 4 || word.length > 20 || own.counts.has(word)) return word;
    for (const other of own.counts.keys())
      if (other[0] === word[0] && other.length > 3 && likeness(word, other) > 0.65) return other;
    return word;
  };
  // What matters may stand in one sentence of several.
  const start = text.slice(0, 600);
  const phrases = [...new Set([start, ...start.split(/(?<=[.!?,])\s+|\*/)])]
    .map(part => phraseOf(part, stemsOf(part).map(mended)))
    .filter(({ words }) => words.size);
  const whole = phrases[0] && own.weigh(phrases[0].words);
  if (!whole) return [];
  /** A second cue that is near speaks for a card as well. */
  const best = new Map<Card, readonly [number, number]>();
  for (const phrase of phrases) {
    const missing = 2 * (1 - own.weigh(phrase.words) / whole);
    for (const index of [own, everybodys]) {
      const weight = index.weigh(phrase.words);
      for (const cue of index.cues) {
        if (cue.card.opening && !first) continue;
        const score = match(phrase, weight, index, cue) - missing;
        const [top, second] = best.get(cue.card) ?? [-9, least];
        if (score > top) best.set(cue.card, [score, Math.max(top, least)]);
        else if (score > second) best.set(cue.card, [top, score]);
      }
    }
  }
  return [...best]
    .filter(([, [top]]) => top > least)
    .map(([card, [top, second]]) => ({ card, score: top + 0.4 * (second - least) }))
    .sort((one, other) => other.score - one.score);
}
