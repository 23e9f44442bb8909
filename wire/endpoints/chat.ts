// Talking with a character.
import { byDefault, fixed, get, pages, post, reads, readsLasting, slow, whenGiven, whenPresent } from '../endpoint';
import { anything, bit, flag, int, list, record, text, words } from '../fields';
import { RoleInfoStoryModel } from '../records/character';
import { ChatHistoryItem, ChatRecommendItemBean, ChatStreamRecord, IceBreakerMessage } from '../records/chat';

/**
 * Carries a conversation with a character: reading who it is and what was said, sending messages,
 * changing or deleting them, and asking for voice, pictures and suggested replies. `streamAiChat`
 * and `streamAiChatForPreview` are of the kind `streamed` and share `ChatStreamRecord`, while
 * `aiChat` goes to the path of the first without that kind and without an answer shape. Most calls
 * are tied to a character by `roleId` or `characterId`, and the numeric `messageId` links a reply
 * to later calls that edit, select or voice it.
 */
export const chat = {
  getRoleInfo: post('/base/newIndex/getRoleInfo', { roleId: text }, RoleInfoStoryModel, readsLasting),
  streamAiChat: get(
    '/base/AiChat/chat',
    {
      sessionId: text,
      characterId: text,
      message: words,
      /** The reply to write anew. */
      messageId: byDefault(int, 0),
      modelId: text,
      isInnerMonologue: byDefault(bit, false),
      /** Named only beside a `messageId`: whether the app asks again by itself. */
      retry: whenGiven(bit),
      isVideo: whenGiven(bit),
      /** The picture that a clip is made from. */
      sourceMsgId: whenGiven(int),
    },
    ChatStreamRecord,
    { kind: 'streamed' },
  ),
  aiChat: get('/base/AiChat/chat', {
    sessionId: text,
    characterId: text,
    modelId: text,
    message: words,
    messageId: fixed(int, 0),
  }),
  /** A try with a character that isn't made yet. */
  streamAiChatForPreview: get(
    '/base/aiChat/previewChat',
    {
      avatar: text,
      nickname: text,
      introduce: text,
      description: text,
      initialMessage: text,
      exampleDialogs: whenPresent(words),
      sex: whenPresent(text),
      message: words,
      modelId: text,
    },
    ChatStreamRecord,
    { kind: 'streamed' },
  ),
  getAiChatHistoryList: get(
    '/base/aiChat/chatHistory',
    { roleId: text, ...pages(20), lastMsgId: whenGiven(int) },
    record({ messageList: list(ChatHistoryItem) }),
    reads,
  ),
  /** Deletes everything after the message. */
  postRewindChatMessage: post('/admin/character/deleteRewindChatMsg', { curMsgId: int }),
  deleteTextMessages: post('/admin/character/deleteMsg', { msgIds: list(int) }),
  editUserChatContent: post('/base/aiChat/updateAiMessage', {
    messageId: int,
    message: words,
    roleId: text,
    sessionId: text,
  }),
  /** Keeps one of two replies. */
  postAiMessageResponse: post('/base/AiChat/selectChat', { characterId: text, messageId: int }),
  restartSessionId: post('/base/aiChat/reset', { oldSessionId: text, sessionId: text, roleId: text, isSave: bit }),
  postIceBreakerText: post('/base/new_index/getRoleChatIceBreaking', { roleId: text }, IceBreakerMessage),
  postGetVoice: post(
    '/base/aiChat/getVoice',
    {
      roleId: text,
      content: words,
      messageId: whenGiven(int),
      /** The user has agreed to what the first answer asked. */
      isRetry: byDefault(flag, false),
    },
    record({ audioUrl: text }),
  ),
  postAddChatTime: post('/base/AiChat/addChatTimes', { adType: fixed(int, 2) }, record({ toastMsg: text })),
  postGetImageByReply: post(
    '/base/AiChat/getImageByReply',
    {
      characterId: text,
      sessionId: text,
      message: words,
      imageId: whenPresent(text),
      messageId: whenGiven(int),
    },
    anything,
    slow,
  ),
  characterGenerateImage: post('/base/AiChat/getImageByReply', { characterId: text, message: words }, anything, slow),
  characterUnlockImage: post(
    '/base/AiChat/getImageByReply',
    {
      characterId: text,
      message: words,
      imageId: text,
      messageId: text,
    },
    anything,
    slow,
  ),
  postCheckChatCreateImgTips: post('/base/ai_chat/checkChatCreateImgTips', { characterId: text }, anything, reads),
  getChatRecommendReplyList: post(
    '/base/aiChat/recommendReply',
    { roleId: text, sessionId: text, lastMessageId: int, isRefresh: flag },
    ChatRecommendItemBean,
  ),
  postRecommendReplySelect: post('/base/aiChat/recommendReplySelect', {
    roleId: text,
    sessionId: text,
    lastMessageId: int,
    content: words,
  }),
};
