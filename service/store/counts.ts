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

const counted = (db: Database, what: string, target: string) =>
  db.one<{ count: number }>('SELECT count FROM counts WHERE what = ? AND target = ?', what, target)?.count ?? 0;

const todayOf = (uid: number) => `${uid} ${dayOf(Date.now())}`;

/** How often the user did something today, for what is free a few times a day. */
export const countedToday = (db: Database, uid: number, what: string) => counted(db, what, todayOf(uid));
export const countToday = (db: Database, uid: number, what: string) => count(db, what, todayOf(uid));
