/*
 * Opens the action sheet for a message and carries out what was picked, mostly by handing it to
 * the chat. Rewinding and deleting ask for confirmation first, and a refusal ends there.
 */
import { copyText } from '#/device';
import { CommonCautionDialog } from '#/kit';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { S } from '../texts';
import { messageActions } from './messageActions';
import { TextMessagePressSheet } from './TextMessagePressSheet';

/** What a long press on a message leads to. */
export async function openMessageSheet(
  chat: ChatModel,
  item: ChatItemModel,
  actions = messageActions(item, chat.partner),
) {
  if (chat.partner.isForbidden) return;
  // Asterisks are dropped only from the words shown above the buttons; copying takes the content
  // with them.
  switch (await TextMessagePressSheet.show(actions, item.content.replaceAll('*', ''))) {
    case 'send':
      return chat.resendMsg(item);
    case 'regenerate':
      return chat.regenerateMsg(item);
    case 'copy':
      // The success message appears only if copyText reports that it worked.
      return (await copyText(item.content)) && chat.tell(S.copySuccess);
    case 'rewind': {
      const message = S.AfterRewindingAllMessagesWillBeDeleted;
      return (await CommonCautionDialog.show({ message, danger: true })) && chat.rewindMessage(item);
    }
    case 'delete':
      return (await CommonCautionDialog.show({ message: S.confirmToDeleteMessage })) && chat.deleteTextMessage(item);
    case 'report':
      return chat.reportTextMessage(item);
  }
}
