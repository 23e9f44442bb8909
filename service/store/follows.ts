import type { Database } from './Database';

type Followed = 'account' | 'character';

export const follows = (db: Database, uid: number, kind: Followed, target: number) =>
  db.one('SELECT 1 FROM follows WHERE uid = ? AND kind = ? AND target = ?', uid, kind, target) !== undefined;

export const followersOf = (db: Database, kind: Followed, target: number) =>
  db.one<{ count: number }>('SELECT COUNT(*) AS count FROM follows WHERE kind = ? AND target = ?', kind, target)!.count;
