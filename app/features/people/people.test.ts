/*
 * Tests following, blocking and reporting through the real calls, which `connectTo` hands to a
 * service made for tests. Each test begins signed in, with no notices and no reports noted.
 * Questions to the user are answered by mocking `nav.push`, so the answer must have the shape that
 * the dialog in question gives.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { notices } from '#/kit/notices/notices';
import { nav } from '#/nav';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { BlockAccountsModel } from './BlockAccountsModel';
import { block } from './block';
import { FollowModel } from './FollowModel';
import { follow, isFollowed } from './follow';
import { report } from './report';

const odessa = { id: '1001', name: 'Odessa' };
/** What was reported. */
let reported: { path: string; values: Record<string, unknown> }[] = [];
/** What the user answers to every question. */
const answering = (answer: unknown) => vi.spyOn(nav, 'push').mockResolvedValue(answer);

beforeEach(async () => {
  // Reports are noted on their way to the service. Their body is read from a clone, because a
  // request's body can be read only once and the service still needs it.
  const service = serviceForTests();
  connectTo({
    async fetch(request) {
      if (request.url.endsWith('/reportSource'))
        reported.push({ path: new URL(request.url).pathname, values: await request.clone().json() });
      return service.fetch(request);
    },
  });
  // The same call twice in a moment is called off.
  await vi.waitFor(async () => {
    // A failed `expect` throws, which makes `waitFor` try again, so `signIn` is reached only with
    // a successful answer.
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
  notices.shown = [];
  reported = [];
});
afterEach(() => {
  // Signing out also drops the follow marks, as the end of the first test shows; they live in a
  // module and would otherwise reach the next test.
  userInfoManager.signOut();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it('shows in every list at once whom the user follows, and asks before they no longer do', async () => {
  const model = new FollowModel();
  await model.character.refresh();
  expect(await follow(odessa, true)).toBe(true);
  // `loaded` is the opposite of the expected answer, here and after unfollowing, which proves that
  // the mark outweighs what a list was told.
  expect(isFollowed(odessa, false)).toBe(true);
  await vi.waitFor(() => expect(model.character.items).toHaveLength(1));

  answering({ confirmed: false });
  expect(await follow(odessa, false)).toBe(false);
  expect(isFollowed(odessa, false)).toBe(true);
  answering({ confirmed: true });
  expect(await follow(odessa, false)).toBe(true);
  expect(isFollowed(odessa, true)).toBe(false);
  await vi.waitFor(() => expect(model.character.state).toBe('empty'));
  model.close();

  userInfoManager.signOut();
  // The mark said false a moment ago; with it gone, `loaded` decides again.
  expect(isFollowed(odessa, true)).toBe(true);
});

it('leaves everything as it was when the service cannot be asked, and says so', async () => {
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
  // Confirms the block, so that it gets as far as the call that fails. Following asks nothing.
  answering(true);
  const left = vi.spyOn(nav, 'closeAll');
  expect(await follow(odessa, true)).toBe(false);
  await block(odessa);
  expect(isFollowed(odessa, false)).toBe(false);
  expect(left).not.toHaveBeenCalled();
  expect(notices.shown.some(({ words }) => words)).toBe(true);
});

it('blocks whoever was confirmed, and unblocks them in the list', async () => {
  const model = new BlockAccountsModel();
  const left = vi.spyOn(nav, 'closeAll').mockReturnValue();
  // Closing the dialog without an answer must block nobody.
  answering(undefined);
  await block(odessa);
  await model.character.refresh();
  expect(model.character.items).toEqual([]);

  answering(true);
  await block(odessa);
  expect(left).toHaveBeenCalledOnce();
  await model.character.refresh();
  expect(model.character.items).toMatchObject([{ id: odessa.id }]);

  // Unblocking is answered with an object, where blocking took a plain `true`.
  answering({ confirmed: true });
  await model.unblock(model.character.items[0], 'character');
  expect(model.character.state).toBe('empty');
  model.close();
});

// Each row gives what is meant, the path expected and some of the fields sent. Comment '7'
// replaces the name by "report", message 9 arrives as the text '9' with type 7, and a post goes to
// a path of its own.
it.each([
  [
    {},
    '/api/base/new_index/reportSource',
    { source_id: '1001', source_name: 'Odessa', comment_id: null, obj_id: null },
  ],
  [{ commentId: '7' }, '/api/base/new_index/reportSource', { source_name: 'report', comment_id: '7' }],
  [{ messageId: 9 }, '/api/base/new_index/reportSource', { source_name: 'Odessa', obj_id: '9', source_type: 7 }],
  [{ isPost: true }, '/api/base/newIndex/reportSource', { source_id: '1001' }],
])('reports %j with the reason that was chosen', async (meant, path, values) => {
  answering(undefined);
  expect(await report(odessa, meant)).toBe(false);
  expect(reported).toEqual([]);
  // The choices use their labels as ids, so the chosen label itself is sent as the reason.
  answering('Spam');
  await report(odessa, meant);
  expect(reported).toEqual([{ path, values: expect.objectContaining({ ...values, report_reason: 'Spam' }) }]);
});
