/*
 * Checks which actions messageActions offers for messages in different states, with a plain
 * Character as the partner.
 */
import { expect, it } from 'vitest';
import { ChatItemModel } from '../ChatItemModel';
import { Character } from '../character/Character';
import { messageActions } from './messageActions';

/**
 * Each case but the awaited one spreads this finished reply and overrides only what it is about.
 */
const reply = { messageId: 7, content: 'Hello', isFinished: true };

// The expected words are the actions joined by spaces, so their order is tested too; an empty
// string means that none are offered.
it.each([
  ['a reply', reply, 'copy rewind delete report'],
  ['the newest reply', { ...reply, isNewestText: true }, 'regenerate copy rewind delete report'],
  ['a line of several', { ...reply, isMultiText: true, isNewestText: true }, 'copy report'],
  ['a reply without an id', { ...reply, messageId: 0, isNewestText: true }, 'copy delete'],
  ['a reply still being written', { ...reply, isFinished: false, isNewestText: true }, 'copy'],
  ['a reply still awaited', { isLoading: true }, ''],
  ['one’s own message', { ...reply, messageType: 'myText' }, 'copy rewind delete'],
  ['one that didn’t arrive', { ...reply, messageType: 'myText', messageId: 0, isFail: true }, 'send copy delete'],
  ['a video', { ...reply, messageType: 'video', content: '' }, 'rewind delete report'],
] as const)('offers for %s', (_, given, actions) => {
  expect(messageActions(new ChatItemModel(given), new Character({ id: '1' })).join(' ')).toBe(actions);
});
