import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { IconButton } from '#/kit';
import { S } from '#/texts';

/** The look of the sheets around signing in: a page's colour, round shoulders and a sign that closes it. */
export function SheetPanel({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  return (
    <section className="relative rounded-t-32 border-line border-t bg-page px-16 pb-24">
      <div className="flex h-55 items-center justify-end">
        <IconButton label={S.Close} onClick={onClose}>
          <span className="grid size-28 place-items-center rounded-14 bg-fill text-ink-soft">
            <X className="size-16" strokeWidth={2.5} />
          </span>
        </IconButton>
      </div>
      {children}
    </section>
  );
}
