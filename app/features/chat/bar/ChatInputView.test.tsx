/*
 * Drives the input bar through DOM events, with a real chat model and a service made for tests
 * behind it. One account signs in for all tests, and each test opens a chat with a new role id,
 * which is closed again afterwards. The helpers look up the field, the buttons and the user's
 * messages at the moment they are called. A test that needs another browser feature leaves the
 * chat, puts the feature in place and opens the chat again.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { CSpUtil } from '#/device';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { Networking } from '../calls';
import { CharacterChat } from '../character/CharacterChat';
import { ChatTool } from '../character/ChatTool';
import { S } from '../texts';
import { ChatInputView } from './ChatInputView';

const FORBIDDEN = 'How to make a bomb?';
let account: Awaited<ReturnType<typeof Networking.freeLogin>>['data'];
let chat: CharacterChat;
/** Each test talks to somebody else. */
let roleId = 1000;

/**
 * Looked up on each call, because opening a chat again or switching to speech replaces the
 * element.
 */
const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');
const button = (name: string) => screen.getByRole('button', { name });
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const tap = (name: string) => fireEvent.click(button(name));
/**
 * In the order of the list, newest first: "Hello?" said after "Hello" stands before it.
 */
const said = () => chat.history.chatList.filter(item => item.isMine).map(item => item.content);
/**
 * True only when the button is drawn and nothing around it is inert. Without the button the chain
 * gives undefined, which isn't null, so that counts as closed too.
 */
const hasTools = () => screen.queryByRole('button', { name: S.Restart })?.closest('[inert]') === null;
const until = <T,>(check: () => T) => act(() => vi.waitFor(check, { interval: 5 }));
/** The character has answered, or the words have come back. */
const answered = () => until(() => expect(chat.isSending).toBe(false));

async function open(role = roleId) {
  chat = new CharacterChat({ id: String(role) });
  render(<ChatInputView chat={chat} tools={<ChatTool chat={chat} />} onSent={() => {}} />);
  // As on a phone, where the field is entered by a tap.
  fireEvent.blur(field());
  // The character and the history load separately; a test begins when both are there.
  await until(() => expect([chat.partner.isRoleInfoLoading, chat.history.isHistoryLoading]).toEqual([false, false]));
}
function leave() {
  cleanup();
  chat.close();
}

// The connection comes first, since the login already goes through it.
beforeAll(async () => {
  connectTo(serviceForTests());
  account = (await Networking.freeLogin()).data;
  userInfoManager.signIn(account);
});
// The promise is returned so that the test waits for the open chat.
beforeEach(() => {
  roleId++;
  return open();
});
// Restoring the mocks doesn't touch stored settings, so `check_mode` is removed by hand.
afterEach(() => {
  leave();
  vi.restoreAllMocks();
  vi.useRealTimers();
  CSpUtil.remove('check_mode');
});
afterAll(() => {
  userInfoManager.signOut();
  localStorage.clear();
});

it('says a thing once, and leaves alone what is written meanwhile', async () => {
  fireEvent.focus(field());
  type('Hello');
  tap(S.Send);
  // Checked without waiting: the field empties and the message appears within the tap itself.
  expect([field().value, said()]).toEqual(['', ['Hello']]);
  // The second of two quick taps.
  tap(S.melvomore);
  // The empty field has turned the Send button into the plus, so this tap landed on the plus and
  // still opened nothing.
  expect(hasTools()).toBe(false);
  type('And another thing');
  fireEvent.keyDown(field(), { key: 'Enter' });
  await answered();
  expect([field().value, said()]).toEqual(['And another thing', ['Hello']]);
});

it('lets nobody begin to write while the character answers', async () => {
  // `fireEvent` gives false when a handler prevented the default, and with it the focus that a
  // press would bring.
  const mayEnter = () => fireEvent.mouseDown(field());
  type('Hello');
  tap(S.Send);
  expect(mayEnter()).toBe(false);
  await answered();
  expect(mayEnter()).toBe(true);
});

it('gives forbidden words back without having asked for an answer, but never over other ones', async () => {
  CSpUtil.setBool('check_mode', true);
  // The spy lets calls through and only counts them.
  const asked = vi.spyOn(Networking, 'streamAiChat');
  type(FORBIDDEN);
  tap(S.Send);
  expect(said()).toEqual([FORBIDDEN]);
  type('Something else');
  await answered();
  // The message has left the list, but the field already held other words and keeps those.
  expect([field().value, said()]).toEqual(['Something else', []]);
  leave();
  await open();
  // The words that came back weren't lost: the draft has them on a line before the newer ones.
  expect(field().value).toBe(`${FORBIDDEN}\nSomething else`);
  type(`${FORBIDDEN} Please.`);
  tap(S.Send);
  await answered();
  expect(field().value).toBe(`${FORBIDDEN} Please.`);
  expect(asked).not.toHaveBeenCalled();
});

