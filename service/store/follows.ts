/*
 * Reads the follows table from both sides: what an account follows, and who follows it. Each FROM
 * text joins the rows with `characters` or `members` as one viewer may see them, and a list and
 * its count share that text, so they agree. A block hides somebody from both while the row in
 * follows stays, and unblocking brings them back.
 */
import type { Account } from './accounts';
import { type CharacterRow, characterOf, characters } from './characters';
import type { Database } from './Database';
import { members } from './meeting';

type Followed = 'account' | 'character';

/**
 * Asks the bare table, without the joins below, so it stays true for a target that the user has
 * since blocked.
 */
export const follows = (db: Database, uid: number, kind: Followed, target: number) =>
  db.one('SELECT 1 FROM follows WHERE uid = ? AND kind = ? AND target = ?', uid, kind, target) !== undefined;

const theirCharacters = `follows JOIN ${characters} AS them ON viewer = follows.uid AND them.id = target
  WHERE kind = 'character' AND follows.uid = ?`;
const theirAccounts = `follows JOIN ${members} AS them ON viewer = follows.uid AND them.uid = target
  WHERE kind = 'account' AND follows.uid = ?`;
/**
 * Here the viewer is the one who is followed, so `target` takes the place that `follows.uid` has
 * above.
 */
const theirFans = `follows JOIN ${members} AS them ON viewer = target AND them.uid = follows.uid
  WHERE kind = 'account' AND target = ?`;

/**
 * `from` is pasted into the SQL, so it must be one of the constants above; each has a single ?,
 * which takes the uid.
 */
const list = <Row>(db: Database, from: string, { uid }: Account) =>
  db.all<Row>(`SELECT them.* FROM ${from} ORDER BY follows.created_at DESC`, uid);
/**
 * COUNT gives a row even where nothing matches, so the result is 0 and never undefined.
 */
const count = (db: Database, from: string, { uid }: Account) =>
  db.one<{ count: number }>(`SELECT COUNT(*) AS count FROM ${from}`, uid)!.count;

/** Newest first, as are all three. */
export const followedCharacters = (db: Database, user: Account) =>
  list<CharacterRow>(db, theirCharacters, user).map(characterOf);
export const followedAccounts = (db: Database, user: Account) => list<Account>(db, theirAccounts, user);
export const fans = (db: Database, user: Account) => list<Account>(db, theirFans, user);

export const followCount = (db: Database, user: Account) =>
  count(db, theirCharacters, user) + count(db, theirAccounts, user);
/** How many follow the characters that somebody made. */
export const characterFans = (db: Database, { uid }: Account) =>
  db.one<{ count: number }>(
    `SELECT COUNT(*) AS count FROM follows
     WHERE kind = 'character' AND target IN (SELECT id FROM ${characters} WHERE viewer = creator AND creator = ?)`,
    uid,
  )!.count;
export const fansCount = (db: Database, user: Account) => count(db, theirFans, user);
