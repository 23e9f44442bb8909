/*
 * Checks the preference store from outside, with a second window played by a direct write to
 * localStorage plus a storage event. The store's copy in memory outlives a test. So the cleanup
 * goes through CSpUtil.remove, which empties memory and disk alike.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { CSpKeys } from './CSpKeys';
import { CSpUtil } from './CSpUtil';

/** Another window of the app wrote to the disk. */
const elsewhere = (key: string, text: string) => {
  localStorage.setItem(`melvo.${key}`, text);
  // Browsers send this event only to the other windows, so here it is sent by hand.
  dispatchEvent(new StorageEvent('storage', { key: `melvo.${key}` }));
};

afterEach(() => {
  vi.restoreAllMocks();
  CSpKeys.uid = '';
  for (const key of ['name', 'list', 'record', 'volume', 'hint_1', 'hint_2']) CSpUtil.remove(key);
});

it('goes on serving when the disk is full, also after another window wrote something else', () => {
  // Fails once: the name reaches memory alone, while the volume still gets to the disk.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementationOnce(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  CSpUtil.setString('name', 'Mira');
  elsewhere('volume', '3');
  expect(CSpUtil.getString('name')).toBe('Mira');
  expect(CSpUtil.getInt('volume')).toBe(3);
});

it('takes damaged content and values of another kind as absent', () => {
  elsewhere('record', '{"half');
  // This parses, but the 1 makes the whole list unfit.
  elsewhere('list', '["a", 1]');
  elsewhere('name', 'true');
  expect(CSpUtil.getObject('record')).toBeNull();
  expect(CSpUtil.getStringList('list')).toEqual([]);
  expect(CSpUtil.getString('name', 'nobody')).toBe('nobody');
});

it('keeps each text of a list once and removes only the first of equal ones', () => {
  CSpUtil.setStringToList('list', '');
  CSpUtil.setStringToList('list', 'a');
  CSpUtil.setStringToList('list', 'a');
  // Lands in a copy, so the stored list stays as it was.
  CSpUtil.getStringList('list').push('not stored');
  expect(CSpUtil.getStringList('list')).toEqual(['a']);
  CSpUtil.setStringList('list', ['a', 'b', 'a']);
  CSpUtil.removeStringFromList('list', 'a');
  expect(CSpUtil.getStringList('list')).toEqual(['b', 'a']);
});

it('keeps what is a user’s own apart from another’s', () => {
  CSpKeys.uid = '1';
  CSpUtil.setBool(CSpKeys.own('hint_'), true);
  CSpKeys.uid = '2';
  expect(CSpUtil.getBool(CSpKeys.own('hint_'))).toBe(false);
});

it('forgets everything of one user, and what still comes for them', () => {
  localStorage.clear();
  // An id counts at the start of a key or after a non-digit, and more digits may follow:
  // 9000011002 belongs to 900001, but 2900001 does not.
  for (const key of ['balance_900001', 'chatModel_9000011002', 'SessionId_900001_1002', 'balance_2900001', 'theme'])
    CSpUtil.setString(key, 'x');
  CSpUtil.removeAllOf('900001');
  CSpUtil.setString('chatDraft_9000011002', 'too late');
  expect(Object.keys({ ...localStorage }).sort()).toEqual(['melvo.balance_2900001', 'melvo.theme']);
});
