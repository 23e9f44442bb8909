import { observer } from 'mobx-react-lite';
import { Children, type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { S } from '#/texts';
import { Spinner } from '../buttons/Button';
import { Tap } from '../buttons/Tap';
import { EmptyView } from '../states/EmptyView';
import { LoadingView } from '../states/LoadingView';
import { TKLoadingFailScreen } from '../states/TKLoadingFailScreen';
import { Masonry } from './Masonry';
import type { PagedList } from './PagedList';

interface PagedViewProps<T> {
  list: PagedList<T>;
  /** Draws one row; its `key` tells it from the others. */
  children: (item: T, index: number) => ReactElement;
  /** More than one: each row goes to the column that is shortest. */
  columns?: number;
  /** What lies between and around the rows: `gap-12 px-16`. */
  className?: string;
  /** One row while the first page is on its way. Without it the whole view waits. */
  placeholder?: ReactNode;
  empty?: ReactNode;
}

/**
 * A `PagedList` in whatever scrolls around it: placeholders, rows, and what to say when there are none. It asks for
 * the first page when it comes into sight, and for the next ones ahead of the end.
 */
export const PagedView = observer(
  <T,>({ list, children, columns = 1, className = '', placeholder, empty = <EmptyView /> }: PagedViewProps<T>) => {
    const drawn = useGrowing(list.items.length);
    const edge = useNextPage(list, drawn === list.items.length);
    const { state } = list;
    const rows = { columns, className };
    return (
      <div className="relative min-h-1">
        {state === 'loading' && (placeholder ? <Placeholders {...rows}>{placeholder}</Placeholders> : <LoadingView />)}
        {state === 'failed' &&
          (list.refusal ? (
            <EmptyView>{list.refusal}</EmptyView>
          ) : (
            <div className="pt-176">
              <TKLoadingFailScreen onRetry={() => list.refresh()} />
            </div>
          ))}
        {state === 'empty' && empty}
        <Rows list={list} drawn={drawn} {...rows}>
          {children}
        </Rows>
        {(state === 'ready' || state === 'loadingMore') && (
          <div className="grid h-56 place-items-center" data-still={state === 'ready' || undefined}>
            <Spinner />
          </div>
        )}
        {state === 'moreFailed' && (
          <Tap className="mx-auto block px-24 py-16 text-14 text-ink-soft" onClick={() => list.loadMore()}>
            {S.NetworkRetry}
          </Tap>
        )}
        <div
          ref={edge}
          className={`pointer-events-none absolute bottom-0 -z-1 w-1 ${state === 'loading' ? 'h-full' : 'h-800 max-h-full'}`}
        />
      </div>
    );
  },
);

type RowsProps<T> = Required<Pick<PagedViewProps<T>, 'list' | 'children' | 'columns' | 'className'>> & {
  drawn: number;
};

/** Apart from the rest, so that a change of state draws no row again. */
const Rows = observer(<T,>({ list, drawn, children, columns, className }: RowsProps<T>) => {
  if (!list.items.length) return null;
  return (
    <Masonry columns={columns} className={className}>
      {list.items.slice(0, drawn).map(children)}
    </Masonry>
  );
});

/** The many rows of a further page are drawn one a frame: they are still out of sight, and the scrolling goes on. */
function useGrowing(count: number) {
  const [drawn, setDrawn] = useState(count);
  if (drawn !== count && (!drawn || count < drawn + 3)) setDrawn(count);
  useEffect(() => {
    if (drawn >= count) return;
    const frame = requestAnimationFrame(() => setDrawn(drawn + 1));
    return () => cancelAnimationFrame(frame);
  }, [drawn, count]);
  return drawn;
}

function Placeholders({ children, ...rows }: { children: ReactNode; columns: number; className: string }) {
  return (
    <div aria-hidden>
      <Masonry {...rows}>{Children.toArray(Array.from({ length: 8 }, () => children))}</Masonry>
    </div>
  );
}

/** Watches a strip that reaches up from the list's end, and asks for the next page while it is in sight. */
function useNextPage<T>(list: PagedList<T>, allDrawn: boolean) {
  const edge = useRef<HTMLDivElement>(null);
  const { state, items } = list;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new page needs another look at what is in sight
  useEffect(() => {
    const strip = edge.current;
    if (!strip || !allDrawn || (state !== 'loading' && state !== 'ready')) return;
    // Merely touching the edge, as a page beside this one does, is not in sight.
    const watch = new IntersectionObserver(seen => void (seen.at(-1)!.intersectionRatio > 0 && list.loadMore()), {
      threshold: 0.001,
    });
    watch.observe(strip);
    return () => watch.disconnect();
  }, [list, state, items, allDrawn]);

  useEffect(() => {
    if (state !== 'moreFailed') return;
    const again = (event: Event) => {
      if ((event.target as Node).contains(edge.current)) void list.loadMore();
    };
    // The rest of the same fling is no new try.
    const timer = setTimeout(() => addEventListener('scroll', again, { capture: true }), 1000);
    return () => {
      clearTimeout(timer);
      removeEventListener('scroll', again, { capture: true });
    };
  }, [list, state]);

  return edge;
}
