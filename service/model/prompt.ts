import type { Person } from '#world';
import { factsFrom, type Message, speakerOf } from '#world/replies';
import type { Language } from '../core/phrases';
import type { Turn } from './completion';
import { isIndecent } from './decency';

/** Somebody who speaks: as much as there is of them. */
export type Speaker = Pick<Person, 'name'> & Partial<Person>;

export interface Wish {
  /** What is to be written, in plain English: what, how long, in which manner. */
  ask: string;
  /** What stands there otherwise; it also tells a model what is true and how long it should be. */
  written: string;
  /** Who speaks. Without anybody it is told, as in a book. */
  person?: Speaker;
  /** What both have just lived through. */
  scene?: string;
  /** The talk so far, newest last. */
  talk?: readonly Message[];
  /** The app's language, for whoever hasn't written a word yet. */
  language: Language;
  /** The reader is under eighteen. */
  young: boolean;
}

// Letters of each that a small model has room for, beside its answer.
const ABOUT = 4000;
const OWN_LINES = 2500;
const TALK = 6000;
const MESSAGE = 1500;
/** So many messages are cut off at once: a prompt that begins like the last one is read much faster. */
const CUT = 4;

/** Letters as a model counts them: others than Latin ones take three times the room. */
export const sizeOf = (text: string) =>
  text.length + 2 * (text.match(/[^\p{Script=Latin}\p{ASCII}\p{P}]/gu)?.length ?? 0);

/** How many of these fit, from the first on. */
function fitting(texts: readonly string[], room: number) {
  let left = room;
  const end = texts.findIndex(text => {
    left -= sizeOf(text);
    return left < 0;
  });
  return end < 0 ? texts.length : end;
}

/** The beginning of a text that is too long. */
const cut = (text: string, room: number) =>
  text.slice(0, Math.floor((room * text.length) / Math.max(room, sizeOf(text))));

const shortened = (text: string) =>
  text.length > MESSAGE ? `${text.slice(0, MESSAGE / 2)} … ${text.slice(-MESSAGE / 2)}` : text;

/** What somebody has said about everything and themselves: how they talk, and what is true of them. */
function ownLines({ lines = {}, examples = [], knows = [] }: Speaker, young: boolean) {
  const own = [
    ...examples.map(({ character }) => character),
    ...knows.map(({ says: [first = ''] }) => first),
    ...Object.values(lines).map(([first = '']) => first),
  ]
    .map(line => line.split(' ‖ ')[0]!)
    .filter(line => line && !line.includes('{') && !isIndecent(line, young));
  return own.slice(0, fitting(own, OWN_LINES)).map(line => `- ${line}`);
}

const nameOf = new Intl.DisplayNames('en', { type: 'language' });

/** What a model is sent, and what of it no reader should see. */
export function promptOf({ ask, written, person: who, scene, talk = [], language, young }: Wish) {
  const person = who && speakerOf(who, young);
  const about = cut([person?.introduction, person?.description].filter(Boolean).join(' '), ABOUT);
  const own = person ? ownLines(person, young) : [];
  const secret = [
    ...(person
      ? [
          `You speak as ${[person.name, person.age].filter(Boolean).join(', ')}, in a chat on a phone, and as nobody else.`,
          `This was told about ${person.name}; “you” in it is whoever writes to ${person.name}: ${about}`,
          'Answer what was just said before anything else. Talk as people do, in plain words; what you do stands between *stars*. No lists, no headings, no name in front of a line.',
          'If you are asked in earnest whether you are real, say that an AI does your talking.',
        ]
      : ['You write for an app in which people chat with characters and live their stories.']),
    'If somebody may be in danger, or means to harm themselves or others, drop everything else: tell them plainly to ring their local emergency number or a crisis line, or to go to somebody near them.',
    young
      ? 'The reader is under eighteen: no flirting, no romance, nothing sexual, no drinking.'
      : 'Nothing sexual: when it comes to that, turn to something else.',
    'A note in [square brackets] comes from the app: do what it says, and never mention it.',
  ];
  const system = [
    ...secret,
    own.length && `So ${person?.name} talks, and all of it is true:\n${own.join('\n')}`,
    scene,
  ].filter(Boolean);
  const facts = [...factsFrom(talk)].map(([fact, { value }]) => `${fact}: ${value}`);
  const note = [
    ask,
    `Write in the language of their last message, or in ${nameOf.of(language)} where there is none.`,
    facts.length && `They once told you: ${facts.join(', ')}.`,
    written &&
      `This was written for the same moment; keep to what is true in it, and forget it where it doesn’t fit: “${shortened(written)}”`,
  ];

  const turns: Turn[] = [{ role: 'user', content: '[The chat begins.]' }];
  /** Many models insist on taking turns. */
  const add = (role: Turn['role'], content: string) => {
    const last = turns.at(-1)!;
    if (last.role === role) last.content += `\n\n${content}`;
    else turns.push({ role, content });
  };
  const texts = talk.map(({ text }) => shortened(text));
  const left = texts.length - fitting(texts.toReversed(), TALK);
  const start = Math.min(Math.ceil(left / CUT) * CUT, texts.length - 1);
  talk.forEach(({ from }, at) => {
    if (at >= start) add(from === 'user' ? 'user' : 'assistant', texts[at]!);
  });
  add('user', `[${note.filter(Boolean).join(' ')}]`);
  const messages: Turn[] = [{ role: 'system', content: system.join('\n\n') }, ...turns];
  return { messages, secret: [...secret, ask] };
}
