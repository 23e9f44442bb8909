import { bit, flag, int, list, maybe, named, or, type Read, record, text } from '../fields';

/** A conversation in the list of the messages tab. */
export const ChatRoleItemModel = record({
  /** The character's id. */
  id: text,
  sessionId: text,
  /** 2 when pinned. */
  weight: or(int, 1),
  name: named('nickname', text),
  picture: named('avatar', text),
  recentChatMessage: text,
  recentChatTime: text,
  isPrivate: bit,
  /** A conversation with a person; `isCreator` says which kind. */
  userTag: flag,
  isCreator: flag,
  customServiceTag: flag,
  unreadMessageCount: text,
  chatType: text,
  /** A chat of an event, with the character `roleId`. */
  isHween: flag,
  roleId: text,
});
export type ChatRoleItemModel = Read<typeof ChatRoleItemModel>;

/** What the service tells all its users. */
export const OfficialNotificationItemModel = record({
  notifyId: text,
  title: text,
  content: text,
  createdAt: text,
  image: text,
  /** 0 a web page in the app, 2 a place in the app, 3 somebody's diary, anything else a web page outside. */
  linkType: maybe(int),
  link: text,
});
export type OfficialNotificationItemModel = Read<typeof OfficialNotificationItemModel>;

export const ChatRoleList = record({
  chatRoleList: list(ChatRoleItemModel),
  /** The newest one. */
  recentNotify: maybe(OfficialNotificationItemModel),
  unreadNotifyCount: int,
  totalUnreadCount: text,
});
export type ChatRoleList = Read<typeof ChatRoleList>;
