import { copyText } from '#/device';
import { S } from '#/texts';
import { toast } from './toast';

/** Copies a text and says so. */
export async function clipboardCopy(text: string) {
  if (await copyText(text)) toast(S.copySuccess);
}
