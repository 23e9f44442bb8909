import { afterEach, expect, it, vi } from 'vitest';

/** Just enough of the browser's database. */
function database() {
  const kept = new Map<string, unknown>();
  const request = (result: unknown) => {
    const answer = { result, onupgradeneeded: () => {}, onsuccess: () => {} };
    // Answers come a microtask later, when the caller has had time to set its handlers. The
    // upgrade runs on each opening, harmlessly, as the same store is handed out again.
    queueMicrotask(() => {
      answer.onupgradeneeded();
      answer.onsuccess();
    });
    return answer;
  };
  const store = {
    get: (key: string) => request(kept.get(key)),
    put: (value: unknown, key: string) => request(kept.set(key, value) && key),
    delete: (key: string) => request(kept.delete(key)),
  };
  const opened = { createObjectStore: () => store, transaction: () => ({ objectStore: () => store }) };
  vi.stubGlobal('indexedDB', { open: () => request(opened) });
  return kept;
}

/** The app after a new start. */
async function start() {
  vi.resetModules();
  return { ...(await import('./keyChain')), ...(await import('./deviceInfo')) };
}

afterEach(() => vi.unstubAllGlobals());

it('keeps a secret over a restart, and never in the clear', async () => {
  const kept = database();
  await (await start()).keyChain.writeKeyWithValue('APIKEY', 'open sesame');

  const [key, sealed] = [kept.get('') as CryptoKey, kept.get('APIKEY') as { data: ArrayBuffer }];
  expect(key.extractable).toBe(false);
  expect(new TextDecoder().decode(sealed.data)).not.toContain('sesame');

  const { keyChain } = await start();
  expect(await keyChain.readValueForKey('APIKEY')).toBe('open sesame');
  await keyChain.writeKeyWithValue('APIKEY', '');
  expect(await keyChain.readValueForKey('APIKEY')).toBeNull();
});

it('takes a damaged secret as absent', async () => {
  const kept = database();
  await (await start()).keyChain.writeKeyWithValue('APIKEY', 'open sesame');
  // These bytes fail the integrity check of AES-GCM, so decrypting throws. Only a new start then
  // gives null: the old one would still answer from memory.
  kept.set('APIKEY', { iv: new Uint8Array(12), data: new ArrayBuffer(40) });
  expect(await (await start()).keyChain.readValueForKey('APIKEY')).toBeNull();
});

it('serves as long as the app runs where the browser has no database', async () => {
  vi.stubGlobal('indexedDB', undefined);
  const { keyChain } = await start();
  await keyChain.writeKeyWithValue('APIKEY', 'open sesame');
  expect(await keyChain.readValueForKey('APIKEY')).toBe('open sesame');
});

it('names an installation once and for all', async () => {
  database();
  const first = await start();
  // Both calls share one promise; otherwise each could find nothing kept and make an id of its
  // own.
  const [id, same] = await Promise.all([first.installationId(), first.installationId()]);
  expect(same).toBe(id);
  expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-1[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  // The id is handed out before it is written, so a restart has to wait until the store has it.
  await vi.waitFor(async () => expect(await first.keyChain.readValueForKey('QORO_APP_UUID')).toBe(id));
  expect(await (await start()).installationId()).toBe(id);
});
