import { int, type Read, record, text } from '../fields';

/** Somebody whom the user follows, or who follows them. */
export const FollowItemModel = record({
  name: text,
  avatar: text,
  followedId: text,
  /** 1: the user follows them, 2: they follow the user, 3: both. */
  relationship: int,
});
export type FollowItemModel = Read<typeof FollowItemModel>;
