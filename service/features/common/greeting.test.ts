/*
 * Moves a mocked clock on day by day and checks that the banner at the start changes and leads to
 * a character the user can open.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { serviceForTests, signedIn } from '../../phone';
import { Database } from '../../store/Database';

afterAll(() => void vi.useRealTimers());

test('whoever has looked around is greeted by somebody they may meet, each day by another', async () => {
  const service = serviceForTests();
  const phone = await signedIn(service);
  const greeting = async () => (await phone.ask('getConfigInit', {})).data.screenBanner;
  expect(await greeting()).toBeUndefined();
  // With a created_at of 0 the account no longer counts as new; just before, the same account got
  // no banner.
  new Database(service.folder).run('UPDATE accounts SET created_at = 0 WHERE uid > 100000');
  await phone.ask('changeProfile', { age: '14-17' });

  const shown = new Set<string>();
  for (let day = 0; day < 12; day++) {
    vi.setSystemTime(Date.now() + 24 * 3_600_000);
    const { url, link } = (await greeting())!;
    expect(url).toContain(`/${link}/full-`);
    expect((await phone.ask('getRoleInfo', { roleId: link })).code).toBe(0);
    shown.add(link);
  }
  // The same character may come up on several days, so the 12 days need to show just five
  // different ones.
  expect(shown.size).toBeGreaterThan(4);
});
