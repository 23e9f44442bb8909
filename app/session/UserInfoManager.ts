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
/** Who is signed in, once their key lies in the secure store: other windows listen to it. */
const SESSION = 'signedIn';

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
    this.become(SignedInUser.read(CSpUtil.getObject(USER)) ?? SignedInUser.blank, false);
    if (this.isLogin) caller.key = this.storedKey();
    CSpUtil.onChangeElsewhere(SESSION, () => this.follow());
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
    // An account that only this phone knows is lost when the browser makes room.
    if (!answer.isBindSuccess) void navigator.storage?.persist().catch(() => {});
    this.become(SignedInUser.read(SignedInUser.write(answer))!, true);
    void this.store(answer.apikey);
    updateBalance({ balance: answer.diamondsBalance });
    new LoginEvent().fire();
    void this.refresh();
  }

  /** Forgets everything about the user. The server is told before, by `Networking.logout()`, as long as the key is there. */
  signOut() {
    if (this.isKept) this.setFreeLogin(false);
    this.leave();
  }

  /** The session has ended, here or from elsewhere. The account of this phone comes back by itself. */
  leave() {
    caller.key = '';
    this.pendingInterestTagId = '0';
    const { isKept } = this;
    this.become(SignedInUser.blank, isKept);
    if (isKept) void this.store('');
    new LogoutEvent().fire();
  }

  /** What this phone keeps is still this user's: another window may have signed in somebody else. */
  private get isKept() {
    const kept = SignedInUser.read(CSpUtil.getObject(USER));
    return !kept?.uid || kept.uid === this.userInfoModel.uid;
  }

  private async store(key: string) {
    const { uid } = this.userInfoModel;
    await keyChain.writeKeyWithValue(KEY, key);
    CSpUtil.setString(SESSION, uid);
  }

  /** Another window has signed somebody in or out. Where the browser keeps no secrets, each is on its own. */
  private async follow() {
    const uid = CSpUtil.getString(SESSION);
    const key = (await keyChain.readValueForKey(KEY)) ?? '';
    if (uid !== this.userInfoModel.uid && !uid === !key && key !== (await caller.key)) location.replace('/');
  }

  /** Loads what may have changed since the last time. */
  async refresh() {
    if (this.isLogin) await Promise.all([Networking.getUserProfile(), refreshBalance()]);
  }

  /** Takes what an answer says about the user; what it doesn't name stays. */
  learn(answer: object) {
    this.keep(SignedInUser.read({ ...SignedInUser.write(this.userInfoModel), ...said(answer) })!, this.isKept);
  }

  @action private setFreeLogin(free: boolean) {
    this.isFreeLogin = free;
    CSpUtil.setBool(FREE, free);
  }

  @action private become(user: SignedInUser, isKept: boolean) {
    CSpKeys.uid = user.uid;
    this.isContentRestricted = undefined;
    this.keep(user, isKept);
    resetBalance();
    SensorsUtil.updateLoginID(user.uid);
  }

  @action private keep(user: SignedInUser, isKept: boolean) {
    this.userInfoModel = user;
    if (isKept) CSpUtil.setObject(USER, SignedInUser.write(user) as object);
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
