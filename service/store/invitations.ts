import { randomInt } from 'node:crypto';
import type { Account } from './accounts';
import type { Database } from './Database';

/** None that look like others. */
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const newCode = () => Array.from({ length: 8 }, () => LETTERS[randomInt(LETTERS.length)]).join('');

/** The code by which a friend says who told them of Melvo. */
export const codeOf = (db: Database, { uid }: Account) =>
  db.one<{ code: string }>(
    // An account keeps the one that it has.
    'INSERT INTO invitations VALUES (?, ?) ON CONFLICT (uid) DO UPDATE SET code = code RETURNING code',
    uid,
    newCode(),
  )!.code;
