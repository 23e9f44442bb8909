/*
 * Draws a row that runs a given function when tapped, and draws nothing when its name doesn't fit
 * the current search. The result of run is ignored, so an async function must deal with its own
 * failures.
 */
import { ChevronRight } from 'lucide-react';
import type { MouseEvent } from 'react';
import { Tap } from '#/kit';
import { useSought } from './Entry';

/** Something that opens over the page: a tap on its name shows it. */
export function Try({ name, note, run }: { name: string; note?: string; run: (event: MouseEvent) => unknown }) {
  // The hook comes before the early return, as React needs the same hooks on every render.
  if (!useSought(name)) return null;
  // `bdi` lets the note keep its own direction, so its full stop stays in place in a right-to-left
  // layout.
  return (
    <Tap className="-mb-16 flex items-center gap-8 rounded-12 bg-surface px-14 py-8 text-start" onClick={run}>
      <span className="min-w-0 flex-1">
        <b className="block truncate text-14 font-medium">{name}</b>
        {note && (
          <span className="block truncate text-12 text-ink-faint">
            <bdi>{note}</bdi>
          </span>
        )}
      </span>
      <ChevronRight className="size-16 text-ink-faint rtl:-scale-x-100" />
    </Tap>
  );
}
