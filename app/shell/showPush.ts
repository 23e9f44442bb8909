import { leadsTo, openLink } from '#/features/links';
import { DialogUtils } from '#/kit';
import { SensorsUtil } from '#/reports';
import type { PushMessage } from '#wire';

/** What a push about a post opens, by its `actionType`: the post, or the story that it tells of. */
const ofPost: Record<string, string> = { '': 'post', 0: 'post', 1: 'story' };

/** A message for somebody who is elsewhere in the app. In the chat that it belongs to, it shows by itself. */
export function showPush({ title, body, image, data }: PushMessage) {
  const { type, sourceId, actionType, userCategory } = data;
  const name = type === 'post' ? (ofPost[actionType] ?? '') : type;
  const kind = name === 'role' ? 'character' : name;
  if (!title || (kind === 'character' && location.pathname === `/chat/${sourceId}`)) return;
  const open = () => {
    if (kind === 'character' || kind === 'story') SensorsUtil.reportPushClick(title, kind, userCategory);
    void openLink(kind, sourceId);
  };
  DialogUtils.showDialogWithPosition({
    position: 'top',
    title,
    subtitle: body,
    image,
    onTap: leadsTo(kind, sourceId) ? open : undefined,
  });
}
