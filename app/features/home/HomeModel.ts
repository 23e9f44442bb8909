import { action, computed, observable, observableRef, reaction } from 'mobx';
import { EventBusUtils, HomeReloadTabsEvent } from '#/events';
import { PageModel } from '#/nav';
import { Networking } from '#/net';
import { SensorsUtil } from '#/reports';
import { appConfig, userInfoManager } from '#/session';
import type { FeedEvent } from '#wire';
import { HomeCategoryModel } from './HomeCategoryModel';
import { HomeDataCache } from './HomeDataCache';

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

  /** A card was wholly seen. */
  seen(card: FeedCard) {
    this.pendingExposures.push({ ...card, eventType: 0 });
    this.stopRest?.();
    this.stopRest = this.later(REST_MS, () => {
      void Networking.homeEventExposure({ events: this.pendingExposures.splice(0) });
    });
  }

  tapped(card: FeedCard) {
    void Networking.homeEventClick({ events: [{ ...card, eventType: 1 }] });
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
