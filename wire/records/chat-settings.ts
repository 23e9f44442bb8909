import { flag, int, list, maybe, or, type Read, real, record, text } from '../fields';

/** One of the models, or styles, that a character can chat with. */
export const ChatModelAIBean = record({
  id: text,
  showName: text,
  modelName: text,
  modelDes: text,
  hot: text,
  isDefault: flag,
  isSelected: flag,
  /** Coins a message; shown from 1 on. */
  modelPrice: text,
  /** Shown in place of a price. */
  modelPriceDes: text,
  modelPriceDiscountDes: text,
  originalModelPrice: maybe(int),
  modelFeatures: list(record({ featureName: text, featureStar: real })),
  intentType: list(text),
});
export type ChatModelAIBean = Read<typeof ChatModelAIBean>;

export const ChatBubbleListModelBean = record({
  /** The style's number, 1 to 19. */
  id: maybe(int),
  bubbleName: text,
  bubbleLink: text,
  /** How it is to be had: 1 free, 3 for coins, 5 owned … */
  bubbleType: or(int, 1),
  bubbleCoins: maybe(int),
});
export type ChatBubbleListModelBean = Read<typeof ChatBubbleListModelBean>;

/** The bubble styles in use. */
export const UserBubble = record({ roleBubbleId: maybe(int), myBubbleId: maybe(int) });
export type UserBubble = Read<typeof UserBubble>;
