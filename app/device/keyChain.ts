// The secure store: short secrets, encrypted by a key that the browser keeps and never hands out.
import { SharedLogger } from './SharedLogger';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEY = '';
const CIPHER = 'AES-GCM';

const done = <T>(request: IDBRequest) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function open() {
  const fresh = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
  const opening = indexedDB.open('melvo-keychain', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('values');
  const database = await done<IDBDatabase>(opening);
  // Safari closes it now and then while the app is in the background: the next secret opens it anew.
  database.onclose = () => {
    opened = undefined;
  };
  const values = (mode: IDBTransactionMode) => database.transaction('values', mode).objectStore('values');
  // Looked up and written in one step: two windows agree on one key.
  const store = values('readwrite');
  const kept = await done<CryptoKey | undefined>(store.get(KEY));
  if (!kept) await done(store.put(fresh, KEY));
  return { key: kept ?? fresh, values };
}

let opened: ReturnType<typeof open> | undefined;
const chain = () => {
  opened ??= open().catch(error => {
    opened = undefined;
    throw error;
  });
  return opened;
};

/** Serves while the app runs where the browser keeps nothing. */
const memory = new Map<string, string>();

export const keyChain = {
  /** The secret kept under a name, or null. */
  async readValueForKey(name: string): Promise<string | null> {
    try {
      const { key, values } = await chain();
      const sealed = await done<Sealed | undefined>(values('readonly').get(name));
      if (!sealed) return null;
      const text = await crypto.subtle.decrypt({ name: CIPHER, iv: sealed.iv }, key, sealed.data);
      return new TextDecoder().decode(text) || null;
    } catch (error) {
      SharedLogger.debug(`keyChain: ${error}`);
      return memory.get(name) ?? null;
    }
  },

  /** An empty text removes the secret. */
  async writeKeyWithValue(name: string, text: string): Promise<void> {
    if (text) memory.set(name, text);
    else memory.delete(name);
    try {
      const { key, values } = await chain();
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: CIPHER, iv }, key, new TextEncoder().encode(text));
      const store = values('readwrite');
      await done<unknown>(text ? store.put({ iv, data } satisfies Sealed, name) : store.delete(name));
    } catch (error) {
      SharedLogger.debug(`keyChain: ${error}`);
    }
  },
};
