import { int, named, or, type Read, record, text, words } from '../fields';

/** The character of an event, and how far the user has come with them. */
export const ChatActivityRole = record({
  roleId: named(['roleId', 'role_id'], text),
  nickName: named('nickname', text),
  avatar: text,
  roleDesc: text,
  initialMessage: text,
  chatBackground: text,
  remainChatTimes: or(int, 30),
  /** 100 is the goal. */
  totalSweetScore: int,
  /** The price of one round. */
  consumeCoins: or(int, 5),
  intro: text,
  /** What the user wins. */
  molassesName: text,
  inviteCode: text,
  pageSize: named('pageSize', or(int, 60)),
});
export type ChatActivityRole = Read<typeof ChatActivityRole>;

/** The answer to one round. */
export const ChatActivityItemModel = record({
  isBot: int,
  /** 0 goes on, 1 won, 2 lost, 3 refused for lack of coins. */
  messageType: int,
  message: words,
  sweetScore: or(int, 30),
  sweetScoreDesc: text,
  remainChatTimes: or(int, 30),
  totalSweetScore: int,
});
export type ChatActivityItemModel = Read<typeof ChatActivityItemModel>;
