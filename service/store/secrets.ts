import { randomBytes } from 'node:crypto';
import type { Database } from './Database';

/** A key that only this service knows, the same one after every start. */
export function secretOf(db: Database, name: string) {
  db.run('INSERT OR IGNORE INTO secrets (name, value) VALUES (?, ?)', name, randomBytes(32).toString('hex'));
  return db.one<{ value: string }>('SELECT value FROM secrets WHERE name = ?', name)!.value;
}
