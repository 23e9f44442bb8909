import { type Appearance, creators, type Person, people, pictureOf, readers } from '#world';
import { refuse } from '../core/refusal';
import type { Account } from './accounts';
import type { Database, Value } from './Database';
import { isMinor, visible } from './meeting';
import { say } from './texts';

export interface CharacterRow {
  id: number;
  creator: number;
  creator_name: string;
  private: number;
  adult: number;
  profile: string | null;
}

/** Somebody to chat with: one of the sample world, or made by a user. */
export interface Character extends Omit<CharacterRow, 'profile'> {
  person: Person;
  /** For `pictureOf`: the sample people are drawn by their ids, all others by how they look. */
  look: string | Appearance;
}

/** What a user's own character is. */
export interface Profile extends Omit<Person, 'id' | 'creator'> {
  /** May name an uploaded picture in place of a drawing. */
  look: Appearance;
}

/** Those whom each `viewer` may meet, for FROM and JOIN. What it gives is read by `characterOf`. */
export const characters = visible('all_characters', 'character');

const known = new Map(people.map(person => [Number(person.id), person]));

export function characterOf({ profile, ...row }: CharacterRow): Character {
  const id = String(row.id);
  if (!profile) return { ...row, person: known.get(row.id)!, look: id };
  const { look, ...person }: Profile = JSON.parse(profile);
  return { ...row, look, person: { ...person, id, creator: String(row.creator) } };
}

interface Choice {
  /** SQL, as `order` is; a ? in them stands for the next of `values`. */
  where?: string;
  order?: string;
  values?: Value[];
  limit?: number;
  offset?: number;
}

/** The characters whom this user may meet, in the order of the feed. */
export const charactersFor = (
  db: Database,
  user: Account,
  { where = 'TRUE', order = 'id', values = [], limit = -1, offset = 0 }: Choice = {},
) =>
  db
    // Whatever users wrote is long: it is read only of those who are chosen.
    .all<{ id: number }>(
      `SELECT id FROM ${characters} WHERE viewer = ? AND (${where}) ORDER BY ${order} LIMIT ? OFFSET ?`,
      user.uid,
      ...values,
      limit,
      offset,
    )
    .map(({ id }) => characterOf(db.one(`SELECT * FROM ${characters} WHERE viewer = ? AND id = ?`, user.uid, id)!));

/** The character, if this user may meet them. */
export function characterFor(db: Database, user: Account, id: number | string): Character {
  const number = Number(id) || 0;
  const [character] = charactersFor(db, user, { where: 'id = ?', values: [number] });
  if (character) return character;
  const isAdult = db.one('SELECT 1 FROM all_characters WHERE id = ? AND private = 0 AND adult = 1', number);
  return refuse(
    isAdult && isMinor(user) ? say('This character is for adults only') : say('This character isn’t here any more'),
  );
}

export const isKnown = (db: Database, id: number | string) =>
  db.one('SELECT 1 FROM all_characters WHERE id = ?', Number(id) || 0) !== undefined;

export const isForAdults = (tags: readonly string[]) => tags.includes('Romance');

/** How `tags` of a character's row holds one of them. */
export const tagged = (tag: string) => `|${tag}|`;

interface NewCharacter {
  /** Of one that is there already. */
  id?: number;
  creator: number;
  isPrivate?: boolean;
  person: Person | Profile;
}

/** Writes a character down, with all that decides who may meet them. Gives their id. */
export const saveCharacter = (db: Database, { id, creator, isPrivate = false, person }: NewCharacter) =>
  db.one<{ id: number }>(
    `INSERT INTO all_characters (id, creator, name, private, adult, tags, profile, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?)
     ON CONFLICT (id) DO UPDATE SET creator = excluded.creator, name = excluded.name, private = excluded.private,
       adult = excluded.adult, tags = excluded.tags, profile = excluded.profile
     RETURNING id`,
    id ?? null,
    creator,
    person.name,
    Number(isPrivate),
    Number(isForAdults(person.tags)),
    person.tags.map(tagged).join(''),
    'look' in person ? JSON.stringify(person) : null,
    Date.now(),
  )!.id;

/** Writes the sample world's people, creators and readers into the file, or what changed about them. */
export const settleWorld = (db: Database) =>
  db.together(() => {
    for (const { id, name, introduction } of [...creators, ...readers()]) {
      db.run(
        `INSERT INTO accounts (uid, alias, avatar, introduction, register_type, created_at) VALUES (?, ?, ?, ?, 'sample', ?)
         ON CONFLICT (uid) DO UPDATE SET alias = excluded.alias, avatar = excluded.avatar, introduction = excluded.introduction`,
        Number(id),
        name,
        pictureOf(id, 'avatar'),
        introduction,
        Date.now(),
      );
    }
    for (const person of people) saveCharacter(db, { id: Number(person.id), creator: Number(person.creator), person });
    const ids = JSON.stringify([...known.keys()]);
    db.run('DELETE FROM all_characters WHERE profile IS NULL AND id NOT IN (SELECT value FROM json_each(?))', ids);
  });
