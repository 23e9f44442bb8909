import type { ReactNode } from 'react';
import { BackButton } from './BackButton';

/** The bar at a page's top: Back or what stands for it, the title, and what else the page puts at its end. */
export function AppBar({
  title,
  end,
  back = <BackButton />,
  align = 'center',
}: {
  title?: ReactNode;
  end?: ReactNode;
  back?: ReactNode;
  align?: 'center' | 'start';
}) {
  const columns =
    align === 'center'
      ? 'grid-cols-[minmax(min-content,1fr)_minmax(0,auto)_minmax(min-content,1fr)]'
      : 'grid-cols-[auto_minmax(0,1fr)_auto]';
  return (
    <header className="safe-top relative z-10 shrink-0">
      <div className={`grid h-44 items-center gap-8 px-8 ${columns}`}>
        <div>{back}</div>
        <h1 className="truncate text-18 font-medium">{title}</h1>
        <div className="flex items-center justify-end">{end}</div>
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
