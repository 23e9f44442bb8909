/*
 * Checks the line between our own web pages and others: what is added to their addresses, and
 * whose messages the app answers. No page is drawn; the second test hands the model a frame by
 * hand and sends events to the window it listens on.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { nav } from '#/nav';
import { caller } from '#/net';
import { addressOf } from './ownPages';
import { WebPageModel } from './WebPageModel';

afterEach(() => {
  caller.key = '';
  vi.restoreAllMocks();
});

it('only pages of our own get to know who reads them', async () => {
  caller.key = 'the key';
  const { searchParams } = new URL(await addressOf(new URL('/m/invite?x=1&apikey=old', location.origin)));
  // `set` replaces the old key where it stands, so "apikey" keeps its place after "x" and isn't
  // doubled.
  expect([...searchParams.keys()]).toEqual(['x', 'apikey', 'lang', 'x-uuid']);
  expect(searchParams.get('apikey')).toBe('the key');
  expect(await addressOf(new URL('https://example.com/?x=1'))).toBe('https://example.com/?x=1');
});

it('only pages of our own may ask things of the app, each in its own frame', async () => {
  const opened: (string | undefined)[] = [];
  // Records the path of a page instead of opening it.
  vi.spyOn(nav, 'push').mockImplementation(async (_, options) => void opened.push(options?.path));
  const model = new WebPageModel('/m/invite');
  const frame = {} as Window;
  // A bare object will do, as `hear` compares windows by identity.
  model.frame = { contentWindow: frame } as HTMLIFrameElement;
  const ask = (data: unknown, origin = location.origin, source = frame) =>
    new Promise(answer => {
      const ports = [{ postMessage: answer }];
      // The fields of a real MessageEvent are read-only, so they are put on a plain Event.
      dispatchEvent(Object.assign(new Event('message'), { data, origin, source, ports }));
      // Silence counts as "nothing" after 50 ms; if an answer came before, this changes nothing.
      setTimeout(answer, 50, 'nothing');
    });
  const chat = ['toCharacterChatPage', { roleId: '1003' }];
  expect(await ask(chat, 'https://example.com')).toBe('nothing');
  expect(await ask(chat, location.origin, {} as Window)).toBe('nothing');
  expect(opened).toEqual([]);

  expect(await ask(chat)).toBe('');
  // An answer of '' says merely that the request was heard. That neither this address nor the
  // missing `roleId` below opened anything shows in `opened`, which ends with one path.
  expect(await ask(['appOpenWebview', 'javascript:alert(1)//http://x'])).toBe('');
  expect(await ask(['toCharacterChatPage'])).toBe('');
  expect(await ask(['appGetNotificationPermissionStatus'])).toBe('0');
  expect(opened).toEqual(['/chat/1003']);
  model.close();
});
