// Keeps a copy of the app on the phone, so that it opens without network.
// A new version's copy waits until no page of an older one is open: whatever a page still fetches stays there.

/** What this file uses of a service worker. TypeScript's own description of one doesn't go with that of a page. */
interface WorkerEvent extends Event {
  request: Request;
  waitUntil(work: Promise<unknown>): void;
  respondWith(answer: Promise<Response>): void;
}
declare const self: {
  __WB_MANIFEST: { url: string; revision: string | null }[];
  clients: { claim(): Promise<void> };
  addEventListener(type: 'install' | 'activate' | 'fetch', hear: (event: WorkerEvent) => void): void;
};

/** Names of files carry their content's hash; those that don't have a revision beside them. */
const files = self.__WB_MANIFEST;
/** The first page names all others, so its revision is the app's. */
const version = `app ${files.find(({ url }) => url === 'index.html')?.revision}`;
const PATIENCE_MS = 100;
/** Answered by the service alone. */
const notOurs = /^\/(api|media|cos|sa|account)\b/;

/** Mostly out of the browser's own store: the app has fetched these files by now. */
async function keep() {
  const copies = await caches.open(version);
  for (const { url, revision } of files) await copies.add(new Request(url, { cache: revision ? 'reload' : 'default' }));
}

async function takeOver() {
  for (const name of await caches.keys()) if (name.startsWith('app ') && name !== version) await caches.delete(name);
  await self.clients.claim();
}

/** A start asks the service first and so gets the newest version; the copy serves when no good answer comes soon. */
async function start(request: Request) {
  const answer = fetch(request);
  const late = new Promise<undefined>(resolve => setTimeout(resolve, PATIENCE_MS));
  const soon = await Promise.race([answer.catch(() => undefined), late]);
  return soon?.ok ? soon : ((await caches.match('/index.html', { cacheName: version })) ?? answer);
}

/** Files named after their content never change: what was opened once also opens without network. */
async function find(request: Request) {
  const copy = await caches.match(request);
  if (copy) return copy;
  const answer = await fetch(request);
  if (answer.ok && request.url.includes('/assets/')) void (await caches.open(version)).put(request, answer.clone());
  return answer;
}

self.addEventListener('install', event => event.waitUntil(keep()));
self.addEventListener('activate', event => event.waitUntil(takeOver()));
self.addEventListener('fetch', event => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== 'GET' || origin !== location.origin || notOurs.test(pathname)) return;
  if (request.mode === 'navigate') event.respondWith(start(request));
  else event.respondWith(find(request));
});

export {};
