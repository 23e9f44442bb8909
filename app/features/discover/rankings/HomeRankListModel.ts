import { observable } from 'mobx';
import { PagedList } from '#/kit';
import { PageModel } from '#/nav';
import type { HomeRankNewItemBean } from '#wire';
import { Networking } from '../calls';

const TRY_AGAIN_MS = 60_000;

/** A week's ranking. This week's is loaded anew when it closes. */
export class HomeRankListModel extends PageModel {
  /** Seconds until the list closes. */
  @observable accessor timeRemaining = 0;
  private closesAt = 0;

  readonly list = new PagedList<HomeRankNewItemBean>({
    load: async () => {
      const { success, data } = await (this.rankType === 'this'
        ? Networking.getHomeThisWeekRank()
        : Networking.getHomeLastWeekRank());
      // Until the next one is there, the old one stays.
      this.closesAt = success ? data.timeRemaining && Date.now() + data.timeRemaining * 1000 : this.closesAt;
      if (!success) return;
      this.tick();
      return { items: data.rankingList, more: false };
    },
  });

  constructor(private rankType: 'this' | 'last') {
    super();
    this.every(1000, () => this.tick());
  }

  /** By the clock: a phone that slept has counted nothing. */
  private tick() {
    if (!this.closesAt) return;
    this.timeRemaining = Math.max(0, Math.ceil((this.closesAt - Date.now()) / 1000));
    if (this.timeRemaining) return;
    this.closesAt = 0;
    void this.reload();
  }

  private async reload() {
    if (!(await this.list.refresh())) this.later(TRY_AGAIN_MS, () => void this.reload());
  }

  /** "101:02:05" */
  get restOfTheTime() {
    const { timeRemaining: left } = this;
    return [left / 3600, (left / 60) % 60, left % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');
  }
}
