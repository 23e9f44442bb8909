import { action, observable } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { EventBusUtils, InterestSheetRecommendCharacterEvent, RefreshMineEvent, TabbarEvent } from '#/events';
import { openLink, pendingLink } from '#/features/links';
import { LoginSheet, LoginUtils } from '#/features/sign-in';
import { PageModel } from '#/nav';
import { onPush } from '#/net';
import { SensorsUtil } from '#/reports';
import { appConfig, userInfoManager } from '#/session';
import { showPush } from './showPush';
import { tabs } from './tabs';

const ENDED_IN_CHAT = 'coldStartUserChatKey_';
const ME = 3;

/** What begins with the session of a signed-in user and ends with it. */
export class MainScreenModel extends PageModel {
  /** The page in view, by the index that a `TabbarEvent` carries. */
  @observable accessor index = 0;
  /** The first page has the start to itself; then the others are drawn too and stay. */
  @observable accessor allDrawn = false;

  constructor() {
    super();
    this.own(EventBusUtils.on(TabbarEvent, ({ index }) => this.show(index)));
    this.own(
      EventBusUtils.on(InterestSheetRecommendCharacterEvent, ({ characterId }) => openLink('character', characterId)),
    );
    this.own(onPush(showPush));
    this.later(1000, () => {
      this.allDrawn = true;
    });
    this.later(0, () => void this.start());
  }

  @action show(index: number) {
    if (index === this.index || !tabs.some(tab => tab.index === index)) return;
    SensorsUtil.reportTabClick(index);
    if (index === 1) new RefreshMineEvent().fire();
    this.allDrawn = true;
    this.index = index;
    if (index === ME && userInfoManager.isLoginABTestInBGroup) {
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
  }

  /** Whoever left the app in the middle of a chat finds the list of chats. */
  private returnToMessages() {
    const key = CSpKeys.own(ENDED_IN_CHAT);
    if (!CSpUtil.getBool(key)) return;
    CSpUtil.setBool(key, false);
    SensorsUtil.reportMelvoUserChatMsgTab();
    this.show(1);
  }
}