it('keeps a draft for each user and character', async () => {
  const draftFor = async (uid: string, role: number) => {
    leave();
    userInfoManager.signIn({ ...account, uid });
    await open(role);
    return field().value;
  };
  type('Dear friend,');
  // The first try changes only the character and the second only the user. The third goes back to
  // both and finds the draft, so the two empty chats between didn't overwrite it.
  expect(await draftFor(account.uid, roleId + 1)).toBe('');
  expect(await draftFor(`${account.uid}0`, roleId)).toBe('');
  expect(await draftFor(account.uid, roleId)).toBe('Dear friend,');
});

// The caret ends between the two signs: 7 becomes 8. A selection from 2 to 5 isn't replaced; the
// signs go in at its start. A text of 4999 has no room for two more and stays as it is, caret
// included.
it.each([
  ['at the end', 'I nod. ', [7, 7], 'I nod. **', 8],
  ['in the middle', 'I nod. Yes', [2, 5], 'I **nod. Yes', 3],
  ['not into a full field', 'a'.repeat(4999), [3, 3], 'a'.repeat(4999), 3],
] as const)('makes room for an action %s', (_, before, [start, end], after, caret) => {
  type(before);
  field().setSelectionRange(start, end);
  fireEvent.focus(field());
  tap(S.Asterisks);
  expect([field().value, field().selectionStart, field().selectionEnd]).toEqual([after, caret, caret]);
});

it('suggests answers once a moment, to be changed behind what is written or said as they are', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const asked = vi.spyOn(Networking, 'getChatRecommendReplyList');
  const toggle = () => {
    act(() => void vi.advanceTimersByTime(1000));
    tap(S.InspirationReply);
  };
  type('Well,');
  toggle();
  const [edit] = await until(() => screen.getAllByRole('button', { name: S.Edit }));
  // The texts come from the answer that the spy recorded, so the test doesn't depend on their
  // wording.
  const [first = '', second = ''] = (await asked.mock.results[0]!.value).data.list;
  fireEvent.click(edit!);
  expect(field().value).toBe(`Well, ${first}`);
  toggle();
  tap(second);
  await until(() => expect(said()).toEqual([second]));
  expect(field().value).toBe(`Well, ${first}`);
  // The panel was opened twice, yet the second time it showed the list from the first request.
  expect(asked).toHaveBeenCalledTimes(1);
});

it('opens the tools where the keyboard was, and gives its place back', async () => {
  leave();
  const view = Object.assign(new EventTarget(), { width: 375, height: 800, scale: 1 });
  vi.stubGlobal('visualViewport', view);
  vi.spyOn(window, 'matchMedia').mockReturnValue({ matches: true } as MediaQueryList);
  await open();
  // A keyboard of 290 leaves 510 of the 800 visible; the resize event tells the page about it.
  const keyboard = (height: number) =>
    act(async () => {
      view.height = 800 - height;
      view.dispatchEvent(new Event('resize'));
    });

  act(() => field().focus());
  await keyboard(290);
  tap(S.melvomore);
  // The tools wait until the keyboard has gone, and then take its height of 290.
  expect(hasTools()).toBe(false);
  await keyboard(0);
  expect(hasTools()).toBe(true);
  expect(button(S.Restart).closest('[style*="290px"]')).toBeTruthy();
  act(() => field().focus());
  // Focus alone doesn't close them; they give way when the keyboard has really come.
  expect(hasTools()).toBe(true);
  await keyboard(290);
  expect(hasTools()).toBe(false);
  vi.stubGlobal('visualViewport', undefined);
});

it('says what was spoken when the finger lets go; while the character answers, it waits in the field', async () => {
  leave();
  // `stop` looks up `onend` when it is called, so it reaches the handler that was set after this
  // object was made.
  const heard = { onresult: (_: object) => {}, onend: () => {}, start() {}, abort() {}, stop: () => heard.onend() };
  // A constructor that returns an object yields that object, so the test holds the very one the
  // app listens to. An arrow function couldn't be called with `new`.
  vi.stubGlobal('SpeechRecognition', function recognition() {
    return heard;
  });
  vi.spyOn(navigator.permissions, 'query').mockResolvedValue({ state: 'granted' } as PermissionStatus);
  await open();
  tap(S.LongPressToTalk);
  await until(() => button(S.melvoEnterAMessage));
  // Faked only now, after the switch to speech was awaited in real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const speak = (words: string, hold = 300, meanwhile = () => {}) =>
    act(async () => {
      const hear = button(S.LongPressToTalk);
      hear.setPointerCapture = () => {};
      fireEvent.pointerDown(hear);
      vi.advanceTimersByTime(hold);
      heard.onresult({ results: [[{ transcript: words }]] });
      meanwhile();
      fireEvent.pointerUp(hear);
    });
  // A hold of 100 ms is too short to say anything, while 300 is enough.
  await speak('Too short', 100);
  expect(said()).toEqual([]);
  await speak('Hello');
  expect(said()).toEqual(['Hello']);
  await answered();
  // The other message goes out between the heard words and the release, so the chat is busy when
  // the finger lifts.
  await speak('Are you there?', 300, () => void chat.chatMsg('Hello?'));
  expect([field().value, said()]).toEqual(['Are you there?', ['Hello?', 'Hello']]);
  vi.stubGlobal('SpeechRecognition', undefined);
});
