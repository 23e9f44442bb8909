import type { ChatItemModel } from '../ChatItemModel';
import type { Partner } from '../Partner';

export type MessageAction = 'send' | 'regenerate' | 'copy' | 'rewind' | 'delete' | 'report';

/** What can be done with a message. The service knows only those with an id, and only finished ones can be changed. */
export function messageActions(item: ChatItemModel, partner: Partner): MessageAction[] {
  const { messageType, messageId, isFinished, isNewestText, isMultiText } = item;
  const known = messageId > 0;
  const offered: Record<MessageAction, unknown> = {
    send: item.isFail,
    regenerate: partner.rewrite && messageType === 'text' && isNewestText && !isMultiText && known,
    copy: messageType !== 'video' && item.content,
    rewind: partner.rewind && known && !isMultiText,
    delete: (partner.forget || !known) && !isMultiText,
    report: partner.report && known && !item.isMine,
  };
  const all = Object.keys(offered) as MessageAction[];
  return all.filter(action => offered[action] && (isFinished || action === 'copy'));
}
