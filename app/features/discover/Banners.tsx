/*
 * Shows the banners as a carousel under a dark fade at the top edge. The fade lies over the
 * pictures but lets touches through, so that the banners beneath it can still be tapped.
 */
import { RouterGateway } from '#/features/links';
import { Carousel, Picture, Tap } from '#/kit';
import type { BannerResponse } from '#wire';
import { SensorsUtil } from './reports';

/** The pictures leave room for words where a line begins, and turn round with the language. */
export const Banners = ({ banners }: { banners: readonly BannerResponse[] }) => (
  <div className="relative">
    <Carousel className="h-180">
      {banners.map(banner => (
        <Banner key={banner.id} banner={banner} />
      ))}
    </Carousel>
    <div className="pointer-events-none absolute inset-x-0 top-0 h-60 bg-linear-to-b from-black to-transparent" />
  </div>
);

/**
 * In right-to-left languages the picture alone is mirrored; the title is a sibling, so its letters
 * stay readable while `start-20` moves it to the other side.
 */
function Banner({ banner: { id, url, title, deeplink } }: { banner: BannerResponse }) {
  const open = () => {
    SensorsUtil.reportEvent('Activity_Page_BannerClick', { banner_id: id });
    return RouterGateway.handleDeepLink(deeplink);
  };
  return (
    <Tap className="relative block size-full text-start" onClick={open}>
      <Picture src={url} className="size-full rtl:-scale-x-100" />
      <span className="absolute start-20 bottom-32 w-160 font-semibold text-20 leading-26 text-balance text-shadow-lg">
        {title}
      </span>
    </Tap>
  );
}
