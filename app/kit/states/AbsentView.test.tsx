/*
 * Opens a page whose code never arrives, then one whose code fails, and checks that Back works in
 * both while Retry shows only after the failure.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { nav, page, Stack } from '#/nav';
import { AbsentView } from './AbsentView';

afterEach(cleanup);

it.each([
  ['is on its way', () => new Promise<never>(() => {}), 0],
  ['can’t be had', () => Promise.reject(new TypeError('offline')), 1],
])('a page whose code %s can be left', async (_, load, retries) => {
  // The stack outlives a case, so only the first one starts it.
  if (!nav.top) nav.start('first');
  render(<Stack absent={AbsentView} />);
  await act(async () => void page(load)());
  expect(screen.queryAllByText('Retry')).toHaveLength(retries);
  await act(async () => screen.getByRole('button', { name: 'Back' }).click());
  expect(nav.live).toHaveLength(1);
});
