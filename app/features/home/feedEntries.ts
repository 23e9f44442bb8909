import { leadsTo } from '#/features/links';
import type { BannerInfo, HomeCategoryItemModel, HomeFeedPage } from '#wire';
import { linkOn, linkOnBanner } from './targets';

/** One cell of the feed. */
export type FeedEntry =
  | { kind: 'card'; id: string; card: HomeCategoryItemModel }
  | { kind: 'banner'; id: string; banner: BannerInfo }
  | { kind: 'block'; id: string; block: HomeOperations };

/** Cards that stand together on a background of their own. */
export type HomeOperations = NonNullable<HomeFeedPage['operationList']>;

const IN_BLOCK = 3;

const opens = (card: HomeCategoryItemModel) => leadsTo(...linkOn(card));
const idOf = ({ type, objectId, indexId, url }: HomeCategoryItemModel) => [type, objectId, indexId, url].join(' ');

/** The cells of a page in their order. What a tap could not open is left out. */
export function feedEntries({ list, operationList, banner }: HomeFeedPage, page: number): FeedEntry[] {
  const entries: FeedEntry[] = list.filter(opens).map(card => ({ kind: 'card', id: idOf(card), card }));

  const promoted = operationList?.list.filter(opens).slice(0, IN_BLOCK) ?? [];
  if (operationList && promoted.length) {
    const id = `block ${promoted.map(idOf)}`;
    entries.splice(1, 0, { kind: 'block', id, block: { ...operationList, list: promoted } });
  }

  const { bannerType, bannerInfo } = banner ?? {};
  const among = bannerType === 0 || bannerType === 2;
  if (page === 1 && among && bannerInfo && leadsTo(...linkOnBanner(bannerInfo)) && entries.length > 1)
    entries.splice(1, 0, { kind: 'banner', id: `banner ${bannerInfo.coverImage}`, banner: bannerInfo });
  return entries;
}
