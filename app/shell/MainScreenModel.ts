import { action, observable } from 'mobx';
import { AppLifeCycleEvent, CSpKeys, CSpUtil } from '#/device';
import {
  EventBusUtils,
  InterestSheetRecommendCharacterEvent,
  type MainTab,
  RefreshMineEvent,
  TabbarEvent,
} from '#/events';
import { openLink, pendingLink } from '#/features/links';
import { requestCommonPopUp, requestStartUpAlerts } from '#/features/notices';
import { LoginSheet, LoginUtils } from '#/features/sign-in';
import { quiet } from '#/kit';
import { PageModel } from '#/nav';
import { onPush } from '#/net';
import { SensorsUtil } from '#/reports';
import { appConfig, userInfoManager } from '#/session';
import { launcher } from './launcher';
import { tabs } from './tabs';

const ENDED_IN_CHAT = 'coldStartUserChatKey_';

/** What begins with the session of a signed-in user and ends with it. */
export class MainScreenModel extends PageModel {
  /** The one in view. */
  @observable accessor tab: MainTab = 'home';
  /** The first page has the start to itself; then the others are drawn too and stay. */
  @observable accessor allDrawn = false;

  constructor() {
    super();
    this.own(EventBusUtils.on(TabbarEvent, ({ tab }) => this.show(tab)));
    this.own(EventBusUtils.on(InterestSheetRecommendCharacterEvent, ({ who }) => openLink('character', who)));
    this.own(onPush(async message => (await import('./showPush')).showPush(message)));
    this.own(EventBusUtils.on(AppLifeCycleEvent, ({ foreground }) => foreground && requestCommonPopUp()));
    void quiet().then(() => {
      this.allDrawn = true;
    });
    this.later(0, () => void this.start());
  }

  @action show(tab: MainTab) {
    const known = tabs.find(({ name }) => name === tab);
    if (tab === this.tab || !known) return;
    SensorsUtil.reportTabClick(tab);
    if (known.open) return void known.open();
    if (tab === 'messages') new RefreshMineEvent().fire();
    this.allDrawn = true;
    this.tab = tab;
    if (tab === 'me' && userInfoManager.isLoginABTestInBGroup) {
      SensorsUtil.reportUserLoginPopUpShow('mine');
      void LoginSheet.show();
    }
  }

  private async start() {
    void appConfig.adAbTestRequest();
    this.returnToMessages();
    const { target } = pendingLink;
    if (!target || (await appConfig.deepLinkFirst())) {
      await pendingLink.follow();
      if (!this.closed) await LoginUtils.tryShowGenderInterestSheet();
    } else {
      void LoginUtils.tryShowGenderInterestSheet(target.gender);
      await pendingLink.follow();
    }
    // One greeting is enough for a start.
    if (!this.closed && !launcher.file) await requestStartUpAlerts();
  }

  /** Whoever left the app in the middle of a chat finds the list of chats. */
  private returnToMessages() {
    const key = CSpKeys.own(ENDED_IN_CHAT);
    if (!CSpUtil.getBool(key)) return;
    CSpUtil.setBool(key, false);
    SensorsUtil.reportMelvoUserChatMsgTab();
    this.show('messages');
  }
}
