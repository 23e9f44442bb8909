import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { longPress } from '#/kit';
import { ChatBubble, VoiceChip } from '#/kit/lines';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import { ChatAiReplyMine } from './ChatAiReplyMine';
import type { ChatItemProps } from './ChatItemWidget';
import { openMessageSheet } from './openMessageSheet';
import { ReplyActions } from './ReplyActions';
import { ReplyWords } from './ReplyWords';
import { ChatTextReportMsgView } from './Reported';

/** What the character says. */
export const ChatItemTextWidget = observer(({ chat, item }: ChatItemProps) => {
  const { isFinished, isNewestText } = item;
  // What the chat brings from before stands there at once.
  const [isNew] = useState(!isFinished);
  if (item.isReport) return <ChatTextReportMsgView />;

  const hasVoice = isFinished && !chat.isHideItem && !item.isMultiText;
  const say = () => void chat.voice.toggle(item);
  return (
    <>
      <ChatBubble
        bubbleId={userChatBubbleManager.roleBubbleId}
        className={`min-w-130 ${isNew ? 'chat-bubble-new' : ''}`}
        onClick={hasVoice ? say : undefined}
        {...longPress(() => void openMessageSheet(chat, item))}
      >
        {hasVoice && (
          <VoiceChip
            onTap={say}
            isLoading={item.isAudioLoading}
            player={item.isSpeaking ? chat.voice.player : undefined}
          />
        )}
        <ReplyWords chat={chat} item={item} />
      </ChatBubble>
      {isNewestText && <ReplyActions chat={chat} item={item} />}
      {isNewestText && isFinished && <ChatAiReplyMine chat={chat} replies={item.recommendReplies} />}
    </>
  );
});
