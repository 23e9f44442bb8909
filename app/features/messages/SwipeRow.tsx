import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { longPress, Tap } from '#/kit';
import { draggable } from '#/nav';
import type { ChatRoleItemModel } from '#wire';
import { type MessageModel, PINNED } from './MessageModel';
import './swipe-row.css';
import { S } from './texts';

interface SwipeRowProps {
  model: MessageModel;
  row: ChatRoleItemModel;
  /** Its place in the list. */
  index: number;
  onPinned: () => void;
  children: ReactNode;
}

/** A row that slides aside for what can be done with it. */
export const SwipeRow = observer(({ model, row, index, onPinned, children }: SwipeRowProps) => {
  const open = model.swiped === row.id;
  const pinned = row.weight === PINNED;
  const glides = useGlide(index);
  const [slides] = useState(() => draggable(aside(model, row.id)));
  const pin = async () => {
    model.swipe();
    await model.pinItem(row);
    if (!pinned) onPinned();
  };
  return (
    <div ref={glides}>
      <div
        ref={slides}
        className="swipe-row"
        data-open={open || undefined}
        // Beside the actions nothing takes taps: they close the row.
        onClick={({ target, currentTarget }) => target === currentTarget && model.swipe()}
        {...longPress(() => model.swipe(row.id))}
      >
        <div className="swipe-actions" inert={!open}>
          <Tap className="bg-[#f08c00] first-letter:uppercase" onClick={pin}>
            {pinned ? S.unpin : S.pin}
          </Tap>
          <DeleteAction key={String(open)} onDelete={() => model.deleteItem(row)} />
        </div>
        <div className="swipe-content" inert={open}>
          {children}
        </div>
      </div>
    </div>
  );
});

/** The first tap only asks. */
function DeleteAction({ onDelete }: { onDelete: () => Promise<void> }) {
  const [asks, setAsks] = useState(false);
  return (
    <Tap rapid data-asks={asks || undefined} className="bg-danger" onClick={asks ? onDelete : () => setAsks(true)}>
      {asks ? S.ConfirmToDelete : S.delete}
    </Tap>
  );
}

/** Follows the finger, and stays open or closed where it was let go. */
const aside = (model: MessageModel, id: string) => (row: HTMLElement) => {
  const width = () => row.querySelector<HTMLElement>('.swipe-actions')!.offsetWidth;
  const isOpen = () => model.swiped === id;
  const toStart = (x: number) => (document.dir === 'rtl' ? x : -x);
  const slid = (x: number) => Math.max(0, (isOpen() ? width() : 0) + toStart(x));
  return {
    takes: ({ x, y }: { x: number; y: number }) => Math.abs(x) > Math.abs(y) && (isOpen() || toStart(x) > 0),
    move({ x }: { x: number }) {
      // Beyond its end it follows ever less.
      const over = Math.max(0, slid(x) - width());
      row.dataset.dragged = '';
      row.style.setProperty('--slid', `${slid(x) - over * 0.8}px`);
    },
    end({ x }: { x: number }, speed: { x: number }) {
      const fling = toStart(speed.x);
      const opens = Math.abs(fling) > 0.3 ? fling > 0 : slid(x) > width() / 2;
      delete row.dataset.dragged;
      row.style.removeProperty('--slid');
      model.swipe(opens ? id : '');
    },
  };
};

/** Moves to another place in the list instead of jumping there. All rows are equally high. */
function useGlide(index: number) {
  const row = useRef<HTMLDivElement>(null);
  const last = useRef(index);
  useLayoutEffect(() => {
    const by = last.current - index;
    last.current = index;
    if (!by) return;
    row.current?.animate?.([{ translate: `0 ${by * 100}%` }, { translate: '0 0' }], {
      duration: 320,
      easing: 'cubic-bezier(0.32, 0.72, 0, 1)',
    });
  }, [index]);
  return row;
}
