import { observer } from 'mobx-react-lite';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { ChatAiReplyMine } from './ChatAiReplyMine';
import { ChatItemTextWidget } from './ChatItemTextWidget';
import { openMessageSheet } from './openMessageSheet';
import { ReplyActions } from './ReplyActions';

/** What the partner says, and below the newest of it what can be done with it and said to it. */
export const ReplyRow = observer(({ chat, item }: { chat: ChatModel; item: ChatItemModel }) => {
  const { partner, voice } = chat;
  const { isNewestText, isFinished, isReport } = item;
  return (
    <>
      <ChatItemTextWidget item={item} voice={partner.voiceOf && voice} onHold={() => openMessageSheet(chat, item)} />
      {isNewestText && !isReport && (
        <>
          {partner.rewrite && <ReplyActions chat={chat} item={item} />}
          {isFinished && <ChatAiReplyMine replies={item.recommendReplies} onSay={text => chat.chatMsg(text)} />}
        </>
      )}
    </>
  );
});
