import { int, list, maybe, named, type Read, record, text } from '../fields';

export const BannerResponse = record({ id: maybe(int), url: text, deeplink: text });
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
