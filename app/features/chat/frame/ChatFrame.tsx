import { MessageCircleMore } from 'lucide-react';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type MouseEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { IconButton } from '#/kit';
import { nav, useBack, useLayer } from '#/nav';
import type { ChatModel } from '../ChatModel';
import { S } from '../texts';
import { ChatBackground, isFaceless } from './ChatBackground';
import { Conversation, type ConversationProps } from './Conversation';

/** A page to talk on: the partner's picture fills the screen, the conversation lies over it. */
export const ChatFrame = observer(({ header, ...talk }: ConversationProps & { header: ReactNode }) => {
  const { chat } = talk;
  const [isBackgroundPreview, setBackgroundPreview] = useState(false);
  useSilence(chat);
  useBack(() => {
    setBackgroundPreview(false);
    return isBackgroundPreview;
  });
  const onTap = useDoubleTap(() => setBackgroundPreview(!isBackgroundPreview));
  return (
    <div
      className="chat-frame relative flex h-full flex-col"
      data-faceless={isFaceless(chat.partner) || undefined}
      onClick={onTap}
    >
      <ChatBackground chat={chat} />
      <div
        className={`relative flex min-h-0 flex-1 flex-col transition-opacity ${isBackgroundPreview ? 'opacity-0' : ''}`}
        inert={isBackgroundPreview}
      >
        {header}
        <Conversation {...talk} />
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

/** What a second tap may be meant for; anywhere else it leaves the picture alone on the screen. */
const used = 'button, p, .chat-bubble, .chat-bar';
const SECOND_TAP = 350;
const SAME_PLACE = 40;
/** After the page came; before, a tap still means what lay there. */
const ARRIVAL = 600;

const isDouble = (one: MouseEvent, two: MouseEvent) =>
  two.timeStamp - one.timeStamp < SECOND_TAP &&
  Math.hypot(two.clientX - one.clientX, two.clientY - one.clientY) < SAME_PLACE;

function useDoubleTap(run: () => void) {
  const [opened] = useState(() => performance.now());
  const last = useRef<MouseEvent>(undefined);
  return (tap: MouseEvent) => {
    if (tap.timeStamp - opened < ARRIVAL) return;
    const isSecond = last.current !== undefined && isDouble(last.current, tap);
    last.current = isSecond ? undefined : tap;
    if (isSecond && !(tap.target as Element).closest(used)) run();
  };
}

/** Another page over the chat ends the voice. */
function useSilence(chat: ChatModel) {
  const layer = useLayer();
  useEffect(() => {
    const isOnTop = () => nav.page === layer;
    return reaction(isOnTop, seen => seen || chat.voice.stop());
  }, [chat, layer]);
}
