import { flag, int, list, named, type Read, record, text } from '../fields';

export const GeneratedImageItem = record({ avatar: text, bigAvatar: text, isSelected: named('isSelected', flag) });
export type GeneratedImageItem = Read<typeof GeneratedImageItem>;

/** What the next pair of pictures costs. */
export const CheckCharacterImageDualCostResponse = record({
  freeLimit: int,
  usedCount: int,
  remainingFreeCount: int,
  isFree: flag,
  costCoins: int,
  currentCoins: int,
  hasEnoughCoins: flag,
});
export type CheckCharacterImageDualCostResponse = Read<typeof CheckCharacterImageDualCostResponse>;

export const CreateDataItem = record({ name: text, icon: text });
export type CreateDataItem = Read<typeof CreateDataItem>;

export const CreateDataResponse = record({ style: list(CreateDataItem) });
export type CreateDataResponse = Read<typeof CreateDataResponse>;
