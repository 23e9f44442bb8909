// How much people talk with a character: each message that a user writes counts.
import { people } from '#world';
import type { Character } from './characters';
import type { Database } from './Database';
import { chatsBefore, steady } from './numbers';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;
/** Weeks close on Monday at midnight, eight hours east of Greenwich. The first second of all was on a Thursday. */
const SHIFT = (3 * 24 + 8) * HOUR;

export const weekOf = (time: number) => Math.floor((time + SHIFT) / WEEK);
export const endOf = (week: number) => (week + 1) * WEEK - SHIFT;

/** The messages count themselves. */
export const talksStep = `
  CREATE TABLE talks (
    character INTEGER NOT NULL REFERENCES all_characters ON DELETE CASCADE,
    week INTEGER NOT NULL,
    count INTEGER NOT NULL,
    PRIMARY KEY (character, week)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX talks_of_week ON talks (week, count);

  INSERT INTO talks SELECT character, (created_at + ${SHIFT}) / ${WEEK}, COUNT(*)
    FROM messages JOIN chats ON chats.id = chat WHERE by_user = 1 GROUP BY 1, 2;
  CREATE TRIGGER talking AFTER INSERT ON messages WHEN new.by_user = 1 BEGIN
    INSERT INTO talks SELECT character, (new.created_at + ${SHIFT}) / ${WEEK}, 1 FROM chats WHERE id = new.chat
      ON CONFLICT (character, week) DO UPDATE SET count = count + 1;
  END;
`;

/** So many messages that one user writes to a character in a day move the ranking: many people do, and not one alone. */
const RANKED = 20;

export const rankedTalksStep = `
  ALTER TABLE talks ADD COLUMN ranked INTEGER NOT NULL DEFAULT 0;
  DROP INDEX talks_of_week;
  CREATE INDEX ranked_of_week ON talks (week, ranked);

  UPDATE talks SET ranked = weeks.ranked FROM (
    SELECT character, week, SUM(ranked) AS ranked FROM (
      SELECT character, (created_at + ${SHIFT}) / ${WEEK} AS week, MIN(COUNT(*), ${RANKED}) AS ranked
      FROM messages JOIN chats ON chats.id = chat WHERE by_user = 1 GROUP BY chat, (created_at + ${SHIFT}) / ${DAY}
    ) GROUP BY character, week
  ) AS weeks WHERE weeks.character = talks.character AND weeks.week = talks.week;

  DROP TRIGGER talking;
  CREATE TRIGGER talking AFTER INSERT ON messages WHEN new.by_user = 1 BEGIN
    INSERT INTO talks SELECT character, (new.created_at + ${SHIFT}) / ${WEEK}, 1, new.created_at - ${DAY} >= COALESCE((
      SELECT created_at FROM messages WHERE chat = new.chat AND by_user = 1 ORDER BY id DESC LIMIT 1 OFFSET ${RANKED}
    ), 0) FROM chats WHERE id = new.chat
      ON CONFLICT (character, week) DO UPDATE SET count = count + 1, ranked = ranked + excluded.ranked;
  END;
`;

/** In SQL: how much was ever talked with whoever has this id. */
export const talksWith = (id: string) => `(SELECT COALESCE(SUM(count), 0) FROM talks WHERE character = ${id})`;

/** The same with what the world had before, for its own people. */
export const allTalks = (db: Database, { id, look }: Character) =>
  (typeof look === 'string' ? chatsBefore(id) : 0) +
  db.one<{ count: number }>(`SELECT ${talksWith('?')} AS count`, id)!.count;

/**
 * Those with whom people talk most in a week, and how much: what was really said, and to it, for the sample world's own
 * people, what its readers usually say. That is little enough for a few users to outdo it.
 */
export function talksOfWeek(db: Database, week: number) {
  const usual = (id: number) => Math.round((Math.sqrt(chatsBefore(id)) / 10) * (0.5 + steady(`week ${week} ${id}`)));
  const talks = new Map(people.map(({ id }) => [Number(id), usual(Number(id))]));
  const said = db.all<{ character: number; ranked: number }>(
    'SELECT character, ranked FROM talks WHERE week = ? ORDER BY ranked DESC LIMIT 1000',
    week,
  );
  for (const { character, ranked } of said) talks.set(character, (talks.get(character) ?? 0) + ranked);
  return new Map([...talks].sort(([, one], [, other]) => other - one));
}
