/*
 * Draws a round cross; a tap runs `onClose`, if there is one, before `nav.back()`, so a report
 * precedes the closing.
 */
import { X } from 'lucide-react';
import { IconButton } from '#/kit';
import { nav } from '#/nav';
import { S } from '../texts';

/** Closes what lies above it. */
export const CloseBelow = ({ onClose }: { onClose?: () => void }) => (
  <IconButton
    label={S.Close}
    className="mt-20 size-44 rounded-22 border border-white/60 text-white"
    onClick={() => {
      onClose?.();
      nav.back();
    }}
  >
    <X className="size-22" />
  </IconButton>
);
