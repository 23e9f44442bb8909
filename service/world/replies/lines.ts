import { anybody } from './anybody';
import { ordinaryLines } from './ordinary';
import { factsFrom, type Message, quoteFrom, saysYoung, topicsOf, understand } from './understand';
import { hasty, pickUp, plain, related } from './words';

export interface Person {
  readonly name: string;
  readonly age?: number;
  readonly introduction?: string;
  readonly suggestions?: readonly string[];
  readonly examples?: readonly { readonly user: string; readonly character: string }[];
  readonly lines: Readonly<Record<string, readonly string[]>>;
}

export interface ReplyOptions {
  /** The same seed gives the same reply to the same chat. */
  readonly seed: number;
  /** The user is under eighteen: nobody flirts. It holds as well once they say so. */
  readonly young?: boolean;
  /** Answers already given to this message; the new one differs from all of them. */
  readonly regenerate?: readonly string[];
}

/** Words of lines that nobody young should hear. */
const tender =
  /\b(?:kiss\w*|flirt\w*|(?:a|first|our) date|marry me|bed|naked|undress\w*|in love|handsome|gorgeous|beautiful|lover|romantic|seduc\w*|old flame|blush\w*|your (?:lips|eyes|smile|hand|waist))\b/i;

/** No line comes twice within this many messages. */
const memory = 50;
const longest = 300;
const tales = [
  'story',
  'past',
  'secret',
  'joke',
  'family',
  'love',
  'fear',
  'dream',
  'food',
  'music',
  'weather',
  'work',
  'whereAreWe',
  'whatDoYouDo',
  'whoAreYou',
];

/** A whole number below `size`, always the same for the same place. */
export function pick(size: number, ...place: readonly (number | string)[]): number {
  let hash = 2166136261;
  for (const letter of place.join('|')) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  hash ^= hash >>> 15;
  return (Math.imul(hash, 2246822519) >>> 8) % size;
}

/** Whether a text was made from a line: its first stretch without anything filled in is enough to know it again. */
export const holds = (text: string, line: string): boolean =>
  text.includes((line.split(/\{\w+\}/).find(part => part.length > 11) ?? line).slice(0, 25));

/** What sort of question a text ends on: "what", "who" …, "yesNo", "tell" ("Tell me …"), or none. */
export function questionKind(text: string): string {
  const asked = text
    .replace(/\*[^*]*\*|“[^”]*”/g, ' ')
    .match(/[^.!?]+\?/g)
    ?.at(-1);
  if (!asked) return /(?:^|[.!*] )(?:tell|name|say|give|describe|finish|show) [^.!?]+[.!]$/i.test(text) ? 'tell' : '';
  return /\b(what|which|who|whom|whose|where|when|why|how)\b/i.exec(asked)?.[1]?.toLowerCase() ?? 'yesNo';
}

