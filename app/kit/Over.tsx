import { type CSSProperties, type ReactNode, type Ref, useEffect, useRef } from 'react';
import { nav, useLayer } from '#/nav';
import './over.css';

/** What a dialog, sheet or menu lies on: dims the page below, closes by Escape and, unless `fixed`, by a tap beside it. */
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
  /** What a screen reader says when it opens. */
  label?: string;
  className: string;
  ref?: Ref<HTMLDivElement>;
  children: ReactNode;
}) {
  const layer = useLayer();
  const root = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const box = root.current;
    if (!box?.contains(document.activeElement)) box?.focus({ preventScroll: true });
    const onKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && nav.top === layer) nav.back();
    };
    addEventListener('keydown', onKey);
    return () => removeEventListener('keydown', onKey);
  }, [layer]);

  return (
    <div ref={root} className="over" role="dialog" aria-modal aria-label={label} tabIndex={-1}>
      <div
        className="over-veil"
        style={{ '--dim': dim } as CSSProperties}
        onClick={fixed ? undefined : () => nav.back()}
      />
      <div ref={ref} className={className}>
        {children}
      </div>
    </div>
  );
}
