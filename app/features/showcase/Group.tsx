/*
 * Puts controls under a small title. A className replaces the default wrapping row as a whole
 * instead of adding to it.
 */
import type { ReactNode } from 'react';

/** Controls that belong together, under a name. */
export function Group({
  title,
  className = 'flex flex-wrap items-center gap-12',
  children,
}: {
  title: string;
  className?: string;
  children: ReactNode;
}) {
  return (
    <section>
      <h2 className="mb-10 text-12 text-ink-faint">{title}</h2>
      <div className={className}>{children}</div>
    </section>
  );
}
