/*
 * Checks how single values, records and whole parameter lists are read and written. Reading is
 * tested through `record`, because fields answer undefined for what they can't read and the record
 * then puts in the blank. Writing is tested by comparing the exact keys, values and, for
 * parameters, their order. The last test sends an address through the cipher and back.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { enciphered } from './enciphered';
import { byDefault, fixed, orNull, whenGiven, whenPresent, writeParams } from './endpoint';
import { bit, byMessageType, flag, int, list, maybe, named, or, record, skipped, text, words } from './fields';

// `skipped` is one object shared by the module, so a spy left on `tell` would carry over into the
// following tests.
afterEach(() => vi.restoreAllMocks());

// Each row is a field, what arrives, and what must be read. Note `or(int, 50)`: null gives 50, but
// 0 counts as present and stays 0. Objects with a `toString` that is no function are there because
// `String()` would throw on them; they have to be turned away before that.
test.each([
  [text, undefined, ''],
  [text, null, ''],
  [text, 'null', ''],
  [text, 12, '12'],
  [text, { a: 1 }, ''],
  [words, 'null', 'null'],
  [or(text, 'generate'), '', 'generate'],
  [int, '12', 12],
  [int, 12.7, 12],
  [int, ' ', 0],
  [int, 'twelve', 0],
  [int, { toString: 1 }, 0],
  [flag, { toString: 1 }, false],
  [or(int, 50), null, 50],
  [or(int, 50), 0, 0],
  [flag, '0', false],
  [flag, 1, true],
  [or(flag, true), undefined, true],
  [or(flag, true), false, false],
  [maybe(int), '', undefined],
  [maybe(record({ url: text })), {}, undefined],
  [list(text), 'a', []],
])('case %#: what arrives is read as it was meant', (field, value, read) => {
  // `toEqual` treats an undefined property like a missing one, so the `maybe` rows would also pass
  // if the key were left out.
  expect(record({ it: field }).read({ it: value })).toEqual({ it: read });
});

test('an unreadable element is left out and told, the others stay', () => {
  const tell = vi.spyOn(skipped, 'tell').mockReturnValue();
  // 'broken' is no object, so the record can't read it and it is dropped instead of becoming a
  // blank record; the '3' becomes 3.
  expect(list(record({ id: int })).read([{ id: 1 }, 'broken', { id: '3' }])).toEqual([{ id: 1 }, { id: 3 }]);
  expect(tell).toHaveBeenCalledOnce();
});

test('a field is found under its own key or the first of its keys that holds something', () => {
  const role = record({ roleId: text, definition: named(['definition', 'role_definition'], text) });
  // `definition` is there but "null" doesn't count as holding anything, so the search moves on to
  // `role_definition`.
  expect(role.read({ role_id: 7, definition: 'null', role_definition: 'kind' })).toEqual({
    roleId: '7',
    definition: 'kind',
  });
  // Whichever key a value was read from, writing uses the first.
  expect(role.write({ roleId: '7', definition: 'kind' })).toEqual({ role_id: '7', definition: 'kind' });
});

test('"message_type" picks the record, both ways', () => {
  const line = byMessageType({ text: record({ message: words }), balance: record({ balance: int }) });
  expect(line.read({ message_type: 'balance', balance: '5' })).toEqual({ messageType: 'balance', balance: 5 });
  // Undefined lets a surrounding list skip a kind it doesn't know and keep the rest.
  expect(line.read({ message_type: 'unheard of' })).toBeUndefined();
  expect(line.write({ messageType: 'text', message: 'Hi' })).toEqual({ message_type: 'text', message: 'Hi' });
});

test('parameters travel in their order, each by its own rule', () => {
  const params = {
    message: text,
    alias: whenPresent(text),
    lastMsgId: whenGiven(int),
    page: byDefault(int, 1),
    commentId: orNull(text),
    isSave: bit,
    pageSize: fixed(int, 20),
  };
  // Compared as JSON text because `toEqual` ignores the order of keys.
  const sent = (args: object) => JSON.stringify(writeParams(params, args));
  // A `lastMsgId` of 0 is given and therefore sent, whereas the alias "null" isn't present and
  // disappears. The missing page becomes 1, the missing comment null.
  expect(sent({ message: '', alias: 'null', lastMsgId: 0, isSave: true })).toBe(
    '{"message":"","last_msg_id":0,"page":1,"comment_id":null,"is_save":1,"page_size":20}',
  );
  // Null is passed on for a plain `text` but drops a `whenGiven` field; a page that is passed
  // replaces the default.
  expect(sent({ message: null, alias: 'Ada', lastMsgId: null, page: 3, commentId: '9', isSave: false })).toBe(
    '{"message":null,"alias":"Ada","page":3,"comment_id":"9","is_save":0,"page_size":20}',
  );
});

test('sends the address of a film enciphered, and takes one that can’t be read for absent', () => {
  const address = 'https://example.com/films/1.mp4?pass=é';
  const sent = enciphered.write(address) as string;
  expect(sent).not.toContain('films');
  // Cutting off the first four characters must make the text unreadable, not yield a damaged
  // address. `read` is handed over bare, so it has to work without `this`.
  expect([sent, sent.slice(4), 'no cipher!', '', 'null'].map(enciphered.read)).toEqual([
    address,
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});
