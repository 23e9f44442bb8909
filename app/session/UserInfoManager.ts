import { action, observable, observableRef } from 'mobx';
import { CSpKeys, CSpUtil, keyChain } from '#/device';
import { LoginEvent, LogoutEvent } from '#/events';
import { caller, Networking } from '#/net';
import { SensorsUtil } from '#/reports';
import { type Read, record, text, UserInfoModel } from '#wire';
import { learnFromAnswers } from './learn';
import { said } from './said';
import { refreshBalance, resetBalance, updateBalance, userBalance } from './UserBalance';

const { apikey: _key, diamondsBalance: _coins, ...fields } = UserInfoModel.fields;
/** The user as the app knows them. The key lies in the secure store, the coins with everything counted beside them. */
const SignedInUser = record({ ...fields, age: text });
export type SignedInUser = Read<typeof SignedInUser>;

const USER = 'userInfo';
const KEY = 'APIKEY';
const FREE = 'isFreeLogin';

/** Who is signed in: set by every way of signing in, emptied by signing out. */
export class UserInfoManager {
  @observableRef accessor userInfoModel: SignedInUser = SignedInUser.blank;
  /** Whether the user keeps sensitive pictures covered; undefined until the server said so. */
  @observable accessor isContentRestricted: boolean | undefined;
  /** The account is the one of this phone: it comes back by itself when its key is lost. */
  @observable accessor isFreeLogin = CSpUtil.getBool(FREE);
  /** The interest picked at sign-in, until the home page has opened its tab. */
  @observable accessor pendingInterestTagId = '0';
  /** Pictures of characters are made one at a time. */
  isGeneratingCharacterImage = false;

  constructor() {
    this.become(SignedInUser.read(CSpUtil.getObject(USER)) ?? SignedInUser.blank);
    if (this.isLogin) caller.key = this.storedKey();
  }

  get isLogin() {
    return this.userInfoModel.uid !== '';
  }
  get diamondBalance() {
    return String(userBalance.balance);
  }
  /** An account made on this device alone can still be tied to a sign-in provider. */
  get showLoginInSetting() {
    return this.isLogin && !this.userInfoModel.isBindSuccess;
  }

  get isLoginABTestInBGroup() {
    return CSpUtil.getString('loginABTest').toLowerCase() === 'b' && this.showLoginInSetting;
  }
  get isUserChatMsgTabABTestGroup() {
    return CSpUtil.getString(CSpKeys.own('UserChatMsgTabABTest')).toLowerCase() === 'b';
  }

  /** Takes the answer of any way of signing in. */
  @action signIn(answer: UserInfoModel) {
    caller.key = answer.apikey;
    this.setFreeLogin(answer.registerType === 'free' && !answer.isBindSuccess);
    void keyChain.writeKeyWithValue(KEY, answer.apikey);
    this.become(SignedInUser.read(SignedInUser.write(answer))!);
    updateBalance({ balance: answer.diamondsBalance });
    new LoginEvent().fire();
    void this.refresh();
  }

  /** Forgets everything about the user. The server is told before, by `Networking.logout()`, as long as the key is there. */
  signOut() {
    this.setFreeLogin(false);
    this.leave();
  }

  /** The session has ended, here or from elsewhere. The account of this phone comes back by itself. */
  leave() {
    caller.key = '';
    this.pendingInterestTagId = '0';
    void keyChain.writeKeyWithValue(KEY, '');
    this.become(SignedInUser.blank);
    new LogoutEvent().fire();
  }

  /** Loads what may have changed since the last time. */
  async refresh() {
    if (this.isLogin) await Promise.all([Networking.getUserProfile(), refreshBalance()]);
  }

  /** Takes what an answer says about the user; what it doesn't name stays. */
  learn(answer: object) {
    this.keep(SignedInUser.read({ ...SignedInUser.write(this.userInfoModel), ...said(answer) })!);
  }

  @action private setFreeLogin(free: boolean) {
    this.isFreeLogin = free;
    CSpUtil.setBool(FREE, free);
  }

  @action private become(user: SignedInUser) {
    CSpKeys.uid = user.uid;
    this.isContentRestricted = undefined;
    this.keep(user);
    resetBalance();
    SensorsUtil.updateLoginID(user.uid);
  }

  @action private keep(user: SignedInUser) {
    this.userInfoModel = user;
    CSpUtil.setObject(USER, SignedInUser.write(user) as object);
  }

  private async storedKey() {
    const key = await keyChain.readValueForKey(KEY);
    // A record without its key opens nothing: the user signs in again.
    if (!key) this.leave();
    return key ?? '';
  }
}

export const userInfoManager = new UserInfoManager();
learnFromAnswers(userInfoManager);
