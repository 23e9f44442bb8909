/*
 * Gives the settings their look: rounded cards with rows in them. Nothing here holds state; what a
 * row shows comes from its props, and a tap goes straight to the caller's onTap.
 */
import { ChevronRight, type LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { Tap } from '#/kit';

/** A card of entries that belong together. */
export function SettingCard({ children }: { children: ReactNode }) {
  // Clipping keeps the square corners of the first and last row inside the round ones of the card.
  return <div className="mx-14 mt-14 overflow-clip rounded-14 bg-surface">{children}</div>;
}

interface SettingItemProps {
  Icon: LucideIcon;
  title: string;
  /** The sign points somewhere: the other way in Arabic. */
  pointing?: boolean;
  /** What is chosen now. */
  value?: string;
  onTap: () => unknown;
}

export function SettingItem({ Icon, title, pointing, value, onTap }: SettingItemProps) {
  // The line between rows is the top border of the inner span, so it begins after the sign. The
  // first row only makes it transparent, which keeps its content as high as in the others.
  return (
    <Tap className="group flex h-57 w-full items-center gap-10 px-14 text-start" onClick={onTap}>
      <Icon className={`size-22 shrink-0 text-ink-soft ${pointing ? 'rtl:-scale-x-100' : ''}`} strokeWidth={1.7} />
      <span className="flex h-full min-w-0 flex-1 items-center gap-8 border-fill border-t group-first:border-transparent">
        <span className="min-w-0 flex-1 truncate font-medium text-14">{title}</span>
        {value && <span className="shrink-0 text-13 text-ink-faint">{value}</span>}
        <ChevronRight className="size-16 shrink-0 text-ink-faint rtl:-scale-x-100" />
      </span>
    </Tap>
  );
}
