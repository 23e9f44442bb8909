// How a chat looks, sounds and answers.
import { fixed, post, reads } from '../endpoint';
import { bit, choice, int, list, named, record, text } from '../fields';
import { ChatBubbleListModelBean, ChatModelAIBean, UserBubble } from '../records/chat-settings';

/**
 * Declares the calls that choose a chat's model, voice, background, bubbles and style of
 * answering, each as a path with its request fields and, where one is read, the shape of the
 * answer. This shape serves both model lists, which go to the same path, so a change here reaches
 * the per-character list and the cached general one alike.
 */
const modelList = record({ modelList: list(ChatModelAIBean) });

/**
 * Some calls share a path and differ only in their fields, so the path alone doesn't tell them
 * apart. `defineCharacterBg` and `unsetCharacterBg` both post to
 * `/admin/character/defineBackground`, and the absence of `userDefinedBackground` is what marks
 * the second.
 */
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
};
