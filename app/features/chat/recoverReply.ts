import { runInAction, when } from 'mobx';
import { connectivity } from '#/device';
import type { ChatItemModel } from './ChatItemModel';
import type { ChatModel } from './ChatModel';
import type { ReplyStream } from './ReplyStream';

const TRIES = 5;

/** The connection broke off. The service has written the answer down all the same: fetch it when it can be reached. */
export async function recoverReply(chat: ChatModel, { question, reply, last }: ReplyStream) {
  const newest = await newestWhenOnline(chat);
  const { chatList } = chat.history;
  if (chat.closed || chat.isSending || !question || !chatList.includes(question)) return;
  const known = chatList.filter(item => item !== question && item !== last).map(item => item.messageId);
  const missed = newest.filter(item => item.messageId > Math.max(0, ...known));
  if (!missed.some(item => item.isMine && item.content === question.content)) return;
  runInAction(() => {
    chat.history.remove(question, reply, last);
    for (const item of missed.reverse()) chat.history.insert(item);
    // Whoever was reading its beginning goes on there.
    chat.autoLockToTop = true;
  });
}

/** The same for an answer written anew: the service may have kept the new words, and would speak them. */
export async function recoverRewritten(chat: ChatModel, item: ChatItemModel) {
  const kept = (await newestWhenOnline(chat)).find(({ messageId }) => messageId === item.messageId);
  if (kept && !chat.closed && !chat.isSending) item.content = kept.content;
}

async function newestWhenOnline(chat: ChatModel) {
  if (!chat.partner.remember) return [];
  for (let tries = 0; tries < TRIES && !chat.closed; tries++) {
    // A lost answer is often the first that anybody hears of a lost connection.
    await connectivity.probe();
    const online = when(() => connectivity.online);
    chat.own(() => online.cancel());
    await online.catch(() => {});
    const newest = chat.closed ? undefined : await chat.history.newest();
    if (newest) return newest;
  }
  return [];
}
