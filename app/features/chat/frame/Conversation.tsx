/*
 * Chooses between the talk and a page that stands in for it, and lays the talk out as veil, list,
 * reply choice and input bar. `Messages` creates the refs for the scrolling element and the veil
 * and hands both to `useReading`. What that returns ties the parts together: the list feeds its
 * `onScroll`, while the button for the newest message and the input bar, after sending, both call
 * `toNewest`.
 */
import { ChevronsDown } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useRef } from 'react';
import { Button, EmptyView, IconButton, Spinner, TKLoadingFailScreen } from '#/kit';
import { nav } from '#/nav';
import { ChatInputView } from '../bar/ChatInputView';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { ChatItemWidget } from '../items/ChatItemWidget';
import { ReplyChoiceView } from '../items/ReplyChoiceView';
import { ChatList } from '../list/ChatList';
import { useReading } from '../list/useReading';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import './beginning.css';
import { ChatVeil, isFaceless } from './ChatBackground';

export interface ConversationProps {
  chat: ChatModel;
  /** Stands above the oldest message. */
  intro?: ReactNode;
  /** Stands above the input bar. */
  above?: ReactNode;
  /** What the plus of the input bar opens. */
  tools?: ReactNode;
  /** Stands below the input bar. */
  below?: ReactNode;
}

/** What was said, and where the user says more. */
export const Conversation = observer((props: ConversationProps) => {
  const { chat } = props;
  const { history } = chat;
  // A failed load takes the whole page only while there is nothing to show. With 20 messages on
  // the screen and a failed request for older ones, the talk stays and `Beginning` offers the
  // retry above them. An empty list that is still loading goes this way too and gets its spinner
  // there.
  if (!history.historyLoadFailed || history.chatList.length) return <Messages {...props} />;
  // Asked before the general failure: a refusal shows its own text with only a way back, while the
  // page after it offers to load again.
  if (history.refusal)
    return (
      <div className="flex-1 bg-page/70 text-center">
        <EmptyView>{history.refusal}</EmptyView>
        <Button size="medium" className="min-w-128" onClick={() => nav.back()}>
          {S.Back}
        </Button>
      </div>
    );
  return (
    <div className="flex flex-1 flex-col bg-page/70">
      <TKLoadingFailScreen onRetry={() => chat.refreshData()} />
    </div>
  );
});

const Messages = observer(({ chat, intro, above, tools, below }: ConversationProps) => {
  const { history, choice, partner } = chat;
  const scroller = useRef<HTMLDivElement>(null);
  const veil = useRef<HTMLDivElement>(null);
  const reading = useReading(scroller, veil, chat);
  // Stays the same function as long as the chat does, so a redraw caused by `isFarBack` or
  // `choice` doesn't hand the list a new `row`.
  const row = useCallback((item: ChatItemModel) => <ChatItemWidget chat={chat} item={item} />, [chat]);
  return (
    <>
      <ChatVeil chat={chat} ref={veil} />
      <div className="relative min-h-0 flex-1">
        <ChatList
          items={history.chatList}
          row={row}
          top={<Beginning chat={chat}>{intro}</Beginning>}
          scroller={scroller}
          onNearTop={history.loadMore}
          onScroll={reading.onScroll}
        />
        {reading.isFarBack && (
          <IconButton
            label={S.NewestMessage}
            className="absolute end-8 bottom-12 size-44 border border-line bg-surface shadow-lg"
            onClick={() => {
              SensorsUtil.reportChatMessageScrollToBottomClick(partner.id, partner.name ?? '');
              reading.toNewest();
            }}
          >
            <ChevronsDown className="size-22" />
          </IconButton>
        )}
      </div>
      {choice.isOpen && <ReplyChoiceView choice={choice} />}
      {above}
      <ChatInputView chat={chat} tools={tools} onSent={reading.toNewest} />
      {below}
    </>
  );
});

/** The intro, and below it whether older messages are still on their way. */
const Beginning = observer(({ chat, children }: { chat: ChatModel; children: ReactNode }) => {
  // `retry` is taken off the history and later passed on bare, so it has to work without being
  // called on its object; the same goes for `loadMore` above.
  const { chatList, isHistoryLoading, historyLoadFailed, retry } = chat.history;
  // Somebody known is met where the talk ended: the beginning waits until it is clear which of the two this is.
  if (!chatList.length && isHistoryLoading)
    return (
      <div className="chat-awaited grid h-240 place-items-center">
        <Spinner className={isFaceless(chat.partner) ? '' : 'text-white'} />
      </div>
    );
  // The row under the intro needs messages below it. With 20 of them and a failed load it holds
  // the retry button; when loading and failure are both set, the spinner wins and there is nothing
  // to tap.
  return (
    <>
      {children}
      {chatList.length > 0 && (isHistoryLoading || historyLoadFailed) && (
        <div className="flex h-60 items-center justify-center text-white">
          {isHistoryLoading ? (
            <Spinner className="size-20" />
          ) : (
            <Button size="small" kind="quiet" onClick={retry}>
              {S.melvoRetry}
            </Button>
          )}
        </div>
      )}
    </>
  );
});
