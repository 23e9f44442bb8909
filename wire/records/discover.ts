import { bit, int, list, maybe, named, type Read, record, text } from '../fields';

/** The picture has no words of its own; `title` lies over it. */
export const BannerResponse = record({ id: maybe(int), url: text, title: text, deeplink: text });
export type BannerResponse = Read<typeof BannerResponse>;

export const NovelCardResponse = record({
  id: maybe(int),
  title: text,
  cover: text,
  description: text,
  deeplink: text,
});
export type NovelCardResponse = Read<typeof NovelCardResponse>;

export const ActivityResponse = record({
  id: maybe(int),
  cover: text,
  title: text,
  description: text,
  deeplink: text,
  endDateTime: named('end_datetime', text),
});
export type ActivityResponse = Read<typeof ActivityResponse>;

/** The Discover page. */
export const UserActivityResponse = record({
  banners: list(BannerResponse),
  novels: list(NovelCardResponse),
  activities: list(ActivityResponse),
});
export type UserActivityResponse = Read<typeof UserActivityResponse>;

export const CharacterResponse = record({
  id: text,
  nickname: text,
  avatar: text,
  bigAvatar: text,
  roleDesc: text,
  roleTag: text,
  sex: int,
  relationship: text,
  occupation: text,
  hobbies: text,
  authorId: text,
  authorName: text,
  authorAvatar: text,
  chatRound: int,
});
export type CharacterResponse = Read<typeof CharacterResponse>;

/** The characters of a book. */
export const CollectionResponse = record({ bookId: text, characters: list(CharacterResponse) });
export type CollectionResponse = Read<typeof CollectionResponse>;

const foundFields = {
  /** 0 story, 1 character, 4 novel. */
  type: maybe(int),
  objectId: text,
  /** A novel's id. */
  indexId: text,
  title: text,
  describe: text,
  tag: text,
  coverImage: text,
  avatar: text,
  createByUid: text,
  createByName: text,
};

/** A character, an author, a story or a novel that was found, or that is worth finding. */
export const SearchResultListBean = record({
  ...foundFields,
  /** How often it was chatted with or read, ready to show. */
  num: text,
  /** Opens in place of the chat. */
  url: text,
  isFollow: bit,
  /** What a character is about. */
  roleTag: list(text),
  /** What a novel is about. */
  category: list(text),
  /** An author's most loved character. */
  relate: maybe(record(foundFields)),
});
export type SearchResultListBean = Read<typeof SearchResultListBean>;

const Suggested = record({ title: text, subTitle: text, list: list(SearchResultListBean) });

/** What the search page shows before anything was searched. */
export const SearchInitBean = record({
  keywords: record({ title: text, list: list(text) }),
  roleList: Suggested,
  storyList: Suggested,
});
export type SearchInitBean = Read<typeof SearchInitBean>;

const ranked = { id: named('role_id', text), name: named('nickname', text), picture: named('big_avatar', text) };

/** One ranking on the strip that rotates on the home page. */
export const HomeRankBannerBean = record({
  /** "rank" for the weekly ranking, else that of new characters. */
  type: text,
  title: text,
  /** "lastweek" opens last week's list. */
  jumpType: text,
  roleList: list(record(ranked)),
});
export type HomeRankBannerBean = Read<typeof HomeRankBannerBean>;

/** A character in a ranking. */
export const HomeRankNewItemBean = record({
  ...ranked,
  author: text,
  chatRoundCount: int,
  /** Faces of some who chat with them. */
  chatters: named('avatar', list(text)),
});
export type HomeRankNewItemBean = Read<typeof HomeRankNewItemBean>;

export const WeekRanking = record({
  rankingList: list(HomeRankNewItemBean),
  /** Seconds until the week's list closes. */
  timeRemaining: int,
});
export type WeekRanking = Read<typeof WeekRanking>;
