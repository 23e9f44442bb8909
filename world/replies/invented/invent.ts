// Makes somebody who answers out of what a user wrote about them: their own words first, then single facts, then lines that
// belong to their kind, to what they are for the user, and to their temper.
import { once, read } from '../../content';
import type { Person } from '../../people';
import { commonWords } from '../words';
import { type Described, factsOf } from './facts';
import { type Manner, mannerOf } from './manner';

export type Written = Pick<
  Person,
  'name' | 'gender' | 'introduction' | 'description' | 'opening' | 'tags' | 'invented'
>;

type Lines = Person['lines'];

interface Entry {
  readonly key: string;
  /** How descriptions name it, in several languages. */
  readonly words: string;
  readonly lines: Lines;
  /** What people ask just them. */
  readonly asked?: readonly { readonly cues: string[]; readonly says: string[] }[];
}

const entries = (name: string) => once((): readonly Entry[] => read(`replies/invented/${name}`));
const kinds = entries('kinds');
const tempers = entries('tempers');
const relations = entries('relations');
/** The temper that people expect of a kind when they name none. */
const usual = once((): Readonly<Record<string, string>> => read('replies/invented/usual'));
/** What anybody else would answer could contradict a description: who has no answer of their own dodges, as they do. */
const theirs: Lines = Object.fromEntries(
  `whoAreYou whatDoYouDo whereAreWe now past family married yourKids yourPets yourFriends yourHome yourSchool yourBirthday
  yourHobby yourType looks wearing lonely love fear secret hates proud regret`
    .split(/\s+/)
    .map(key => [key, []]),
);

const found = (words: string, text: string) => [
  ...text.matchAll(new RegExp(`(?<![a-zà-ÿ])(?:${words})(?![a-zà-ÿ])`, 'giu')),
];

/** What texts name: what they name most often and earliest comes first. */
function named(all: readonly Entry[], texts: readonly string[]): Entry[] {
  const weigh = ({ words }: Entry) =>
    texts.reduce((sum, text, at) => {
      const hits = found(words, text);
      const different = new Set(hits.map(([hit]) => hit.toLowerCase())).size;
      return sum + (different && (different + 1 / (1 + hits[0]!.index / 40)) / (1 + at));
    }, 0);
  const ranked = all
    .map(entry => ({ entry, weight: weigh(entry) }))
    .filter(({ weight }) => weight)
    .sort((one, other) => other.weight - one.weight);
  const [first] = ranked;
  if (!first) return [];
  // "A mafia boss" isn't a boss as well.
  const without = (text: string) =>
    found(first.entry.words, text).reduce((left, [hit]) => left.replace(hit, '-'), text);
  return ranked
    .filter(({ entry, weight }, at) => {
      const isLeft = texts.some(text => found(entry.words, without(text)).length);
      return !at || (isLeft && weight > 0.6 * first.weight);
    })
    .map(({ entry }) => entry);
}

/** What is said about the user: "You are her new neighbour." */
const toUser = (description: string) =>
  (description.match(/[^.!?。！？\n]+/g) ?? [])
    .filter(sentence => /\b(?:you|user|tú|você|kamu|anda)\b|あなた|당신|[你您]|أنت/i.test(sentence))
    .join('. ');

/** What somebody is, is for the user, and is like. */
function natureOf({ name, introduction, description, tags, invented = {} }: Written) {
  const { occupation, relationship, personality, definition } = invented;
  const bare = (...texts: (string | undefined)[]) =>
    texts
      .filter(Boolean)
      .join('. ')
      .replaceAll(name, ' ')
      .replace(/\b(?:he|she|they|it)\b/gi, ' ');
  const first = bare(introduction, occupation);
  const short = bare(introduction, occupation, personality, tags.join(', '));
  const all = [short, bare(description, definition)];
  // One kind stands for all of the text; a second one only if the first line names it as well.
  const is = [named(kinds(), [short])[0] ?? named(kinds(), all)[0], ...named(kinds(), [first]).slice(0, 2)];
  const own = [...new Set(is)].filter(entry => entry !== undefined).slice(0, 2);
  const how = named(tempers(), all).slice(0, 2);
  return {
    kinds: own,
    /** Named in a line or two, not only somewhere in the description. */
    isFirst: (entry: Entry) => named(kinds(), [short]).includes(entry),
    tempers: how.length ? how : tempers().filter(({ key }) => key === (usual()[own[0]?.key ?? ''] ?? 'calm')),
    relation: named(relations(), [relationship ?? '', short, toUser(description)])[0],
  };
}

export function aboutThem(written: Written) {
  const { kinds, tempers, relation } = natureOf(written);
  const keys = (all: readonly Entry[]) => all.map(({ key }) => key);
  return { kinds: keys(kinds), tempers: keys(tempers), relation: relation?.key, age: ageIn(written.description) };
}

