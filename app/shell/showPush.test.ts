/*
 * Checks where a push leads by taking showPush up to the dialog and tapping the notice. The dialog
 * and the navigation are both replaced by spies, so nothing is drawn and no page opens.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { DialogUtils } from '#/kit';
import { nav } from '#/nav';
import { PushMessage } from '#wire';
import { showPush } from './showPush';

afterEach(() => {
  vi.restoreAllMocks();
  history.replaceState(null, '', '/');
});

// The last column is the path pushed, "no button" for a notice without onTap, or "nothing" when no
// notice was asked for.
it.each([
  ['a character', { type: 'role', source_id: '1003' }, '/chat/1003'],
  ['a web page', { type: 'innerUrl', source_id: 'https://example.com/' }, '/web?url=https%3A%2F%2Fexample.com%2F'],
  ['what has no page yet', { type: 'nowhere', source_id: '7' }, 'no button'],
  ['a post in a way that nobody knows', { type: 'post', source_id: '7', action_type: '9' }, 'no button'],
  ['the chat in view', { type: 'role', source_id: '1005' }, 'nothing'],
])('a push about %s', (_, data, place) => {
  // Every case starts in chat 1005, so only the role with that same id stays silent.
  history.replaceState(null, '', '/chat/1005');
  const show = vi.spyOn(DialogUtils, 'showDialogWithPosition').mockReturnValue();
  const push = vi.spyOn(nav, 'push').mockResolvedValue(undefined);
  showPush(PushMessage.read({ title: 'Hello', data })!);
  const notice = show.mock.calls[0]?.[0];
  notice?.onTap?.();
  expect(notice ? (push.mock.calls[0]?.[1]?.path ?? 'no button') : 'nothing').toBe(place);
});
