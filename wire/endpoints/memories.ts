// How a character knows the user, and chats kept to go on from.
import { get, post, reads } from '../endpoint';
import { anything, bit, int, text, words } from '../fields';

/** How the user wants to be known to a character. */
const persona = { roleId: text, roleTitle: text, persona: words, mustRemember: words, effectiveToAllChats: bit };

export const memories = {
  getChatOptionDetail: get('/base/aiChat/optionDetail', { roleId: text }, anything, reads),
  postAddChatInfo: post('/base/aiChat/addOption', persona),
  postRefreshChatOption: post('/base/aiChat/frershOption', persona),
  postGetMemoryList: post('/base/aiChat/getMemoryList', { roleId: text, page: int }, anything, reads),
  postGetMemoryDetail: post(
    '/base/aiChat/getMemoryDetail',
    { roleId: text, page: int, memoryId: text },
    anything,
    reads,
  ),
  /** Goes on from the memory: the chat is replaced by it. */
  postLoadMemory: post('/base/aiChat/loadMemory', { roleId: text, memoryId: text }),
  postDeleteMemory: post('/base/aiChat/deleteMemory', { roleId: text, memoryId: text }),
  postAddChatMemory: post('/base/aiChat/AddMemory', { roleId: text, savedStyle: int, messageId: text }),
};
