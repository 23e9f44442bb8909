import type { Account } from './accounts';
import { isForAdults } from './characters';
import type { Database } from './Database';
import { isMinor, members } from './meeting';

/** Novels and dramas lie beside the code, in no table: those that this user may see, each with its maker's name. */
export function worksFor<Work extends { creator: string; category: string }>(
  db: Database,
  user: Account,
  works: readonly Work[],
): (Work & { author: string })[] {
  const makers = db.all<Account>(
    `SELECT * FROM ${members} WHERE viewer = ? AND uid IN (SELECT value FROM json_each(?))`,
    user.uid,
    JSON.stringify(works.map(({ creator }) => Number(creator))),
  );
  const names = new Map(makers.map(({ uid, alias }) => [String(uid), alias]));
  return works.flatMap(work => {
    const author = names.get(work.creator);
    return author === undefined || (isMinor(user) && isForAdults([work.category])) ? [] : [{ ...work, author }];
  });
}
