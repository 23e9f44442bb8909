/*
 * Tests that films pay after their running time and up to a daily limit, and that the network
 * doesn't show the same story twice in a row. The clock is moved by hand between the start of a
 * film and its claims.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { serviceForTests, signedIn } from '../../phone';

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 2, 1, 12) }));
afterEach(() => void vi.useRealTimers());

const begun = { adType: '', adSource: '', isTopon: false };

it('pays for each film that came to its end, once, and for a few a day', async () => {
  const phone = await signedIn();
  const claim = async () => (await phone.ask('postRewardTaskFinish', {})).data;
  const watch = async (seconds: number) => {
    await phone.ask('reportAd', begun);
    vi.setSystemTime(Date.now() + seconds * 1000);
    // Twenty claims for one film, of which one may bring coins; the zeros are filtered out.
    const tabs = await Promise.all(Array.from({ length: 20 }, claim));
    return tabs.map(({ count }) => count).filter(Boolean);
  };
  const { balance, count } = await claim();
  expect(count).toBe(0);
  expect(await watch(5)).toEqual([]);
  // Five films of 20 coins make the 100 that the balance gains below; a sixth on the same day pays
  // nothing.
  for (let film = 0; film < 5; film++) expect(await watch(15)).toEqual([20]);
  expect(await watch(15)).toEqual([]);
  expect(await claim()).toEqual({ count: 0, balance: balance + 100, rewardAdDialogConfig: [] });
  expect((await phone.ask('getConfigInit', {})).data.rewardAdDialogConfig).toEqual([]);

  vi.setSystemTime(Date.now() + 24 * 3_600_000);
  expect(await watch(15)).toEqual([20]);
});

it('has another film each time, of stories that have one', async () => {
  const service = serviceForTests();
  const next = async (after = '') =>
    (await service.fetch(new Request(`http://localhost/media/ads/next?after=${after}`))).json();
  const first = await next();
  expect(first).toEqual({
    story: expect.any(String),
    title: expect.any(String),
    hook: expect.any(String),
    page: expect.stringContaining('.html'),
  });
  // The choice is random, so a single draw could differ by luck.
  for (let tries = 0; tries < 10; tries++) expect((await next(first.story)).story).not.toBe(first.story);
});
