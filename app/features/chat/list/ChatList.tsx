// The chat's own list: its end stays in view while replies grow, older messages come in above without a jump, and a
// piece of a reply costs the same however long the chat is.
//
// The scroller runs from the bottom up, so offset 0 is the newest message. Rows stand in groups; the browser leaves out
// the drawing of groups that are far away and remembers how tall they were.
import { observer } from 'mobx-react-lite';
import { type ReactNode, type RefObject, useEffect, useMemo, useRef } from 'react';
import type { ChatItemModel } from '../ChatItemModel';
import './chat-list.css';

const GROUP = 20;

export interface ChatListProps {
  /** Newest first. */
  items: readonly ChatItemModel[];
  row: (item: ChatItemModel) => ReactNode;
  /** Stands above the oldest message. */
  top?: ReactNode;
  scroller: RefObject<HTMLDivElement | null>;
  /** The oldest loaded message is about to come into view. */
  onNearTop: () => void;
  onScroll?: (distanceFromNewest: number) => void;
}

export const ChatList = observer(({ items, row, top, scroller, onNearTop, onScroll }: ChatListProps) => {
  const sentinel = useNearTop(scroller, onNearTop, items.length);
  const groups = useMemo(() => inGroups(items), [items]);
  return (
    <div ref={scroller} className="chat-scroller" onScroll={event => onScroll?.(-event.currentTarget.scrollTop)}>
      <div className="chat-lines">
        <div ref={sentinel} />
        {top}
        {groups.map(group => (
          <Group key={group.id} rows={group.items} row={row} />
        ))}
      </div>
    </div>
  );
});

interface Rows {
  id: number;
  items: ChatItemModel[];
}

/** Groups go by a message's place, so that neither new nor older messages move a row to another group. */
function inGroups(items: readonly ChatItemModel[]): Rows[] {
  const groups: Rows[] = [];
  for (let i = items.length - 1; i >= 0; i--) {
    const id = Math.floor(items[i].order / GROUP);
    const last = groups.at(-1);
    if (last?.id === id) last.items.push(items[i]);
    else groups.push({ id, items: [items[i]] });
  }
  return groups;
}

const Group = observer(({ rows, row }: { rows: ChatItemModel[]; row: ChatListProps['row'] }) => {
  const before = useRef<{ rows: ChatItemModel[]; drawn: ReactNode }>(undefined);
  // Most groups are unchanged when a message comes or goes: the same elements again cost nothing.
  if (before.current?.rows.length !== rows.length || rows.some((item, i) => item !== before.current?.rows[i])) {
    before.current = { rows, drawn: rows.map(item => <div key={item.key}>{row(item)}</div>) };
  }
  return <div className="chat-group">{before.current.drawn}</div>;
});

/** Calls when the top comes near, and again after each load that still leaves it in sight. */
function useNearTop(scroller: RefObject<HTMLDivElement | null>, onNearTop: () => void, loaded: number) {
  const sentinel = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: watching anew tells again when the top is still in sight.
  useEffect(() => {
    const watcher = new IntersectionObserver(([entry]) => entry.isIntersecting && onNearTop(), {
      root: scroller.current,
      rootMargin: '1200px 0px 0px',
    });
    if (sentinel.current) watcher.observe(sentinel.current);
    return () => watcher.disconnect();
  }, [scroller, onNearTop, loaded]);
  return sentinel;
}
