/*
 * Checks the file cache against an in-memory disk and a counted fetch. Importing the module anew
 * stands for a restart: the addresses it holds in memory are gone, while the files in the fake
 * disk's map remain until another disk is made.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

/** What the browser keeps, oldest first; `room` files fit on the disk. */
function disk(room = Infinity) {
  const files = new Map<string, Response>();
  const cache = {
    // A response body can be read only once, so the kept one is never handed out itself.
    match: async (url: string) => files.get(url)?.clone(),
    keys: async () => [...files.keys()],
    delete: async (url: string) => files.delete(url),
    put: async (url: string, file: Response) => {
      if (files.size >= room) throw new DOMException('full', 'QuotaExceededError');
      // A map leaves a key that is set again in its old place; deleting it first makes a renewed
      // file the newest.
      files.delete(url);
      files.set(url, file);
    },
  };
  vi.stubGlobal('caches', { open: async () => cache });
  return files;
}

async function start() {
  vi.resetModules();
  return (await import('./MyCacheManager')).MyCacheManager;
}

const asked = vi.fn(async (url: string) => new Response(url, { status: url.includes('missing') ? 404 : 200 }));
beforeEach(() => {
  asked.mockClear();
  vi.stubGlobal('fetch', asked);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('fetches a file once, keeps it over a restart and renews it after a month', async () => {
  disk();
  const cache = await start();
  expect(await cache.getFileFromCache('/a.webp')).toBeUndefined();
  // The second call finds the first one's fetch still under way and waits for it, so both get one
  // address.
  const [one, other] = await Promise.all([cache.getSingleFile('/a.webp'), cache.getSingleFile('/a.webp')]);
  expect(one).toMatch(/^blob:/);
  expect(other).toBe(one);

  expect(await (await start()).getSingleFile('/a.webp')).toMatch(/^blob:/);
  expect(asked).toHaveBeenCalledOnce();

  // 31 days is past the limit of 30. Only the date is faked; real timers go on running.
  vi.useFakeTimers({ now: Date.now() + 31 * 24 * 3600 * 1000, toFake: ['Date'] });
  await (await start()).getSingleFile('/a.webp');
  expect(asked).toHaveBeenCalledTimes(2);
});

it('keeps the newest 20 files, and on a full disk at least the newest', async () => {
  const files = disk();
  const cache = await start();
  for (let i = 0; i < 22; i++) await cache.getSingleFile(`/${i}.webp`);
  // Of files 0 to 21 the last 20 stay, so 0 and 1 are gone.
  expect([...files.keys()].slice(0, 1)).toEqual(['/2.webp']);
  expect(files.size).toBe(20);

  const small = disk(2);
  const another = await start();
  for (const name of ['a', 'b', 'c']) await another.getSingleFile(name);
  // The third file finds no room: a and b are dropped, then c is put again.
  expect([...small.keys()]).toEqual(['c']);
});

it('answers nothing for a file that can’t be had, and serves without any disk', async () => {
  vi.stubGlobal('caches', undefined);
  const cache = await start();
  expect(await cache.getSingleFile('')).toBeUndefined();
  expect(await cache.getSingleFile('/missing.webp')).toBeUndefined();
  const address = await cache.getSingleFile('/a.webp');
  expect(await cache.getFileFromCache('/a.webp')).toBe(address);
});
