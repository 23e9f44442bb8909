import { bit, byKey, type Field, flag, int, list, maybe, named, or, type Read, record, text, words } from '../fields';

const places = ['01', '02', '03'];

/** A few texts, each under its place: "01", "02", "03". */
const inPlaces = (of: Field<string>): Field<string[], readonly string[]> => ({
  read(value) {
    if (typeof value !== 'object' || value === null) return undefined;
    const all = value as Record<string, unknown>;
    return places.flatMap(place => of.read(all[place]) ?? []);
  },
  write: values => Object.fromEntries(values.map((value, i) => [places[i], of.write(value)])),
  get blank() {
    return [];
  },
});

/** What a round says, and what it looks like. Pictures and sounds are addresses, or keys of the story's resources. */
export const RoundSpecialDetailModel = record({
  text: words,
  nickname: words,
  avatar: text,
  img: text,
  /** The picture behind it. */
  bg: text,
  audio: text,
  voice: text,
  /** What one can choose, and the `indexId` that each leads to. */
  optionText: inPlaces(words),
  optionTarget: inPlaces(text),
  isBlock: bit,
  blockText: words,
  /** What the story is called that ends here. */
  endTitle: words,
});
export type RoundSpecialDetailModel = Read<typeof RoundSpecialDetailModel>;

/** One round of a story. Posts and memories are told in them, too. */
export const RoundModel = record({
  /** "default" the reader's own line, "default4" narration, "option" a choice; anything else somebody who speaks. */
  type: text,
  id: named('ID', text),
  /** By this others lead to it. */
  indexId: text,
  /** Where the story goes on; empty at an end. */
  targetId: text,
  isAd: flag,
  /** Stands there from the beginning. */
  isDefaultShow: bit,
  wechatDetails: maybe(RoundSpecialDetailModel),
});
export type RoundModel = Read<typeof RoundModel>;

export const StoryRounds = record({
  details: list(RoundModel),
  resources: byKey(record({ url: text, width: int, height: int })),
});
export type StoryRounds = Read<typeof StoryRounds>;

/** Somebody in a story. */
export const RoleInfoModel = record({
  id: text,
  name: named('nickname', text),
  picture: named('avatar', text),
  background: named('big_avatar', text),
  roleDesc: words,
  isPrivate: bit,
  /** One meets them only here: they have no chat of their own. */
  isOnlyHere: flag,
});
export type RoleInfoModel = Read<typeof RoleInfoModel>;

export const StoryDetail = record({
  title: words,
  cover: text,
  artCover: text,
  abstract: words,
  authorId: text,
  authorName: text,
  /** Those who speak, the main characters first. */
  roleInfo: list(RoleInfoModel),
  /** In per cent. */
  process: int,
  isFirst: flag,
  /** "0" is told round by round, anything else stands there at once. */
  playMode: text,
  isPrivate: bit,
});
export type StoryDetail = Read<typeof StoryDetail>;

export const StoryEndInfo = record({ likedCount: int, commentCount: int, likedStatus: flag });
export type StoryEndInfo = Read<typeof StoryEndInfo>;

export const RecommendedStory = record({ recommendStory: maybe(record({ id: text, cover: text })) });

/** How far somebody has come, and whether they may be asked how they like it. */
export const StoryProgress = record({ storyReadProcess: int, showFeedback: flag });

/** A line of a free chat. */
export const ChatRecord = record({
  id: int,
  /** The id under which the app sent it. */
  actId: text,
  roleId: text,
  /** "you", or whoever answered. */
  sender: text,
  message: words,
});
export type ChatRecord = Read<typeof ChatRecord>;

/** The free chats of a story, each under the `indexId` of the round at which they were held, oldest line first. */
export const StoryFreeChats = record({ list: byKey(record({ chatRecord: list(ChatRecord) })) });
export type StoryFreeChats = Read<typeof StoryFreeChats>;

/** A picture that was made of a round, the `turnId`. */
export const StoryImage = record({ imageId: text, imageUrl: text, turnId: text, canRetry: flag });

/** `code` may refuse what the envelope lets pass. */
export const GeneratedPicture = record({ code: int, imageId: text, imageUrl: text, canRetry: or(flag, true) });
export type GeneratedPicture = Read<typeof GeneratedPicture>;

/** Something that was read, and how far. */
export const ReadStoryItemModel = record({
  storyId: text,
  cover: text,
  title: words,
  abstract: words,
  process: int,
  /** 2 is a novel, known by its `storyIndexId`. */
  isLongText: int,
  storyIndexId: text,
  url: text,
});
export type ReadStoryItemModel = Read<typeof ReadStoryItemModel>;
