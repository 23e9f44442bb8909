import { anybody } from './anybody';
import { type Facts, factsFrom } from './memory';
import { advice, answers, asked, ofTheScene } from './subjects/asked';
import { done } from './subjects/done';
import { chatter, heavy, tones } from './subjects/said';
import { told } from './subjects/told';
import { type Message, saysYoung, topicsOf, type Understood, understand } from './understand';

export interface Person {
  readonly name: string;
  readonly age?: number;
  readonly introduction?: string;
  readonly suggestions?: readonly string[];
  /** Prepared answers, to the suggestions, a plain "Hi" and questions about their own world. */
  readonly examples?: readonly { readonly user: string; readonly character: string }[];
  /** What stands after ‖ follows once the user has answered, or asks what came next. */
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
export const tender =
  /\b(?:kiss\w*|flirt\w*|(?:a|first|our) date|marry me|bed|naked|undress\w*|in love|handsome|gorgeous|beautiful|lover|romantic|seduc\w*|old flame|blush\w*|your (?:lips|eyes|smile|hand|waist))\b/i;

/** Lines that anybody can say. */
const shared: Readonly<Record<string, readonly string[]>> = {
  ...answers,
  ...anybody,
  ...Object.fromEntries(
    [...heavy, ...tones, ...chatter, ...told, ...advice, ...asked, ...ofTheScene, ...done]
      .filter(({ lines }) => lines.length)
      .map(({ key, lines }) => [key, lines]),
  ),
};

/** Where to look when a list is used up. */
const related: Readonly<Record<string, readonly string[]>> = {
  greeting: ['howAreYou'],
  whoAreYou: ['past', 'family', 'secret'],
  whatDoYouDo: ['past'],
  whereAreWe: ['weather', 'whatDoYouDo'],
  past: ['story', 'family', 'secret'],
  family: ['past'],
  secret: ['fear', 'dream', 'past'],
  dream: ['secret', 'travels'],
  fear: ['secret'],
  love: ['past', 'yourType'],
  loved: ['flirt', 'compliment'],
  flirt: ['loved', 'compliment'],
  compliment: ['liked', 'thanks'],
  joke: ['story'],
  story: ['past', 'secret', 'joke'],
  advice: ['leaveIt', 'speakUp'],
  userSad: ['stay'],
  alone: ['stay'],
  worried: ['stay'],
  userTired: ['sleepless'],
  userBored: ['story', 'joke'],
  weatherThere: ['weather'],
  theirJob: ['work'],
  study: ['work'],
  listening: ['music'],
  ate: ['food'],
  hungry: ['food'],
  question: ['opinion'],
  anything: ['heard', 'story', 'past'],
};

/** What somebody is and likes: others' answers would contradict their own. */
const particular = new Set(asked.map(({ key }) => key));

/** No line comes twice within this many messages. */
const memory = 60;
const longest = 300;
const gestureEvery = 4;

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
  /** One of them never puts a question mark. */
  readonly asks: boolean;
  /** Whether the person has lines of their own on this, and not only what anybody would say. */
  readonly owns: (key: string) => boolean;
  /** How many replies ago a line of this list was said; 0 is the last one. */
  readonly since: (key: string, part?: string) => number;
  readonly choose: (keys: string | readonly string[], fits?: (line: string) => boolean, values?: Values) => string;
  /** Whether a line hasn't been said yet, nor given as another answer to this message. */
  readonly isNew: (line: string) => boolean;
  /** What follows on the last reply, when its line goes on: one of a list, of the prepared answers ("door"), or any. */
  readonly follow: (from?: string) => string;
  /** The next turn of the scene; none when it is over, or when this message was already answered with it. */
  readonly beat: () => string;
  /** Something of the character's that shares its subject with the message. */
  readonly recall: (least: number) => string;
  /** Two lines in one breath, if that isn't too much of it. */
  readonly join: (first: string, second: string) => string;
}
type Values = Readonly<Record<string, string | undefined>>;

