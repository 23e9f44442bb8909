import { openLink } from '#/features/links';
import { DialogUtils } from '#/kit';
import { SensorsUtil } from '#/reports';
import type { PushMessage } from '#wire';

/** A message for somebody who is elsewhere in the app. In the chat that it belongs to, it shows by itself. */
export function showPush({ title, body, image, data: { type, sourceId, userCategory } }: PushMessage) {
  const kind = type === 'role' ? 'character' : type;
  if (!title || (kind === 'character' && location.pathname === `/chat/${sourceId}`)) return;
  DialogUtils.showDialogWithPosition({
    position: 'top',
    title,
    subtitle: body,
    image,
    onTap() {
      SensorsUtil.reportPushClick(title, kind, userCategory);
      void openLink(kind, sourceId);
    },
  });
}
