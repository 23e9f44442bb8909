import { refuseChoice } from '../core/refusal';
import type { Database } from './Database';

/** Letters of a setting: the longest are addresses of pictures. */
const LONGEST = 10_000;

/** What a user set for everything, or for one character. */
export const setting = (db: Database, uid: number, name: string, character = 0) =>
  db.one<{ value: string }>(
    'SELECT value FROM settings WHERE uid = ? AND character = ? AND name = ?',
    uid,
    character,
    name,
  )?.value;

export function setSetting(db: Database, uid: number, name: string, value: string | number, character = 0) {
  if (String(value).length > LONGEST) refuseChoice();
  db.run(
    'INSERT OR REPLACE INTO settings (uid, character, name, value) VALUES (?, ?, ?, ?)',
    uid,
    character,
    name,
    String(value),
  );
}
