/*
 * Lays a conversation over the character's picture and lets a double tap hide everything but the
 * picture. The page hands one chat model down to its parts, which take their state from it.
 * Conversation decides between the messages, a refusal and a retry screen, and Messages joins the
 * list, the choice between two replies and the input bar. The list and the reading hook share one
 * scroller ref, so both sending and the arrow button go through the hook to reach the newest
 * message.
 */
import { ChevronsDown, MessageCircleMore } from 'lucide-react';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type MouseEvent, useCallback, useEffect, useRef, useState } from 'react';
import { Button, EmptyView, IconButton, TKLoadingFailScreen } from '#/kit';
import { nav, type PageProps, useBack, useLayer, useModel } from '#/nav';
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
import { SensorsUtil } from './reports';
import { S } from './texts';

/** What a second tap may be meant for; anywhere else it leaves the picture alone on the screen. */
const used = 'button, p, .chat-bubble, .chat-bar';
/**
 * In milliseconds, like the time stamps of events. A tap that comes 350 or more after the last one
 * is a first tap again.
 */
const SECOND_TAP = 350;
/**
 * In CSS pixels along the straight line: 30 across and 20 down make about 36 and still count, 30
 * and 30 make about 42 and don't.
 */
const SAME_PLACE = 40;
/** After the page came; before, a tap still means what lay there. */
const ARRIVAL = 600;

const isDouble = (one: MouseEvent, two: MouseEvent) =>
  two.timeStamp - one.timeStamp < SECOND_TAP &&
  Math.hypot(two.clientX - one.clientX, two.clientY - one.clientY) < SAME_PLACE;

/** The chat with a character: their picture fills the screen, the conversation lies over it. */
export default observer(function ChatPage({ param }: PageProps<ChatPageParam>) {
  const chat = useModel(() => new ChatModel(param));
  const [isBackgroundPreview, setBackgroundPreview] = useState(false);
  useSilence(chat);
  useBack(() => {
    setBackgroundPreview(false);
    return isBackgroundPreview;
  });
  // Runs on the same clock as the time stamps of events, so the two can be subtracted. It sits in
  // state because a plain constant would start again with each render.
  const [opened] = useState(() => performance.now());
  const lastTap = useRef<MouseEvent>(undefined);
  const onTap = (tap: MouseEvent) => {
    // An early tap isn't even remembered, so a tap just after the limit can't form a pair with it.
    if (tap.timeStamp - opened < ARRIVAL) return;
    const isSecond = lastTap.current !== undefined && isDouble(lastTap.current, tap);
    // A finished pair is forgotten. Of three quick taps at 0, 200 and 400 ms the second switches
    // the preview, and the third only begins a new pair.
    lastTap.current = isSecond ? undefined : tap;
    // `closest` also looks at the ancestors, so a tap on the icon in a button counts as one on the
    // button.
    if (isSecond && !(tap.target as Element).closest(used)) setBackgroundPreview(!isBackgroundPreview);
  };
  return (
    <div className="relative flex h-full flex-col" onClick={onTap}>
      <ChatBackground chat={chat} />
      <div
        className={`relative flex min-h-0 flex-1 flex-col transition-opacity ${isBackgroundPreview ? 'opacity-0' : ''}`}
        inert={isBackgroundPreview}
      >
        <ChatVeil chat={chat} />
        <ChatHeader chat={chat} />
        <Conversation chat={chat} />
      </div>
      {isBackgroundPreview && (
        <IconButton
          label={S.Back}
          className="absolute inset-x-0 bottom-[calc(env(safe-area-inset-bottom)+7*var(--pt))] mx-auto bg-[#0009] text-white"
          onClick={() => setBackgroundPreview(false)}
        >
          <MessageCircleMore className="size-22" />
        </IconButton>
      )}
    </div>
  );
});

/** Another page over the chat ends the voice. */
function useSilence(chat: ChatModel) {
  const layer = useLayer();
  useEffect(() => {
    // Layers marked `over` are passed by; the last of the others is the one on top.
    const isOnTop = () => nav.live.filter(({ over }) => !over).at(-1) === layer;
    // A reaction doesn't run at the start, only when the answer changes. Coming back to the top
    // does nothing, so a stopped voice stays silent. The returned disposer ends the watch with the
    // page.
    return reaction(isOnTop, seen => seen || chat.voice.stop());
  }, [chat, layer]);
}

const Conversation = observer(({ chat }: { chat: ChatModel }) => {
  const { history } = chat;
  // A failed load counts only while the list is empty; messages that are there already stay on the
  // screen.
  if (!history.historyLoadFailed || history.chatList.length) return <Messages chat={chat} />;
  if (history.refusal)
    return (
      <div className="flex-1 bg-page/70 text-center">
        <EmptyView>{history.refusal}</EmptyView>
        <Button size="medium" className="min-w-128" onClick={() => nav.back()}>
          {S.Back}
        </Button>
      </div>
    );
  // The retry asks for the character and the history side by side. This screen goes once the
  // history no longer counts as failed or has messages.
  return (
    <div className="flex flex-1 flex-col bg-page/70">
      <TKLoadingFailScreen onRetry={() => void Promise.all([chat.getRoleInfo(), history.refresh()])} />
    </div>
  );
});

const Messages = observer(({ chat }: { chat: ChatModel }) => {
  const { history, choice } = chat;
  const scroller = useRef<HTMLDivElement>(null);
  const reading = useReading(scroller, chat);
  // Stays the same function until the chat changes, so the list isn't given a new `row` with each
  // render.
  const row = useCallback((item: ChatItemModel) => <ChatItemWidget chat={chat} item={item} />, [chat]);
  return (
    <>
      <div className="relative min-h-0 flex-1">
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
      {choice.isOpen && <ReplyChoiceView chat={chat} />}
      <ChatInputView chat={chat} onSent={reading.toNewest} />
    </>
  );
});
