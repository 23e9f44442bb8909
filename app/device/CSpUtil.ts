// The preference store: small values by key, read at once, kept across starts.

import { CSpKeys } from './CSpKeys';

type Value = string | boolean | number | string[];

const PREFIX = 'melvo.';

/** What is kept. The copy in memory goes on serving when the disk is full or refuses. */
const values = new Map<string, Value>();

function read(name: string) {
  if (!name.startsWith(PREFIX)) return;
  const key = name.slice(PREFIX.length);
  try {
    const text = localStorage.getItem(name);
    if (text === null) values.delete(key);
    else values.set(key, JSON.parse(text));
  } catch {
    // A damaged entry counts as absent.
  }
}

try {
  Object.keys(localStorage).forEach(read);
} catch {
  // No storage at all: the values last as long as the app runs.
}
// Another window of the app changed something.
addEventListener('storage', event => event.key && read(event.key));

const get = <V extends Value>(key: string, fits: (value: unknown) => value is V, otherwise: V): V => {
  const value = values.get(key);
  return fits(value) ? value : otherwise;
};

/** Users whose account is gone: nothing that still runs for them is kept. */
const gone: string[] = [];
const isOf = (uid: string, key: string) => new RegExp(`(^|\\D)${uid}`).test(key);

const set = (key: string, value: Value) => {
  if (gone.some(uid => uid !== CSpKeys.uid && isOf(uid, key))) return;
  values.set(key, value);
  try {
    localStorage.setItem(PREFIX + key, JSON.stringify(value));
  } catch {
    // The disk is full; the copy in memory stays.
  }
};

const isString = (value: unknown): value is string => typeof value === 'string';
const isBool = (value: unknown): value is boolean => typeof value === 'boolean';
const isInt = (value: unknown): value is number => Number.isInteger(value);
const isList = (value: unknown): value is string[] => Array.isArray(value) && value.every(isString);

export const CSpUtil = {
  getString: (key: string, defValue = '') => get(key, isString, defValue),
  setString: (key: string, text?: string | null) => set(key, text ?? ''),
  getBool: (key: string, defValue = false) => get(key, isBool, defValue),
  setBool: (key: string, value: boolean) => set(key, value),
  getInt: (key: string, defValue = 0) => get(key, isInt, defValue),
  setInt: (key: string, value: number) => set(key, value),
  getStringList: (key: string) => [...get(key, isList, [])],
  setStringList: (key: string, list: string[]) => set(key, list),

  /** Adds a text to a list, once. */
  setStringToList(key: string, text: string) {
    const list = CSpUtil.getStringList(key);
    if (text && !list.includes(text)) set(key, [...list, text]);
  },
  removeStringFromList(key: string, text: string) {
    const list = CSpUtil.getStringList(key);
    const at = list.indexOf(text);
    if (!text || at < 0) return;
    list.splice(at, 1);
    set(key, list);
  },
  containsStringInList: (key: string, text: string) => text !== '' && CSpUtil.getStringList(key).includes(text),

  /** A record kept as JSON text; null when there is none or it can't be read. */
  getObject<T extends object>(key: string): T | null {
    try {
      const value = JSON.parse(CSpUtil.getString(key) || 'null');
      return typeof value === 'object' ? value : null;
    } catch {
      return null;
    }
  },
  setObject: (key: string, value: object) => set(key, JSON.stringify(value)),

  /** Runs whenever another window of the app has changed the value. */
  onChangeElsewhere(key: string, run: () => unknown) {
    addEventListener('storage', event => event.key === PREFIX + key && run());
  },

  remove(key: string) {
    values.delete(key);
    try {
      localStorage.removeItem(PREFIX + key);
    } catch {
      // Gone from memory at least.
    }
  },
  /** Everything that was kept for one user, for good. */
  removeAllOf(uid: string) {
    gone.push(uid);
    for (const key of [...values.keys()]) if (isOf(uid, key)) CSpUtil.remove(key);
  },
};
