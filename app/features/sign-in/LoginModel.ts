import { Networking } from '#/net';
import { SensorsUtil } from '#/reports';
import { userInfoManager } from '#/session';
import type { GoogleAccount } from './ThirdLoginManager';

/** The ways in. Each answers whether somebody is signed in now; the first page follows by itself. */
export const LoginModel = {
  async login(loginType: 'google' | 'guest', account?: GoogleAccount) {
    const { success, data } = await Networking.login({ loginType, ...account });
    if (!success || !data.uid) return false;
    userInfoManager.signIn(data);
    void sendPreference();
    return true;
  },

  /** Signs in with the account of this phone, which nobody has to name. */
  async freeLogin() {
    SensorsUtil.reportLoginPageClick('关闭按钮/免登录');
    const { success, data } = await Networking.freeLogin();
    if (!success || !data.uid) return false;
    userInfoManager.signIn(data);
    return true;
  },
};

/** Until the user says otherwise they like to meet whoever the last option names. */
async function sendPreference() {
  const { data } = await Networking.getPreferenceList();
  const last = data.at(-1);
  if (last) await Networking.changeProfile({ prefer: last.value });
}
