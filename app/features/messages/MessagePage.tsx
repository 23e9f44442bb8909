/*
 * Shows two tabs, the user's conversations and what they have read. One MessageModel serves the
 * page: it holds the list, the newest notice and the id of the row whose actions are in sight. As
 * that is a single id, opening one row closes another, and scrolling or a tap elsewhere clears it.
 * Chats owns the scrolling element and wraps each conversation in a SwipeRow.
 */
import { Megaphone } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type MouseEvent, useRef, useState } from 'react';
import { gliding } from '#/device';
import { openLink } from '#/features/links';
import { ReadTab } from '#/features/stories';
import { Button, EmptyView, PagedView, PullToRefresh, Shimmer, TabPages, Tabs, Tap } from '#/kit';
import { useModel } from '#/nav';
import { MessageModel } from './MessageModel';
import { MessageRow, RowText } from './MessageRow';
import { SwipeRow } from './SwipeRow';
import { S } from './texts';

/** The tab with the user's conversations, and what they have read. */
const MessagePage = observer(() => {
  // Made here rather than in Chats, so the list does not depend on which tab is mounted.
  const model = useModel(() => new MessageModel());
  const [chosen, onChoose] = useState<'chats' | 'read'>('chats');
  // Tabs and TabPages get the same object, so the heading and the page beneath cannot disagree
  // about what is chosen.
  const tabs = {
    tabs: [
      { id: 'chats' as const, title: S.Message },
      { id: 'read' as const, title: S.melvoRead },
    ],
    chosen,
    onChoose,
  };
  return (
    <div className="safe-top flex h-full flex-col">
      <Tabs {...tabs} className="mt-4 px-2" />
      <TabPages {...tabs}>
        {tab => (tab === 'chats' ? <Chats model={model} /> : <ReadTab isShown={chosen === 'read'} />)}
      </TabPages>
    </div>
  );
});
export default MessagePage;

const Chats = observer(({ model }: { model: MessageModel }) => {
  // Needed after pinning: the row moves to the top, and the view scrolls there after it. Pinning
  // waits for the service, so the element may be gone by then.
  const list = useRef<HTMLDivElement>(null);
  /** While a row's actions are in sight, a tap beside them only puts them away. */
  const putAway = (event: MouseEvent) => {
    // Only an open row carries data-open, so taps on its own actions pass through.
    if (!model.swiped || (event.target as Element).closest('[data-open]')) return;
    // This runs in the capture phase, before the click reaches the row below; otherwise the same
    // tap would also open a chat.
    event.stopPropagation();
    model.swipe();
  };
  return (
    <div
      ref={list}
      className="h-full overflow-y-auto overscroll-contain"
      onScroll={() => model.swipe()}
      onClickCapture={putAway}
    >
      <PullToRefresh onRefresh={() => model.reload()}>
        <Notice model={model} />
        <PagedView list={model.chatRoleList} placeholder={<RowPlaceholder />} empty={<NoChats />}>
          {(row, index) => (
            <SwipeRow
              key={row.id}
              model={model}
              row={row}
              index={index}
              onPinned={() => list.current?.scrollTo({ top: 0, behavior: gliding() })}
            >
              <MessageRow row={row} onTap={() => model.openChat(row)} />
            </SwipeRow>
          )}
        </PagedView>
      </PullToRefresh>
    </div>
  );
});

/**
 * Sits above the list but inside the same pull to refresh, as one reload brings both.
 */
const Notice = observer(({ model }: { model: MessageModel }) => {
  const { notice, unreadNotifyCount } = model;
  // Also the case until the first answer has come.
  if (!notice) return null;
  // The heading for friends appears only with rows beneath it, and a count of 0 becomes "0", for
  // which RowText draws no badge.
  return (
    <>
      <Heading>{S.Official}</Heading>
      <Tap className="flex h-72 w-full items-center gap-10 px-14 text-start" onClick={() => model.openNotices()}>
        <span className="grid size-54 shrink-0 place-items-center rounded-12 bg-main text-on-main">
          <Megaphone className="size-26" strokeWidth={1.8} />
        </span>
        <RowText
          name={S.OfficialNotification}
          text={notice.title}
          time={notice.createdAt}
          unread={String(unreadNotifyCount)}
        />
      </Tap>
      {model.chatRoleList.items.length > 0 && <Heading>{S.Friends}</Heading>}
    </>
  );
});

const Heading = ({ children }: { children: string }) => (
  <h2 className="px-14 pt-8 pb-4 font-medium text-12 text-ink-faint">{children}</h2>
);

/**
 * As high as a real row, with a picture of the same size, so the list does not shift when the rows
 * arrive.
 */
const RowPlaceholder = () => (
  <div className="flex h-72 items-center gap-10 px-14">
    <Shimmer className="size-54 rounded-12" />
    <div className="flex-1">
      <Shimmer className="h-14 w-120 rounded-4" />
      <Shimmer className="mt-10 h-10 w-220 rounded-4" />
    </div>
  </div>
);

/**
 * Takes the place of the rows alone; a notice above it stays in sight.
 */
const NoChats = observer(() => (
  <div className="text-center">
    <EmptyView />
    <Button size="medium" onClick={() => openLink('home')}>
      {S.SayHello}
    </Button>
  </div>
));
