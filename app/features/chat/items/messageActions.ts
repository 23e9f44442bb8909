import type { ChatItemModel } from '../ChatItemModel';

export type MessageAction = 'regenerate' | 'copy' | 'rewind' | 'delete' | 'report';

/** What can be done with a message. The service knows only those with an id, and only finished ones can be changed. */
export function messageActions(item: ChatItemModel): MessageAction[] {
  const { messageType, messageId, isFinished, isNewestText, isMultiText } = item;
  const known = messageId > 0;
  const offered: Record<MessageAction, boolean> = {
    regenerate: messageType === 'text' && isNewestText && !isMultiText && known,
    copy: messageType !== 'video' && item.content !== '',
    rewind: known && !isMultiText,
    delete: !isMultiText,
    report: known && !item.isMine,
  };
  const all = Object.keys(offered) as MessageAction[];
  return all.filter(action => offered[action] && (isFinished || action === 'copy'));
}
