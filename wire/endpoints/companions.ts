// What grows around a chat: outfits, little plays, a diary, memories, reminders, calls.
import { byDefault, fixed, get, post, reads } from '../endpoint';
import { anything, bit, int, named, text, words } from '../fields';

/** How the user wants to be known to a character. */
const persona = { roleId: text, roleTitle: text, persona: words, mustRemember: words, effectiveToAllChats: bit };

/**
 * `characterClothGenerate` is a `get` but not marked `reads`, because it starts work and costs
 * coins, so don't treat it as a harmless load. Outfits and plays are both made as tasks: one call
 * starts the task and others look it up, with `limit` for outfits being 20 when the caller names
 * none. `postAddChatInfo` and `postRefreshChatOption` share `persona`, so a field added there
 * enters both requests. An event is set with the calendar's `localEventId` but removed by
 * `eventId`, so the two must not be mixed up.
 */
export const companions = {
  characterClothingList: post(
    '/base/character-dress-up/clothing-list',
    { clothingType: fixed(text, ''), gender: int },
    anything,
    reads,
  ),
  /** Costs coins. `showCostReminder`: 1 asks first. */
  characterClothGenerate: get('/base/character-dress-up/generate', {
    clothingId: text,
    characterId: text,
    characterName: fixed(text, ''),
    sessionId: named('sessionId', text),
    showCostReminder: int,
  }),
  characterClothingTaskList: post(
    '/base/character-dress-up/task-list',
    { characterId: text, page: int, limit: byDefault(int, 20) },
    anything,
    reads,
  ),

  characterTheaterList: post('/base/theater/list', {}, anything, reads),
  theaterCreateTask: post('/base/theater/createTask', { roleId: text, theaterId: int }),
  characterTheaterListTask: post('/base/theater/listTask', { roleId: text, page: int }, anything, reads),
  theaterDetailTask: post('/base/theater/detailTask', { taskId: text }, anything, reads),
  theaterLatestTask: post('/base/theater/latestTask', { roleId: text }, anything, reads),

  getDiaryMainInfo: post('/base/role_diary/diary', { roleId: text }, anything, reads),
  getMonthRecordDiary: post('/base/role_diary/getMonthRecord', { roleId: text, yearMonth: text }, anything, reads),
  getBuyDiary: post('/base/role_diary/buyDiary', { roleId: text, isAutoRenew: bit }),
  getDiaryAutoRenew: post('/base/role_diary/autoRenew', { roleId: text }),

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

  postSetTaskEvent: post('/admin/character/setTaskEvent', {
    roleId: text,
    sessionId: text,
    eventTitle: words,
    eventTime: text,
    /** The event's id in the device's calendar. */
    localEventId: text,
  }),
  getTaskEventList: get('/admin/character/taskEventList', { roleId: text }, anything, reads),
  postUnSetTaskEvent: post('/admin/character/unsetTaskEvent', { roleId: text, eventId: text }),

  postLiveKitConfig: post('/base/aiChat/liveKitConfig', { characterId: text, voiceUrl: text }),
};
