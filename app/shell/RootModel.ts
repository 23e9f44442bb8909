import { action, observable, reaction } from 'mobx';
import { CSpUtil, connectivity } from '#/device';
import { EventBusUtils, LogoutEvent } from '#/events';
import { nav, PageModel } from '#/nav';
import { Networking } from '#/net';
import { userInfoManager } from '#/session';
import { launcher } from './launcher';

const LOGO = 'splashLogoShowed';
/** Whoever has waited so long for the app has seen its mark, and goes straight on. */
const SEEN_MS = 1000;
const BACK_TWICE_MS = 8000;
const PATIENCE_MS = 20_000;

/** What the first page has to know to choose what lies on it. */
export class RootModel extends PageModel {
  @observable accessor showLaunch = userInfoManager.isLogin && launcher.isDue && launcher.file !== '';
  @observable accessor logoShown = CSpUtil.getBool(LOGO) || performance.now() > SEEN_MS;
  /** Whoever has signed out chooses an account; the one of this phone is offered again after the next start. */
  @observable accessor showFreeLoginEntry = true;
  @observable accessor freeLoginFailed = false;
  private lastBackPressTime = Number.NEGATIVE_INFINITY;

  constructor() {
    super();
    EventBusUtils.on(LogoutEvent, () => this.afterLogout());
    reaction(
      () => connectivity.online && userInfoManager.isFreeLogin && !userInfoManager.isLogin,
      due => void (due && this.tryLoginFree()),
      { fireImmediately: true },
    );
  }

  @action splashOnDismiss() {
    this.logoShown = true;
    CSpUtil.setBool(LOGO, true);
  }

  @action endLaunch() {
    this.showLaunch = false;
  }

  /** Signs in again with the account of this phone, whose key was lost. The page itself says when that failed. */
  async tryLoginFree() {
    this.freeLoginFailed = false;
    const asked = Networking.freeLogin({}, { signal: AbortSignal.timeout(PATIENCE_MS) });
    const { success } = await this.take(asked, user => userInfoManager.signIn(user));
    this.freeLoginFailed = !success;
  }

  @action private afterLogout() {
    nav.closeAll();
    this.showFreeLoginEntry = false;
  }

  /** The app is left by pressing Back twice. */
  staysOnBack() {
    const now = Date.now();
    const leaves = now - this.lastBackPressTime <= BACK_TWICE_MS;
    if (!leaves) this.lastBackPressTime = now;
    return !leaves;
  }
}
