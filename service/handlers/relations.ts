/*
 * Lets a user follow characters and accounts, each as a row in `follows`, and stop again by
 * deleting it.
 */
import { handlers } from '../core/handlers';
import { refuse } from '../core/refusal';
import { accountOf } from '../store/accounts';
import { characterFor } from '../store/characters';

const CHARACTER = 1;

export const relationHandlers = handlers({
  postFollowSomeOne({ db, user, params }) {
    // What isn't a number becomes 0 instead of NaN.
    const target = Number(params.targetId) || 0;
    const isCharacter = params.targetType === CHARACTER;
    // Called for its refusal alone. The check against the user's own `uid` is left to accounts, as
    // a character's id may happen to be the same number.
    if (isCharacter) characterFor(db, user, target);
    else if (target === user.uid || !accountOf(db, target)) refuse('This account can’t be followed');
    db.run(
      'INSERT OR IGNORE INTO follows (uid, kind, target, created_at) VALUES (?, ?, ?, ?)',
      user.uid,
      isCharacter ? 'character' : 'account',
      target,
      Date.now(),
    );
  },
  postUnFollowSomeOne({ db, user, params }) {
    db.run('DELETE FROM follows WHERE uid = ? AND target = ?', user.uid, Number(params.targetId) || 0);
  },
});