export function talkOf(person: Person, history: readonly Message[], text: string, options: ReplyOptions): Talk {
  const { seed, regenerate = [], young: minor } = options;
  const said = understand(text);
  const told = history.filter(({ from }) => from === 'user').map(message => message.text);
  const replies = history.filter(({ from }) => from === 'character').map(message => message.text);
  const facts = factsFrom([...history, { from: 'user', text }]);
  const young = minor || [...told, text].some(saysYoung);
  const place = [seed, history.length, regenerate.length] as const;

  const everything = [...replies, ...regenerate].join('\n');
  const recent = [...replies.slice(-memory / 2), ...regenerate].join('\n');
  const isNew = (line: string) => !everything.includes(startOf(line));
  const own = (key: string) => person.lines[key] ?? [];
  const linesOf = (key: string) => [...own(key), ...(shared[key] ?? [])];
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

  const asks = !own('ask').length || own('ask').some(line => line.includes('?'));
  const lastKind = questionKind(replies.at(-1) ?? '');
  const tired = told.length > 2 && replies.slice(-2).filter(reply => questionKind(reply)).length > 1;
  const unasking = (line: string) => (tired || questionKind(line) === lastKind ? withoutQuestion(line) : line);
  /** A movement of their own makes a plain line theirs. */
  let still = false;
  const moved = (line: string) => {
    const gestures = own('gesture').filter(gesture => !recent.includes(gesture));
    if (still || !gestures.length || line.startsWith('*') || replies.slice(-2).some(reply => reply.startsWith('*')))
      return line;
    still = true;
    return pick(gestureEvery, ...place, 'moved') ? line : `*${gestures[pick(gestures.length, ...place)]}* ${line}`;
  };

  /** Which of these can be said now; of several the ones that don't ask again what was just asked. */
  const among = (lines: readonly string[], past: string, fits: (line: string) => boolean, more?: Values) => {
    const left = lines.map(open).filter(line => !past.includes(startOf(line)) && usable(line, more) && fits(line));
    const calm = left.map(unasking).filter(line => {
      const kind = questionKind(line);
      return !kind || (!tired && kind !== lastKind);
    });
    const mute = asks ? [] : calm.filter(line => !line.includes('?'));
    return { left, best: mute.length ? mute : calm };
  };

  const choose: Talk['choose'] = (keys, fits = () => true, more) => {
    const first = typeof keys === 'string' ? [keys] : keys;
    const wider = [...first, ...first.flatMap(key => related[key] ?? (particular.has(key) ? ['question'] : []))];
    const one = (lines: readonly string[], key: string) =>
      fill(lines[pick(lines.length, ...place, key, person.name)]!, more);
    let asking = '';
    for (const past of [everything, recent])
      for (const key of wider) {
        const mine = among(own(key), past, fits, more);
        if (mine.best.length) return one(mine.best, key);
        if (mine.left.length && !tired) return one(mine.left, key);
        const others = own(key).length && particular.has(key) ? [] : (shared[key] ?? []);
        const anybodys = among(others, past, fits, more);
        if (anybodys.best.length) return moved(one(anybodys.best, key));
        const left = [...mine.left, ...anybodys.left];
        if (left.length) asking ||= one(left, key);
      }
    return asking;
  };

  const since: Talk['since'] = (key, part = '') => {
    const lines = linesOf(key).filter(line => line.includes(part));
    const at = replies.findLastIndex(reply => lines.some(line => holds(reply, line)));
    return at < 0 ? Infinity : replies.length - 1 - at;
  };

  const follow: Talk['follow'] = from => {
    const last = replies.at(-1) ?? '';
    const prepared = person.examples?.map(({ character }) => character) ?? [];
    for (const line of from === 'door' ? prepared : from ? own(from) : Object.values(person.lines).flat()) {
      const parts = line.split(' ‖ ');
      const at = parts.length < 2 ? -1 : parts.findLastIndex(part => last.includes(startOf(part)));
      const next = at < 0 ? undefined : parts[at + 1];
      if (next && usable(next) && isNew(next)) return fill(next);
    }
    return '';
  };

  const beats = person.lines.goOn ?? anybody.goOn ?? [];
  const sceneAgo = since('goOn');
  const played =
    sceneAgo === Infinity ? -1 : beats.findLastIndex(line => holds(replies[replies.length - 1 - sceneAgo]!, line));
  const beat = () => {
    const line = beats[played + 1];
    if (!line || !usable(line) || regenerate.some(reply => holds(reply, line))) return '';
    return played >= 0 && sceneAgo > 1 && !line.startsWith('*') ? `${choose('pickUp')} ${line}`.trim() : line;
  };

  const recall = (least: number) => {
    if (!said.topics.length || said.wordCount > 20) return '';
    const common = (line: string) => topicsOf(line).filter(topic => said.topics.includes(topic));
    const next = sceneAgo === 0 ? beat() : '';
    if (next && common(next).length) return next;
    const tales = Object.entries(person.lines)
      .filter(([key]) =>
        /^(?:story|past|secret|joke|family|love|fear|dream|food|music|weather|work|wh|your|married|believes|happy|regret|proud|hates|travels|rich)/.test(
          key,
        ),
      )
      .flatMap(([, lines]) => lines.map(open));
    const all = Object.values(person.lines).flat().flatMap(common);
    const weight = (line: string) =>
      common(line).reduce((sum, topic) => sum + 1 / Math.sqrt(all.filter(other => other === topic).length || 1), 0);
    const [best] = tales
      .filter(line => isNew(line) && usable(line))
      .map(line => ({ line, weight: weight(line) }))
      .sort((a, b) => b.weight - a.weight);
    return best && best.weight >= Math.max(least, said.topics.length > 3 ? 0.7 : 0) ? fill(unasking(best.line)) : '';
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
    asks,
    isNew,
    owns: key => own(key).some(line => usable(open(line)) && !recent.includes(startOf(line))),
    since,
    choose,
    follow,
    beat,
    recall,
    join,
  };
}
