/*
 * Plays a visit with one broken picture and checks the three reports in order.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { SensorsUtil } from './SensorsUtil';
import { reportUse } from './use';

afterEach(() => vi.restoreAllMocks());

it('counts that the app is opened and left, and pictures that can’t be had, without the words they were asked for in', () => {
  const report = vi.spyOn(SensorsUtil, 'reportEvent').mockReturnValue();
  // The page must count as visible, or `reportUse` would not report `$AppStart` at once.
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(false);
  reportUse();
  const picture = document.body.appendChild(new Image());
  // The encoded brackets mark the words: all from `%5B` to `%5D` goes, and so does the query.
  picture.src = `http://melvo/media/moment/${encodeURIComponent('["I’m Bo"]')}.avif?words=I+love+you`;
  picture.dispatchEvent(new Event('error'));
  hidden.mockReturnValue(true);
  document.dispatchEvent(new Event('visibilitychange'));
  expect(report.mock.calls).toEqual([
    ['$AppStart'],
    ['load_image_error', { url: 'http://melvo/media/moment/.avif', err: 'Failed to load', uid: 'unknown' }],
    ['$AppEnd', { event_duration: 0 }],
  ]);
});
