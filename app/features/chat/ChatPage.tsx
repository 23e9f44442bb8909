import { ChevronsDown } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { IconButton, Picture, TKLoadingFailScreen } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import { S } from '#/texts';
import { ChatInputView } from './bar/ChatInputView';
import { ChatHeader } from './ChatHeader';
import type { ChatItemModel } from './ChatItemModel';
import { ChatModel } from './ChatModel';
import type { ChatPageParam } from './ChatPageParam';
import { ChatIntro } from './items/ChatIntro';
import { ChatItemWidget } from './items/ChatItemWidget';
import { ReplyChoiceView } from './items/ReplyChoiceView';
import { ChatList } from './list/ChatList';
import { useReading } from './list/useReading';

/** The chat with a character: their picture fills the screen, the conversation lies over it. */
export default observer(function ChatPage({ param }: PageProps<ChatPageParam>) {
  const chat = useModel(() => new ChatModel(param));
  const [isBackgroundPreview, setBackgroundPreview] = useState(false);
  return (
    <div className="relative flex h-full flex-col">
      <Background chat={chat} />
      <div
        className={`relative flex min-h-0 flex-1 flex-col transition-opacity ${isBackgroundPreview ? 'opacity-0' : ''}`}
        inert={isBackgroundPreview}
      >
        <ChatHeader chat={chat} />
        <Conversation chat={chat} onDoubleTap={() => setBackgroundPreview(true)} />
      </div>
      {isBackgroundPreview && (
        <button
          type="button"
          aria-label={S.Back}
          className="absolute inset-0"
          onClick={() => setBackgroundPreview(false)}
        />
      )}
    </div>
  );
});

const Background = observer(({ chat }: { chat: ChatModel }) => (
  <div className="absolute inset-0">
    <Picture src={chat.chatBackground} position="top" />
    <div className="absolute inset-x-0 top-0 h-128 bg-linear-to-b from-[#0008] to-transparent" />
    <div className="absolute inset-x-0 bottom-0 h-220 bg-linear-to-t from-[#000c] to-transparent" />
  </div>
));

const Conversation = observer(({ chat, onDoubleTap }: { chat: ChatModel; onDoubleTap: () => void }) => {
  const { history } = chat;
  const scroller = useRef<HTMLDivElement>(null);
  const reading = useReading(scroller, chat);
  const row = useCallback((item: ChatItemModel) => <ChatItemWidget chat={chat} item={item} />, [chat]);

  if (history.historyLoadFailed && !history.chatList.length) {
    return <TKLoadingFailScreen onRetry={() => void Promise.all([chat.getRoleInfo(), history.refresh()])} />;
  }
  return (
    <>
      <div
        className="relative min-h-0 flex-1"
        onDoubleClick={event => event.target === scroller.current && onDoubleTap()}
      >
        <ChatList
          items={history.chatList}
          row={row}
          top={<ChatIntro chat={chat} />}
          scroller={scroller}
          onNearTop={history.loadMore}
          onScroll={reading.onScroll}
        />
        {reading.isFarBack && (
          <IconButton
            label={S.Back}
            className="absolute end-12 bottom-12 size-40 bg-surface shadow-lg"
            onClick={reading.toNewest}
          >
            <ChevronsDown className="size-22" />
          </IconButton>
        )}
      </div>
      {chat.choice.isOpen && <ReplyChoiceView chat={chat} />}
      <ChatInputView chat={chat} onSent={reading.toNewest} />
    </>
  );
});
