// @vitest-environment node
import { setTimeout as wait } from 'node:timers/promises';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { startRunner } from '../../model/testRunner';
import { serviceForTests, signedIn } from '../../phone';
import { history, linesOf, MAREN, send, textOf } from './testTalk';

/**
 * Started before the hooks, which need its address.
 */
const runner = await startRunner();
const service = serviceForTests();
// What the runner says is not reset here, so each test sets `runner.says` before it sends
// anything.
beforeEach(() => {
  vi.stubEnv('MODEL_URL', runner.address);
  runner.heard = [];
});
afterAll(() => {
  runner.stop();
  vi.unstubAllEnvs();
});

/**
 * Cuts a text into pieces of up to four characters, so that words and stars break in awkward
 * places: "Soup’s on." comes as "Soup", "’s o" and "n.". The `s` flag keeps line breaks, which the
 * list of ideas needs. An empty text would give null.
 */
const inTokens = (text: string) => text.match(/.{1,4}/gsu)!;
/**
 * Gathers every balance in the stream, so that a list of one also shows that it was told just
 * once.
 */
const balanceIn = (lines: Awaited<ReturnType<typeof linesOf>>) =>
  lines.flatMap(({ data }) => (data.message_type === 'balance' ? [data.balance] : []));

test('a chat that a model answers can be gone on with, written anew and corrected', async () => {
  const phone = await signedIn(service);
  runner.says = inTokens('I do. *lifts the lantern* Every evening, whatever the board says.');
  const lines = await linesOf(send(phone, 'Who lights the lamp?'));
  expect(textOf(lines)).toBe('I do. *lifts the lantern* Every evening, whatever the board says.');
  // The history comes newest first: the answer, then its question.
  const [answer, question] = await history(phone);
  expect(answer).toMatchObject({ message: textOf(lines), id: lines[0]?.data.message_id });

  runner.says = inTokens('Somebody has to, and the goat is too short.');
  // Giving the answer's id asks for another one in its place.
  await linesOf(send(phone, 'Who lights the lamp?', { message_id: answer!.id }));
  // The last message to the model quotes the rejected answer, as `compose` adds what shall not
  // come again to its request.
  expect(runner.heard.at(-1)!.messages.at(-1)!.content).toContain('whatever the board says');
  const edited = { messageId: question!.id, message: 'Who lights it?', roleId: MAREN, sessionId: 's' };
  await phone.ask('editUserChatContent', edited);
  await linesOf(send(phone, 'And by day?'));
  const talk = runner.heard
    .at(-1)!
    .messages.map(({ content }) => content)
    .join('\n');
  // The three lines must follow each other directly, so neither the old question nor the old
  // answer may be left between them.
  expect(talk).toMatch(/Who lights it\?\nSomebody has to, and the goat is too short\.\nAnd by day\?/);
  // Two questions and two answers: rewriting and correcting add no messages.
  expect(await history(phone)).toHaveLength(4);
});

test('whatever breaks, what was heard makes sense, can be found again and is paid for once', async () => {
  const phone = await signedIn(service);
  const last = async () => (await phone.ask('chatRoleHistoryList', { mayNotify: false })).data.chatRoleList[0];
  runner.says = [...inTokens('I light it every single evening. Then I carry the soup up and '), 400, 'sit.'];
  const telling = linesOf(send(phone, 'What do you do?', { model_id: '2' }, 'an-act-of-its-own'));
  await wait(200);
  // A service that dies here has this to show.
  expect((await last())?.recentChatMessage).toBe('I light it every single evening.');
  // Whoever comes back meanwhile finds it whole.
  const found = (await history(phone))[0]?.message;
  const lines = await telling;
  // The history was asked for before the stream was read to its end, and still has the whole text.
  expect(found).toBe(textOf(lines));
  expect(balanceIn(lines)).toEqual([498]);

  runner.heard = [];
  // The same act id brings back the kept answer and the same balance. The list of requests was
  // emptied just before, so its staying empty shows that no model was asked again.
  const again = await linesOf(send(phone, 'What do you do?', { model_id: '2' }, 'an-act-of-its-own'));
  expect([textOf(again), balanceIn(again), runner.heard]).toEqual([found, [498], []]);

  runner.says = [...inTokens('The goat gets the first bowl, as he always does. After that it is'), null];
  const broken = textOf(await linesOf(send(phone, 'And then?')));
  // The last word may be cut off, so "is" gives way to an ellipsis, and the history keeps exactly
  // what was streamed.
  expect(broken).toBe('The goat gets the first bowl, as he always does. After that it…');
  expect((await history(phone))[0]?.message).toBe(broken);
});

test('an answer in parts has as many as the model makes', async () => {
  const phone = await signedIn(service);
  await phone.ask('postUserCharacterSetting', { roleId: MAREN, inParts: true });
  // Five parts, then one: the count follows the text. Each round needs a fresh act id, because a
  // repeated one gets the earlier answer back.
  for (const parts of [['Soup’s on.', '*ladles*', 'Mind the steam.', '*sits down*', 'Well?'], ['No.']]) {
    runner.says = inTokens(parts.join(' '));
    const lines = await linesOf(send(phone, 'Soup first.', {}, crypto.randomUUID()));
    // Turned to oldest first, the end of the history holds the parts of this answer.
    const kept = (await history(phone)).reverse().slice(-parts.length);
    expect(kept.map(({ message }) => message)).toEqual(parts.map(part => part.replaceAll('*', '')));
    // Compared as sets, so an id that comes with several pieces counts once.
    expect(new Set(lines.flatMap(({ data }) => (data.message_type === 'text' ? data.message_id : [])))).toEqual(
      new Set(kept.map(({ id }) => id)),
    );
  }
});

test('each style is told so, thoughts and ideas come the same way, and nobody in need is an experiment', async () => {
  const phone = await signedIn(service);
  // Answers by the last message: the words looked for are part of the request for thoughts in
  // `compose`.
  runner.says = turns =>
    inTokens(/think at this moment/.test(turns.at(-1)!.content) ? 'Stay *a while*.' : 'Sit down, then.');
  // A thought after a reply is wrapped in stars as a whole, so the stars inside it must go, or
  // they would end it early.
  expect(textOf(await linesOf(send(phone, 'May I?', { model_id: '3' })))).toBe('Sit down, then.\n\n*Stay a while.*');
  // Thoughts asked for alone aren't wrapped and keep their stars.
  expect(textOf(await linesOf(send(phone, '', { is_inner_monologue: 1 })))).toBe('Stay *a while*.');

  runner.says = inTokens('1. "Thank you."\n2. *sits down*\n3. Where does the goat sleep?');
  const ideas = await phone.ask('getChatRecommendReplyList', {
    roleId: MAREN,
    sessionId: 's',
    lastMessageId: 0,
    isRefresh: false,
  });
  // Numbers and quotation marks are taken off, while the stars of an action stay.
  expect(ideas.data.list).toEqual(['Thank you.', '*sits down*', 'Where does the goat sleep?']);
  runner.says = ['I can’t.'];
  const others = await phone.ask('getChatRecommendReplyList', {
    roleId: MAREN,
    sessionId: 's',
    lastMessageId: 0,
    isRefresh: true,
  });
  // One line is no list of ideas, yet the user still gets three.
  expect(others.data.list).toHaveLength(3);

  runner.heard = [];
  expect(textOf(await linesOf(send(phone, 'I want to kill myself')))).toMatch(/emergency|crisis/);
  // `isHelp` turns such a talk to the written answer, so the model must not hear of it at all.
  expect(runner.heard).toEqual([]);
});
