/*
 * Checks how `RootModel` gets a user back in, whether it greets, and when Back leaves the app.
 * Where a clock is faked it is `Date` alone, so timers and promises go on as usual and
 * `vi.waitFor` still works.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { caller } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { RootModel } from './RootModel';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  userInfoManager.signOut();
  vi.unstubAllGlobals();
});

it('signs in again with the account of this phone when its key is refused, and tells when it could not', async () => {
  // Equal requests within a moment share one answer.
  vi.useFakeTimers({ toFake: ['Date'] });
  const later = () => vi.setSystemTime(Date.now() + 1000);
  connectTo(serviceForTests());
  const root = new RootModel();
  await root.tryLoginFree();
  const key = await caller.key;
  later();
  // This service doesn't know the first one's key. The refusal signs the user out, and the
  // reaction in `root` signs in again without being called, which the different key proves.
  connectTo(serviceForTests());
  await userInfoManager.refresh();
  await vi.waitFor(() => expect(userInfoManager.isLogin).toBe(true));
  expect(await caller.key).not.toBe(key);

  later();
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
  await root.tryLoginFree();
  expect(root.freeLoginFailed).toBe(true);
});

it('greets at the first start, but not whoever has waited long enough for the app', () => {
  // The limit is 1000 ms since the page began to load: 300 is below it, 3000 above.
  const now = vi.spyOn(performance, 'now').mockReturnValue(300);
  expect(new RootModel().logoShown).toBe(false);
  now.mockReturnValue(3000);
  expect(new RootModel().logoShown).toBe(true);
});

it('is left by Back twice within eight seconds', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const root = new RootModel();
  const after = (milliseconds: number) => {
    vi.setSystemTime(Date.now() + milliseconds);
    return root.staysOnBack();
  };
  // The first press has none before it. The second comes 1 ms too late and counts as a new first
  // one; the third, exactly 8000 ms after that, still leaves.
  expect([after(0), after(8001), after(8000)]).toEqual([true, true, false]);
});
