/*
 * Draws the user's own words at the end of the line, with a button to send them again where that
 * makes sense. Both the failure and the missing answer are read while drawing, so the button comes
 * and goes with them. The sheet opens on a long press, and for a failed message on a plain tap
 * too.
 */
import { RotateCw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { IconButton, longPress } from '#/kit';
import { ChatBubble, ChatText } from '#/kit/lines';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { S } from '../texts';
import { openMessageSheet } from './openMessageSheet';

interface MyTextProps {
  chat: ChatModel;
  item: ChatItemModel;
}

/** What the user says; what didn't arrive, or has no answer, can be sent again. */
export const ChatItemMyTextWidget = observer(({ chat, item }: MyTextProps) => {
  // Settled at the first draw and kept: a message without an id that hasn't failed is just being
  // sent and gets the class for new bubbles. When its id arrives the class stays; one from the
  // history has its id already and never gets it.
  const [isNew] = useState(!item.messageId && !item.isFail);
  const { isFail } = item;
  const openSheet = () => openMessageSheet(chat, item);
  // `unanswered` is compared by identity, so it has to be the very object that stands in the list.
  return (
    <div className="flex items-center justify-end gap-8">
      {(isFail || chat.unanswered === item) && (
        <IconButton
          label={S.tryAgain}
          className={`relative size-28 text-white after:absolute after:-inset-8 ${isFail ? 'bg-danger' : 'bg-[#0009]'}`}
          onClick={() => void chat.resendMsg(item)}
        >
          <RotateCw className="size-16" />
        </IconButton>
      )}
      <ChatBubble
        isMine
        bubbleId={userChatBubbleManager.myBubbleId}
        className={`max-w-270! ${isNew ? 'chat-bubble-new' : ''}`}
        // What didn't arrive is tapped to find out what can be done with it.
        onClick={isFail ? () => void openSheet() : undefined}
        {...longPress(openSheet)}
      >
        <ChatText text={item.content} keepBreaks />
      </ChatBubble>
    </div>
  );
});
