import { type Identity, readIdentity } from '../../account-chooser/identity';
import { refuse } from '../../core/refusal';
import { type Account, accountOf, createAccount, deleteAccount, signIn, userRecord } from '../../store/accounts';
import type { Database } from '../../store/Database';
import { answers, type Call, openAnswers } from '../feature';
import { say } from './texts';

const session = (db: Database, account: Account) => ({ ...userRecord(account), apikey: signIn(db, account.uid) });

const ofGoogle = (db: Database, { googleId }: Identity) =>
  db.one<Account>('SELECT * FROM accounts WHERE google_id = ?', googleId);

/** The account that this installation uses without naming anybody. */
function ofInstallation(
  { db, installation, language }: Pick<Call<'login'>, 'db' | 'installation' | 'language'>,
  type: 'free' | 'guest',
) {
  const known = installation
    ? db.one<Account>('SELECT * FROM accounts WHERE installation = ?', installation)
    : undefined;
  return (
    known ??
    createAccount(db, {
      alias: say('New friend')[language],
      register_type: type,
      ...(installation && { installation }),
    })
  );
}

const identityFrom = (db: Database, { loginType, idToken }: { loginType: string; idToken?: string }) =>
  loginType === 'google' ? readIdentity(db, idToken ?? '') : refuse(say('This way of signing in isn’t available'));

export const signInAnswers = [
  ...openAnswers({
    getPreferenceList: ({ language }) => [
      { value: '1', label: say('Man')[language] },
      { value: '2', label: say('Woman')[language] },
      { value: '3', label: say('Everyone')[language] },
    ],

    freeLogin: call => session(call.db, ofInstallation(call, 'free')),

    async login(call) {
      const { db, params } = call;
      if (params.loginType === 'guest') return session(db, ofInstallation(call, 'guest'));
      const identity = await identityFrom(db, params);
      const account =
        ofGoogle(db, identity) ??
        createAccount(db, {
          alias: identity.name,
          avatar: identity.picture,
          email: identity.email,
          google_id: identity.googleId,
          register_type: 'google',
        });
      return session(db, account);
    },

    /**
     * Joins the account in use and the one of the provider; the one that the user didn't choose goes. When it was the one
     * in use and the answer was lost, whoever asks again has no account any more: the provider's word lets them in.
     */
    async freeLoginBindAndLogin({ db, uploads, user, params }) {
      const identity = await identityFrom(db, params);
      return db.together(() => {
        const owner = ofGoogle(db, identity);
        const kept = [user, owner].find(account => String(account?.uid) === params.finalUid);
        if (!kept) refuse(say('This account can’t be chosen'));
        for (const { uid } of [user, owner].filter(account => account !== undefined))
          if (uid !== kept.uid) {
            deleteAccount(db, uid);
            uploads.forget(uid);
          }
        // From now on the provider opens it, no longer whoever holds this phone.
        db.run(
          'UPDATE accounts SET google_id = ?, email = ?, installation = NULL WHERE uid = ?',
          identity.googleId,
          identity.email,
          kept.uid,
        );
        return session(db, accountOf(db, kept.uid)!);
      });
    },
  }),

  ...answers({
    async freeLoginValid({ db, user, params }) {
      const owner = ofGoogle(db, await identityFrom(db, params));
      if (!owner || owner.uid === user.uid) return {};
      return { info: { uid: String(owner.uid), avatar: owner.avatar, alias: owner.alias } };
    },
  }),
];
