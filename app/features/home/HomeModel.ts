import { action, computed, observable, observableRef, reaction } from 'mobx';
import { EventBusUtils, HomeReloadTabsEvent } from '#/events';
import { openChat } from '#/features/chat';
import { PageModel } from '#/nav';
import { Networking } from '#/net';
import { SensorsUtil } from '#/reports';
import { appConfig, userInfoManager } from '#/session';
import type { BannerInfo, FeedEvent, HomeCategoryItemModel } from '#wire';
import type { FeedEntry } from './feedEntries';
import { HomeCategoryModel } from './HomeCategoryModel';
import { HomeDataCache } from './HomeDataCache';
import { bannerTarget, cardTarget } from './targets';

type FeedCard = Omit<FeedEvent, 'eventType'>;

const PAGE = '首页';
/** The cards of one scroll are reported together, once it has come to rest. */
const REST_MS = 700;

export class HomeModel extends PageModel {
  /** There are no tabs, and the server gave none. */
  @observable accessor failed = false;
  @observable private accessor chosen: number | undefined;
  /** By the tab's id; emptied to load everything anew. */
  @observableRef private accessor opened = new Map<number, HomeCategoryModel>();

  private cache = new HomeDataCache();
  private pendingExposures: FeedEvent[] = [];
  private stopRest?: () => void;
  private shownSince?: number;

  constructor() {
    super();
    this.own(
      reaction(
        () => this.current,
        category => category?.open(),
        { fireImmediately: true },
      ),
    );
    this.own(
      reaction(
        () => appConfig.typeList.length > 0 && userInfoManager.pendingInterestTagId,
        () => this.followInterest(),
        { fireImmediately: true },
      ),
    );
    // A tap on somebody shall open their chat at once.
    this.later(2000, () => void openChat.preload().catch(() => {}));
    this.own(EventBusUtils.on(HomeReloadTabsEvent, () => void this.reload()));
    if (!appConfig.typeList.length) void this.requestData();
    SensorsUtil.reportPageUV(PAGE);
  }

  @computed get categoryModels(): readonly HomeCategoryModel[] {
    const { opened } = this;
    return appConfig.typeList.map(({ typeId }) => {
      const category = opened.get(typeId) ?? new HomeCategoryModel(typeId, this.cache);
      opened.set(typeId, category);
      return category;
    });
  }

  @computed get currentIndex() {
    return Math.max(
      0,
      appConfig.typeList.findIndex(({ typeId }) => typeId === this.chosen),
    );
  }

  get current(): HomeCategoryModel | undefined {
    return this.categoryModels[this.currentIndex];
  }

  @action choose(typeId: number) {
    if (typeId === this.current?.typeId) return;
    this.chosen = typeId;
    SensorsUtil.reportTabShow(appConfig.typeList[this.currentIndex].typeName);
  }

  /** Fetches the tabs, of which the first start knows none. */
  async requestData() {
    this.setFailed(false);
    await appConfig.appConfigRequest();
    this.setFailed(true);
  }

  /** Something changed what the server would show this user. */
  private async reload() {
    await appConfig.appConfigRequest();
    if (!this.closed) this.forget();
  }

  /** A cell of the feed was wholly seen. */
  seen(entry: FeedEntry) {
    if (entry.kind === 'block') return;
    const card = entry.kind === 'card' ? entry.card : bannerEvent(entry.banner);
    this.pendingExposures.push({ ...card, eventType: 0 });
    this.stopRest?.();
    this.stopRest = this.later(REST_MS, () => {
      void Networking.homeEventExposure({ events: this.pendingExposures.splice(0) });
    });
  }

  /** Opens what a card leads to. */
  tapCard(card: HomeCategoryItemModel) {
    this.report(card);
    const content = { 0: '小说', 1: '角色' }[card.type ?? -1] ?? 'book';
    SensorsUtil.homeTaleClick({ content_type: content, content_name: card.title });
    return cardTarget(card)?.();
  }

  tapBanner(banner: BannerInfo) {
    this.report(bannerEvent(banner));
    SensorsUtil.reportHomeFeedOperationClick(banner.urlType ?? 0);
    return bannerTarget(banner)?.();
  }

  private report(tapped: FeedCard) {
    void Networking.homeEventClick({ events: [{ ...tapped, eventType: 1 }] });
  }

  /** Tells how long the page was looked at. */
  setShown(shown: boolean) {
    if (shown) this.shownSince ??= Date.now();
    else if (this.shownSince) {
      SensorsUtil.reportPageShow(PAGE, Math.floor((Date.now() - this.shownSince) / 1000));
      this.shownSince = undefined;
    }
  }

  @action private setFailed(failed: boolean) {
    this.failed = failed;
  }

  @action private forget() {
    this.opened = new Map();
  }

  /** The interest picked at sign-in opens its tab, once. */
  @action private followInterest() {
    const { typeList } = appConfig;
    if (!typeList.length || userInfoManager.pendingInterestTagId === '-1') return;
    const picked = typeList.find(({ typeId }) => String(typeId) === userInfoManager.pendingInterestTagId);
    if (picked) this.chosen = picked.typeId;
    userInfoManager.pendingInterestTagId = '-1';
  }
}

const bannerEvent = ({ categoryType, objectId, url }: BannerInfo): FeedCard => ({
  type: 10,
  gender: undefined,
  categoryType,
  objectId: objectId || url,
});
