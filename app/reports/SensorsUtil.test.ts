/*
 * Drives the real queue with a fake client: calls made before `init` wait, then reach `track` one
 * by one.
 */
import { expect, it, vi } from 'vitest';

/**
 * `vi.mock` moves above the imports, so the object its factory returns must be hoisted with it.
 */
const client = vi.hoisted(() => ({ use: vi.fn(), init: vi.fn(), track: vi.fn(), login: vi.fn(), logout: vi.fn() }));
vi.mock('sa-sdk-javascript', () => ({ default: client }));

it('keeps reports until the collector is there, then sends them in order', async () => {
  // Other tests in this process have reported things too.
  vi.resetModules();
  const { SensorManager, SensorsUtil } = await import('./SensorsUtil');
  SensorsUtil.updateLoginID('7');
  SensorsUtil.reportTabClick('create');
  SensorsUtil.reportEvent('Free', { a: 'two words', n: 1 });
  expect(client.track).not.toHaveBeenCalled();

  await SensorManager.init('http://collector/sa');
  expect(client.login).toHaveBeenCalledWith('7');
  // Sending waits for idle time between reports, so the calls are polled for.
  await vi.waitFor(() =>
    expect(client.track.mock.calls).toEqual([
      ['Bottom_Tab_click', { App_Name: 'Melvo', tab_name: '' }],
      ['TabClick', { App_Name: 'Melvo', tab_name: '创建' }],
      ['Free', { App_Name: 'Melvo', a: 'twowords', n: 1 }],
    ]),
  );
});
