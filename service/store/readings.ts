import { type Novel, novels, type Story } from '#world';
import type { Account } from './accounts';
import { isForAdults } from './characters';
import type { Database } from './Database';
import { isMinor, members } from './meeting';
import { storiesFor } from './stories';
import { talksOfWeek, weekOf } from './talks';

/** What one can read: a story to play, or a novel. */
export type Reading = (Story & { kind: 'story' }) | (Novel & { kind: 'novel' });

/** Those that this user may read, each with the name of whoever wrote it: first those whose people are loved this week. */
export function readingsFor(db: Database, user: Account): (Reading & { author: string })[] {
  const talks = talksOfWeek(db, weekOf(Date.now()));
  const loved = ({ cast }: Reading) => Math.max(0, ...cast.map(({ id }) => talks.get(Number(id)) ?? 0));
  const shown = [
    ...storiesFor(db, user, { where: 'private = 0' }).map(story => ({ ...story, kind: 'story' as const })),
    ...novelsFor(db, user).map(novel => ({ ...novel, kind: 'novel' as const })),
  ];
  return shown.sort((one, other) => loved(other) - loved(one));
}

function novelsFor(db: Database, user: Account) {
  const authors = new Map(
    db
      .all<Account>(
        `SELECT * FROM ${members} WHERE viewer = ? AND uid IN (SELECT value FROM json_each(?))`,
        user.uid,
        JSON.stringify(novels().map(({ creator }) => Number(creator))),
      )
      .map(({ uid, alias }) => [String(uid), alias]),
  );
  return novels().flatMap(novel => {
    const author = authors.get(novel.creator);
    return author === undefined || (isMinor(user) && isForAdults([novel.category])) ? [] : [{ ...novel, author }];
  });
}
