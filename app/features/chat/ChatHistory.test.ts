/*
 * Loads a character's history twice, once refused by the test service and once with no connection,
 * and compares what ChatHistory reports for each.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { ChatHistory } from './ChatHistory';
import { Character } from './character/Character';

afterEach(() => {
  userInfoManager.signOut();
  localStorage.clear();
});

it('tells a character who is gone from a network that is', async () => {
  connectTo(serviceForTests());
  await vi.waitFor(async () => {
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
  const open = async (id: string) => {
    const history = new ChatHistory(new Character({ id }));
    await history.refresh();
    return history;
  };
  expect((await open('9999999')).refusal).toBe('This character isn’t here any more');

  // A rejected fetch counts as being away, for which finish() sets historyLoadFailed but leaves
  // refusal empty; a refusal sets both.
  connectTo({ fetch: () => Promise.reject(new TypeError('offline')) });
  const { historyLoadFailed, refusal } = await open('1001');
  expect([historyLoadFailed, refusal]).toEqual([true, '']);
});
