/*
 * Reports what is tapped on the sign-in page and passes each way in to `LoginModel`, under a
 * loading sign. It doesn't lead anywhere after a success, since `LoginModel` signs the user in and
 * the page gives way by itself.
 */
import { checkConnectivity } from '#/device';
import { loading } from '#/kit';
import { PageModel } from '#/nav';
import { appConfig } from '#/session';
import { LoginModel } from './LoginModel';
import { SensorsUtil } from './reports';
import { ThirdLoginManager } from './ThirdLoginManager';

const PAGE = '登录页面';

export class LoginPageModel extends PageModel {
  /**
   * In milliseconds. `report` sends the whole seconds since then, rounded down: a tap after 12,900
   * ms counts as 12.
   */
  private opened = Date.now();

  constructor() {
    super();
    SensorsUtil.reportLoginPageShow();
    SensorsUtil.reportLoaded();
    SensorsUtil.reportPageUV(PAGE);
    void appConfig.appConfigRequest();
    this.own(checkConnectivity(online => void (online && appConfig.appConfigRequest())));
  }

  async google() {
    this.report('谷歌登录', '谷歌');
    const account = await ThirdLoginManager.googleLogin();
    if (account) await loading(LoginModel.login('google', account));
  }

  guest() {
    this.report('游客登录', '游客');
    return loading(LoginModel.login('guest'));
  }

  /** Closing the page signs in with the account of this phone. */
  free() {
    // The closing sign and the text link both end up here, so the report names the two together.
    SensorsUtil.reportLoginPageClick('关闭按钮/免登录');
    return loading(LoginModel.freeLogin());
  }

  private report(button: string, area: string) {
    SensorsUtil.reportLoginPageClick(button);
    SensorsUtil.reportClickBehavior(PAGE, area, Math.floor((Date.now() - this.opened) / 1000));
  }
}
