/*
 * Runs MessageModel against a service made for each test and reached through the ordinary network
 * layer. open() holds the conversations first and makes the model afterwards, because the model
 * loads its list as soon as it is constructed. Answers to the list can be held back through
 * mayArrive, which the tests share, so whoever replaces it must put a settled promise back.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MessagePageRefreshEvent } from '#/events';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { Networking } from './calls';
import { MessageModel } from './MessageModel';
import { unread } from './unread';

/** What the service's answers to the question for the list wait for. */
let mayArrive = Promise.resolve();
let messages: MessageModel;

const names = () => messages.chatRoleList.items.map(({ name }) => name);
const state = () => messages.chatRoleList.state;
/**
 * Looks the row up anew at each call, since the model replaces rows instead of changing them.
 */
const row = (of: string) => messages.chatRoleList.items.find(({ name }) => name === of)!;
let said = 0;
/**
 * The running number makes each message differ from the one before.
 */
const chatWith = (id: number) =>
  Networking.aiChat({ characterId: String(id), sessionId: `session ${id}`, modelId: '', message: `Hello ${++said}` });

/** Opens the list of somebody who has talked with so many people, the last one a moment ago. */
async function open(chats: number) {
  // One after another, so the order is known: open(3) talks with 1001, 1002 and 1003, and 1003
  // heads the list.
  for (let id = 1001; id < 1001 + chats; id++) await chatWith(id);
  messages = new MessageModel();
  await vi.waitFor(() => expect(state()).toBe(chats ? 'ready' : 'empty'));
}

beforeEach(async () => {
  const service = serviceForTests();
  connectTo({
    async fetch(request) {
      const answer = await service.fetch(request);
      // The service has worked out its answer before the wait, so a held answer tells how things
      // stood earlier.
      if (request.url.includes('/chatList')) await mayArrive;
      return answer;
    },
  });
  // The same call twice in a moment is called off.
  await vi.waitFor(async () => {
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
});
afterEach(() => {
  messages.close();
  userInfoManager.signOut();
  localStorage.clear();
});

it('deletes the conversation that was meant, whatever happens to the list meanwhile', async () => {
  await open(3);
  const [newest, meant, oldest] = names();
  // Kept from before the list changes, as a row under a finger would be.
  const chosen = row(meant);

  // A reload is on its way, and its answer still knows what will be deleted.
  let arrive = () => {};
  mayArrive = new Promise(resolve => {
    arrive = resolve;
  });
  const late = messages.reload();
  // Time for the request to reach the service and take up the pending promise; replacing mayArrive
  // then no longer frees it.
  await new Promise(resolve => setTimeout(resolve, 50));
  mayArrive = Promise.resolve();
  // Moves the oldest conversation to the top, so deleting by position would hit the wrong one.
  await chatWith(Number(row(oldest).id));
  await messages.deleteItem(chosen);
  expect(names()).toEqual([oldest, newest]);

  arrive();
  await late;
  // The late answer still held three rows, and none of them may bring the deleted one back.
  expect(names()).toEqual([oldest, newest]);
});

it('keeps all pages in sight while it follows what happens', async () => {
  await open(12);
  await messages.chatRoleList.loadMore();
  expect(names()).toHaveLength(12);
  const last = names().at(-1)!;
  await chatWith(Number(row(last).id));
  // With 12 rows in sight and 10 to a page, the model asks for two pages at once.
  new MessagePageRefreshEvent().fire();
  await vi.waitFor(() => expect(names()[0]).toBe(last));
  expect(new Set(names()).size).toBe(12);
  await messages.chatRoleList.loadMore();
  await messages.chatRoleList.loadMore();
  // Loading on adds no row twice and arrives at the end.
  expect([names().length, state()]).toEqual([12, 'end']);
});

it('puts a pinned conversation first and leaves it there', async () => {
  await open(3);
  const [first, second, third] = names();
  await messages.pinItem(row(third));
  // The conversation pinned last goes above those pinned before it.
  await messages.pinItem(row(second));
  expect(names()).toEqual([second, third, first]);
  // The fresh row now has the pinned weight, so the same call unpins it.
  await messages.pinItem(row(second));
  expect(names()).toEqual([third, first, second]);

  // This row is unpinned, so the call asks for a pin, but with a session that is not the
  // conversation's; the order must not change.
  await messages.pinItem({ ...row(second), sessionId: 'of an earlier conversation' });
  expect(names()).toEqual([third, first, second]);
});

it('tells a newcomer that there are no chats yet, and what the service has to say', async () => {
  await open(0);
  expect([messages.notice?.title, messages.unreadNotifyCount, unread.total]).toEqual(['Welcome to Melvo', 1, '1']);
  // Asking for the notices marks them as read at the service; the model learns of it with the
  // reload.
  await Networking.getOfficialNotificationList({ page: 1 });
  await messages.reload();
  expect([messages.unreadNotifyCount, unread.total]).toEqual([0, '']);
});
