// The list of chats, and what else was written to the user.
import { fixed, get, pages, post, reads, readsLasting, readsOften } from '../endpoint';
import { anything, either, int, list, named, text } from '../fields';
import { ChatRoleList, OfficialNotificationItemModel } from '../records/messages';

/**
 * Two switches travel under keys and values of their own: `mayNotify` goes as `noti_status` "1" or
 * "0", in text, and `pin` as `weight` 2 or 1, in numbers, so unpinning sends 1 and not 0. The
 * options of `chatRoleHistoryList` are merged from two objects; where both set the same one,
 * `readsLasting` wins because it is spread last.
 */
export const messages = {
  chatRoleHistoryList: get(
    '/base/AiChat/chatList',
    { ...pages(10), mayNotify: named('noti_status', either('1', '0')) },
    ChatRoleList,
    { ...readsOften, ...readsLasting },
  ),
  postMessageTop: post('/base/aiChat/pinARecord', { sessionId: text, pin: named('weight', either(2, 1)) }),
  clearChatRecord: post('/admin/character/clearChatRecord', { characterId: text }),
  getMsgRedDot: post('/user/UserMessage/getMsgRedDot', { taleType: fixed(int, 2) }, anything, reads),
  clearMsgRedDot: post('/user/UserMessage/clearMsgRedDot', { msgType: fixed(text, 'interaction') }),
  getInteractionMsgList: post('/user/UserMessage/getInteractionMsgList', { ...pages(10) }, anything, reads),
  getOfficialNotificationList: get('/base/notify/list', { ...pages(10) }, list(OfficialNotificationItemModel), reads),
};
