// How an answer goes out, word by word. It stands in the data file before its first word is heard. A language model's words
// take the place of what stands there sentence by sentence, so that it makes sense whatever happens to the app or to us.
import { setTimeout as wait } from 'node:timers/promises';
import { hasModel } from '../../model/completion';
import { inPieces, type Pause } from '../../model/rhythm';
import { addMessage, type Said, stillThere } from '../../store/chats';
import type { Database } from '../../store/Database';
import { type Composed, partsOf } from './compose';

interface Speaking {
  db: Database;
  pause: Pause;
}

/** Chats in which an answer still changes. */
const changing = new Set<number>();
const LONGEST_WAIT = 3000;

/** Whoever comes back while somebody speaks finds what they say whole, if it isn't too long. */
export async function untilSaid(chat: number) {
  for (const start = Date.now(); changing.has(chat) && Date.now() - start < LONGEST_WAIT; ) await wait(50);
}

async function* composedIn(chat: number, composed: Composed, pause: Pause) {
  if (hasModel()) changing.add(chat);
  try {
    yield* composed.say(pause);
  } finally {
    changing.delete(chat);
  }
}

const sentences = /^.*[.!?…。！？؟]["”’」』*)]*/su;

/** The words of one message. Whoever asks for them again hears what stands there, without anybody composing. */
export async function* wordsOf({ db, pause }: Speaking, said: Said, composed?: Composed) {
  const { id, chat, text } = said;
  if (!composed) return yield* inPieces(text, pause);
  const write = (now: string) => {
    if (now !== said.text) db.run('UPDATE messages SET text = ? WHERE id = ?', now, id);
    said.text = now;
  };
  let now = '';
  for await (const words of composedIn(chat, composed, pause)) {
    now += words;
    const [whole = ''] = sentences.exec(now) ?? [];
    if (!text.startsWith(whole)) write(whole);
    yield words;
  }
  if (now.trim() !== text.trim()) write(now.trim());
}

/** One message, or one part of an answer that comes in several. */
export async function* told({ id, kind, part }: Said, words: AsyncIterable<string>) {
  let isNewLine = true;
  for await (const message of words) {
    const piece = { messageType: 'text', messageId: id, message } as const;
    yield part ? { ...piece, isMultiPartReturn: true, isNewLine, multiReturnType: kind } : piece;
    isNewLine = false;
  }
}

/** An answer: a message, its parts, or two to choose from, which grow at the same time. */
export async function* answered(speaking: Speaking, answers: Said[], composed: Composed[]) {
  const [first] = answers;
  if (first?.kind === 'offer') yield* sideBySide(speaking, answers, composed);
  else if (first?.part && composed[0])
    for await (const said of finished(speaking.db, answers, composed[0]))
      yield* told(said, inPieces(said.text, speaking.pause));
  else for (const said of answers) yield* told(said, wordsOf(speaking, said, composed[0]));
}

async function* sideBySide(speaking: Speaking, answers: Said[], composed: Composed[]) {
  let writing = answers.map((said, i) => ({ id: said.id, words: wordsOf(speaking, said, composed[i]) }));
  while (writing.length) {
    const next = await Promise.all(writing.map(async writer => ({ writer, piece: await writer.words.next() })));
    const going = next.filter(({ piece }) => !piece.done);
    for (const { writer, piece } of going)
      yield { messageType: 'multi_text', messageId: writer.id, message: piece.value! } as const;
    writing = going.map(({ writer }) => writer);
  }
}

const atOnce = async () => {};

/** The parts as soon as each is finished. They take the places of those that stand there; there may be more or fewer. */
async function* finished(db: Database, answers: Said[], composed: Composed) {
  const chat = answers[0]!.chat;
  let text = '';
  let count = 0;
  const place = (part: ReturnType<typeof partsOf>[number]) => {
    const said = answers[count++];
    if (!said) answers.push(addMessage(db, { id: chat }, { ...part, part: 1 }));
    else if (said.text !== part.text) {
      db.run('UPDATE messages SET text = ?, kind = ? WHERE id = ?', part.text, part.kind, said.id);
      Object.assign(said, part);
    }
    return answers[count - 1]!;
  };
  for await (const words of composedIn(chat, composed, atOnce)) {
    text += words;
    for (const part of partsOf(text).slice(count, -1)) yield place(part);
  }
  for (const part of partsOf(text).slice(count)) yield place(part);
  for (const { id } of answers.splice(count)) db.run('DELETE FROM messages WHERE id = ?', id);
}

/** What was answered, as it reads now; the parts of it may have become more. */
export function standing(db: Database, ids: readonly number[]) {
  const answers = stillThere(db, ids);
  const [first] = answers;
  if (!first?.part) return answers;
  return db.all<Said>(
    `SELECT * FROM messages AS said WHERE chat = ? AND id >= ? AND part = 1
     AND NOT EXISTS (SELECT 1 FROM messages WHERE chat = said.chat AND by_user = 1 AND id > ? AND id < said.id) ORDER BY id`,
    first.chat,
    first.id,
    first.id,
  );
}
