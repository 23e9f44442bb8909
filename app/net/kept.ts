// Answers kept on the device. They can be large, so they stay out of the preference store.

/** Older answers make room for newer ones. */
const MOST = 200;

const shelf = () => caches.open('melvo-answers');
const label = (key: string) => `/kept?${encodeURIComponent(key)}`;

export const kept = {
  /** Everything that one user was answered. */
  async removeAllOf(uid: string) {
    const cache = await shelf();
    const own = (address: string) => new URL(address).search.startsWith(`?${uid}_`);
    await Promise.all((await cache.keys()).filter(({ url }) => own(url)).map(old => cache.delete(old)));
  },
  /** What was kept under a key, unless it is older than `longest` milliseconds. */
  async get(key: string, longest = Number.POSITIVE_INFINITY): Promise<unknown> {
    try {
      const found = await (await shelf()).match(label(key));
      const age = Date.now() - Number(found?.headers.get('x-kept-at'));
      return age < longest ? await found?.json() : undefined;
    } catch {
      // No store in this browser, or a damaged entry: as if there were none.
    }
  },
  async put(key: string, data: unknown) {
    try {
      const cache = await shelf();
      const headers = { 'x-kept-at': String(Date.now()) };
      await cache.put(label(key), new Response(JSON.stringify(data), { headers }));
      for (const old of (await cache.keys()).slice(0, -MOST)) await cache.delete(old);
    } catch {
      // The device is full: the next time asks the server.
    }
  },
};
