// The people of the world have lines of their own; whoever a user invented gets theirs here, and says them in their manner.
import { inDanger } from './danger';
import { inTheirManner, speakerOf } from './invented';
import type { Person, ReplyOptions } from './lines';
import * as reply from './reply';
import * as suggest from './suggest';
import { type Message, saysYoung } from './understand';

type History = readonly Message[];
type Hearer = Pick<ReplyOptions, 'young'>;

const isYoung = (history: History, { young }: Hearer) =>
  young || history.some(({ from, text }) => from === 'user' && saysYoung(text));

function said(person: Person, history: History, options: ReplyOptions, say: (them: Person) => string) {
  const them = speakerOf(person, isYoung(history, options));
  const line = say(them);
  // Help is told as it stands.
  if (!('manner' in them) || inDanger(history)) return line;
  return inTheirManner(line, them, options.seed, history.length, options.regenerate?.length ?? 0);
}

/** The character's next reply to `text`. `history` is the chat before it, newest last. */
export const nextReply = (person: Person, history: History, text: string, options: ReplyOptions): string =>
  said(person, [...history, { from: 'user', text }], options, them => reply.nextReply(them, history, text, options));

/** What happens next, without a word from the user. */
export const nextTurn = (person: Person, history: History, options: ReplyOptions): string =>
  said(person, history, options, them => reply.nextTurn(them, history, options));

/** What the character thinks and doesn't say. */
export const openingThoughts = (person: Person, history: History, hearer: Hearer = {}): string =>
  suggest.openingThoughts(speakerOf(person, isYoung(history, hearer)), history, hearer);

/** Three things the user might say next; the last one turns to something that only this person can tell. */
export function suggestReplies(person: Person, history: History, hearer: Hearer = {}): string[] {
  const them = speakerOf(person, isYoung(history, hearer));
  const ideas = suggest.suggestReplies(them, history, hearer);
  if (!('questions' in them) || reply.grieving(history.flatMap(({ from, text }) => (from === 'user' ? text : []))))
    return ideas;
  const question = them.questions.find(one => !history.some(({ text }) => text === one));
  return question ? [...ideas.slice(0, -1), question] : ideas;
}
