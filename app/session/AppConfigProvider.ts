import { action, observable, observableRef } from 'mobx';
import { AppKeyStore, CSpKeys, CSpUtil } from '#/device';
import { quiet } from '#/kit';
import { MyCacheManager } from '#/media';
import { Networking } from '#/net';
import { ConfigInit, type HomeTab, SplashModel } from '#wire';

const TABS = 'HomeTitlesCache';

/** What the server tells the app about itself. The last answer's word counts until the next one. */
class AppConfigProvider {
  /** The app is being looked at by a store: guests may sign in, texts are checked. */
  @observable accessor checkMode = CSpUtil.getBool('check_mode');
  /** The tabs of the home page. */
  @observableRef accessor typeList = CSpUtil.getObject<HomeTab[]>(TABS) ?? [];
  /** In coins. */
  @observable accessor storyCreateImgPrice = 50;
  @observable accessor characterCreateImgPrice = 50;
  @observable accessor rewardedAdRewardsPrice = 30;
  @observable accessor inviteUrl = CSpUtil.getString('inviteCodeUrl');
  /** What the server decided about advertising. */
  @observableRef accessor ads: Pick<ConfigInit, 'adManagement' | 'adUnit' | 'rewardAdDialogConfig'> = ConfigInit.blank;

  async appConfigRequest() {
    const { success, data } = await Networking.getConfigInit();
    if (success) this.apply(data);
  }

  @action private apply(config: ConfigInit) {
    this.checkMode = config.checkMode;
    CSpUtil.setBool('check_mode', config.checkMode);
    CSpUtil.setBool('is_first_read', config.isFirstRead);
    if (config.typeList.length) {
      this.typeList = config.typeList;
      CSpUtil.setObject(TABS, config.typeList);
    }
    this.storyCreateImgPrice = config.storyCreateImgPrice;
    this.characterCreateImgPrice = config.characterCreateImgPrice;
    this.rewardedAdRewardsPrice = config.rewardedAdRewardsPrice;
    if (config.screenBanner) {
      CSpUtil.setObject('splashLauncher', SplashModel.write(config.screenBanner) as object);
      // The next start shows it without waiting; this one has better things to fetch.
      const { url } = config.screenBanner;
      void quiet().then(() => MyCacheManager.getSingleFile(url));
    }
    if (config.inviteActivity) {
      this.inviteUrl = config.inviteActivity.url;
      CSpUtil.setString('inviteCodeUrl', this.inviteUrl);
    }
    this.ads = config;
    CSpUtil.setString('loginABTest', config.loginAb);
    CSpUtil.setString(CSpKeys.own('UserChatMsgTabABTest'), config.userChatMsgTabAb);
  }

  /** Whether ads may show between pages, and by which network. Without an answer they may. */
  async adAbTestRequest() {
    const { data } = await Networking.postAdAb();
    CSpUtil.setBool(CSpKeys.isShowInsertAds, data.isShowInsertAds);
    AppKeyStore.useTopOn.put(data.topon === 'Topon');
    return data;
  }
  get noInterestAndLaunchAd() {
    return !CSpUtil.getBool(CSpKeys.isShowInsertAds, true);
  }

  /** Whether the link that led to installing the app is followed before any pop-up. Without an answer it is. */
  async deepLinkFirst() {
    const { success, data } = await Networking.abTestDeeplinkFirstly();
    return !success || data.deepLinkAb === 'A';
  }
}

export const appConfig = new AppConfigProvider();
