// Settings and tools around a chat.
import { fixed, get, pages, post, reads } from '../endpoint';
import { anything, bit, choice, int, list, maybe, named, record, text, words } from '../fields';
import { ChatBubbleListModelBean, ChatModelAIBean, UserBubble } from '../records/chat';

const modelList = record({ modelList: list(ChatModelAIBean) });

export const chatSettings = {
  getMyChatAIModelList: post('/admin/index/modelList', { characterId: text }, modelList, reads),
  /** Those of no character in particular: the answer of the last time will do. */
  getChatAIModelList: post('/admin/index/modelList', { characterId: fixed(text, '') }, modelList, {
    kind: 'cached',
    reads: true,
  }),
  postChatSelectModelRecord: post('/base/newIndex/chatSelectModelRecord', { roleId: text, modelId: text }),
  postUserCharacterSetting: post('/base/userRoleSetting/index', {
    roleId: text,
    settingType: fixed(text, 'chat_multi_return'),
    inParts: named('setting_value', bit),
  }),
  toggleAutoPlay: post('/user/center/toggleAutoPlay'),
  /** False while sensitive pictures are to be covered. */
  getUserSetting: get('/user/center/getUserSetting', {}, record({ contentRestriction: maybe(bit) }), reads),
  postUserSetting: post('/user/center/userSetting', {
    optionName: fixed(text, 'content_restriction'),
    contentRestriction: named('option_value', bit),
  }),
  postSetCustomVoice: post('/admin/character/CustomVoice', {
    actionType: choice('create', 'update'),
    roleId: text,
    voiceId: text,
    voiceUrl: text,
  }),
  defineCharacterBg: post('/admin/character/defineBackground', { roleId: text, userDefinedBackground: text }),
  unsetCharacterBg: post('/admin/character/defineBackground', { roleId: text }),

  getBubbleList: post('/base/role_bubble/list', { roleId: fixed(text, '') }, list(ChatBubbleListModelBean), reads),
  getUserBubble: post('/base/role_bubble/getUserBubble', {}, UserBubble, reads),
  /** `bubbleType`: 1 for the character's bubbles, 2 for the user's own. */
  roleBubbleUse: post('/base/role_bubble/use', { bubbleId: int, bubbleType: int }),
  roleBubbleBuy: post('/base/role_bubble/buy', { bubbleId: int }),

  postCustomChat: post('/base/aiChat/customServiceChat', { chatText: words, toId: text }),
  postCustomChatHistory: post('/base/aiChat/customChatHistory', { otherId: text }, anything, reads),
  postFeedbackChat: post('/user/feedback/chat', {
    feedbackId: text,
    message: words,
    isPicture: named('message_type', bit),
  }),
  getFeedbackChatRecord: get('/user/feedback/chatRecord', { feedbackId: text, ...pages(20) }, anything, reads),
  getFeedbackDetail: get('/user/feedback/detail', { feedbackId: text }, anything, reads),

  reportRating: post('/base/rating/report', { feedback: words, contact: text, popupId: text, action: text }),
  shouldShowRating: post('/base/rating/shouldShow', { source: fixed(text, '') }, anything, reads),
};
