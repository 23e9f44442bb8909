import { bit, int, list, maybe, named, or, type Read, record, text, words } from '../fields';
import { HomeCategoryItemModel } from './home';

/** A character or a creator, wherever they appear: whoever holds one can open their chat or their page. */
export interface Somebody {
  id: string;
  name?: string;
  picture?: string;
  /** Fills the chat until it has its own picture. */
  background?: string;
}

/** Cards show characters, stories and novels alike; this is the character on one. */
export const somebodyOn = (card: {
  objectId: string;
  title: string;
  avatar: string;
  coverImage: string;
}): Somebody => ({ id: card.objectId, name: card.title, picture: card.avatar, background: card.coverImage });

/** How the server numbers what can be followed or blocked. */
export const targetTypes = { creator: 0, character: 1, story: 2 } as const;
export type TargetKind = keyof typeof targetTypes;

/** Somebody whom the user follows, or who follows them. */
export const FollowItemModel = record({
  id: named('followed_id', text),
  name: text,
  picture: named('avatar', text),
  /** 1: the user follows them, 2: they follow the user, 3: both. */
  relationship: int,
});
export type FollowItemModel = Read<typeof FollowItemModel>;

/** Somebody or something that the user blocked. */
export const BlockAccountItemJsonModel = record({
  id: named('block_id', text),
  name: text,
  picture: named('avatar', text),
});
export type BlockAccountItemJsonModel = Read<typeof BlockAccountItemJsonModel>;

/** A story on the page of somebody who is in it. */
export const StoryInfoEntityBean = record({
  id: named('story_id', text),
  name: named('title', text),
  picture: named('cover', text),
  /** Stands before the cover. */
  artCover: text,
  abstract: text,
  authorName: text,
});
export type StoryInfoEntityBean = Read<typeof StoryInfoEntityBean>;

/** A character as their own page shows them. */
export const RoleInfoEntityBean = record({
  id: named('role_id', text),
  name: named('nickname', text),
  picture: named('avatar', text),
  background: named('big_avatar', text),
  roleDesc: text,
  authorId: text,
  authorName: text,
  isFollowed: bit,
});
export type RoleInfoEntityBean = Read<typeof RoleInfoEntityBean>;

export const RoleInfoPageBean = record({
  roleInfo: maybe(RoleInfoEntityBean),
  storyList: list(StoryInfoEntityBean),
});
export type RoleInfoPageBean = Read<typeof RoleInfoPageBean>;

/** Somebody who makes characters and stories. Counts are ready to show. */
export const CreatorInfo = record({
  uid: text,
  name: named('alias', text),
  picture: named('avatar', text),
  userAccount: text,
  introduction: words,
  /** 1 for accounts that can be followed. */
  userState: int,
  isFollowed: bit,
  /** Chats with their characters. */
  chat: or(text, '0'),
  fansCount: or(text, '0'),
  followCount: or(text, '0'),
  roleFansCount: or(text, '0'),
});
export type CreatorInfo = Read<typeof CreatorInfo>;

/** What somebody made: characters, and stories, whose `type` is 0 or missing. */
export const CreatorWorks = record({ workData: list(HomeCategoryItemModel) });

export const CreatorSheetInfo = record({ ...CreatorWorks.fields, userInfo: maybe(CreatorInfo) });
export type CreatorSheetInfo = Read<typeof CreatorSheetInfo>;
