import type { Database } from './Database';
import { dayOf } from './days';

/** Notes that something happened once more. */
export function count(db: Database, what: string, target: string) {
  db.run(
    'INSERT INTO counts (what, target, count) VALUES (?, ?, 1) ON CONFLICT (what, target) DO UPDATE SET count = count + 1',
    what,
    target,
  );
}

const todayOf = (uid: number) => `${uid} ${dayOf(Date.now())}`;

/** Notes what the user did: some things are free a few times a day, and tasks ask for others. */
export function did(db: Database, uid: number, what: string) {
  count(db, what, String(uid));
  count(db, what, todayOf(uid));
}

/** How often the user did it, today or in all. */
export const timesDone = (db: Database, uid: number, what: string, when: 'today' | 'ever') =>
  db.one<{ count: number }>(
    'SELECT count FROM counts WHERE what = ? AND target = ?',
    what,
    when === 'today' ? todayOf(uid) : String(uid),
  )?.count ?? 0;
