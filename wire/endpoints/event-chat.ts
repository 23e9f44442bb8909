// The chat of an event, round by round.
import { newer, newerReads, post } from '../endpoint';
import { int, list, text, words } from '../fields';
import { ChatHistoryItem } from '../records/chat';
import { ChatActivityItemModel, ChatActivityRole } from '../records/event-chat';

/**
 * Plays an event's chat with one character, by `roleId`. The history and `reChallenge` give
 * `ChatHistoryItem`, as a list and as a single one, but `chat` answers with
 * `ChatActivityItemModel`, so a fresh reply can't be handled like a past message.
 */
export const eventChat = {
  chatHistory: post(
    '/base/hween/chatHistory',
    { page: int, pageSize: int, roleId: text },
    list(ChatHistoryItem),
    newerReads,
  ),
  roleDetail: post('/base/hween/roleDetail', { roleId: text }, ChatActivityRole, newerReads),
  reChallenge: post('/base/hween/againChallenge', { roleId: text }, ChatHistoryItem, newer),
  chat: post('/base/hween/chat', { roleId: text, message: words }, ChatActivityItemModel, newer),
};
