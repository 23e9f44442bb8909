import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { type Close, nav } from '#/nav';
import { S } from '#/texts';
import { IconButton } from '../buttons/Button';
import { Over } from './Over';

export interface DialogOptions {
  /** What a screen reader says when it opens. */
  label?: string;
  /** How dark the page below becomes, 0 to 1. */
  dim?: number;
  /** Closes by its own buttons and by Back only, not by a tap beside it. */
  fixed?: boolean;
}

/** Opens a dialog in the middle, which draws itself: `await openDialog<Result>(close => <Card onDone={close} />)`. */
export function openDialog<R = void>(content: (close: Close<R>) => ReactNode, options: DialogOptions = {}) {
  return nav.push<R>(
    close => (
      <Over {...options} className="dialog">
        {content(close)}
      </Over>
    ),
    { over: true },
  );
}

/** Lies in the corner of a dialog. */
export function CloseSign() {
  return (
    <IconButton label={S.Close} className="absolute end-8 top-8 size-32" onClick={() => nav.back()}>
      <X className="size-20 text-ink-soft" />
    </IconButton>
  );
}
