// What a tap on the feed opens. Who builds a page for a further kind of card adds its line here, and the card shows.
import { safeUrl } from '#/device';
import { openChat } from '#/features/chat';
import { openLink } from '#/features/links';
import { type BannerInfo, type HomeCategoryItemModel, somebodyOn } from '#wire';

type Target = (() => unknown) | undefined;

/** An address makes any card one of a web page. */
export const kindOf = ({ type, url }: HomeCategoryItemModel) =>
  url ? 'activityWeb' : (({ 0: 'story', 4: 'book', 5: 'bookDetail' } as const)[type ?? 1] ?? 'character');

const webPage = (url: string): Target => (safeUrl(url) ? () => openLink('innerUrl', url) : undefined);

export function cardTarget(card: HomeCategoryItemModel): Target {
  const hasPageOfItsOwn = card.isHween || (card.voiceUrl && card.characterAiId);
  switch (kindOf(card)) {
    case 'activityWeb':
      return webPage(card.url);
    case 'character':
      return card.objectId && !hasPageOfItsOwn ? () => openChat(somebodyOn(card)) : undefined;
  }
}

export function bannerTarget({ urlType, url, objectId }: BannerInfo): Target {
  switch (urlType) {
    case 1:
      return webPage(url);
    case 2:
      return safeUrl(url) ? () => openLink('url', url) : undefined;
    case 3:
      return objectId ? () => openLink('character', objectId) : undefined;
  }
}
