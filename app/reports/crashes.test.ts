/*
 * Fires fake error events at the window and checks which of them reach `reportEvent`.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { reportCrashes } from './crashes';
import { SensorsUtil } from './SensorsUtil';

afterEach(() => vi.restoreAllMocks());

it('counts errors that nobody caught, but for those of pictures and files', () => {
  const report = vi.spyOn(SensorsUtil, 'reportEvent').mockReturnValue();
  reportCrashes();
  const fail = (reason: unknown) => dispatchEvent(Object.assign(new Event('unhandledrejection'), { reason }));
  // Left out, because its text contains `Failed to load`.
  fail(new Error('Failed to load /a.webp'));
  fail(new TypeError('x is undefined'));
  // This event carries no `error` object, so the reason comes from its message.
  dispatchEvent(new ErrorEvent('error', { message: 'Script error.' }));
  expect(report.mock.calls.map(([, properties]) => properties?.reason)).toEqual([
    'TypeError: x is undefined',
    'Script error.',
  ]);
});
