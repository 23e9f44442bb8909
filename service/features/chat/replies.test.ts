/*
 * Plays whole conversations against a running service through a signed-in phone, and checks both
 * the lines that are streamed and what the history holds afterwards. The tests share one service,
 * so each signs in a phone of its own and counts messages, coins and unread marks from there.
 * Several depend on exact counts of messages, and a change to prices, page size or rewards shows
 * up in them.
 */
import { expect, test } from 'vitest';
import { Phone, serviceForTests, signedIn } from '../../phone';
import { history, type Line, linesOf, MAREN, send, textOf } from './testTalk';

const service = serviceForTests();

test('a reply comes piece by piece, ends with the id of the question, and both are kept', async () => {
  const phone = await signedIn(service);
  const lines = await linesOf(send(phone, 'Who lights the lamp?'));
  expect(lines.length).toBeGreaterThan(4);
  // The history comes newest first, so the answer stands before its question.
  const [answer, question] = await history(phone);
  expect(answer).toMatchObject({ isBot: true, message: textOf(lines), id: lines[0]?.data.message_id });
  expect(question).toMatchObject({ isBot: false, message: 'Who lights the lamp?' });
  // The closing line carries the id under which the question was stored. The app needs it to ask
  // again for that message later.
  expect(lines.at(-1)?.data).toEqual({
    message_type: 'last_message',
    message_id: question?.id,
    message: 'Who lights the lamp?',
  });
});

test('a Chinese text of 5,000 letters arrives whole in the query', async () => {
  const phone = await signedIn(service);
  // Nine letters, 556 times, make 5,004.
  const text = '灯塔里的汤很好喝。'.repeat(556);
  await linesOf(send(phone, text));
  expect((await history(phone))[1]?.message).toBe(text);
});

test('so many messages a day are a task: the last of them says what it brings', async () => {
  const phone = await signedIn(service);
  const told: unknown[] = [];
  // The count starts at 0, so the tenth message is i = 9. The eleventh shows that the reward is
  // told once and not again.
  for (let i = 0; i < 11; i++)
    for (const { data } of await linesOf(send(phone, `Hello ${i}`)))
      if (data.message_type === 'daily_chat_role_round') told.push([i, data.task_reward]);
  expect(told).toEqual([[9, 25]]);
});

test('an app that leaves hears of the reply, and finds it whole and unread', async () => {
  const phone = await signedIn(service);
  // The pushes must be open before the message is sent, and their first piece is taken off here so
  // that the next read below gets the push about the reply.
  const pushes = (await phone.send('GET', '/push')).body!.pipeThrough(new TextDecoderStream()).getReader();
  await pushes.read();
  const reader = (await send(phone, 'Tell me everything')).body!.getReader();
  // One piece is read before leaving, so the reply has begun when the app goes.
  await reader.read();
  await reader.cancel();
  const list = async () => (await phone.ask('chatRoleHistoryList', { mayNotify: true })).data;
  const row = async () => (await list()).chatRoleList[0];
  // This read waits until the push arrives, which happens after the reply has been spoken to its
  // end. The lists are therefore asked for only when the answer is complete.
  const push = JSON.parse(/^data: (.*)$/m.exec((await pushes.read()).value!)![1]!);
  expect(push).toMatchObject({ title: 'Maren Holt', total_unread_count: (await list()).totalUnreadCount });
  await pushes.cancel();
  expect(await row()).toMatchObject({ unreadMessageCount: '1', sessionId: 's' });
  // Fetching the history is what marks the chat as read: the count is '1' before this line and '0'
  // after it.
  expect(await history(phone)).toHaveLength(2);
  expect(await row()).toMatchObject({ unreadMessageCount: '0' });
});

test('an answer that got lost is given once more; the same question later gets a new one', async () => {
  const phone = await signedIn(service);
  const ask = async (message: string) =>
    (await phone.ask('aiChat', { characterId: MAREN, sessionId: 's', modelId: '', message })).data;
  const first = await ask('Hello');
  // The newest question is still 'Hello' and has an answer, so that answer comes back and no row
  // is added.
  expect(await ask('Hello')).toEqual(first);
  await ask('Are you there?');
  expect(await ask('Hello')).not.toEqual(first);
  // Three questions with an answer each: 'Hello', 'Are you there?' and the later 'Hello'. The
  // repeated one in between left nothing.
  expect(await history(phone)).toHaveLength(6);
});

