import { bit, flag, int, list, maybe, or, type Read, record, text } from '../fields';

const feedFields = {
  /** 0 story, 1 character, 4 novel, 5 a novel's own page; a `url` makes it a web page. */
  type: maybe(int),
  objectId: text,
  title: text,
  describe: text,
  tag: text,
  coverImage: text,
  titleImage: text,
  avatar: text,
  gender: maybe(int),
  categoryType: maybe(int),
  createByUid: text,
  createByName: or(text, 'Deleted Account'),
  /** The count shown on the card, ready to show. */
  num: or(text, '0'),
  cardTag: text,
  /** The words of the card's button. */
  actionType: text,
  isVideoMode: bit,
  /** Which page the chat opens on. */
  chatType: text,
  /** A character of an event, with a chat of its own. */
  isHween: flag,
  /** With `voiceUrl` a tap starts a call. */
  characterAiId: text,
  voiceUrl: text,
  indexId: text,
  /** What a novel opens: 1 the tab `tabIndex`, 2 its own page, else the novels' home. */
  feedType: maybe(int),
  tabIndex: maybe(int),
  url: text,
};

/** A card of the feed. */
export const HomeCategoryItemModel = record({ ...feedFields, relate: maybe(record(feedFields)) });
export type HomeCategoryItemModel = Read<typeof HomeCategoryItemModel>;

export const BannerInfo = record({
  type: maybe(int),
  coverImage: text,
  titleImage: text,
  categoryType: maybe(int),
  url: text,
  /** What a tap opens. */
  urlType: maybe(int),
  objectId: text,
});
export type BannerInfo = Read<typeof BannerInfo>;

/** One page of the feed; an empty list ends it. */
export const HomeFeedPage = record({
  list: list(HomeCategoryItemModel),
  /** Cards that stand together on a background of their own. */
  operationList: maybe(record({ bgImage: text, list: list(HomeCategoryItemModel), bgColorList: list(text) })),
  /** Types 0 and 2 stand among the cards. */
  banner: maybe(record({ bannerType: maybe(int), bannerInfo: maybe(BannerInfo) })),
});
export type HomeFeedPage = Read<typeof HomeFeedPage>;

/** That a card was seen (`eventType` 0) or tapped (1). */
export const FeedEvent = record({
  type: maybe(int),
  eventType: int,
  gender: maybe(int),
  categoryType: maybe(int),
  objectId: text,
});
export type FeedEvent = Read<typeof FeedEvent>;
