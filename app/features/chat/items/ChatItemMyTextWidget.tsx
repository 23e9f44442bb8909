import { RotateCw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { IconButton, longPress } from '#/kit';
import { ChatBubble, ChatText } from '#/kit/lines';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import { S } from '../texts';
import type { ChatItemProps } from './ChatItemWidget';
import { openMessageSheet } from './openMessageSheet';

/** What the user says; what didn't arrive can be sent again. */
export const ChatItemMyTextWidget = observer(({ chat, item }: ChatItemProps) => {
  const [isNew] = useState(!item.messageId);
  return (
    <div className="flex items-center justify-end gap-8">
      {item.isFail && (
        <IconButton
          label={S.tryAgain}
          className="size-28 bg-danger text-white"
          onClick={() => void chat.resendMsg(item)}
        >
          <RotateCw className="size-16" />
        </IconButton>
      )}
      <ChatBubble
        isMine
        bubbleId={userChatBubbleManager.myBubbleId}
        className={`max-w-270! ${isNew ? 'chat-bubble-new' : ''}`}
        {...longPress(() => void openMessageSheet(chat, item))}
      >
        <ChatText text={item.content} keepBreaks />
      </ChatBubble>
    </div>
  );
});
