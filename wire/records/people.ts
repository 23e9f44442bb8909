import { int, named, type Read, record, text } from '../fields';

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
