/*
 * Checks where links lead, by three ways in: a kind with a target, the app's own router address,
 * and a link that arrives from outside the running app. Navigation, events and window.open are
 * replaced by mocks that write to `opened`, which each test compares with the places expected. For
 * the first two ways, whether a link is said to lead anywhere must agree with what following it
 * does.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { EventBusUtils, type TabbarEvent } from '#/events';
import { nav } from '#/nav';
import { userInfoManager } from '#/session';
import { UserInfoModel } from '#wire';
import { leadsTo, openLink, pendingLink, RouterGateway } from '.';

const opened: (string | undefined)[] = [];
beforeEach(() => {
  opened.length = 0;
  vi.spyOn(nav, 'push').mockImplementation(async (_, options) => void opened.push(options?.path));
  // A tab link records both this and the event below, so the list also proves their order: pages
  // are closed first, then the tab is chosen.
  vi.spyOn(nav, 'closeAll').mockImplementation(() => void opened.push('the tabs'));
  vi.spyOn(EventBusUtils, 'fire').mockImplementation(event => void opened.push((event as TabbarEvent).tab));
  vi.stubGlobal('open', (address: URL) => opened.push(String(address)));
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const HOSTILE = 'javascript:alert(1)//http://x';

// 'sign' works without a target because its page needs none, while 'character' requires one.
// 'toString' finds nothing since names are looked up in a Map, not on a plain object.
it.each([
  ['character', '1003', ['/chat/1003']],
  ['role', '1003', ['/chat/1003']],
  ['3', '1003', ['/chat/1003']],
  ['character', '', []],
  ['story', '2005', ['/story/2005']],
  ['tab', '1', ['the tabs', 'messages']],
  ['tab', '7', []],
  ['tab', '', []],
  ['innerUrl', 'https://example.com/', ['/web?url=https%3A%2F%2Fexample.com%2F']],
  ['novel', 'https://example.com/', ['/web?url=https%3A%2F%2Fexample.com%2F']],
  ['1', HOSTILE, []],
  ['inner_chain', 'example.com', []],
  ['outer_chain', 'https://example.com/', ['https://example.com/']],
  ['url', HOSTILE, []],
  ['2', 'file:///etc/passwd', []],
  ['sign', '', ['/tasks']],
  ['toString', '1003', []],
  ['', '1003', []],
])('what names %s "%s" leads to %j', async (kind, target, places) => {
  expect(leadsTo(kind, target)).toBe(places.length > 0);
  await openLink(kind, target);
  expect(opened).toEqual(places);
});

// 'launch' hands its url to window.open, while 'web' shows it on a page of the app. A leading
// '/melvo' is cut off before the path is looked up.
it.each([
  ['melvo://router/chat/1003', ['/chat/1003']],
  ['melvo://router/melvo/chat/1003', ['/chat/1003']],
  ['melvo://router/launch?url=https%3A%2F%2Fexample.com%2F', ['https://example.com/']],
  [`melvo://router/launch?url=${HOSTILE}`, []],
  ['melvo://router/launch', []],
  ['melvo://router/web?url=https://example.com/', ['/web?url=https%3A%2F%2Fexample.com%2F']],
  [`melvo://router/web?url=${HOSTILE}`, []],
  ['melvo://router/nowhere', []],
  ['melvo://elsewhere/chat/1003', []],
  ['https://example.com/chat/1003', []],
])('the link %s leads to %s', async (link, places) => {
  expect(RouterGateway.leads(link)).toBe(places.length > 0);
  await RouterGateway.handleDeepLink(link);
  expect(opened).toEqual(places);
});

it('keeps the link that opened the app until somebody is signed in, and follows it once', async () => {
  const campaign = encodeURIComponent('melvo://open?type=character&value=1003&gender=2');
  pendingLink.arrive(`/?deep_link=${campaign}`);
  expect(pendingLink.target).toMatchObject({ type: 'character', value: '1003', gender: '2' });
  await pendingLink.follow();
  expect(pendingLink.target).toBeUndefined();

  pendingLink.arrive('/?type=url&value=https://example.com/');
  await pendingLink.follow();
  // Taking the web address off again leaves '/chat/1003' alone in the list, so the check after the
  // next arrival shows that arriving by itself opened nothing.
  expect(opened.pop()).toBe('/web?url=https%3A%2F%2Fexample.com%2F');

  pendingLink.arrive('/chat/1005');
  expect(opened).toEqual(['/chat/1003']);
  await pendingLink.follow();
  // The first follow used the link up, so this one adds nothing.
  await pendingLink.follow();
  expect(opened).toEqual(['/chat/1003', '/chat/1005']);

  // With a user signed in, a chat link is followed on arrival.
  vi.spyOn(userInfoManager, 'userInfoModel', 'get').mockReturnValue({ ...UserInfoModel.blank, uid: '7', age: '' });
  pendingLink.arrive('/chat/1007');
  expect(opened.at(-1)).toBe('/chat/1007');
  pendingLink.arrive('/activity');
  expect(opened.at(-1)).toBe('/chat/1007'); // The main screen isn't there yet.
  await pendingLink.follow();
  expect(opened.at(-1)).toBe('discover');
});
