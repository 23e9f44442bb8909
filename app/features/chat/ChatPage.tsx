import { ChevronsDown, MessageCircleMore } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { IconButton, TKLoadingFailScreen } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import { SensorsUtil } from '#/reports';
import { S } from '#/texts';
import { ChatInputView } from './bar/ChatInputView';
import { ChatBackground, ChatVeil } from './ChatBackground';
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
  const backToChat = () => setBackgroundPreview(false);
  return (
    <div className="relative flex h-full flex-col">
      <ChatBackground chat={chat} />
      <div
        className={`relative flex min-h-0 flex-1 flex-col transition-opacity ${isBackgroundPreview ? 'opacity-0' : ''}`}
        inert={isBackgroundPreview}
      >
        <ChatVeil chat={chat} />
        <ChatHeader chat={chat} />
        <Conversation chat={chat} onDoubleTap={() => setBackgroundPreview(true)} />
      </div>
      {isBackgroundPreview && (
        <div className="safe-bottom absolute inset-0 flex items-end justify-center" onDoubleClick={backToChat}>
          <IconButton label={S.Back} className="mb-7 size-40 bg-[#0009] text-white" onClick={backToChat}>
            <MessageCircleMore className="size-22" />
          </IconButton>
        </div>
      )}
    </div>
  );
});

/** What a double tap may mean something else on. */
const written = '.chat-bubble, button, p';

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
        onDoubleClick={event => (event.target as Element).closest(written) || onDoubleTap()}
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
            label={S.NewestMessage}
            className="absolute end-8 bottom-12 size-44 border border-line bg-surface shadow-lg"
            onClick={() => {
              SensorsUtil.reportChatMessageScrollToBottomClick(chat.roleId, chat.role.nickname);
              reading.toNewest();
            }}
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
