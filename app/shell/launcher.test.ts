/*
 * Takes the launcher through one day and into the next. A faked configuration answer brings the
 * banner, and the steps after it build on what CSpUtil then holds, so their order matters.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { CSpUtil } from '#/device';
import { nav } from '#/nav';
import { connectTo } from '#/net/connect';
import { appConfig } from '#/session';
import { launcher } from './launcher';

// Both keys outlive a test, and a stored day would make the banner count as shown in the next one.
afterEach(() => {
  for (const key of ['splashLauncher', 'splashLauncherShowTime']) CSpUtil.remove(key);
  vi.unstubAllGlobals();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('greets once a day with what the last configuration brought, and opens its link', async () => {
  const banner = { type: 0, url: '/media/today.webp', link_type: 3, link: '1035' };
  connectTo({ fetch: () => Response.json({ code: 0, data: { screen_banner: banner } }) });
  await appConfig.appConfigRequest();
  expect(launcher.isDue).toBe(true);
  launcher.markShown();
  expect(launcher.isDue).toBe(false);
  // Only Date is faked, so that real timers and promises go on working.
  vi.useFakeTimers({ now: Date.now() + 24 * 3_600_000, toFake: ['Date'] });
  expect(launcher.isDue).toBe(true);

  const push = vi.spyOn(nav, 'push').mockResolvedValue(undefined);
  launcher.open(launcher.record);
  expect(push.mock.calls[0][1]).toEqual({ path: '/chat/1035' });
});