/** "char: …" and "user: …", one a line: what somebody answers to what. */
export function dialogsIn(dialogs = '') {
  const turns = dialogs.split(/\n+/).flatMap(line => {
    const [, who = '', text = ''] = /^\s*([^:：]{1,30})[:：]\s*(.+)$/.exec(line) ?? [];
    return text ? [{ byUser: /^(?:user|you|me|\{\{user\}\}|usuario|yo|ユーザー)$/i.test(who.trim()), text }] : [];
  });
  return turns.flatMap(({ byUser, text }, at) =>
    byUser || !turns[at - 1]?.byUser ? [] : [{ user: turns[at - 1]!.text, character: text }],
  );
}

/** What a fact answers besides its own words: a subject, and questions that name nothing of it. */
const answers: readonly (readonly [RegExp, string, ...string[]])[] = [
  [/\b(?:son|daughters?|twins|kids|children)\b/i, 'yourKids', 'tell me about your kids'],
  [/\b(?:husband|wife|widow\w*|divorced|married|single)\b/i, 'married'],
  [/afraid|scared|fear/i, 'fear'],
  [/\b(?:hate|can't stand|don't like|dislike)\b/i, 'hates', "what don't you like"],
  [/\b(?:love|like|enjoy|adore)\b/i, 'yourHobby', 'what do you like', 'what do you love'],
  [/\b(?:want|dream|hope|looking for|wish)\b/i, 'dream', 'what do you want', 'what are you looking for'],
  [/\b(?:work|teach|sell|repair|run|command|rule|am an? [^.]*who)\b/i, 'whatDoYouDo'],
  [/\b(?:sister|brother|mother|father|parents|uncle|aunt)\b/i, 'family'],
  [/\b(?:cat|dog|raven|parrot|horse)\b/i, 'yourPets'],
  [/\b(?:live|from|grew up|moved|village|town)\b/i, 'yourHome'],
  [/\b(?:used to|was|were|ago|once|died|lost|left)\b/i, 'past', 'what happened to you'],
  [/\b(?:play|collect|draw|write|grow|paint|sing)\b/i, 'yourHobby'],
];
/** Words that anybody may say without asking for a fact that holds them. */
const everyday = new Set(
  `always never often only once every everyone everybody everything someone somebody something anyone anything nothing people
  person thing things time times year years old day days night today love loves hate hates like likes want wants need needs work
  works live lives life talk speak say says said call called name named look feel good nice great small little long young friend
  friends home first last other same away again afraid happy angry sad think thinks try still secretly one two three`.split(
    /\s+/,
  ),
);
const asking = [
  '{it}',
  'where is the {it}',
  'how is your {it}',
  'what does the {it} do',
  'does your {it} know',
  'can I see the {it}',
  'why the {it}',
  'how long {it}',
];
const rareIn = (fact: string) =>
  (fact.match(/\p{L}{3,}/gu) ?? []).filter(word => {
    const small = word.toLowerCase();
    return !everyday.has(small) && !commonWords.has(small);
  });
const secretly = [
  'Not so loud. {fact}',
  "{fact} You're the only one who's heard it from me, so I'll know who it was.",
  '*looks round first* {fact}',
  '{fact} Who told you to ask that?',
];
const isSecret = /\b(?:secretly|nobody (?:knows|is allowed)|never told|hides?|hiding|in secret)\b/i;

/** What nobody says to somebody under eighteen, whatever the description wants. */
const romantic =
  /\b(?:marr(?:y|ied|iages?)|girlfriends?|boyfriends?|husband|wife|fianc\w+|lovers?|in love|kiss\w*|flirt\w*|jealous|sleep (?:with|next to|beside)|cuddl\w+|naked|undress\w*|dates?)\b/i;
const intimate = ['loved', 'flirt', 'likesMe', 'thinkOfMe', 'missedMe', 'hug', 'yourType', 'married', 'love'];

/** Somebody with lines of their own, as all people of the world have them. */
export interface Invented
  extends Pick<Person, 'name' | 'introduction' | 'description' | 'suggestions' | 'examples' | 'lines'> {
  age?: number;
  knows: NonNullable<Person['knows']>;
  manner: Manner;
  /** What one could ask just them. */
  questions: string[];
}

const ages =
  /(?<!for )\b(\d{2,4})(?= ?-?(?:years?|yrs?|yo\b|años|anos|tahun|歳|才|살|岁|歲))|(?<=,\s*)\d{2}\b(?=[.,]|$)|(?<=\()\d{2}(?=\))|(?<=now |is )\d{2}\b/i;

const ageIn = (text: string) => Number(ages.exec(text)?.[0]) || undefined;

