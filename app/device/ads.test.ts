/*
 * Feeds loadFilm a row of prepared answers, one for each request in order, and expects it to use
 * up exactly those.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { loadFilm } from './ads';

afterEach(() => vi.unstubAllGlobals());

const film = { page: '/media/film.html', story: '2001', title: 'One', hook: 'Two' };
const gone = () => new Response('', { status: 503 });

// A try takes up to two requests, the record and then its page. "tries again" fails at the first,
// then at the second, then gets both: 1 + 2 + 2 = 5 requests in three tries.
it.each([
  ['plays what the network has', [() => Response.json(film), () => new Response('film')], film],
  ['has nothing', [() => new Response(null, { status: 204 })], undefined],
  ['tries again', [gone, () => Response.json(film), gone, () => Response.json(film), () => new Response('film')], film],
  ['gives up', [gone, gone, gone], undefined],
])('%s', async (_, answers, expected) => {
  const fetch = vi.fn();
  for (const answer of answers) fetch.mockImplementationOnce(async () => answer());
  vi.stubGlobal('fetch', fetch);
  expect(await loadFilm({ after: '', underAge: false })).toEqual(expected);
  expect(fetch).toHaveBeenCalledTimes(answers.length);
});
