import { bit, flag, int, maybe, type Read, record, text } from '../fields';

/** A picture of a character to draw and collect. */
export const CardResponse = record({
  id: maybe(int),
  cardId: text,
  userId: text,
  roleId: text,
  roleName: text,
  roleAvatar: text,
  /** The chat message it came from. */
  msgId: maybe(int),
  cardUrl: text,
  cardType: int,
  cardQuality: int,
  /** The rarity by name: "ex", "ssr", "sr", "r", "a" or "b". */
  cardQualityValue: text,
  /** The words over its lower edge. */
  background: text,
  /** The user holds it. */
  isHold: bit,
  isShowPlay: bit,
  isRestriction: flag,
  isChatBackground: bit,
  createdTime: text,
  /** Said of a card that the user had before. */
  repeatDoc: text,
});
export type CardResponse = Read<typeof CardResponse>;
