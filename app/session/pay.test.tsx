/*
 * Runs `pay` with 60 coins, real dialogs and a network that refuses everything, so the outcome
 * hangs on the price, the question and what `run` answers. Where a question is asked, the promise
 * of `pay` stays open until a button is tapped, which is why the tests keep it and await it later.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { nav, Stack } from '#/nav';
import type { BaseAnalysisModel } from '#/net';
import { codes } from '#wire';
import { pay, updateBalance, userBalance } from '.';

const answer = (code: number, msg = ''): BaseAnalysisModel<string> => ({
  code,
  msg,
  data: 'a bubble',
  success: code === codes.ok,
  fromCache: false,
});
const bought = answer(codes.ok);
/** On the dialog that lies on top: others may be on their way out. */
const tap = (name: string) =>
  vi.waitFor(() => {
    const button = screen.getAllByRole('button', { name }).find(found => !found.closest('[inert]'));
    fireEvent.click(button!);
  });

beforeEach(() => {
  // The balance stays what it is: no server answers.
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
  updateBalance({ balance: 60 });
  nav.start(<i />);
  render(<Stack absent={() => null} />);
});
afterEach(() => {
  nav.closeAll();
  cleanup();
  vi.unstubAllGlobals();
});

it('asks where it is told to, and lets one payment run at a time', async () => {
  const run = vi.fn(async () => bought);
  const first = pay(30, { message: 'Spend 30?', tick: { text: 'Don’t ask again', ticked: true } }, run);
  // The first call set `paying` before it waited for anything, so this one ends with a toast and
  // never reaches `run`.
  expect(await pay(10, undefined, run)).toBeUndefined();
  expect(run).not.toHaveBeenCalled();
  await tap('Confirm');
  expect(await first).toBe(bought);
  expect(run.mock.calls).toEqual([[true]]);

  const second = pay(30, 'Spend 30?', run);
  await tap('Cancel');
  expect(await second).toBeUndefined();
  // This also proves that the cancelled payment has let go of `paying`; without a question `run`
  // is called at once.
  expect(await pay(30, undefined, run)).toBe(bought);
  expect(run).toHaveBeenCalledTimes(2);
});

it('says what is missing, whether the phone knows or the server', async () => {
  const run = vi.fn(async () => answer(codes.coins, 'Nothing left'));
  expect(await pay(100, 'Spend 100?', run)).toBeUndefined();
  expect(run).not.toHaveBeenCalled();
  await screen.findByText(`This costs 100 coins. You have ${userBalance.balance}.`);
  await tap('Got It');

  // 50 is within the 60 coins, so `run` is called and its refusal opens the dialog, which shows
  // the server's words because 50 > 60 is false.
  expect(await pay(50, undefined, run)).toBeUndefined();
  await screen.findByText('Nothing left');
});
