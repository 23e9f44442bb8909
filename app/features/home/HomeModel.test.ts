/*
 * Runs the home page model against the test service, with a hook in the connection that notes each
 * feed request and can hold its answer back. Each test starts signed in with the tabs loaded,
 * builds a HomeModel and watches its open tab through `feed` and `titles`. The hook shares `asked`
 * and `gate` with the tests, so a gate has to be set before the model is built.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { HomeReloadTabsEvent } from '#/events';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { appConfig, userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { HomeModel } from './HomeModel';

const FOR_YOU = 1;
const ROMANCE = 2;

let home: HomeModel;
/** The feed's requests, and what holds their answers back. */
let asked: string[];
let gate: Promise<unknown> | undefined;

const feed = () => home.current!.feed;
/**
 * Blocks and banners give an empty list, which flatMap drops, so only single cards are counted.
 */
const titles = () => feed().items.flatMap(entry => (entry.kind === 'card' ? entry.card.title : []));
const open = () => {
  home = new HomeModel();
  return vi.waitFor(() => expect(feed().state).toBe('ready'));
};

beforeEach(async () => {
  const service = serviceForTests();
  asked = [];
  gate = undefined;
  connectTo({
    async fetch(request) {
      const { pathname, searchParams } = new URL(request.url);
      const answer = await service.fetch(request);
      if (!pathname.endsWith('/homepage_v2')) return answer;
      asked.push(`${searchParams.get('tale_type')} ${searchParams.get('page')}`);
      // The service has answered by now, so an answer held back shows the state at the time of
      // asking and may be outdated once released.
      await gate;
      return answer;
    },
  });
  // The same call twice in a moment is called off.
  await vi.waitFor(async () => {
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
  await appConfig.appConfigRequest();
});
afterEach(() => {
  home.close();
  userInfoManager.signOut();
  localStorage.clear();
  vi.unstubAllGlobals();
});

it('brings everybody once, page by page, and loads a tab when it is opened', async () => {
  await open();
  expect(asked).toEqual([`${FOR_YOU} 1`]);
  expect(feed().items[1].kind).toBe('block');
  while (feed().state === 'ready') await feed().loadMore();
  // Forty people, seven stories and twelve novels.
  expect(titles()).toHaveLength(59);
  expect(new Set(titles()).size).toBe(59);

  home.choose(ROMANCE);
  await vi.waitFor(() => expect(feed().state).toBe('ready'));
  home.choose(FOR_YOU);
  // Returning to the first tab asks for nothing: "1 1" and "2 1" end in a space and a 1, later
  // pages such as "1 2" don't.
  expect(asked.filter(request => request.endsWith(' 1'))).toEqual([`${FOR_YOU} 1`, `${ROMANCE} 1`]);
  expect(titles()).toHaveLength(59);
});

it('shows what it showed last time while the server is silent', async () => {
  await open();
  const before = feed().items;
  home.close();
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
  home = new HomeModel();
  // Read in the same turn as the constructor, before any answer can arrive.
  expect(feed().items).toEqual(before);
});

it('opens the tab of the interest picked at sign-in, once', async () => {
  userInfoManager.pendingInterestTagId = String(ROMANCE);
  await open();
  expect(home.current?.tabTypeId).toBe(ROMANCE);
  home.choose(FOR_YOU);
  // The interest became '-1' when it was followed, so loading the tabs again can't reopen its tab.
  await appConfig.appConfigRequest();
  expect(home.current?.tabTypeId).toBe(FOR_YOU);
});

it('forgets whom a user may not meet any more, on the device too', async () => {
  userInfoManager.pendingInterestTagId = String(ROMANCE);
  let release = () => {};
  gate = new Promise<void>(resolve => {
    release = resolve;
  });
  home = new HomeModel();
  await vi.waitFor(() => expect(asked).toEqual([`${ROMANCE} 1`]));

  const before = home.current;
  await Networking.changeProfile({ age: '14-17' });
  new HomeReloadTabsEvent().fire();
  await vi.waitFor(() => expect(home.current).not.toBe(before));
  release();
  // Waits for the old feed too, so that its late answer has arrived before the device's copy is
  // checked.
  await vi.waitFor(() => expect([before?.feed.state, feed().state]).toEqual(['ready', 'ready']));
  await vi.waitFor(() => expect(titles()).not.toContain('Maren Holt'));
  home.close();
  home = new HomeModel();
  expect(titles()).not.toContain('Maren Holt');
});