/** A line without the question at its end, when enough is left to stand alone. */
function withoutQuestion(line: string): string {
  const cut = line.replace(/\s*[^.!?*”]+\?["”]?\s*$/, '');
  return cut.length > 24 && !cut.includes('?') && /[.!*”]$/.test(cut) ? cut : line;
}

/** What a person can still say at this point of a chat. */
export function voiceOf(
  person: Person,
  history: readonly Message[],
  text: string,
  { seed, regenerate = [], young: minor }: ReplyOptions,
) {
  const said = understand(text);
  const told = history.filter(({ from }) => from === 'user').map(message => message.text);
  const replies = history.filter(({ from }) => from === 'character').map(message => message.text);
  const recent = [
    ...history
      .slice(-memory)
      .filter(({ from }) => from === 'character')
      .map(message => message.text),
    ...regenerate,
  ];
  const facts = factsFrom([...history, { from: 'user', text }]);
  const lastKind = questionKind(replies.at(-1) ?? '');
  const place = [seed, history.length, regenerate.length] as const;
  const linesOf = (key: string) => person.lines[key] ?? plain[key] ?? ordinaryLines[key] ?? anybody[key] ?? [];
  const fresh = (line: string) => !recent.some(reply => holds(reply, line));
  const heard = (line: string) => replies.some(reply => holds(reply, line));
  const asks = (reply: string) => questionKind(reply) !== '' || linesOf('ask').some(line => holds(reply, line));
  /** How many replies ago a line of this list was said; 0 is the last one. */
  const since = (key: string, part = '') => {
    const at = replies.findLastIndex(reply => linesOf(key).some(line => line.includes(part) && holds(reply, line)));
    return at < 0 ? Infinity : replies.length - 1 - at;
  };
  const readable = !said.language && ![...told.slice(-3), text].some(message => hasty.test(message));
  const quote = readable && since('anything', '{quote}') > 2 ? quoteFrom(text, lastKind !== '') : '';
  const values: Readonly<Record<string, string | undefined>> = {
    quote,
    language: said.language,
    age: person.age?.toString(),
    self: person.name,
    introduction: person.introduction,
    ...Object.fromEntries([...facts].map(([fact, { value }]) => [fact, value])),
  };
  const fill = (line: string) => line.replace(/\{(\w+)\}/g, (_, hole: string) => values[hole] ?? '');
  const young = minor || [...told, text].some(saysYoung);
  const usable = (line: string) =>
    fresh(line) &&
    !(young && tender.test(line)) &&
    [...line.matchAll(/\{(\w+)\}/g)].every(([, hole = '']) => values[hole]);
  const unasking = (line: string) => (questionKind(line) === lastKind ? withoutQuestion(line) : line);
  const tired = recent.slice(-2).filter(asks).length > 1;

  /** An unused line from the first list that has one, then from the related lists; no question of the kind just asked. */
  const choose = (keys: readonly string[], fits: (line: string) => boolean = () => true): string => {
    const wider = [...keys, ...keys.flatMap(name => related[name] ?? [])];
    for (const [key, again] of [false, true].flatMap(twice => wider.map(name => [name, twice] as const))) {
      const lines = linesOf(key)
        .filter(line => usable(line) && fits(line) && (again || !heard(line)))
        .map(unasking)
        .filter(line => !lastKind || questionKind(line) !== lastKind);
      const quiet = tired ? lines.filter(line => !asks(line)) : [];
      const best = quiet.length ? quiet : lines;
      if (best.length) return fill(best[pick(best.length, ...place, key)] ?? '');
    }
    return '';
  };

  const beats = linesOf('goOn');
  const beatOf = (reply: string) => beats.findLastIndex(line => holds(reply, line));
  const sceneAgo = since('goOn');
  const played = sceneAgo === Infinity ? -1 : beatOf(replies[replies.length - 1 - sceneAgo] ?? '');
  /** The next beat of the scene; none when it is over, or when this message was already answered with it. */
  const beat = (): string => {
    const line = beats[played === beats.length - 1 && sceneAgo > 2 * memory ? 0 : played + 1];
    if (!line || regenerate.some(reply => holds(reply, line))) return '';
    return played >= 0 && sceneAgo > 1 && !line.startsWith('*')
      ? `${pickUp[pick(pickUp.length, ...place)] ?? ''} ${line}`
      : line;
  };

  /** Something of the character's that shares its subject with the message: rare words weigh more. */
  const recall = (least: number): string => {
    if (!said.topics.length || said.wordCount > 20) return '';
    const shared = (line: string) => topicsOf(line).filter(topic => said.topics.includes(topic));
    const next = sceneAgo === 0 ? beat() : '';
    if (next && shared(next).length) return next;
    const alike = person.examples?.find(
      ({ user, character }) => fresh(character) && shared(user).length >= Math.min(2, topicsOf(user).length || 2),
    );
    if (alike && said.question) return alike.character;
    const all = Object.values(person.lines).flat().flatMap(shared);
    const weight = (line: string) =>
      shared(line).reduce((sum, topic) => sum + 1 / Math.sqrt(all.filter(other => other === topic).length || 1), 0);
    const [best] = tales
      .flatMap(linesOf)
      .filter(usable)
      .map(line => ({ line, weight: weight(line) }))
      .sort((a, b) => b.weight - a.weight);
    return best && best.weight >= Math.max(least, said.topics.length > 3 ? 0.7 : 0) ? fill(unasking(best.line)) : '';
  };

  /** Two lines in one breath, if that isn't too much of it. */
  const join = (first: string, second: string) => {
    const opening = withoutQuestion(first);
    return first && second && !opening.includes('?') && opening.length + second.length < longest
      ? `${opening} ${second}`
      : second || first;
  };

  /** Adds a question when the last replies had none, unless the scene has just moved. */
  const withQuestion = (reply: string) =>
    !told.length || asks(reply) || recent.slice(-3).some(asks) || beatOf(reply) >= 0 || reply.length > longest - 80
      ? reply
      : `${reply} ${choose(['ask'])}`.trim();

  const has = (key: string) => linesOf(key).some(usable);
  return { said, told, young, facts, lastKind, quote, since, choose, has, beat, recall, join, withQuestion };
}
