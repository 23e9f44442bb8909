import type { Message } from '#world/replies';
import { refuse } from '../core/refusal';
import type { Account } from './accounts';
import { type Character, characters } from './characters';
import type { Database } from './Database';
import { say } from './texts';

export interface Chat {
  id: number;
  uid: number;
  character: number;
  session: string;
  pinned: number;
  unread: number;
  remembered: number;
  updated_at: number;
}

export interface Said {
  id: number;
  chat: number;
  by_user: number;
  kind: 'text' | 'narration' | 'thoughts' | 'offer';
  text: string;
  part: number;
  earlier: string;
  reported: number;
  /** The app's own id for what it sent. */
  act_id: string;
  created_at: number;
}

export const chatWith = (db: Database, uid: number, character: number) =>
  db.one<Chat>('SELECT * FROM chats WHERE uid = ? AND character = ?', uid, character);

/** Whether the user has ever said something; the character may have broken the silence. */
export const hasBegun = (db: Database, chat: Chat | undefined) =>
  chat !== undefined && db.one('SELECT 1 FROM messages WHERE chat = ? AND by_user = 1', chat.id) !== undefined;

export const openChat = (db: Database, uid: number, character: number, session: string) =>
  db.one<Chat>(
    `INSERT INTO chats (uid, character, session, updated_at) VALUES (?, ?, ?, ?)
     ON CONFLICT (uid, character) DO UPDATE SET session = excluded.session, updated_at = excluded.updated_at
     RETURNING *`,
    uid,
    character,
    session.slice(0, 100),
    Date.now(),
  )!;

export const addMessage = (
  db: Database,
  chat: Pick<Chat, 'id'>,
  message: Pick<Said, 'text'> & Partial<Pick<Said, 'kind' | 'part' | 'act_id'>> & { byUser?: boolean },
) =>
  db.one<Said>(
    'INSERT INTO messages (chat, by_user, kind, text, part, act_id, created_at) VALUES (?, ?, ?, ?, ?, ?, ?) RETURNING *',
    chat.id,
    Number(message.byUser ?? false),
    message.kind ?? 'text',
    message.text,
    message.part ?? 0,
    message.act_id ?? '',
    Date.now(),
  )!;

/** The message, if it stands in one of this user's chats. */
export const messageOf = (db: Database, user: Account, id: number) =>
  db.one<Said & { character: number }>(
    'SELECT messages.*, character FROM messages JOIN chats ON chats.id = chat WHERE messages.id = ? AND uid = ?',
    id,
    user.uid,
  ) ?? refuse(say('This message isn’t here any more'));

/** Those of them that nobody has deleted since, as they read now. */
export const stillThere = (db: Database, ids: readonly number[]) =>
  ids.flatMap(id => db.one<Said>('SELECT * FROM messages WHERE id = ?', id) ?? []);

/** As far back as anybody remembers: so many messages, and so many letters. */
const MEMORY = 200;
const LETTERS = 100_000;

/** The end of a talk, as much as anybody remembers of it. */
export function rememberedOf<Line extends { text: string }>(talk: Line[]) {
  let letters = 0;
  const forgotten = talk.findLastIndex(({ text }, i) => {
    letters += text.length;
    return letters > LETTERS || i < talk.length - MEMORY;
  });
  return talk.slice(forgotten + 1);
}

/** The conversation before a message, oldest first, from the character's opening words on. */
export function historyBefore(db: Database, chat: Chat, { person }: Character, id: number): Message[] {
  const said = db.all<Said>(
    `SELECT * FROM messages WHERE chat = ? AND id < ? AND kind IN ('text', 'narration') ORDER BY id DESC LIMIT ?`,
    chat.id,
    id,
    MEMORY,
  );
  const remembered = rememberedOf(said.reverse());
  return [
    ...(remembered.length < MEMORY && remembered.length === said.length
      ? [{ from: 'character', text: person.opening } as const]
      : []),
    ...remembered.map(({ by_user, text }) => ({ from: by_user ? 'user' : 'character', text }) as const),
  ];
}

/** Messages that wait in the chats that the user sees. */
export const unreadOf = (db: Database, user: Account) =>
  db.one<{ count: number }>(
    `SELECT COALESCE(SUM(unread), 0) AS count FROM chats JOIN ${characters} AS them ON viewer = chats.uid AND them.id = character
     WHERE chats.uid = ?`,
    user.uid,
  )!.count;
