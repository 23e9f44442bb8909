import type { ClipboardEvent } from 'react';
import { toast } from '../notices/toast';
import { S } from './texts';

/** Takes a paste as a whole or says why not: browsers quietly cut off what doesn't fit. */
export function pasteWhole(event: ClipboardEvent<HTMLInputElement | HTMLTextAreaElement>) {
  const { value, maxLength, selectionStart, selectionEnd } = event.currentTarget;
  const kept = value.length - ((selectionEnd ?? 0) - (selectionStart ?? 0));
  const pasted = event.clipboardData.getData('text').replaceAll('\r\n', '\n');
  if (maxLength < 0 || kept + pasted.length <= maxLength) return;
  event.preventDefault();
  toast(S.TooLongToPaste(maxLength));
}
