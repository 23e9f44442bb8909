import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { type Close, draggable, nav } from '#/nav';
import { S } from '#/texts';
import { IconButton } from '../buttons/Button';
import { Over } from './Over';

export interface SheetOptions {
  /** Stands in the middle of the sheet's top row, with a closing sign at its end. */
  title?: string;
  /** How dark the page below becomes, 0 to 1. */
  dim?: number;
  /** Closes by its own buttons and by Back only, not by a tap beside it or a drag. */
  fixed?: boolean;
  /** The content draws the whole sheet: no background, no grip. */
  bare?: boolean;
  /** As high as there is room, whatever is in it. The content scrolls by itself. */
  tall?: boolean;
}

/** Opens a sheet at the bottom: `const choice = await openSheet<Choice>(close => <Choices onPick={close} />)`. */
export function openSheet<R = void>(content: (close: Close<R>) => ReactNode, options: SheetOptions = {}) {
  return nav.push<R>(close => <Sheet {...options}>{content(close)}</Sheet>, { over: true });
}

/** Drags from anywhere, unless something under the finger can still scroll up. */
const dragsDown = draggable(sheet => {
  const veil = sheet.previousElementSibling as HTMLElement;
  const lie = (y: number, motion = '') => {
    sheet.style.transition = veil.style.transition = motion;
    sheet.style.translate = y ? `0 ${y}px` : '';
    veil.style.opacity = y ? `${1 - y / sheet.offsetHeight}` : '';
  };
  return {
    takes: ({ x, y }, { target }) => {
      for (let at: Element | null = target; at && at !== sheet; at = at.parentElement)
        if (at.scrollTop > 0) return false;
      return y > Math.abs(x);
    },
    move: ({ y }) => lie(Math.max(0, y)),
    end: ({ y }, speed) => {
      const layer = nav.top;
      if (y > sheet.offsetHeight * 0.4 || speed.y > 0.5) nav.back();
      // Not far enough, or the sheet did not want to close.
      if (nav.top === layer) lie(0, '250ms cubic-bezier(0.32, 0.72, 0, 1)');
    },
  };
});

function Sheet({ title, dim, fixed, bare, tall, children }: SheetOptions & { children: ReactNode }) {
  return (
    <Over
      dim={dim}
      fixed={fixed}
      label={title}
      ref={fixed ? undefined : dragsDown}
      className={`sheet ${bare ? '' : 'rounded-t-20 bg-sheet'} ${tall ? 'h-full' : ''}`}
    >
      {!bare && !fixed && <span className="mx-auto mt-8 h-4 w-36 shrink-0 rounded-2 bg-line" />}
      {title && (
        <header className="flex h-52 shrink-0 items-center px-8">
          <h2 className="min-w-0 flex-1 truncate ps-40 text-center text-16 font-semibold">{title}</h2>
          <IconButton label={S.Close} onClick={() => nav.back()}>
            <X className="size-20 text-ink-soft" />
          </IconButton>
        </header>
      )}
      <div className={`safe-bottom min-h-0 flex-1 ${tall ? 'flex flex-col' : 'overflow-y-auto overscroll-contain'}`}>
        {children}
      </div>
    </Over>
  );
}
