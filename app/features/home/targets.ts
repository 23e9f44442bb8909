// What the feed leads to. Whether that exists, `links` knows.
import { type BannerInfo, type HomeCategoryItemModel, type Somebody, somebodyOn } from '#wire';

type Link = [kind: string, target: Somebody];

/** An address makes any card one of a web page. */
export const kindOf = ({ type, url }: HomeCategoryItemModel) =>
  url ? 'activityWeb' : (({ 0: 'story', 4: 'book', 5: 'bookDetail' } as const)[type ?? 1] ?? 'character');

export function linkOn(card: HomeCategoryItemModel): Link {
  const shown = somebodyOn(card);
  const novel = { ...shown, id: card.indexId };
  switch (kindOf(card)) {
    case 'activityWeb':
      return ['innerUrl', { id: card.url }];
    case 'story':
      return ['story', shown];
    case 'bookDetail':
      return ['book', novel];
    case 'book':
      if (card.feedType === 1) return ['tab', { id: String(card.tabIndex) }];
      return [card.feedType === 2 ? 'book' : 'books', novel];
    case 'character':
      if (card.voiceUrl && card.characterAiId) return ['call', { ...shown, id: card.characterAiId }];
      return [card.isHween ? 'eventChat' : 'character', shown];
  }
}

/** The first two kinds are addresses. */
export const linkOnBanner = ({ urlType = 0, url, objectId }: BannerInfo): Link => [
  String(urlType),
  { id: urlType < 3 ? url : objectId },
];
