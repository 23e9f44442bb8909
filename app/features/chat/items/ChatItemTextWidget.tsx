import { observer } from 'mobx-react-lite';
import { lazy, Suspense, useState } from 'react';
import { longPress } from '#/kit';
import { ChatBubble } from '../bubbles/ChatBubble';
import { ChatItemLoadingWidget } from '../bubbles/ChatItemLoadingWidget';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import { VoiceChip } from '../bubbles/VoiceChip';
import { ChatText } from '../text/ChatText';
import { ChatAiReplyMine } from './ChatAiReplyMine';
import type { ChatItemProps } from './ChatItemWidget';
import { openMessageSheet } from './openMessageSheet';
import { ReplyActions } from './ReplyActions';
import { ChatTextReportMsgView } from './Reported';

/** A line so long that it fills the bubble. Saying so spares the browser half of its work while the reply grows. */
const FULL = /[^\n*]{90}/;

const Markdown = lazy(() => import('../text/Markdown'));

/** What the character says. */
export const ChatItemTextWidget = observer(({ chat, item }: ChatItemProps) => {
  const { content, isLoading, isFinished, displayType, isNewestText } = item;
  // What the chat brings from before stands there at once.
  const [isNew] = useState(!isFinished);
  if (item.isReport) return <ChatTextReportMsgView />;

  const hasVoice = isFinished && !chat.isHideItem && !item.isMultiText;
  const say = () => void chat.voice.toggle(item);
  const keepBreaks = displayType !== 'client' || chat.isHideItem;
  const text = <ChatText text={content} keepBreaks={keepBreaks} growing={!isFinished} />;
  return (
    <>
      <ChatBubble
        bubbleId={userChatBubbleManager.roleBubbleId}
        className={`min-w-130 ${FULL.test(content) ? 'w-310!' : ''} ${isNew ? 'chat-bubble-new' : ''}`}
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
        {isLoading && !content ? (
          <ChatItemLoadingWidget />
        ) : displayType === 'markdown' ? (
          <Suspense fallback={text}>
            <Markdown text={content} />
          </Suspense>
        ) : (
          text
        )}
      </ChatBubble>
      {isNewestText && <ReplyActions chat={chat} item={item} />}
      {isNewestText && isFinished && <ChatAiReplyMine chat={chat} replies={item.recommendReplies} />}
    </>
  );
});
