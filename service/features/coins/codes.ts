/*
 * Gives out invitation codes and pays coins for codes that are entered, either gifts from the
 * price list or the code of another account. A use leaves a row in used_codes, whose two unique
 * keys, by account and by device, decide whether it still pays.
 */
import { PAID } from '#wire';
import { artOf } from '#world';
import { addCoins } from '../../store/accounts';
import { did } from '../../store/counts';
import { codeOf } from '../../store/invitations';
import { rewards } from '../../store/prices';
import { answers } from '../feature';
import { say } from './texts';

export const codesStep = `
  CREATE TABLE invitations (
    uid INTEGER PRIMARY KEY REFERENCES accounts ON DELETE CASCADE,
    code TEXT NOT NULL UNIQUE
  ) STRICT;
  /* A friend's code counts once for an account and for a phone, each of our own too. */
  CREATE TABLE used_codes (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    /* "friend" for whichever friend's. */
    code TEXT NOT NULL,
    device TEXT NOT NULL,
    PRIMARY KEY (uid, code)
  ) STRICT, WITHOUT ROWID;
  CREATE UNIQUE INDEX codes_of_device ON used_codes (device, code);
`;

export const codeAnswers = answers({
  getInvitationCode: ({ db, user }) => ({
    invitationCode: codeOf(db, user),
    reward: rewards.invited,
    picture: artOf('panel', 'popup-join-us'),
  }),

  useRedeemCode: ({ db, user, installation, params }) =>
    db.together(() => {
      const code = params.redeemCode.trim().toUpperCase();
      const refused = { code: 201, count: 0, balance: user.balance };
      const gift = Object.hasOwn(rewards.gifts, code) ? rewards.gifts[code] : undefined;
      const friend = db.one<{ uid: number }>('SELECT uid FROM invitations WHERE code = ?', code)?.uid;
      if (!gift && (!friend || friend === user.uid)) return refused;
      // Friends' codes are stored under one word, so a second friend's code conflicts with the
      // first. The conflict may come from the account or from the device; a phone that names no
      // device is known by the user's uid.
      const isNew = db.one(
        'INSERT INTO used_codes VALUES (?, ?, ?) ON CONFLICT DO NOTHING RETURNING uid',
        user.uid,
        gift ? code : 'friend',
        installation || params.deviceId || String(user.uid),
      );
      if (!isNew) return refused;
      // The friend gets no coins here: this count finishes their own invitation task, which they
      // claim themselves.
      if (friend) did(db, friend, 'invite');
      const count = gift ?? rewards.invited;
      return { code: PAID, count, balance: addCoins(db, user.uid, count, say('Code')) };
    }),
});
