/*
 * Ends one session by its key, or deletes the account and then its uploads.
 */
import { deleteAccount, signOut } from '../../store/accounts';
import { answers } from '../feature';

export const wayOutAnswers = answers({
  logout({ db, key }) {
    signOut(db, key);
  },
  deleteAccount({ db, uploads, user }) {
    deleteAccount(db, user.uid);
    uploads.forget(user.uid);
  },
});
