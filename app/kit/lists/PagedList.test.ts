/*
 * Drives a `PagedList` of single letters through its states, with each load held open until the
 * test answers it. `setUp` records every request in order, and `answer` settles one by its index,
 * not by its page number. Thus a test can look at the list while a page is on its way, or let an
 * outdated one arrive.
 */
import { expect, test, vi } from 'vitest';
import { type LoadedPage, PagedList } from './PagedList';

/** A list whose pages arrive when the test says so. */
function setUp() {
  const asked: { page: number; arrive: (loaded?: LoadedPage<string>) => void }[] = [];
  const list = new PagedList<string>({
    load: page => new Promise(arrive => asked.push({ page, arrive })),
    id: item => item,
  });
  /** The page with these letters as its rows; without any, it failed. */
  const answer = async (at: number, items?: string, more = true) => {
    // Each letter becomes a row: 'abc' gives three. An empty string is a page that arrived without
    // rows, unlike undefined, which is a failure.
    asked[at].arrive(items === undefined ? undefined : { items: [...items], more });
    // A timeout runs after the pending promise callbacks, so the list has taken in the answer
    // before the next expectation.
    await new Promise(resolve => setTimeout(resolve));
  };
  const rows = () => list.items.join('');
  return { list, asked, answer, rows };
}

test('pages are appended until the last one, and a row that comes twice stands once', async () => {
  const { list, asked, answer, rows } = setUp();
  expect(list.state).toBe('loading');
  void list.loadMore();
  void list.loadMore();
  expect(asked.length).toBe(1);
  await answer(0, 'abc');
  expect(list.state).toBe('ready');
  void list.loadMore();
  expect(list.state).toBe('loadingMore');
  await answer(1, 'cd', false);
  expect([rows(), list.state]).toEqual(['abcd', 'end']);
  void list.loadMore();
  // Neither the call during a load nor the one after the end has asked for anything.
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
});

test('a page that failed is asked for again, and the rows stay', async () => {
  const { list, asked, answer, rows } = setUp();
  void list.loadMore();
  await answer(0);
  expect(list.state).toBe('failed');
  void list.loadMore();
  expect(list.state).toBe('loading');
  await answer(1, 'ab');
  void list.loadMore();
  await answer(2);
  expect([rows(), list.state]).toEqual(['ab', 'moreFailed']);
  void list.loadMore();
  await answer(3, 'cd');
  expect([rows(), list.state]).toEqual(['abcd', 'ready']);
  // A failure doesn't advance the list's page, so the retry asks for the same number.
  expect(asked.map(({ page }) => page)).toEqual([1, 1, 2, 2]);
});

test('only the newest load counts', async () => {
  const { list, answer, rows } = setUp();
  void list.loadMore();
  await answer(0, 'ab');
  void list.loadMore();
  // Page 2 is still on its way here; its 'cd' arrives later and is dropped, because the refresh
  // has started a newer load.
  const refreshed = list.refresh();
  await answer(1, 'cd');
  expect(rows()).toBe('ab');
  await answer(2, 'xy');
  expect([rows(), await refreshed]).toEqual(['xy', true]);
  void list.refresh();
  list.clear();
  await answer(3, 'late');
  expect([rows(), list.state]).toEqual(['', 'loading']);
});

test('a refresh swaps the rows only when the new ones are there', async () => {
  const { list, answer, rows } = setUp();
  void list.refresh();
  await answer(0, 'ab', false);
  const failed = list.refresh();
  await answer(1);
  expect([rows(), list.state, await failed]).toEqual(['ab', 'end', false]);
  void list.refresh();
  expect([rows(), list.state]).toEqual(['ab', 'end']);
  // Without rows the list ends, although this answer says that more may follow.
  await answer(2, '');
  expect(list.state).toBe('empty');
});

test('rows known from last time give way to the first page', async () => {
  const { list, asked, answer, rows } = setUp();
  list.change(() => ['old']);
  expect(list.state).toBe('ready');
  void list.loadMore();
  await answer(0, 'ab');
  expect([asked[0].page, rows()]).toEqual([1, 'ab']);
  // Page 1 has arrived by now, but with no rows left the list starts from page 1 again.
  list.change(() => []);
  void list.loadMore();
  await answer(1);
  expect([asked[1].page, list.state]).toEqual([1, 'failed']);
});

test('a load that throws counts as failed', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const list = new PagedList<string>({ load: () => Promise.reject(new Error('broken on purpose')) });
  expect([await list.refresh(), list.state]).toEqual([false, 'failed']);
  log.mockRestore();
});
