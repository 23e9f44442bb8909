/*
 * Drives NovelPlace against a mocked call whose answer code is switched from unreachable to ok,
 * and reads the stored place back through a second instance.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { codes } from '#wire';
import { Networking } from './calls';
import { NovelPlace } from './NovelPlace';

afterEach(() => {
  vi.restoreAllMocks();
  localStorage.clear();
});

it('keeps the last place on the phone until the service has heard of it', async () => {
  const told: number[] = [];
  let code: number = codes.unreachable;
  vi.spyOn(Networking, 'postNovelPlace').mockImplementation(async ({ paragraph }) => {
    await Promise.resolve();
    if (code !== codes.unreachable) told.push(paragraph);
    return { code, success: code === codes.ok, msg: '', data: undefined, isCache: false } as never;
  });
  const place = new NovelPlace('3001');
  for (const paragraph of [1, 2, 3]) place.keep({ page: 1, paragraph, isEnd: false });
  // A timer runs after the pending microtasks, so the unreachable attempt has ended before the
  // next keep.
  await new Promise(resolve => setTimeout(resolve));
  expect(new NovelPlace('3001').unsent?.paragraph).toBe(3);

  code = codes.ok;
  place.keep({ page: 1, paragraph: 4, isEnd: false });
  place.keep({ page: 1, paragraph: 5, isEnd: false });
  await vi.waitFor(() => expect(place.unsent).toBeNull());
  // 5 was kept while 4 was on its way; the loop found the stored place changed and sent again.
  expect(told).toEqual([4, 5]);
});
