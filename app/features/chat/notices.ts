/*
 * Turns records that come with a chat stream into dialogs, notices at the top or a task notice,
 * chosen by messageType. Nothing is awaited, so the caller goes on reading the stream while a
 * dialog is still open.
 */
import { showTaskNotice } from '#/features/coins';
import { openLink } from '#/features/links';
import { AppCommonTextDialog, DialogUtils } from '#/kit';
import type { ChatStreamRecord } from '#wire';
import { S } from './texts';

/** What a stream tells beside the answer itself. Kinds without anything to show pass silently. */
export function showNotice(record: ChatStreamRecord) {
  switch (record.messageType) {
    case 'dialog':
      if (record.message) {
        void AppCommonTextDialog.show({
          message: record.message,
          confirmText: S.continueText,
          single: true,
          fixed: true,
        });
      }
      return;
    case 'notify':
      // Both parts are needed, as they become two lines of one notice; with either empty, nothing
      // is shown.
      if (record.messageTitle && record.message) {
        DialogUtils.showDialogChatTopNotify({ content: `${record.messageTitle}\n${record.message}` });
      }
      return;
    case 'notify_v2':
      // showTime counts seconds: 3 becomes 3000 milliseconds.
      DialogUtils.showDialogChatTopNotify({
        content: record.content,
        icon: record.icon,
        background: record.background,
        milliseconds: record.showTime * 1000,
        onClose: record.autoClose ? () => {} : undefined,
      });
      return;
    case 'questionnaire':
      void askAndOpen(record);
      return;
    case 'daily_chat_role_round':
      showTaskNotice(record);
  }
}

async function askAndOpen({
  title,
  content,
  confirmText,
  link,
  linkType,
}: Extract<ChatStreamRecord, { messageType: 'questionnaire' }>) {
  // An empty confirmText is passed on as undefined, not as a blank label. The link opens only
  // after the user agrees.
  const agreed = await AppCommonTextDialog.show({ title, message: content, confirmText: confirmText || undefined });
  if (agreed) await openLink(linkType ? 'innerUrl' : 'url', link);
}
