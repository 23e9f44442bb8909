// What a tap on the feed opens. Stories, novels, events and calls join as their pages do.
import { openOutside, safeUrl } from '#/device';
import { openChat } from '#/features/chat';
import type { BannerInfo, HomeCategoryItemModel } from '#wire';

type Target = (() => unknown) | undefined;

const CHARACTER = 1;

export function cardTarget(card: HomeCategoryItemModel): Target {
  const { type = CHARACTER, objectId: roleId, title: roleName, avatar, coverImage: background, url } = card;
  if (safeUrl(url)) return () => openOutside(url);
  const calls = card.voiceUrl && card.characterAiId;
  if (type !== CHARACTER || !roleId || card.isHween || calls) return;
  return () => openChat({ roleId, roleName, avatar, background });
}

export function bannerTarget({ urlType, url, objectId: roleId }: BannerInfo): Target {
  if ((urlType === 1 || urlType === 2) && safeUrl(url)) return () => openOutside(url);
  if (urlType === 3 && roleId) return () => openChat({ roleId });
}
