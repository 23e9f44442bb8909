import { type Novel, novels, type Story, stories } from '#world';
import type { Account } from './accounts';
import { isForAdults } from './characters';
import type { Database } from './Database';
import { isMinor, members } from './meeting';
import { talksOfWeek, weekOf } from './talks';

/** What one can read: a story to play, or a novel. */
export type Reading = (Story & { kind: 'story' }) | (Novel & { kind: 'novel' });

export const readings = (): Reading[] => [
  ...stories().map(story => ({ ...story, kind: 'story' as const })),
  ...novels().map(novel => ({ ...novel, kind: 'novel' as const })),
];

/** Those that this user may read, each with the name of whoever wrote it: first those whose people are loved this week. */
export function readingsFor(db: Database, user: Account): (Reading & { author: string })[] {
  const talks = talksOfWeek(db, weekOf(Date.now()));
  const loved = ({ cast }: Reading) => Math.max(0, ...cast.map(({ id }) => talks.get(Number(id)) ?? 0));
  const authors = new Map(
    db
      .all<Account>(
        `SELECT * FROM ${members} WHERE viewer = ? AND uid IN (SELECT value FROM json_each(?))`,
        user.uid,
        JSON.stringify(readings().map(({ creator }) => Number(creator))),
      )
      .map(({ uid, alias }) => [String(uid), alias]),
  );
  const blocked = db.all<{ target: number }>(`SELECT target FROM blocks WHERE uid = ? AND kind = 'story'`, user.uid);
  const shown = readings().flatMap(reading => {
    const author = authors.get(reading.creator);
    const isHidden =
      (isMinor(user) && isForAdults([reading.category])) || blocked.some(({ target }) => target === Number(reading.id));
    return author === undefined || isHidden ? [] : [{ ...reading, author }];
  });
  return shown.sort((one, other) => loved(other) - loved(one));
}
