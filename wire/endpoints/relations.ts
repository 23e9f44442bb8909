// Following, blocking, works that fans made of a character, and the messages tab.
import { byDefault, fixed, get, pages, post, reads } from '../endpoint';
import { anything, bit, either, int, list, named, text, words } from '../fields';
import { ChatRoleList, OfficialNotificationItemModel } from '../records/chat';
import { FollowItemModel } from '../records/user';

/** Who is followed or blocked. */
const target = { targetId: text, targetType: byDefault(int, 0) };
/**
 * Used by the lists of followed and of blocked accounts; `target_type` is 0 unless the caller says
 * otherwise.
 */
const ofType = { targetType: byDefault(int, 0) };
/**
 * What creating and editing a work have in common; editing adds `creationId` to say which work is
 * meant. `isPrivate` travels as 1 or 0.
 */
const work = { topic: words, introduction: words, initialMessage: words, description: words, isPrivate: bit };

/**
 * The paths here are also declared in `people`, `posts` and `messages`, so a change to one of them
 * has to be weighed against its twin. The twins are not all equal: `getBlockUserList` passes its
 * answer on unread here, whereas `people` reads it as a list of `BlockAccountItemJsonModel`, and
 * `chatRoleHistoryList` is marked just `reads` here. Booleans are translated on the way out: `pin`
 * true becomes `weight` 2 and false 1, `use` becomes `action_type` "use" or "cancel", and
 * `mayNotify` becomes `noti_status` "1" or "0".
 */
export const relations = {
  postFollowSomeOne: post('/user/Relation/follow', target),
  postUnFollowSomeOne: post('/user/Relation/unfollow', { targetId: text }),
  getFollowList: get('/user/Relation/getFollowList', ofType, list(FollowItemModel), reads),
  getFansList: get('/user/Relation/getFansList', {}, list(FollowItemModel), reads),
  postBlockUser: post('/user/Relation/blockUser', target),
  postUnBlockUser: post('/user/Relation/unblockUser', { targetId: text }),
  getBlockUserList: get('/user/Relation/getBlockList', ofType, anything, reads),

  getRoleRecreateList: get('/base/roleCreation/list', { roleId: text, type: text, ...pages(10) }, anything, reads),
  postRoleRecreate: post('/base/roleCreation/create', { roleId: text, ...work }),
  postEditRoleRecreate: post('/base/roleCreation/edit', { roleId: text, creationId: text, ...work }),
  postUseRoleRecreate: post('/base/roleCreation/use', {
    roleId: text,
    creationId: text,
    use: named('action_type', either('use', 'cancel')),
  }),
  postDeleteRoleRecreate: post('/base/roleCreation/delete', { roleId: text, creationId: text }),

  chatRoleHistoryList: get(
    '/base/AiChat/chatList',
    { ...pages(10), mayNotify: named('noti_status', either('1', '0')) },
    ChatRoleList,
    reads,
  ),
  postMessageTop: post('/base/aiChat/pinARecord', { sessionId: text, pin: named('weight', either(2, 1)) }),
  clearChatRecord: post('/admin/character/clearChatRecord', { characterId: text }),

  getMsgRedDot: post('/user/UserMessage/getMsgRedDot', { taleType: fixed(int, 2) }, anything, reads),
  clearMsgRedDot: post('/user/UserMessage/clearMsgRedDot', { msgType: fixed(text, 'interaction') }),
  getInteractionMsgList: post('/user/UserMessage/getInteractionMsgList', { ...pages(10) }, anything, reads),
  getOfficialNotificationList: get('/base/notify/list', { ...pages(10) }, list(OfficialNotificationItemModel), reads),
};
