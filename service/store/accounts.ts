/*
 * Keeps accounts, the sessions that lead to them and the coins they hold. signIn hands out a
 * random key and stores its hash; accountOfKey and signOut hash the key they are given and find
 * the row by that. addCoins pairs a change of the balance with a row in coins, inside one
 * transaction. createAccount opens that transaction earlier, so an account and its first coins are
 * written together or not at all.
 */
import { createHash, randomBytes } from 'node:crypto';
import { codes } from '#wire';
import type { Phrase } from '../core/phrases';
import { refuse } from '../core/refusal';
import type { Database } from './Database';
import { say } from './texts';

export interface Account {
  uid: number;
  alias: string;
  avatar: string;
  introduction: string;
  /** "0" until chosen. */
  gender: string;
  prefer: string;
  /** An age range such as "18-25". */
  age: string;
  birthday: string;
  interest_tags: string;
  register_type: string;
  email: string;
  google_id: string | null;
  installation: string | null;
  balance: number;
  created_at: number;
}

/** Whoever has just come looks around first: nothing greets them. */
export const hasJustCome = ({ created_at }: Account) => Date.now() - created_at < 10 * 60_000;

const WELCOME_COINS = 500;

/**
 * The same key gives the same digest, which is what makes a lookup by key_hash work. With another
 * algorithm or encoding here, no session stored before would be found.
 */
const hash = (key: string) => createHash('sha256').update(key).digest('hex');

export const accountOfKey = (db: Database, key: string) =>
  db.one<Account>('SELECT accounts.* FROM sessions JOIN accounts USING (uid) WHERE key_hash = ?', hash(key));

/** A new key for the account; only its hash is kept. */
export function signIn(db: Database, uid: number) {
  const key = randomBytes(16).toString('hex');
  db.run('INSERT INTO sessions (key_hash, uid, created_at) VALUES (?, ?, ?)', hash(key), uid, Date.now());
  return key;
}

export function signOut(db: Database, key: string) {
  db.run('DELETE FROM sessions WHERE key_hash = ?', hash(key));
}

export const accountOf = (db: Database, uid: number) => db.one<Account>('SELECT * FROM accounts WHERE uid = ?', uid);

type NewAccount = Pick<Account, 'alias' | 'register_type'> &
  Partial<Pick<Account, 'avatar' | 'email' | 'google_id' | 'installation'>>;

/** Letters that a user's name may have. Sign-in providers allow more. */
export const LONGEST_ALIAS = 25;
/**
 * Counts UTF-16 units, so the cut can fall inside an emoji: 24 letters and an emoji make 26 units,
 * the slice keeps 25, and the replace drops the half that is left over. The last trimEnd takes off
 * a space that the cut has laid bare.
 */
const cut = (name: string) =>
  name
    .trim()
    .slice(0, LONGEST_ALIAS)
    .replace(/[\uD800-\uDBFF]$/, '')
    .trimEnd();

export const createAccount = (db: Database, identity: NewAccount) =>
  db.together(() => {
    const { uid } = db.one<{ uid: number }>(
      `INSERT INTO accounts (alias, register_type, avatar, email, google_id, installation, created_at)
       VALUES (?, ?, ?, ?, ?, ?, ?) RETURNING uid`,
      cut(identity.alias),
      identity.register_type,
      identity.avatar ?? '',
      identity.email ?? '',
      identity.google_id ?? null,
      identity.installation ?? null,
      Date.now(),
    )!;
    addCoins(db, uid, WELCOME_COINS, say('Welcome gift'));
    // Read after the gift, so that the balance in the result includes it.
    return accountOf(db, uid)!;
  });

/** With everything that belongs to it. */
export function deleteAccount(db: Database, uid: number) {
  db.run('DELETE FROM accounts WHERE uid = ?', uid);
}

/** Changes the balance and writes down why; gives the new one. Nobody spends more than they have. */
export const addCoins = (db: Database, uid: number, amount: number, ...reason: Phrase[]) =>
  db.together(() => {
    // Test and change are one statement: with 30 coins, an amount of -30 leaves 0 and passes,
    // while -50 would leave -20 and matches no row. An unknown uid matches none either and ends in
    // the same refusal.
    const changed = db.one<{ balance: number }>(
      'UPDATE accounts SET balance = balance + ? WHERE uid = ? AND balance + ? >= 0 RETURNING balance',
      amount,
      uid,
      amount,
    );
    if (!changed) refuse(say('You don’t have enough coins'), codes.coins);
    db.run(
      'INSERT INTO coins (uid, amount, reason, created_at) VALUES (?, ?, ?, ?)',
      uid,
      amount,
      reason.map(({ en }) => en).join(': '),
      Date.now(),
    );
    return changed.balance;
  });

/** The user's record, without the key. */
export const userRecord = (account: Account) => ({
  uid: String(account.uid),
  userAccount: String(account.uid),
  registerType: account.register_type,
  alias: account.alias,
  email: account.email,
  gender: account.gender,
  prefer: account.prefer,
  avatar: account.avatar,
  introduction: account.introduction,
  birthday: account.birthday,
  createdTime: new Date(account.created_at).toISOString(),
  diamondsBalance: account.balance,
  isBindSuccess: account.google_id !== null,
});
