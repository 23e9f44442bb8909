/*
 * Follows the watcher of the connection through trouble, silence and recovery, with a fake clock
 * and a fake fetch.
 */
import { afterEach, expect, it, vi } from 'vitest';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('looks into a failed request, tells of changes only, and finds back by itself', async () => {
  // A fresh module starts with the shortest pause and no probe under way.
  vi.resetModules();
  const { checkConnectivity, connectivity } = await import('./connectivity');
  vi.useFakeTimers();
  const ask = vi.fn(async () => new Response());
  vi.stubGlobal('fetch', ask);
  const heard = vi.fn();
  const stop = checkConnectivity(heard);

  connectivity.report(false); // that one request had trouble of its own
  // Joins the probe that the report began, hence a single request.
  await connectivity.probe();
  expect(ask).toHaveBeenCalledOnce();
  expect(heard).not.toHaveBeenCalled();

  ask.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  expect(await connectivity.probe()).toBe(false);
  await vi.advanceTimersByTimeAsync(5000);
  expect(heard.mock.calls.map(([online]) => online)).toEqual([false, true]);

  // The longer the service is silent, the less often it is asked.
  ask.mockClear();
  ask.mockRejectedValue(new TypeError('Failed to fetch'));
  await connectivity.probe();
  // The pauses grow from 5 to 10, 20 and then 30 seconds, so requests fall at 0, 5, 15, 35, 65 and
  // 95 seconds: six in two minutes.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(ask.mock.calls.length).toBeLessThan(8);
  ask.mockResolvedValue(new Response());
  await connectivity.probe();
  heard.mockClear();

  stop();
  dispatchEvent(new Event('offline'));
  expect(connectivity.online).toBe(false);
  expect(heard).not.toHaveBeenCalled();
});
