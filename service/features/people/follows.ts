/*
 * Answers the app's calls to follow and unfollow accounts and characters, and to list both sides
 * of it. Following checks the target first and then writes the row and the deed together. Both
 * lists of accounts go through `row`, which asks for each direction separately.
 */
import { targetTypes } from '#wire';
import { refuse } from '../../core/refusal';
import { type Account, accountOf } from '../../store/accounts';
import { characterFor } from '../../store/characters';
import { did } from '../../store/counts';
import type { Database } from '../../store/Database';
import { fans, followedAccounts, followedCharacters, follows } from '../../store/follows';
import { member, somebody } from '../../store/somebody';
import { answers } from '../feature';
import { say } from './texts';

/** An account in a list: 1 followed, 2 following the user, 3 both. */
const row = (db: Database, user: Account, account: Account) => ({
  ...member(account),
  relationship:
    Number(follows(db, user.uid, 'account', account.uid)) + 2 * Number(follows(db, account.uid, 'account', user.uid)),
});

export const followAnswers = answers({
  postFollowSomeOne({ db, user, params }) {
    const target = Number(params.targetId) || 0;
    const isCharacter = params.targetType === targetTypes.character;
    // The result is dropped; the call is here to check that this user may have the character. An
    // account is checked in the next branch, which also keeps users from following themselves.
    if (isCharacter) characterFor(db, user, target);
    else if (target === user.uid || !accountOf(db, target)) refuse(say('This account can’t be followed'));
    // The follow and its count belong together: neither should be kept if the other fails.
    db.together(() => {
      db.run(
        'INSERT OR IGNORE INTO follows (uid, kind, target, created_at) VALUES (?, ?, ?, ?)',
        user.uid,
        isCharacter ? 'character' : 'account',
        target,
        Date.now(),
      );
      did(db, user.uid, 'follow');
    });
  },
  postUnFollowSomeOne({ db, user, params }) {
    // Only the follow goes; the deed counted when it began is left as it is.
    db.run('DELETE FROM follows WHERE uid = ? AND target = ?', user.uid, Number(params.targetId) || 0);
  },

  getFollowList: ({ db, user, params }) =>
    params.targetType === targetTypes.character
      ? followedCharacters(db, user).map(character => ({ ...somebody(character), relationship: 1 }))
      : followedAccounts(db, user).map(account => row(db, user, account)),
  // A fan whom the user follows back gets 1 + 2 × 1 = 3, one whom they don't follow 0 + 2 × 1 = 2.
  getFansList: ({ db, user }) => fans(db, user).map(account => row(db, user, account)),
});
