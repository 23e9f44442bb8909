import { pictureOf } from '#world';
import { refuse } from '../../core/refusal';
import { type Account, accountOf } from '../../store/accounts';
import { adultUpTo, characterFor } from '../../store/characters';
import type { Database } from '../../store/Database';
import { follows } from '../../store/follows';
import { answers } from '../feature';
import { say } from './texts';

const CHARACTER = 1;

interface Row {
  id: number;
  name: string;
  avatar: string;
}

/** How the user and an account stand: 1 followed, 2 following the user, 3 both. */
const relationship = (db: Database, user: Account, other: number) =>
  Number(follows(db, user.uid, 'account', other)) + 2 * Number(follows(db, other, 'account', user.uid));

const row = ({ id, name, avatar }: Row, relationship: number) => ({
  id: String(id),
  name,
  picture: avatar,
  relationship,
});

export const followAnswers = answers({
  postFollowSomeOne({ db, user, params }) {
    const target = Number(params.targetId) || 0;
    const isCharacter = params.targetType === CHARACTER;
    if (isCharacter) characterFor(db, user, target);
    else if (target === user.uid || !accountOf(db, target)) refuse(say('This account can’t be followed'));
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

  getFollowList({ db, user, params }) {
    if (params.targetType === CHARACTER)
      return db
        .all<Omit<Row, 'avatar'>>(
          `SELECT id, name FROM follows JOIN characters ON id = target
           WHERE uid = ? AND kind = 'character' AND adult <= ? AND (private = 0 OR creator = uid)
           ORDER BY follows.created_at DESC`,
          user.uid,
          adultUpTo(user),
        )
        .map(({ id, name }) => row({ id, name, avatar: pictureOf(String(id), 'avatar') }, 1));
    return db
      .all<Row>(
        `SELECT accounts.uid AS id, alias AS name, avatar FROM follows JOIN accounts ON accounts.uid = target
         WHERE follows.uid = ? AND kind = 'account' ORDER BY follows.created_at DESC`,
        user.uid,
      )
      .map(account => row(account, relationship(db, user, account.id)));
  },
  getFansList: ({ db, user }) =>
    db
      .all<Row>(
        `SELECT accounts.uid AS id, alias AS name, avatar FROM follows JOIN accounts USING (uid)
         WHERE target = ? AND kind = 'account' ORDER BY follows.created_at DESC`,
        user.uid,
      )
      .map(account => row(account, relationship(db, user, account.id))),
});
