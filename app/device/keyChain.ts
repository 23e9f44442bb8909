// The secure store: short secrets, encrypted by a key that the browser keeps and never hands out.
import { done, RecordStore } from './RecordStore';
import { SharedLogger } from './SharedLogger';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEY = '';
const CIPHER = 'AES-GCM';
const store = new RecordStore('melvo-keychain', 1, 'values');

async function open() {
  const fresh = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
  // Looked up and written in one step: two windows agree on one key.
  const values = await store.records('readwrite');
  const kept = await done<CryptoKey | undefined>(values.get(KEY));
  if (!kept) await done(values.put(fresh, KEY));
  return kept ?? fresh;
}

let opened: Promise<CryptoKey> | undefined;
const ownKey = () => {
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
      const key = await ownKey();
      const sealed = await done<Sealed | undefined>((await store.records('readonly')).get(name));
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
      const key = await ownKey();
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: CIPHER, iv }, key, new TextEncoder().encode(text));
      const values = await store.records('readwrite');
      await done<unknown>(text ? values.put({ iv, data } satisfies Sealed, name) : values.delete(name));
    } catch (error) {
      SharedLogger.debug(`keyChain: ${error}`);
    }
  },
};
