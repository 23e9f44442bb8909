/*
 * Handles taps on the feed's cards and banners: each is passed to `cardTapped` and reported to
 * analytics, then opened through its link.
 */
import { openLink } from '#/features/links';
import { cardTapped } from '#/session';
import type { BannerInfo, FeedEvent, HomeCategoryItemModel } from '#wire';
import { SensorsUtil } from './reports';
import { linkOn, linkOnBanner } from './targets';

/** What the server counts a banner as. */
export const bannerEvent = ({ categoryType, objectId, url }: BannerInfo): Omit<FeedEvent, 'eventType'> => ({
  type: 10,
  gender: undefined,
  categoryType,
  objectId: objectId || url,
});

export function tapCard(card: HomeCategoryItemModel) {
  cardTapped(card);
  // Type 0 gives '小说' and 1 gives '角色'; others, such as 4, are reported as 'book'.
  const content = { 0: '小说', 1: '角色' }[card.type ?? -1] ?? 'book';
  SensorsUtil.homeTaleClick({ content_type: content, content_name: card.title });
  return openLink(...linkOn(card));
}

export function tapBanner(banner: BannerInfo) {
  cardTapped(bannerEvent(banner));
  SensorsUtil.reportHomeFeedOperationClick(banner.urlType ?? 0);
  return openLink(...linkOnBanner(banner));
}