export function invent(written: Written, young: boolean): Invented {
  const { name, gender, introduction, description, opening, invented = {} } = written;
  const { relationship } = invented;
  const text = [description, invented.definition].filter(Boolean).join('\n');
  const nature = natureOf(written);
  const { kinds, relation } = nature;
  const forAll =
    young && /^(?:partner|ex)$/.test(relation?.key ?? '') ? relations().find(({ key }) => key === 'friend') : relation;
  const dialogs = dialogsIn(invented.dialogs);

  const facts = ownFacts({ name, gender, text }, young);
  const frames = nature.tempers.flatMap(({ lines }) => lines.fact ?? []);
  const framed = (fact: string, at: number) => {
    if (isSecret.test(fact)) return secretly[at % secretly.length]!.replace('{fact}', fact.replace(/\bsecretly /, ''));
    const frame = frames[at % frames.length] ?? '{fact}';
    const begins =
      frame.includes(': {fact}') && !/^I\b/.test(fact) ? fact.charAt(0).toLowerCase() + fact.slice(1) : fact;
    return frame.replace('{fact}', begins);
  };

  const lines: Lines = {};
  for (const entry of [forAll, ...kinds, ...nature.tempers])
    for (const [key, more] of Object.entries(entry?.lines ?? {})) {
      // A nurse who stands at your door isn't washing her hands there; the second temper only colours.
      const isAway = /^(?:now|whereAreWe)$/.test(key) && !nature.isFirst(entry!);
      const isAside = entry === nature.tempers[1] && !/^(?:question|anything|ask|opinion|joke)$/.test(key);
      if (key !== 'fact' && !isAway && !isAside) lines[key] = [...(lines[key] ?? []), ...more];
    }
  // What is particular to somebody goes before what fits their kind.
  const own: Lines = {};
  facts.forEach((fact, at) => {
    const subject = isSecret.test(fact) ? 'secret' : answers.find(([pattern]) => pattern.test(fact))?.[1];
    if (subject) own[subject] = [...(own[subject] ?? []), framed(fact, at)];
  });
  Object.assign(lines, own);
  lines.whoAreYou = [`${name}. ${facts[0] ? framed(facts[0], 0) : (lines.whatDoYouDo?.[0] ?? '')}`.trim()];
  // What nobody asked about comes up by itself.
  lines.goOn = [...(lines.now ?? []), ...facts.slice(1).map(framed), ...(lines.story ?? [])].slice(0, 10);
  if (young) for (const key of intimate) delete lines[key];

  const names = (fact: string) =>
    [...fact.matchAll(/(?<=[a-z,] )(?!I\b)\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)*/gu)].map(([name]) => name);
  const knows = [
    ...facts.map((fact, at) => ({
      about: fact,
      names: [
        fact,
        // Nobody else has a thermos: the word is enough, whatever is asked about it.
        ...rareIn(fact).flatMap(word => asking.map(question => question.replace('{it}', word))),
        ...names(fact).flatMap(name => [`who is ${name}`, `tell me about ${name}`, name]),
        ...[...fact.matchAll(/\b(\w+) (?:called|named)\b/g)].map(([, thing]) => `what's your ${thing} called`),
        ...(isSecret.test(fact)
          ? []
          : ((answers.find(([pattern]) => pattern.test(fact))?.slice(2) as string[] | undefined) ?? [])),
      ],
      says: [framed(fact, at)],
    })),
    ...[...kinds, forAll]
      .flatMap(entry => entry?.asked ?? [])
      .map(({ cues, says }) => ({ about: cues[0]!, names: cues, says })),
  ];
  const isFitting = (...texts: readonly string[]) => !young || !texts.some(text => romantic.test(text));
  return {
    name,
    age: ageIn(text),
    introduction,
    description: [text, invented.personality, relationship && `To whoever writes to them they are: ${relationship}.`]
      .filter(Boolean)
      .join('\n'),
    suggestions: [],
    examples: dialogs.filter(({ user, character }) => isFitting(user, character)),
    lines: { ...theirs, ...lines },
    knows: knows.filter(({ names, says }) => isFitting(...names, ...says)),
    questions: facts.flatMap(names).map(name => `Tell me about ${name}.`),
    manner: mannerOf(`${introduction}. ${text}`, [opening, ...dialogs.map(({ character }) => character)]),
  };
}

/** Single facts, without what others say about somebody: that they are shy, and how they speak. */
function ownFacts(described: Described, young: boolean) {
  const trait = new RegExp(
    `^I(?:'m| am) (?:(?:very|so|super|really|a bit) )?(?:${tempers()
      .map(({ words }) => words)
      .join('|')})(?![a-z]| (?:of|at|in))`,
    'iu',
  );
  return factsOf(described).filter(
    fact =>
      !(young && romantic.test(fact)) &&
      !trait.test(fact) &&
      !/^I (?:say|said|call|called|ask|speak|talk|act|look|never said)\b/.test(fact),
  );
}
