import { whenPresent } from '../endpoint';
import { bit, flag, int, list, maybe, named, type Read, record, text, words } from '../fields';
import { hobbies } from './character';

export const GeneratedImageItem = record({ avatar: text, bigAvatar: text, isSelected: named('isSelected', flag) });
export type GeneratedImageItem = Read<typeof GeneratedImageItem>;

export const GeneratedImages = record({ imageList: list(GeneratedImageItem) });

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

/** A choice, by the name under which it is shown and sent, with a picture of it. */
export const CreateDataItem = record({ name: text, icon: text });
export type CreateDataItem = Read<typeof CreateDataItem>;

/** A colour to choose: several of them run into each other. */
export const ColorModel = record({ name: text, color: list(text), fontColor: named('fontColor', list(text)) });
export type ColorModel = Read<typeof ColorModel>;

/** What the form offers for a gender. A list that is empty isn't offered. */
export const CreateDataResponse = record({
  style: list(CreateDataItem),
  ethnicity: list(CreateDataItem),
  hairStyle: list(CreateDataItem),
  hairColor: list(ColorModel),
  bodyType: list(CreateDataItem),
  breastSize: list(CreateDataItem),
  buttSize: list(CreateDataItem),
  showDetailedSettings: flag,
  /** Drawn for this user in the last days and part of no character yet, newest first. */
  imageList: list(GeneratedImageItem),
  /** Somebody to start from. */
  example: maybe(
    record({
      nickname: words,
      sex: text,
      introduce: words,
      description: words,
      initialMessage: words,
      exampleDialogs: words,
    }),
  ),
});
export type CreateDataResponse = Read<typeof CreateDataResponse>;

/** Up to three of them are chosen, and sent by their names. */
export const ChooseTagsItem = record({ tagId: text, tagName: words });
export type ChooseTagsItem = Read<typeof ChooseTagsItem>;

/** What is written about somebody from their picture alone. */
export const CharacterDetail = record({
  introduction: words,
  description: words,
  initialMessage: words,
  exampleDialogs: list(words),
});
export type CharacterDetail = Read<typeof CharacterDetail>;

export const VoiceLibraryItem = record({
  voiceId: text,
  voiceName: words,
  /** "male" or "female". */
  voiceGender: text,
  voiceDescription: words,
  /** A sample; characters are given their voice by it. */
  voiceUrl: text,
});
export type VoiceLibraryItem = Read<typeof VoiceLibraryItem>;

export const VoiceLibrary = record({
  all: list(VoiceLibraryItem),
  male: list(VoiceLibraryItem),
  female: list(VoiceLibraryItem),
  selfCreatedVoice: list(VoiceLibraryItem),
});
export type VoiceLibrary = Read<typeof VoiceLibrary>;

/** A character as it was saved. */
export const CharacterInfoModel = record({
  id: named('role_id', text),
  name: named('nickname', text),
  picture: named('avatar', text),
  background: named('big_avatar', text),
  roleDesc: words,
  rolePerformance: words,
  description: named('background', words),
  relationship: words,
  occupation: words,
  hobbies,
  /** Where people who make characters meet. */
  discordInviteText: words,
  discordInviteLink: text,
});
export type CharacterInfoModel = Read<typeof CharacterInfoModel>;

export const SavedCharacter = record({ data: maybe(CharacterInfoModel) });

/** What may be said about somebody before they are made. */
export const draftFields = {
  nickname: whenPresent(words),
  /** "1" male, "2" female, "0" non-binary, "-1" not chosen yet. */
  sex: whenPresent(text),
  introduce: whenPresent(words),
  personality: whenPresent(words),
  description: whenPresent(words),
  initialMessage: whenPresent(words),
  /** "0" public, "1" private. */
  roleType: whenPresent(text),
  relationship: whenPresent(words),
  occupation: whenPresent(words),
  hobbies: whenPresent(words),
  definition: whenPresent(words),
  roleStyle: whenPresent(text),
  ethnicity: whenPresent(text),
  hairStyle: whenPresent(text),
  hairColor: whenPresent(text),
  bodyType: whenPresent(text),
  breastSize: whenPresent(text),
  buttSize: whenPresent(text),
  roleVoice: whenPresent(text),
  roleVoiceName: whenPresent(text),
  imagePrompt: whenPresent(words),
  exampleDialogs: whenPresent(words),
};

/** A character that isn't finished. */
export const CharacterDraft = record({
  id: text,
  draftContent: record({ avatar: text, bigAvatar: text, ...draftFields }),
});
export type CharacterDraft = Read<typeof CharacterDraft>;

/** A character that the user made, with how it is met. */
export const CharactersItemModel = record({
  id: text,
  name: named('nickname', text),
  picture: named('avatar', text),
  background: named('big_avatar', text),
  roleDesc: words,
  isPrivate: bit,
  /** 0 while a public one is looked at before others see it. */
  checkStatus: int,
  exposureCount: text,
  chatCount: text,
});
export type CharactersItemModel = Read<typeof CharactersItemModel>;
