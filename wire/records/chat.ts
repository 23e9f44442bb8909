import { bit, byMessageType, flag, int, list, maybe, or, type Read, record, text, words } from '../fields';

/** A message of the history, newest first. */
export const ChatHistoryItem = record({
  id: int,
  /** The id under which the app sent it. */
  actId: text,
  /** 1 text, 2 picture, 3 clip, 4 offer of a clip, 5 diary, 6 unspoken thoughts, 7 change of the model. */
  messageType: int,
  message: words,
  isBot: bit,
  avatar: text,
  sendTime: text,
  /** A clip of the spoken message. */
  audio: text,
  /** How a character's text is laid out: 0 by the app, 1 as Markdown, 2 with its own line breaks. */
  displayType: int,
  /** "text" or "narration" for one part of a reply that came in several. */
  multiReturnType: text,
  isReport: bit,
  isUnlock: or(flag, true),
  cardQuality: text,
  imageFrom: text,
  imageId: text,
  promptTitle: text,
  promptContent: text,
  coverImage: text,
  videoUrl: text,
  leftIcon: text,
  sweetScore: int,
  sweetScoreDesc: text,
});
export type ChatHistoryItem = Read<typeof ChatHistoryItem>;

/** One line of a streamed reply. */
export const ChatStreamRecord = byMessageType({
  /** The next piece of the reply. */
  text: record({
    messageId: int,
    message: words,
    displayType: int,
    isInnerMonologue: bit,
    isMultiPartReturn: bit,
    /** False while a part that has begun goes on. */
    isNewLine: or(bit, true),
    multiReturnType: text,
  }),
  /** Closes the stream: the id of what the user wrote, and a text that is never empty. */
  last_message: record({ messageId: int, message: words }),
  balance: record({ balance: maybe(int) }),
  image: record({
    messageId: int,
    /** The picture's address. */
    message: text,
    imageId: text,
    cardQuality: text,
    isUnlock: flag,
    promptTitle: text,
    promptContent: text,
  }),
  video: record({ messageId: int, coverImage: text, videoUrl: text }),
  open_video: record({ messageId: int, leftIcon: text, message: text }),
  /** What the user might say next. */
  recommend_reply: record({ messageId: int, message: list(text) }),
  /** A piece of one of two replies to choose between. */
  multi_text: record({ messageId: int, message: words }),
  switch_model: record({ messageId: int, message: text, isChangeAiModel: bit }),
  dialog: record({ message: text }),
  notify: record({ messageTitle: text, message: text }),
  notify_v2: record({ background: text, icon: text, content: text, showTime: or(int, 5), autoClose: bit }),
  questionnaire: record({
    title: text,
    content: text,
    cancelText: text,
    confirmText: text,
    link: text,
    /** The link opens inside the app. */
    linkType: bit,
  }),
  daily_chat_role_round: record({ taskName: text, taskKey: text, taskReward: int }),
});
export type ChatStreamRecord = NonNullable<Read<typeof ChatStreamRecord>>;

/** A message that a character sends by itself. */
export const IceBreakerMessage = record({ messageType: text, message: words, messageId: int });
export type IceBreakerMessage = Read<typeof IceBreakerMessage>;

/** Suggested replies and what the next ones cost. */
export const ChatRecommendItemBean = record({
  coins: int,
  /** Free ones a day, and those left today. */
  total: int,
  surplus: maybe(int),
  list: list(text),
});
export type ChatRecommendItemBean = Read<typeof ChatRecommendItemBean>;
