import { observable } from 'mobx';
import { AppKeyStore, type Film } from '#/device';
import { toast } from '#/kit';
import { PageModel } from '#/nav';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { claim } from './claim';

const SECONDS = 15;

/** A film that plays, and what it brings at its end. */
export class FilmModel extends PageModel {
  @observable accessor left = SECONDS;
  /** 0 until they were paid. */
  @observable accessor coins = 0;

  constructor(
    readonly film: Film,
    private leave: () => void,
    private reward = claim,
  ) {
    super();
    this.own(() => {
      SensorsUtil.reportAdStatus('showThenClose');
      if (this.left) toast(S.FilmNotOver);
    });
  }

  /** Coins come only for a film that the service knows to have begun. */
  async begin() {
    const { success } = await Networking.reportAd({
      adType: '激励广告',
      adSource: '余额不足',
      isTopon: AppKeyStore.useTopOn.get(false),
    });
    if (this.closed) return;
    SensorsUtil.reportAdStatus(success ? 'showSuccess' : 'showFail');
    if (success) this.every(1000, () => this.tick());
    else {
      this.left = 0;
      toast(S.NoAds);
      this.leave();
    }
  }

  /** Only what is in sight counts as watched. */
  private async tick() {
    if (!this.left || document.hidden) return;
    this.left -= 1;
    if (!this.left) this.coins = await this.reward();
  }
}
