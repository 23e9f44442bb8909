import { SendHorizontal } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { IconButton } from '#/kit';
import { S } from '#/texts';
import type { ChatModel } from '../ChatModel';

/** Where the user writes to the character. */
export const ChatInputView = observer(({ chat, onSent }: { chat: ChatModel; onSent: () => void }) => {
  const [text, setText] = useState('');
  const send = () => {
    if (!chat.canSend) return chat.tell(S.TheCharacterIsTypingPleaseWait);
    setText('');
    void chat.chatMsg(text);
    onSent();
  };
  return (
    <div className="safe-bottom relative flex shrink-0 items-end gap-8 px-14 py-10">
      <textarea
        className="field-sizing-content max-h-180 min-h-50 flex-1 resize-none rounded-12 bg-surface p-14 text-14"
        aria-label={S.melvoEnterAMessage}
        placeholder={S.melvoEnterAMessage}
        maxLength={5000}
        value={text}
        onChange={event => setText(event.target.value)}
      />
      {text.trim() && (
        <IconButton label={S.Send} onClick={send}>
          <SendHorizontal className="size-24 text-main" />
        </IconButton>
      )}
    </div>
  );
});
