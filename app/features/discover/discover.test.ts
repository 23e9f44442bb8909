/*
 * Tests the search, the weekly ranking and the Discover page against a service that runs inside
 * the test. Before each test the app is connected to it through a `fetch` that notes the request
 * in `asked`, then waits for `way`, then lets the service answer. A test sets `way` to delay or
 * break requests and reads `asked` to see what was sent. Models are closed at the end of a test,
 * since they may own timers and listeners.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { connectivity } from '#/device';
import { HomeReloadTabsEvent } from '#/events';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { ActivityPod } from './ActivityPod';
import { HomeRankListModel } from './rankings/HomeRankListModel';
import { SearchModel } from './search/SearchModel';

/** What stands between the app and the service: it can hold an answer back, or break it off. */
let way: (path: string, words: string) => Promise<unknown> | undefined;
/**
 * Last part of the path, keywords and page, such as "doSearch fox 1"; without the latter two just
 * "index".
 */
let asked: string[];

beforeEach(async () => {
  const service = serviceForTests();
  way = () => undefined;
  asked = [];
  connectTo({
    async fetch(request) {
      const { pathname } = new URL(request.url);
      // Read from a clone, because a body can be read once and the service still needs it.
      const body = request.method === 'POST' ? await request.clone().json() : {};
      asked.push(`${pathname.split('/').at(-1)} ${body.keywords ?? ''} ${body.page ?? ''}`.trim());
      // Noted before this wait, so a request that is held back or lost can be seen in `asked` all
      // the same.
      await way(pathname, body.keywords);
      return service.fetch(request);
    },
  });
  // Tried until it succeeds: a failed `expect` throws, so nobody is signed in with a failed
  // answer.
  await vi.waitFor(async () => {
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
});
afterEach(() => {
  userInfoManager.signOut();
  localStorage.clear();
  // Here rather than in the test, so that a failure halfway doesn't leave later tests with a
  // stopped clock.
  vi.useRealTimers();
});

const names = (model: SearchModel) => model.results.character.items.map(({ title }) => title);
/**
 * `fetch` itself rejects with a TypeError when the network fails.
 */
const lost = () => Promise.reject(new TypeError('offline'));

it('searches once whoever types has come to rest, and shows nothing of another search', async () => {
  const model = new SearchModel('character');
  for (const typed of ['f', 'fo', 'fox']) model.type(typed);
  await vi.waitFor(() => expect(names(model)).toEqual(['Hana Sol']));
  expect(asked.filter(request => request.startsWith('doSearch'))).toEqual(['doSearch fox 1']);

  // The answer for "ferry" comes after that for "lighthouse".
  let release = () => {};
  // The promise hands out its `resolve`, so the test decides when "ferry" is answered.
  way = (_, words) => (words === 'ferry' ? new Promise<void>(resolve => (release = resolve)) : undefined);
  model.search('ferry');
  await vi.waitFor(() => expect(asked.at(-1)).toBe('doSearch ferry 1'));
  // While the answer is awaited, the earlier results stay.
  expect(names(model)).toEqual(['Hana Sol']);
  model.search('lighthouse');
  await vi.waitFor(() => expect(names(model)).toEqual(['Maren Holt']));
  release();
  // That nothing happens can't be waited for, so the late answer gets a moment to do harm.
  await new Promise(resolve => setTimeout(resolve, 30));
  expect(names(model)).toEqual(['Maren Holt']);

  // What is being typed is no search yet: the next page belongs to the results.
  model.type('f');
  await model.results.character.loadMore();
  expect(asked.at(-1)).toBe('doSearch lighthouse 2');
  model.type('');
  expect([model.searchText, names(model)]).toEqual(['', []]);
  model.close();
});

it('a search that fails leaves nothing of the one before, and can be tried again', async () => {
  const model = new SearchModel('character');
  model.search('fox');
  await vi.waitFor(() => expect(names(model)).toEqual(['Hana Sol']));
  way = lost;
  model.search('ferry');
  await vi.waitFor(() => expect(names(model)).toEqual([]));
  way = () => undefined;
  // After the failure, loading more asks for "ferry" again.
  await model.results.character.loadMore();
  expect(names(model)).toContain('Idris Marlow');
  model.close();
});

it('what is worth searching for comes as soon as the network is back', async () => {
  way = lost;
  const model = new SearchModel('character');
  await vi.waitFor(() => expect(model.hasFailed).toBe(true));
  // The service is mended while offline, so the change back to online is what sets off the new
  // attempt.
  connectivity.online = false;
  way = () => undefined;
  connectivity.online = true;
  await vi.waitFor(() => expect(model.start.keywords.list).not.toEqual([]));
  expect(model.hasFailed).toBe(false);
  model.close();
});

it('counts by the clock, keeps the ranking when it can’t be loaded anew, and tries again', async () => {
  const model = new HomeRankListModel('this');
  await model.list.refresh();
  const first = model.list.items;
  expect(model.restOfTheTime).toMatch(/^\d{2,3}:\d\d:\d\d$/);

  // Faked before `again` is made, so that its ticking runs on the fake clock.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval', 'setTimeout', 'clearTimeout'] });
  const again = new HomeRankListModel('this');
  await again.list.refresh();
  way = lost;
  const left = again.timeRemaining;
  // Moving the clock fires no timers. It leaves 3725 seconds, and the second that passes next
  // makes 3724: 1 hour, 2 minutes and 4 seconds.
  vi.setSystemTime(Date.now() + (left - 3725) * 1000); // The phone slept.
  await vi.advanceTimersByTimeAsync(1000);
  expect(again.restOfTheTime).toBe('01:02:04');
  // Past the end: the time stops at zero, and the reload this sets off fails, so the old items
  // must remain.
  vi.setSystemTime(Date.now() + 3725 * 1000);
  await vi.advanceTimersByTimeAsync(1000);
  expect([again.restOfTheTime, again.list.items.length]).toEqual(['00:00:00', first.length]);
  way = () => undefined;
  // Just over the 60 seconds after which a failed reload is tried again.
  await vi.advanceTimersByTimeAsync(61_000);
  await vi.waitFor(() => expect(again.timeRemaining).toBeGreaterThan(6 * 86_400));
  model.close();
  again.close();
});

it('Discover shows only what leads somewhere, and stays when it can’t be loaded anew', async () => {
  const pod = new ActivityPod();
  await pod.shown.refresh();
  const [shown] = pod.shown.items;
  expect(shown.banners.map(({ deeplink }) => deeplink)).toContain('melvo://router/creator_ranking');
  expect(shown.activities).toHaveLength(5);
  way = lost;
  new HomeReloadTabsEvent().fire();
  // Wait for the request itself; the list looks the same before and after a failed refresh.
  await vi.waitFor(() => expect(asked.at(-1)).toBe('index'));
  expect(pod.shown.items).toEqual([shown]);
  pod.close();
});
