// Media that must be at hand without waiting, such as the picture shown while the app starts.

const NAME = 'MyCacheManagerKey';
const MOST = 20;
const FRESH_MS = 30 * 24 * 3600 * 1000;
const KEPT_AT = 'x-kept-at';

/** The address under which a file can be shown, one for each file and run. */
const shown = new Map<string, string>();
const arriving = new Map<string, Promise<string | undefined>>();

function show(url: string, file: Blob) {
  const address = URL.createObjectURL(file);
  shown.set(url, address);
  return address;
}

/** Undefined where the browser keeps no files. */
const open = () => globalThis.caches?.open(NAME).catch(() => undefined);

async function keep(url: string, file: Blob) {
  const cache = await open();
  if (!cache) return;
  const put = () => cache.put(url, new Response(file, { headers: { [KEPT_AT]: String(Date.now()) } }));
  const drop = (files: readonly Request[]) => Promise.all(files.map(old => cache.delete(old)));
  try {
    await put();
    await drop((await cache.keys()).slice(0, -MOST));
  } catch {
    // The disk is full: the newest file is worth more than the older ones.
    await drop(await cache.keys());
    await put().catch(() => {});
  }
}

async function fetchFile(url: string) {
  try {
    const answer = await fetch(url);
    if (!answer.ok) return;
    const file = await answer.blob();
    await keep(url, file);
    return show(url, file);
  } catch {
    return;
  }
}

const kept = async (url: string) => (await open())?.match(url);

export const MyCacheManager = {
  /**
   * The address of the kept copy, for an `img` or `video`; fetched first when there is none or it is a month old.
   * Undefined when it could not be had.
   */
  async getSingleFile(url: string): Promise<string | undefined> {
    if (!url) return;
    const copy = await kept(url);
    const fresh = copy ? Date.now() - Number(copy.headers.get(KEPT_AT)) < FRESH_MS : shown.has(url);
    if (fresh) return MyCacheManager.getFileFromCache(url);
    if (!arriving.has(url))
      arriving.set(
        url,
        fetchFile(url).finally(() => arriving.delete(url)),
      );
    return (await arriving.get(url)) ?? MyCacheManager.getFileFromCache(url);
  },

  /** The same without fetching anything. */
  async getFileFromCache(url: string): Promise<string | undefined> {
    if (!url || shown.has(url)) return shown.get(url);
    const copy = await kept(url);
    return copy && show(url, await copy.blob());
  },
};
