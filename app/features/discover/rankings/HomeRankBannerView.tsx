import { ChevronRight, Sparkles, Trophy } from 'lucide-react';
import { observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { EventBusUtils, HomeReloadTabsEvent } from '#/events';
import { Carousel, Picture, Tap } from '#/kit';
import { PageModel, useModel } from '#/nav';
import type { HomeRankBannerBean } from '#wire';
import { Networking } from '../calls';
import { openRankings } from '../open';
import { SensorsUtil } from '../reports';

class HomeRankBanner extends PageModel {
  /**
   * Undefined means not yet known, empty means there is nothing to show; the view depends on the
   * difference. The list is replaced as a whole, so observing the reference is enough.
   */
  @observableRef accessor bannerList: readonly HomeRankBannerBean[] | undefined;

  constructor() {
    super();
    void this.loadData();
    // Owned by the model, so that the listener goes when the model does.
    this.own(EventBusUtils.on(HomeReloadTabsEvent, () => void this.loadData()));
  }

  private async loadData() {
    const { success } = await this.take(Networking.getHomeRankBanner(), banners => {
      this.bannerList = banners;
    });
    if (!success) this.bannerList ??= [];
  }
}

/** A slim strip that names the rankings, one after the other. `instead` keeps its place. */
export default observer(function HomeRankBannerView({ instead }: { instead?: ReactNode }) {
  const { bannerList } = useModel(() => new HomeRankBanner());
  // This check must come before the one for length, which undefined doesn't have.
  if (!bannerList) return instead;
  if (!bannerList.length) return null;
  return (
    <Carousel dots={false} className="mx-14 mb-8 h-44 rounded-12">
      {bannerList.map(banner => (
        <Strip key={banner.title} banner={banner} />
      ))}
    </Carousel>
  );
});

function Strip({ banner: { type, title, jumpType, roleList } }: { banner: HomeRankBannerBean }) {
  const source = type || 'rank';
  const isRank = type === 'rank';
  const open = () => {
    SensorsUtil.reportMelvoPageParmarsClick('HomeRankBannerView', { btn_name: 'banner', type: source });
    // Case doesn't matter: "lastWeek" and "LASTWEEK" both open last week's ranking, anything else
    // doesn't.
    return openRankings({ source, isJumpLastWeek: jumpType.toLowerCase() === 'lastweek' });
  };
  // The capital letter is needed: JSX takes a lower-case name for an HTML element.
  const Sign = isRank ? Trophy : Sparkles;
  return (
    <Tap
      className="flex size-full items-center gap-8 bg-linear-to-r from-[#fce248]/30 to-[#ffa23e]/20 ps-12 pe-8 text-start rtl:bg-linear-to-l"
      onClick={open}
    >
      <Sign className="size-18 shrink-0 text-[#fce248] pink:text-[#b7730a]" />
      <span className="min-w-0 flex-1 truncate font-medium text-14">
        <span className="bg-linear-to-r from-[#fff7ca] to-[#fce248] bg-clip-text text-transparent pink:bg-none pink:text-ink">
          {title}
        </span>
      </span>
      <span className={`flex ${isRank ? 'gap-4' : '-space-x-7 rtl:space-x-reverse'}`}>
        {roleList.map(({ id, picture }) => (
          <Picture
            key={id}
            src={picture}
            position="top"
            className="size-28 rounded-14 border-1 border-white bg-skeleton"
          />
        ))}
      </span>
      <ChevronRight className="size-16 shrink-0 text-ink-faint rtl:-scale-x-100" />
    </Tap>
  );
}
