import { RotateCw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { IconButton, longPress } from '#/kit';
import { ChatBubble, ChatText } from '#/kit/lines';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import type { ChatItemModel } from '../ChatItemModel';
import { S } from '../texts';

interface MyTextProps {
  item: ChatItemModel;
  onRetry: () => unknown;
  onHold: () => unknown;
}

/** What the user says; what didn't arrive can be sent again. */
export const ChatItemMyTextWidget = observer(({ item, onRetry, onHold }: MyTextProps) => {
  const [isNew] = useState(!item.messageId);
  return (
    <div className="flex items-center justify-end gap-8">
      {item.isFail && (
        <IconButton label={S.tryAgain} className="size-28 bg-danger text-white" onClick={() => void onRetry()}>
          <RotateCw className="size-16" />
        </IconButton>
      )}
      <ChatBubble
        isMine
        bubbleId={userChatBubbleManager.myBubbleId}
        className={`max-w-270! ${isNew ? 'chat-bubble-new' : ''}`}
        {...longPress(onHold)}
      >
        <ChatText text={item.content} keepBreaks />
      </ChatBubble>
    </div>
  );
});
