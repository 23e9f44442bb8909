import { personOf, type Story, stories as written } from '#world';
import { refuse } from '../core/refusal';
import type { Account } from './accounts';
import { type Character, type CharacterRow, characterOf, isForAdults } from './characters';
import type { Database, Value } from './Database';
import { isMinor, visible } from './meeting';
import { say } from './texts';

export interface StoryRow {
  id: number;
  creator: number;
  creator_name: string;
  private: number;
  adult: number;
  work: string | null;
}

/** A story to play: one of the sample world, or written by a user. */
export interface Tale extends Story {
  author: string;
  isPrivate: boolean;
}

/** What a user's own story is. Its places are addresses of pictures, its cast are ids of characters. */
export interface Work extends Omit<Story, 'id' | 'creator' | 'cast'> {
  cast: readonly string[];
}

export const storiesStep = `
  CREATE TABLE all_stories (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    creator INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    private INTEGER NOT NULL DEFAULT 0,
    /* Never shown to the youngest age range. */
    adult INTEGER NOT NULL DEFAULT 0,
    category TEXT NOT NULL,
    /* What a user's own story is, as JSON; the sample world knows its stories itself. */
    work TEXT,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX stories_of_creator ON all_stories (creator, id);
  /* No story shares a number with a character or an account. */
  INSERT INTO sqlite_sequence VALUES ('all_stories', 8000000);
`;

/** Those that each `viewer` may play, for FROM and JOIN. */
export const stories = visible('all_stories', 'story');

/** Somebody in a story. Whoever is met only there has no chat of their own. */
export type Player = Pick<Character, 'person' | 'look'> & { isOnlyHere: boolean };

function playerOf(db: Database, id: string): Player[] {
  const row = db.one<CharacterRow>('SELECT * FROM all_characters WHERE id = ?', Number(id) || 0);
  if (row) return [{ ...characterOf(row), isOnlyHere: false }];
  const person = personOf(id);
  return person ? [{ person, look: id, isOnlyHere: true }] : [];
}

export const playersOf = (db: Database, { cast }: Tale) => cast.flatMap(({ id }) => playerOf(db, id));

export function taleOf(db: Database, { id, creator, creator_name, private: isPrivate, work }: StoryRow): Tale {
  const told = { id: String(id), creator: String(creator), author: creator_name, isPrivate: isPrivate === 1 };
  if (!work) return { ...written().find(story => story.id === told.id)!, ...told };
  const { cast, ...story }: Work = JSON.parse(work);
  return { ...story, ...told, cast: cast.flatMap(id => playerOf(db, id)).map(({ person }) => person) };
}

interface Choice {
  /** SQL, as `order` is; a ? in them stands for the next of `values`. */
  where?: string;
  order?: string;
  values?: Value[];
  limit?: number;
  offset?: number;
}

/** The stories that this user may play. */
export const storiesFor = (
  db: Database,
  user: Account,
  { where = 'TRUE', order = 'id', values = [], limit = -1, offset = 0 }: Choice = {},
) =>
  db
    .all<StoryRow>(
      `SELECT * FROM ${stories} WHERE viewer = ? AND (${where}) ORDER BY ${order} LIMIT ? OFFSET ?`,
      user.uid,
      ...values,
      limit,
      offset,
    )
    .map(row => taleOf(db, row));

/** The story, if this user may play it. */
export function storyFor(db: Database, user: Account, id: number | string): Tale {
  const number = Number(id) || 0;
  const [story] = storiesFor(db, user, { where: 'id = ?', values: [number] });
  if (story) return story;
  const isAdult = db.one('SELECT 1 FROM all_stories WHERE id = ? AND private = 0 AND adult = 1', number);
  return refuse(
    isAdult && isMinor(user) ? say('This story is for adults only') : say('This story isn’t here any more'),
  );
}

export const isStory = (db: Database, id: number | string) =>
  db.one('SELECT 1 FROM all_stories WHERE id = ?', Number(id) || 0) !== undefined;

interface NewStory {
  /** Of one that is there already. */
  id?: number;
  creator: number;
  isPrivate?: boolean;
  category: string;
  work?: Work;
}

/** Writes a story down, with all that decides who may play it. Gives its id. */
export const saveStory = (db: Database, { id, creator, isPrivate = false, category, work }: NewStory) =>
  db.one<{ id: number }>(
    `INSERT INTO all_stories (id, creator, private, adult, category, work, created_at) VALUES (?, ?, ?, ?, ?, ?, ?)
     ON CONFLICT (id) DO UPDATE SET creator = excluded.creator, private = excluded.private, adult = excluded.adult,
       category = excluded.category, work = excluded.work
     RETURNING id`,
    id ?? null,
    creator,
    Number(isPrivate),
    Number(isForAdults([category])),
    category,
    work ? JSON.stringify(work) : null,
    Date.now(),
  )!.id;

/** Writes the sample world's stories into the file, or what changed about them. */
export const settleStories = (db: Database) =>
  db.together(() => {
    for (const { id, creator, category } of written())
      saveStory(db, { id: Number(id), creator: Number(creator), category });
    const ids = JSON.stringify(written().map(({ id }) => Number(id)));
    db.run('DELETE FROM all_stories WHERE work IS NULL AND id NOT IN (SELECT value FROM json_each(?))', ids);
  });
