import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { longPress } from '#/kit';
import { ChatBubble, ChatItemLoadingWidget, ChatText, GrowingText, VoiceChip } from '#/kit/lines';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatVoice } from '../ChatVoice';
import { ChatTextReportMsgView } from './Reported';

interface TextProps {
  item: ChatItemModel;
  /** Says it on a tap. Who has none writes: their line breaks stay. */
  voice?: ChatVoice;
  onHold: () => unknown;
}

/** What the partner says. */
export const ChatItemTextWidget = observer(({ item, voice, onHold }: TextProps) => {
  // What the chat brings from before stands there at once.
  const [isNew] = useState(!item.isFinished);
  if (item.isReport) return <ChatTextReportMsgView />;
  // Nothing is fetched that nobody would hear.
  const isHeard = voice && !voice.isAudioMute;
  const say = isHeard && item.isFinished && !item.isMultiText ? () => void voice.toggle(item) : undefined;
  return (
    <ChatBubble
      bubbleId={userChatBubbleManager.roleBubbleId}
      className={`min-w-130 ${isNew ? 'chat-bubble-new' : ''}`}
      onClick={say}
      {...longPress(onHold)}
    >
      {say && (
        <VoiceChip onTap={say} isLoading={item.isAudioLoading} player={item.isSpeaking ? voice?.player : undefined} />
      )}
      {/* A new reply is read out once it is whole. */}
      <div aria-live={isNew ? 'polite' : undefined}>
        <div aria-hidden={!item.isFinished || undefined}>
          <Words item={item} keepBreaks={!voice} />
        </div>
      </div>
    </ChatBubble>
  );
});

const Words = observer(({ item, keepBreaks }: { item: ChatItemModel; keepBreaks: boolean }) => {
  const { isThinking, isFinished, displayType } = item;
  if (isThinking) return <ChatItemLoadingWidget />;
  const isMarkdown = displayType === 'markdown';
  const breaks = keepBreaks || displayType !== 'client';
  if (!isFinished && !isMarkdown) return <GrowingText line={item} keepBreaks={breaks} />;
  return <ChatText text={item.content} keepBreaks={breaks} isMarkdown={isMarkdown} growing={!isFinished} />;
});
