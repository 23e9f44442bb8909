import { toast } from '#/kit';
import type { BaseAnalysisModel } from '#/net';
import { forgetUser, userInfoManager } from '#/session';
import type { UserInfoModel } from '#wire';
import { Networking } from './calls';
import type { GoogleAccount } from './ThirdLoginManager';
import { S } from './texts';

/** Nobody looks at a spinner for longer. */
const inTime = () => ({ signal: AbortSignal.timeout(20_000) });

/** The ways in. Each answers whether it worked, and says why not; the first page follows by itself. */
export const LoginModel = {
  async login(loginType: 'google' | 'guest', account?: GoogleAccount) {
    const done = enter(await Networking.login({ loginType, ...account }, inTime()));
    if (done) void sendPreference();
    return done;
  },

  /** Signs in with the account of this phone, which nobody has to name. */
  freeLogin: async () => enter(await Networking.freeLogin({}, inTime())),

  /** Whose the chosen account is already, when it isn't new; undefined when nobody could tell. */
  async ownerOf(account: GoogleAccount) {
    const { success, msg, data } = await Networking.freeLoginValid({ loginType: 'google', ...account }, inTime());
    if (success) return { other: data.info };
    tell(msg);
  },

  /** Joins the account in use with the chosen one. `finalUid` stays, the other is deleted. */
  async bind(account: GoogleAccount, finalUid: string) {
    const { uid } = userInfoManager.userInfoModel;
    const done = enter(await Networking.freeLoginBindAndLogin({ loginType: 'google', finalUid, ...account }, inTime()));
    if (done) toast(S.loginSuccess);
    if (done && uid !== finalUid) void forgetUser(uid);
    return done;
  },
};

/** An answer that came too late says nothing itself. */
const tell = (msg: string) => toast(msg || S.NetworkConnectionFailure);

function enter({ success, msg, data }: BaseAnalysisModel<UserInfoModel>) {
  const done = success && data.uid !== '';
  if (done) userInfoManager.signIn(data);
  else tell(msg);
  return done;
}

/** Until the user says otherwise, they like to meet whoever the last option names. */
async function sendPreference() {
  const { data } = await Networking.getPreferenceList();
  const last = data.at(-1);
  if (last) await Networking.changeProfile({ prefer: last.value });
}
