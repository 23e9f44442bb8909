// The chat's own list: its end stays in view while replies grow, older messages come in above without a jump, and a
// piece of a reply costs the same however long the chat is.
//
// The scroller runs from the bottom up, so offset 0 is the newest message. Rows stand in groups, and groups in chapters;
// the browser leaves out those that are far away and remembers how tall they were.
import { observer } from 'mobx-react-lite';
import { type ReactNode, type RefObject, useEffect, useMemo, useRef } from 'react';
import type { ChatItemModel } from '../ChatItemModel';
import './chat-list.css';

/** Rows in a group, and groups in a chapter. */
const SIZE = 20;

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
  const chapters = useMemo(() => inChapters(items), [items]);
  return (
    <div ref={scroller} className="chat-scroller" onScroll={event => onScroll?.(-event.currentTarget.scrollTop)}>
      <div className="chat-lines">
        <div ref={sentinel} />
        {top}
        {chapters.map(chapter => (
          <div key={chapter.id} className="chat-chapter">
            {chapter.parts.map(group => (
              <Group key={group.id} rows={group.parts} row={row} />
            ))}
          </div>
        ))}
      </div>
    </div>
  );
});

interface Part<T> {
  id: number;
  parts: T[];
}

/** Both go by a message's place, so that neither new nor older messages move a row to another group. */
function inChapters(items: readonly ChatItemModel[]): Part<Part<ChatItemModel>>[] {
  const groups = divide([...items].reverse(), item => item.order);
  return divide(groups, group => group.id);
}

function divide<T>(things: readonly T[], placeOf: (thing: T) => number): Part<T>[] {
  const found: Part<T>[] = [];
  for (const thing of things) {
    const id = Math.floor(placeOf(thing) / SIZE);
    const last = found.at(-1);
    if (last?.id === id) last.parts.push(thing);
    else found.push({ id, parts: [thing] });
  }
  return found;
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
