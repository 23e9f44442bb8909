import { creators, type Person, people, pictureOf } from '#world';
import { refuse } from '../core/refusal';
import type { Account } from './accounts';
import type { Database } from './Database';
import { say } from './texts';

interface Row {
  id: number;
  creator: number;
  creator_name: string;
  private: number;
  adult: number;
  profile: string | null;
}

/** Somebody to chat with: one of the sample world, or made by a user. */
export interface Character extends Omit<Row, 'profile'> {
  person: Person;
}

const known = new Map(people.map(person => [Number(person.id), person]));

export const isForAdults = (tags: readonly string[]) => tags.includes('Romance');

/** Writes the sample world's people and creators into the file, or what changed about them. */
export const settleWorld = (db: Database) =>
  db.together(() => {
    const now = Date.now();
    for (const { id, name, introduction } of creators) {
      db.run(
        `INSERT INTO accounts (uid, alias, avatar, introduction, register_type, created_at) VALUES (?, ?, ?, ?, 'creator', ?)
         ON CONFLICT (uid) DO UPDATE SET alias = excluded.alias, avatar = excluded.avatar, introduction = excluded.introduction`,
        Number(id),
        name,
        pictureOf(id, 'avatar'),
        introduction,
        now,
      );
    }
    for (const person of people) {
      db.run(
        `INSERT INTO characters (id, creator, name, adult, created_at) VALUES (?, ?, ?, ?, ?)
         ON CONFLICT (id) DO UPDATE SET creator = excluded.creator, name = excluded.name, adult = excluded.adult`,
        Number(person.id),
        Number(person.creator),
        person.name,
        Number(isForAdults(person.tags)),
        now,
      );
    }
  });

const withPerson = ({ profile, ...row }: Row): Character => ({
  ...row,
  person: profile ? (JSON.parse(profile) as Person) : known.get(row.id)!,
});

const select = `SELECT characters.id, creator, alias AS creator_name, private, adult, profile
  FROM characters JOIN accounts ON accounts.uid = creator`;

export const isMinor = (user: Pick<Account, 'age'> | undefined) => user?.age === '14-17';

/** The highest `adult` among the characters that this user may meet. */
export const adultUpTo = (user: Parameters<typeof isMinor>[0]) => Number(!isMinor(user));

/** The character, if this user may meet them. */
export function characterFor(db: Database, user: Account, id: number | string): Character {
  const row = db.one<Row>(`${select} WHERE characters.id = ?`, Number(id) || 0);
  if (!row || (row.private && row.creator !== user.uid)) refuse(say('This character isn’t here any more'));
  if (row.adult > adultUpTo(user)) refuse(say('This character is for adults only'));
  return withPerson(row);
}

export const isKnown = (db: Database, id: string) =>
  db.one('SELECT 1 FROM characters WHERE id = ?', Number(id) || 0) !== undefined;

/** Everybody whom this user may meet, in the order of the feed. */
export const publicCharacters = (db: Database, user: Account | undefined) =>
  db.all<Row>(`${select} WHERE private = 0 AND adult <= ? ORDER BY characters.id`, adultUpTo(user)).map(withPerson);
