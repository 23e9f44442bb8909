/*
 * Checks which addresses count as web pages and which may leave the app.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { openOutside, safeUrl } from './links';

afterEach(() => vi.restoreAllMocks());

it.each([
  ['https://example.com/a?b=c', 'https://example.com/a?b=c'],
  [' HTTP://example.com ', 'http://example.com/'],
  ['/h5/rules', `${location.origin}/h5/rules`],
  ['javascript:alert(1)//http://example.com', undefined],
  ['java\nscript:alert(1)//https://', undefined],
  ['data:text/html,https://example.com', undefined],
  ['https://', undefined],
  ['example.com', undefined],
  ['null', undefined],
  ['', undefined],
  [undefined, undefined],
])('reads %j as the web page %j', (address, page) => {
  expect(safeUrl(address)?.href).toBe(page);
});

it('opens web pages outside and refuses every scheme that could run something', () => {
  const open = vi.spyOn(globalThis, 'open').mockReturnValue(null);
  expect(openOutside('https://example.com/')).toBe(true);
  expect(openOutside('javascript:alert(1)//https://example.com')).toBe(false);
  expect(openOutside('file:///etc/passwd')).toBe(false);
  // The refused addresses never got as far as opening a window.
  expect(open).toHaveBeenCalledOnce();
});
