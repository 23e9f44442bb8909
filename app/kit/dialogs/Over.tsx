import type { ReactNode, Ref } from 'react';
import { nav } from '#/nav';
import './over.css';

/** What a dialog, sheet or menu lies on: dims the page below and, unless `fixed`, closes by a tap beside it. */
export function Over({
  dim = 0.54,
  fixed,
  label,
  className,
  ref,
  children,
}: {
  /** How dark the page below becomes, 0 to 1. */
  dim?: number;
  fixed?: boolean;
  /** What a screen reader says when it opens; else its first heading. */
  label?: string;
  className: string;
  ref?: Ref<HTMLDivElement>;
  children: ReactNode;
}) {
  return (
    <div ref={nameItself} className="over" role="dialog" aria-modal aria-label={label} tabIndex={-1}>
      <div className="over-veil" style={{ '--dim': dim }} onClick={fixed ? undefined : () => nav.back()} />
      <div ref={ref} className={className}>
        {children}
      </div>
    </div>
  );
}

function nameItself(dialog: HTMLElement | null) {
  if (dialog) dialog.ariaLabel ??= dialog.querySelector('h1, h2, h3, p')?.textContent ?? null;
}
