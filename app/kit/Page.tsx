import { ChevronLeft } from 'lucide-react';
import type { ReactNode } from 'react';
import { nav } from '#/nav';
import { S } from '#/texts';

/** The bar at a page's top: Back, the title, and what else the page puts at its end. */
export function AppBar({ title, end, back = true }: { title?: ReactNode; end?: ReactNode; back?: boolean }) {
  return (
    <header className="safe-top relative z-10 shrink-0">
      <div className="flex h-44 items-center gap-8 px-8">
        {back && (
          <button
            type="button"
            aria-label={S.Back}
            className="pressable grid size-40 place-items-center rounded-20"
            onClick={() => nav.back()}
          >
            <ChevronLeft className="size-26 rtl:-scale-x-100" />
          </button>
        )}
        <h1 className={`min-w-0 flex-1 truncate text-18 font-semibold ${back ? '' : 'ps-8'}`}>{title}</h1>
        {end}
      </div>
    </header>
  );
}

/** A whole page: its bar and, below it, what scrolls. */
export function Page({
  title,
  end,
  bottom,
  children,
}: {
  title?: ReactNode;
  end?: ReactNode;
  /** Stays below the scrolling part, above the keyboard. */
  bottom?: ReactNode;
  children: ReactNode;
}) {
  return (
    <div className="flex h-full flex-col">
      <AppBar title={title} end={end} />
      <main className="min-h-0 flex-1 overflow-y-auto overscroll-contain">{children}</main>
      {bottom && <footer className="safe-bottom shrink-0">{bottom}</footer>}
    </div>
  );
}
