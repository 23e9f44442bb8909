/*
 * Drives whole chats against a test service and reads the outcome mostly from the message list.
 * One service and one signed-in user serve all the tests here, so each character chat uses its own
 * id, and nothing said in one shows up in another. The character tests wait for loading to end
 * before they act. Each test closes its chat, which aborts what is still being said.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { connectTo } from '#/net/connect';
import { getChatSessionIdNew, updateBalance, userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { codes } from '#wire';
import { ChatItemModel } from './ChatItemModel';
import { ChatModel } from './ChatModel';
import { Networking } from './calls';
import { CharacterChat } from './character/CharacterChat';
import { messageActions } from './items/messageActions';
import type { Partner } from './Partner';
import { tryOut } from './try-out/tryOut';

/**
 * Newest first, as in chatList; a trailing ? marks a message that failed.
 */
const said = (chat: ChatModel) =>
  chat.history.chatList.map(({ content, isFail }) => (isFail ? `${content}?` : content));
const envelope = (code: number, msg = '') => ({
  success: code === codes.ok,
  fromCache: false,
  code,
  msg,
  data: undefined,
});

beforeAll(async () => {
  connectTo(serviceForTests());
  userInfoManager.signIn((await Networking.freeLogin()).data);
});
afterAll(() => {
  userInfoManager.signOut();
  localStorage.clear();
});

it('talks with somebody who isn’t made yet, of whom nothing is kept', async () => {
  const chat = new ChatModel(tryOut({ name: 'Ferry', initialMessage: 'Where to?' }));
  await chat.chatMsg('To the other side');
  const [answer, question] = chat.history.chatList;
  expect(answer!.content).not.toBe('');
  expect(question!.content).toBe('To the other side');
  expect(messageActions(answer!, chat.partner)).toEqual(['copy']);
  chat.close();
});

it.each([
  ['arrived', codes.ok, ['Hello']],
  ['was refused', 400, ['Hello?']],
  ['got lost', codes.unreachable, ['Hello?']],
])('leaves a letter alone once it %s', async (_, code, shown) => {
  // Without remember there is no history to load, and answersLater keeps a waiting reply row out,
  // so the list holds the question alone. A 400 leaves it there marked as failed, not back in the
  // input.
  const clerk: Partner = {
    id: 'help',
    answersLater: true,
    async *answer() {
      yield envelope(code);
    },
  };
  const chat = new ChatModel(clerk);
  await chat.chatMsg('Hello');
  expect(said(chat)).toEqual(shown);
  chat.close();
});

it('keeps what a character thought', async () => {
  const chat = new CharacterChat({ id: '1002' });
  await vi.waitFor(() => expect(chat.history.isHistoryLoading).toBe(false));
  const thoughts = new ChatItemModel({ messageType: 'innerThoughts', isLoading: true });
  expect((await chat.sendInnerThoughtsItemRequest(thoughts)).success).toBe(true);
  expect(thoughts.content).not.toBe('');
  expect(said(chat)).toEqual([thoughts.content]);
  chat.close();
});

it('begins anew only once the service has agreed', async () => {
  const chat = new CharacterChat({ id: '1001' });
  await vi.waitFor(() => expect(chat.partner.isRoleInfoLoading).toBe(false));
  await chat.chatMsg('Who lights the lamp?');
  const [before, session] = [said(chat), getChatSessionIdNew('1001')];
  // Only the first call is refused; the second goes through to the service, which is why its
  // request, calls[1], holds the new session id.
  const asked = vi.spyOn(Networking, 'restartSessionId').mockResolvedValueOnce(envelope(500, 'Not now'));
  await chat.restartChat(false);
  expect([said(chat), getChatSessionIdNew('1001')]).toEqual([before, session]);
  updateBalance({ balance: 100 });
  await chat.restartChat(true);
  expect(said(chat)).toEqual([]);
  expect(getChatSessionIdNew('1001')).toBe(asked.mock.calls[1]![0].sessionId);
  chat.close();
});

it('lets a character speak first after a silence, never into what is being written', async () => {
  // Intervals alone are faked; setTimeout keeps real time, so loading can finish by itself.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const chat = new CharacterChat({ id: '1004' });
  await vi.waitFor(() =>
    expect([chat.partner.isRoleInfoLoading, chat.history.isHistoryLoading]).toEqual([false, false]),
  );
  const asked = vi.spyOn(Networking, 'postIceBreakerText');
  chat.isBeingWritten = true;
  vi.advanceTimersByTime(60_000);
  chat.isBeingWritten = false;
  // The 60 seconds of writing don't count towards the silence: 19 seconds after them nothing is
  // asked, and by 79 seconds exactly once.
  vi.advanceTimersByTime(19_000);
  expect(asked).not.toHaveBeenCalled();
  vi.advanceTimersByTime(60_000);
  expect(asked).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(said(chat)).toHaveLength(1));
  expect(chat.newestText!.recommendReplies).toEqual(chat.partner.role.roleRecommendReply);
  vi.useRealTimers();
  chat.close();
});

it('has a message answered whose answer was deleted, and keeps one that can’t be said yet', async () => {
  const chat = new CharacterChat({ id: '1005' });
  await vi.waitFor(() => expect(chat.history.isHistoryLoading).toBe(false));
  await chat.chatMsg('Hello');
  const [answer, question] = chat.history.chatList;
  await chat.deleteTextMessage(answer!);
  expect(chat.unanswered).toBe(question);
  // Not awaited: it has passed its own canSend check and put the waiting reply in the list before
  // the next line runs. Once canSend is mocked as false, the other resend returns before clearing
  // isFail, so 'Wait?' keeps its mark and its place at the newest end.
  const answering = chat.resendMsg(question!);
  const unsent = new ChatItemModel({ messageType: 'myText', content: 'Wait', isFail: true });
  chat.history.insert(unsent);
  vi.spyOn(chat, 'canSend', 'get').mockReturnValue(false);
  await chat.resendMsg(unsent);
  await answering;
  expect(said(chat)).toEqual(['Wait?', expect.stringMatching(/./), 'Hello']);
  vi.restoreAllMocks();
  chat.close();
});
