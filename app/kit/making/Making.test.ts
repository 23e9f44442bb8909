/*
 * Checks with fake timers that a key leads to the same making while its work is under way, that a
 * second run joins the first instead of asking again, and that progress is cleared on success,
 * refusal and rejection alike. The makings are kept in a module-wide map that outlives a test, so
 * each case uses keys of its own.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { making } from './Making';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('is found again while it is being made, and made once', async () => {
  let finish = (_: object) => {};
  const paint = vi.fn(
    () => new Promise<{ success: boolean; msg: string }>(resolve => (finish = resolve as typeof finish)),
  );
  const first = making('picture 1').run(paint);
  // Ten whole ticks of the one-second timer fit in 10,500 ms, so progress is 10; the spare half
  // second keeps the check off a tick's edge.
  vi.advanceTimersByTime(10_500);
  const again = making('picture 1');
  expect([again.progress, making('picture 2').progress]).toEqual([10, undefined]);
  void again.run(paint);
  // Another 200 ticks would lead past 100, but progress is held at 99 until the answer comes.
  vi.advanceTimersByTime(200_000);
  expect([again.progress, paint.mock.calls.length]).toEqual([99, 1]);

  const picture = { success: true, msg: '', data: 'lamp.webp' };
  finish(picture);
  expect(await first).toBe(picture);
  expect([again.progress, again.answer]).toEqual([undefined, picture]);
  expect(vi.getTimerCount()).toBe(0);
});

it.each([
  ['a refusal', async () => ({ success: false, msg: 'No more today' }), { success: false, msg: 'No more today' }],
  ['a failure', () => Promise.reject(new Error('broken')), undefined],
])('ends with %s, and can be asked for again', async (_, ask, answer) => {
  const picture = making(`picture ${_}`);
  await picture.run(ask).catch(() => {});
  expect([picture.progress, picture.answer]).toEqual([undefined, answer]);
  const good = { success: true, msg: '' };
  expect(await picture.run(async () => good)).toBe(good);
});