test('another reply takes the place of the old one; after the free ones it costs coins', async () => {
  const phone = await signedIn(service);
  const [first] = await linesOf(send(phone, 'What is for dinner?'));
  // Sends the id of the answer, not of the question. That is what makes it a request for another
  // reply.
  const again = (more = {}) =>
    linesOf(send(phone, 'What is for dinner?', { message_id: first?.data.message_id, ...more }));
  const seen = new Set([(await history(phone))[0]?.message]);
  for (let i = 0; i < 3; i++) seen.add(textOf(await again()));
  // The first text and three new ones, all different, because a new reply is composed with the
  // earlier ones in view.
  expect(seen.size).toBe(4);
  // Seven more make ten replies again without looking at the balance; the eleventh, below, is the
  // one that reports 495 coins.
  for (let i = 3; i < 10; i++) await again();
  expect((await again()).find(({ data }) => data.message_type === 'balance')?.data.balance).toBe(495);
  // Eleven new replies have rewritten the same row, so there is still one question and one answer.
  expect(await history(phone)).toHaveLength(2);
});

test('a message whose answer was deleted gets another; what is gone can be deleted again', async () => {
  const phone = await signedIn(service);
  await linesOf(send(phone, 'Are you there?'));
  const [answer, question] = await history(phone);
  // The second round deletes an id that is already gone, and must succeed like the first.
  for (const _ of ['once', 'twice'])
    expect((await phone.ask('deleteTextMessages', { msgIds: [answer!.id] })).code).toBe(0);
  await linesOf(send(phone, 'Are you there?', { message_id: question!.id }));
  const [other, same, ...more] = await history(phone);
  // The question keeps its row and its id; only a new answer is added after it.
  expect([other?.isBot, same, more]).toEqual([true, question, []]);
  // Now something follows the question again, so asking with its id is refused.
  expect((await linesOf(send(phone, 'Are you there?', { message_id: question!.id })))[0]?.code).not.toBe(0);
});

test('a style with a price is refused without coins, and nothing is kept of it', async () => {
  const phone = await signedIn(service);
  // These purchases bring the balance down. Style 3 of the bubbles can still be paid, and number 4
  // is refused with 1101, the code that the last message below gets too.
  for (let i = 0; i < 9; i++)
    await phone.ask('restartSessionId', { oldSessionId: '', sessionId: 's', roleId: MAREN, isSave: true });
  for (const id of [3, 4]) expect((await phone.ask('roleBubbleBuy', { bubbleId: id })).code).toBe(id === 3 ? 0 : 1101);
  for (let i = 0; i < 10; i++) await linesOf(send(phone, `Hello ${i}`, { model_id: '2' }));
  // The refusal is the only line: the price is taken before any word is sent.
  expect(await linesOf(send(phone, 'One more', { model_id: '2' }))).toEqual([
    { code: 1101, msg: expect.any(String), data: {} },
  ]);
  expect((await history(phone)).some(({ message }) => message === 'One more')).toBe(false);
});

test('nobody reaches into another one’s chat', async () => {
  const [phone, stranger] = [await signedIn(service), await signedIn(service)];
  await linesOf(send(phone, 'A secret'));
  const [answer, question] = await history(phone);
  const id = question!.id;
  const tries = [
    stranger.ask('deleteTextMessages', { msgIds: [id] }),
    stranger.ask('postRewindChatMessage', { curMsgId: id }),
    stranger.ask('editUserChatContent', { messageId: id, message: 'Mine', roleId: MAREN, sessionId: 's' }),
  ];
  for (const { code } of await Promise.all(tries)) expect(code).not.toBe(0);
  // An answer's id with an empty message would ask for another reply, here to somebody else's
  // answer.
  expect((await linesOf(send(stranger, '', { message_id: answer!.id })))[0]?.code).not.toBe(0);
  expect(await history(stranger)).toEqual([]);
  // Comparing whole rows shows that neither text nor order was touched by the refused calls.
  expect(await history(phone)).toEqual([answer, question]);
});

