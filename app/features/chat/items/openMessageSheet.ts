import { copyText } from '#/device';
import { CommonCautionDialog } from '#/kit';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { S } from '../texts';
import { askReportReason } from './askReportReason';
import { messageActions } from './messageActions';
import { TextMessagePressSheet } from './TextMessagePressSheet';

/** What a long press on a message leads to. */
export async function openMessageSheet(chat: ChatModel, item: ChatItemModel) {
  if (chat.role.isForbidden) return;
  switch (await TextMessagePressSheet.show(messageActions(item))) {
    case 'regenerate':
      return chat.regenerateMsg(item);
    case 'copy':
      return copyMessage(chat, item.content);
    case 'rewind': {
      const message = S.AfterRewindingAllMessagesWillBeDeleted;
      return (await CommonCautionDialog.show({ message, danger: true })) && chat.rewindMessage(item);
    }
    case 'delete':
      return (await CommonCautionDialog.show({ message: S.confirmToDeleteMessage })) && chat.deleteTextMessage(item);
    case 'report': {
      const reason = await askReportReason(chat);
      return reason && chat.reportTextMessage(item, reason);
    }
  }
}

/** The opening message isn't in the history: it can only be copied, and hidden by a report. */
export async function openOpeningSheet(chat: ChatModel) {
  const action = await TextMessagePressSheet.show(['copy', 'report']);
  if (action === 'copy') await copyMessage(chat, chat.role.initialMessage);
  else if (action === 'report' && (await askReportReason(chat))) chat.reportInitMessage();
}

async function copyMessage(chat: ChatModel, text: string) {
  if (await copyText(text)) chat.tell(S.copySuccess);
}
