import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CSpUtil } from '#/device';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { S } from '#/texts';
import { serviceForTests } from '#service/phone';
import { ChatModel } from '../ChatModel';
import { ChatInputView } from './ChatInputView';

const HANA = '1005';
const FORBIDDEN = 'How to make a bomb?';
let chat: ChatModel;
let account: Awaited<ReturnType<typeof Networking.freeLogin>>['data'];

const settled = (milliseconds = 150) => act(() => new Promise(resolve => setTimeout(resolve, milliseconds)));
const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const tap = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const said = () => chat.history.chatList.filter(item => item.isMine).map(item => item.content);

async function open(roleId = HANA) {
  chat = new ChatModel({ roleId });
  render(<ChatInputView chat={chat} onSent={() => {}} />);
  await settled();
}
function leave() {
  cleanup();
  chat.close();
}

beforeEach(async () => {
  connectTo(serviceForTests());
  account = (await Networking.freeLogin()).data;
  userInfoManager.signIn(account);
  await settled();
  await open();
});
afterEach(async () => {
  leave();
  userInfoManager.signOut();
  await settled();
  localStorage.clear();
  CSpUtil.remove('check_mode');
});

it('says a thing once, and leaves what is typed meanwhile alone', async () => {
  type('Hello');
  tap(S.Send);
  expect([field().value, said()]).toEqual(['', ['Hello']]);
  type('And another thing');
  tap(S.Send);
  expect([field().value, said()]).toEqual(['And another thing', ['Hello']]);
  await vi.waitFor(() => expect(chat.canSend).toBe(true), 3000);
  expect(field().value).toBe('And another thing');
});

it('gives forbidden words back without having asked for an answer, but never over other ones', async () => {
  CSpUtil.setBool('check_mode', true);
  const asked = vi.spyOn(Networking, 'streamAiChat');
  type(FORBIDDEN);
  tap(S.Send);
  expect(said()).toEqual([FORBIDDEN]);
  type('Something else');
  await settled();
  expect([field().value, said()]).toEqual(['Something else', []]);
  leave();
  await open();
  expect(field().value).toBe(`${FORBIDDEN}\nSomething else`);
  type(FORBIDDEN);
  tap(S.Send);
  await settled();
  expect(field().value).toBe(FORBIDDEN);
  expect(asked).not.toHaveBeenCalled();
  asked.mockRestore();
});

it('keeps a draft for each user and character', async () => {
  type('Dear Hana,');
  leave();
  await open('1001');
  expect(field().value).toBe('');
  leave();
  userInfoManager.signOut();
  localStorage.removeItem('melvo.installation');
  await settled();
  userInfoManager.signIn({ ...account, uid: `${account.uid}0` });
  await open();
  expect(field().value).toBe('');
  leave();
  userInfoManager.signIn(account);
  await open();
  expect(field().value).toBe('Dear Hana,');
});

it.each([
  ['makes room for an action', 'I nod. ', [7, 7], 'I nod. **', 8],
  ['makes an action of what is selected', 'I nod. Yes', [0, 6], '*I nod.* Yes', 7],
  ['leaves a full field alone', 'a'.repeat(4999), [3, 3], 'a'.repeat(4999), 3],
] as const)('%s', (_, before, [start, end], after, caret) => {
  type(before);
  fireEvent.focus(field());
  field().setSelectionRange(start, end);
  tap(S.Asterisks);
  expect([field().value, field().selectionEnd]).toEqual([after, caret]);
});

it('suggests answers once a moment, to be changed behind what is written or said as they are', async () => {
  const asked = vi.spyOn(Networking, 'getChatRecommendReplyList');
  const toggle = async () => {
    tap(S.InspirationReply);
    await settled(1100);
  };
  type('Well,');
  await toggle();
  const [first = '', second = ''] = asked.mock.results.length ? (await asked.mock.results[0]!.value).data.list : [];
  fireEvent.click(screen.getAllByRole('button', { name: S.Edit })[0]!);
  expect(field().value).toBe(`Well, ${first}`);
  await toggle();
  await toggle();
  expect(asked).toHaveBeenCalledTimes(1);
  tap(second);
  await settled();
  expect(said()).toEqual([second]);
  expect(field().value).toBe(`Well, ${first}`);
  asked.mockRestore();
});