test('history comes in pages; a rewind takes what came after, and needs a message to go back to', async () => {
  const phone = await signedIn(service);
  for (let i = 0; i < 12; i++) await linesOf(send(phone, `Message ${i}`));
  const newest = await history(phone);
  // Twelve questions and twelve answers are 24 rows. The first page holds 20, which leaves four
  // for the second: messages 0 and 1 with their answers.
  const older = await history(phone, { page: 2, lastMsgId: newest.at(-1)!.id });
  expect(newest).toHaveLength(20);
  expect(older.at(-1)).toMatchObject({ message: 'Message 0' });
  expect(older[0]!.id).toBeLessThan(newest.at(-1)!.id);
  expect((await phone.ask('postRewindChatMessage', { curMsgId: 0 })).code).not.toBe(0);
  // The newest row of the older page is the answer to 'Message 1'. Going back to it keeps that row
  // and removes the 20 after it.
  await phone.ask('postRewindChatMessage', { curMsgId: older[0]!.id });
  expect(await history(phone)).toEqual(older);
});

test('now and then two replies come, and the chosen one stays', async () => {
  const phone = await signedIn(service);
  let offered: Line[] = [];
  // An offer is due when eight messages of the user came before, so it is expected at i = 8; the
  // loop stops as soon as one is found.
  for (let i = 0; i < 12 && !offered.length; i++)
    offered = (await linesOf(send(phone, `And ${i} more?`))).filter(({ data }) => data.message_type === 'multi_text');
  const ids = [...new Set(offered.map(({ data }) => data.message_id!))];
  expect(ids).toHaveLength(2);
  const waiting = (await phone.ask('getRoleInfo', { roleId: MAREN })).data.roleInfo?.waitSelectList;
  expect(waiting?.map(({ messageId }) => messageId)).toEqual(ids);
  // The second one is picked on purpose: the first would also stay if the user simply went on.
  await phone.ask('postAiMessageResponse', { characterId: MAREN, messageId: ids[1]! });
  expect((await history(phone))[0]).toMatchObject({ id: ids[1], message: waiting![1]!.message });
});

test('a character who breaks the silence begins no chat', async () => {
  const phone = await signedIn(service);
  const begun = async () => [
    (await phone.ask('chatRoleHistoryList', { mayNotify: false })).data.chatRoleList.length,
    (await phone.ask('getRoleInfo', { roleId: MAREN })).data.roleInfo?.isFirstChat,
  ];
  expect((await phone.ask('postIceBreakerText', { roleId: MAREN })).data.message).not.toBe('');
  // The character's line is stored by now, yet the chat isn't listed and still counts as the first
  // one until the user speaks.
  expect(await begun()).toEqual([0, true]);
  await linesOf(send(phone, 'Yes?'));
  expect(await begun()).toEqual([1, false]);
});

test('a chat is still there after the service starts again', async () => {
  const before = serviceForTests();
  const phone = await signedIn(before);
  await linesOf(send(phone, 'Remember me'));
  // A second service on the same folder stands for a restart. The phone keeps its installation and
  // key, so it needs no new sign-in.
  const again = new Phone(serviceForTests(before.folder), phone.installation);
  again.key = phone.key;
  expect((await history(again)).map(({ message }) => message)).toContain('Remember me');
});

test('the youngest meet nobody who is for adults', async () => {
  const phone = await signedIn(service);
  await phone.ask('changeProfile', { age: '14-17' });
  // The same character answers in the other tests; here the age alone makes the difference.
  expect((await linesOf(send(phone, 'Hello')))[0]?.code).not.toBe(0);
  const { data } = await phone.ask('getHomeList', { taleType: 2, page: 1 });
  expect(data.list).toEqual([]);
  const { list } = (await phone.ask('getHomeList', { taleType: 1, page: 1 })).data;
  expect(list.filter(({ type }) => type === 1)).toHaveLength(10);
});
