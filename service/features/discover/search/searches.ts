import type { Account } from '../../../store/accounts';
import type { Database } from '../../../store/Database';

export const searchesStep = `
  CREATE TABLE searches (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    words TEXT NOT NULL,
    searched_at INTEGER NOT NULL,
    PRIMARY KEY (uid, words)
  ) STRICT, WITHOUT ROWID;
`;

const KEPT = 6;
/** Whoever types on within this time is still at the same search. */
const TYPING = 15_000;

/** What this user searched for, newest first. */
export const searched = (db: Database, { uid }: Account) =>
  db
    .all<{ words: string }>('SELECT words FROM searches WHERE uid = ? ORDER BY searched_at DESC LIMIT ?', uid, KEPT)
    .map(({ words }) => words);

/** Keeps what was searched for in the end, not each letter on the way there and back. */
export function remember(db: Database, user: Account, typed: string) {
  const words = typed.trim();
  const now = Date.now();
  const recently = [user.uid, now - TYPING, words] as const;
  const isTakenBack = db.one(
    'SELECT 1 FROM searches WHERE uid = ? AND searched_at > ? AND instr(words, ?) = 1',
    ...recently,
  );
  if (!words || isTakenBack) return;
  db.together(() => {
    db.run('DELETE FROM searches WHERE uid = ? AND searched_at > ? AND instr(?, words) = 1', ...recently);
    db.run('INSERT OR REPLACE INTO searches VALUES (?, ?, ?)', user.uid, words, now);
    db.run(
      'DELETE FROM searches WHERE uid = ? AND words NOT IN (SELECT value FROM json_each(?))',
      user.uid,
      JSON.stringify(searched(db, user)),
    );
  });
}
