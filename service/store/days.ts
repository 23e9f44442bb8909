import type { Database } from './Database';

const two = (number: number) => String(number).padStart(2, '0');

/** "2026-03-07" where this machine stands. */
export function dayOf(time: number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** "2026-03-07 14:05" */
export function timeOf(time: number) {
  const date = new Date(time);
  return `${dayOf(time)} ${two(date.getHours())}:${two(date.getMinutes())}`;
}

/** As short as it stays clear: "14:05" today, "03-07" this year. */
export function shortTimeOf(time: number) {
  const today = dayOf(Date.now());
  if (dayOf(time) === today) return timeOf(time).slice(11);
  return dayOf(time).slice(0, 4) === today.slice(0, 4) ? dayOf(time).slice(5) : dayOf(time);
}

export function count(db: Database, what: string, target: string) {
  db.run(
    'INSERT INTO counts (what, target, count) VALUES (?, ?, 1) ON CONFLICT (what, target) DO UPDATE SET count = count + 1',
    what,
    target,
  );
}
export const counted = (db: Database, what: string, target: string) =>
  db.one<{ count: number }>('SELECT count FROM counts WHERE what = ? AND target = ?', what, target)?.count ?? 0;

const todayOf = (uid: number) => `${uid} ${dayOf(Date.now())}`;

/** How often the user did something today, for what is free a few times a day. */
export const countedToday = (db: Database, uid: number, what: string) => counted(db, what, todayOf(uid));
export const countToday = (db: Database, uid: number, what: string) => count(db, what, todayOf(uid));
