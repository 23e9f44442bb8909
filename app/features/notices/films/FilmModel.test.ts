/*
 * Runs FilmModel on fake timers against a stub that gives each request the same answer and notes
 * its path. Claims are then counted by the paths that end in /taskFinish.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { connectTo } from '#/net/connect';
import { FilmModel } from './FilmModel';

const film = { page: '/film.html', story: '2001', title: 'One', hook: 'Two' };
const asked: string[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  asked.length = 0;
  connectTo({
    fetch(request) {
      asked.push(new URL(request.url).pathname);
      return Response.json({ code: 0, data: { count: 20, balance: 520, reward_ad_dialog_config: [] } });
    },
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const claims = () => asked.filter(path => path.endsWith('/taskFinish')).length;

it('claims its coins once, after all of it was in sight', async () => {
  const model = new FilmModel(film, () => {});
  await model.begin();
  await vi.advanceTimersByTimeAsync(10_000);
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  await vi.advanceTimersByTimeAsync(60_000);
  // Ten of 15 seconds passed in sight. The hidden minute counts for nothing, so 5 are left.
  expect([model.left, claims()]).toEqual([5, 0]);
  hidden.mockReturnValue(false);
  // Far longer than the 5 seconds left, so a second claim would show up too.
  await vi.advanceTimersByTimeAsync(60_000);
  expect([model.coins, claims()]).toEqual([20, 1]);
});

it('claims nothing for a film that was left', async () => {
  const model = new FilmModel(film, () => {});
  await model.begin();
  // One second short of the 15, so that closing is what prevents the claim.
  await vi.advanceTimersByTimeAsync(14_000);
  model.close();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(claims()).toBe(0);
});
