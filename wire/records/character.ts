import { bit, type Field, flag, int, list, maybe, named, or, type Read, record, text, words } from '../fields';

/** Travels as a list or as one text with commas. */
export const hobbies: Field<string[]> = {
  ...list(text),
  read: value => (typeof value === 'string' ? value.split(',').filter(Boolean) : list(text).read(value)),
};

/** One of two replies that the user chooses between. */
export const AIResponseItemModel = record({ message: words, messageId: int });
export type AIResponseItemModel = Read<typeof AIResponseItemModel>;

/** A character as the chat, the stories and the editor know it. */
export const RoleInfo = record({
  id: text,
  nickname: text,
  /** "1" male, "2" female, "0" non-binary. */
  sex: text,
  /** What introduces the character to others. */
  roleDesc: text,
  /** Its story so far. */
  background: text,
  relationship: text,
  occupation: text,
  hobbies,
  definition: named(['definition', 'role_definition'], text),
  personality: named(['personality', 'role_performance'], text),
  roleStyle: text,
  roleType: text,
  createType: or(text, 'generate'),
  authorName: text,
  authorId: text,
  avatar: text,
  bigAvatar: text,
  imagePrompt: text,
  exampleDialogs: named(['role_chat_examples', 'image_prompt'], text),

  sendGreet: bit,
  initialMessage: text,
  initialMessageVoice: text,
  initialImage: text,
  roleRecommendReply: list(text),

  roleVoice: text,
  voiceName: text,
  customVoice: maybe(record({ id: int, voiceUrl: text })),

  isPrivate: bit,
  isFollowed: bit,
  /** The user made this character. */
  isCustom: flag,
  /** Its chat is closed. */
  isForbidden: bit,
  commentCount: text,
  characterAiId: text,
  indexId: text,

  chatBackground: text,
  /** Chosen by the user; goes before `chatBackground`. */
  userDefinedBackground: text,
  silenceVideoUrl: text,
  speakingVideoUrl: text,

  chatModelId: text,
  chatModelName: text,
  freeChatModelId: text,
  freeChatModelName: text,
  switchAvailable: flag,

  isFirstChat: or(flag, true),
  iceBreakingReminderTime: int,
  /** Two replies that still wait for the user's choice. */
  waitSelectList: list(AIResponseItemModel),
  isMultiPartReturn: flag,
  haveInnerMonologue: flag,
  innerMonologueCoins: int,
  /** Looks that are free a day, and those left today. */
  innerMonologueTotal: int,
  innerMonologueSurplus: int,
  /** Pictures made from replies: free ones a day, and those left today. */
  totalChance: or(int, 1),
  remainChance: or(int, 1),
  /** Hides everything about voices. */
  isHideItem: flag,
  isShowLivekit: flag,
  isShowGallery: flag,
});
export type RoleInfo = Read<typeof RoleInfo>;

export const StoryListBean = record({ cover: text, title: text, artCover: text, storyTypeName: text, storyId: text });
export type StoryListBean = Read<typeof StoryListBean>;

/** A page of pictures and words that opens the first chat with a character. */
export const ChatNewIntroConfig = record({
  titleImage: text,
  contentImage: list(text),
  content: text,
  isContentBold: bit,
  isContentSlant: bit,
  buttonBg: text,
  buttonTitle: text,
  buttonPrompt: text,
});
export type ChatNewIntroConfig = Read<typeof ChatNewIntroConfig>;

/** A character with what its pages need around it. */
export const RoleInfoStoryModel = record({
  roleInfo: maybe(RoleInfo),
  storyList: list(StoryListBean),
  popData: maybe(record({ popText: text })),
  showChatGuide: flag,
  isBlindBoxRole: flag,
  isDiaryButton: flag,
  isDiaryUnlock: flag,
  /** The input stays locked while a reply is being written. */
  chatInputToast: or(flag, true),
  openingImageConfig: maybe(ChatNewIntroConfig),
});
export type RoleInfoStoryModel = Read<typeof RoleInfoStoryModel>;
