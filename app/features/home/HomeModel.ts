import { action, computed, observable, observableRef, reaction } from 'mobx';
import { connectivity } from '#/device';
import { EventBusUtils, HomeReloadTabsEvent } from '#/events';
import { openChat } from '#/features/chat';
import { openSearchPage } from '#/features/discover';
import { quiet } from '#/kit';
import { PageModel } from '#/nav';
import { SensorsUtil } from '#/reports';
import { appConfig, cardSeen, userInfoManager } from '#/session';
import type { FeedEntry } from './feedEntries';
import { HomeCategoryModel } from './HomeCategoryModel';
import { HomeDataCache } from './HomeDataCache';
import { bannerEvent } from './taps';

const PAGE = '首页';

/** The tabs of the home page, as the server names them, and which of them is open. */
export class HomeModel extends PageModel {
  @observableRef accessor categoryModels: readonly HomeCategoryModel[] = [];
  /** The tabs are on their way. */
  @observable accessor loading = false;
  @observable private accessor chosen: number | undefined;

  private cache = new HomeDataCache();
  private shownSince?: number;

  constructor() {
    super();
    const watch = <T>(what: () => T, then: (now: T) => unknown) =>
      this.own(reaction(what, then, { fireImmediately: true }));
    watch(
      () => appConfig.typeList,
      () => this.takeTabs(this.categoryModels),
    );
    watch(
      () => this.categoryModels.length > 0 && userInfoManager.pendingInterestTagId,
      () => this.followInterest(),
    );
    // What could not be loaded is loaded as soon as the network is back.
    watch(
      () => connectivity.online && !this.categoryModels.length,
      missing => missing && this.requestData(),
    );
    watch(
      () => (connectivity.online ? this.current : undefined),
      current => current?.open(),
    );
    this.own(EventBusUtils.on(HomeReloadTabsEvent, () => void this.reload()));
    // A tap on somebody shall open their chat at once, and the search opens without a network too.
    void quiet()
      .then(openChat.preload)
      .then(openSearchPage.preload)
      .catch(() => {});
    SensorsUtil.reportPageUV(PAGE);
  }

  @computed get currentIndex() {
    return Math.max(
      0,
      this.categoryModels.findIndex(({ tabTypeId }) => tabTypeId === this.chosen),
    );
  }

  get current(): HomeCategoryModel | undefined {
    return this.categoryModels[this.currentIndex];
  }

  @action choose(tabTypeId: number) {
    if (tabTypeId === this.current?.tabTypeId) return;
    this.chosen = tabTypeId;
    SensorsUtil.reportTabShow(appConfig.typeList[this.currentIndex].typeName);
  }

  /** Fetches the tabs, of which the first start knows none. */
  async requestData() {
    this.loading = true;
    await appConfig.appConfigRequest();
    this.loading = false;
  }

  /** Something changed what the server would show this user: what was there goes once the new cards have come, or can't. */
  private async reload() {
    const before = appConfig.typeList;
    await appConfig.appConfigRequest();
    if (this.closed || appConfig.typeList === before) return;
    this.cache.drop();
    const cache = new HomeDataCache();
    this.cache = cache;
    const fresh = appConfig.typeList.map(({ typeId }) => new HomeCategoryModel(typeId, cache));
    await fresh[this.currentIndex]?.feed.refresh();
    if (this.cache === cache) this.categoryModels = fresh;
  }

  /** Makes the tabs that the server names; those that are `known` go on. */
  @action private takeTabs(known: readonly HomeCategoryModel[]) {
    this.categoryModels = appConfig.typeList.map(
      ({ typeId }) => known.find(({ tabTypeId }) => tabTypeId === typeId) ?? new HomeCategoryModel(typeId, this.cache),
    );
  }

  /** The interest picked at sign-in opens its tab, once. */
  @action private followInterest() {
    const { pendingInterestTagId: interest } = userInfoManager;
    if (!this.categoryModels.length || interest === '-1') return;
    userInfoManager.pendingInterestTagId = '-1';
    this.chosen = this.categoryModels.find(({ tabTypeId }) => String(tabTypeId) === interest)?.tabTypeId ?? this.chosen;
  }

  /** A cell of the feed was wholly seen. */
  seen(entry: FeedEntry) {
    if (entry.kind === 'block') return;
    void cardSeen(entry.kind === 'card' ? entry.card : bannerEvent(entry.banner));
  }

  /** Tells how long the page was looked at. */
  setShown(shown: boolean) {
    if (shown) this.shownSince ??= Date.now();
    else if (this.shownSince) {
      SensorsUtil.reportPageShow(PAGE, Math.floor((Date.now() - this.shownSince) / 1000));
      this.shownSince = undefined;
    }
  }
}
