/*
 * Asks in a sheet where a picture should come from, then opens the browser's file input for it.
 * The result is one file, or a falsy value if the user backs out at either step.
 */
import { Camera, Images } from 'lucide-react';
import { openSheet, Tap } from '#/kit';
import { S } from './texts';

/** Asks for a picture, chosen or taken just now. */
export async function pickPicture() {
  const from = await openSheet<'album' | 'camera'>(close => (
    <div className="px-20 pt-8 pb-12 text-16">
      <Tap className="flex h-56 w-full items-center gap-12 border-fill border-b" onClick={() => close('album')}>
        <Images className="size-22 text-ink-soft" />
        {S.melvoPickFromGallery}
      </Tap>
      <Tap className="flex h-56 w-full items-center gap-12" onClick={() => close('camera')}>
        <Camera className="size-22 text-ink-soft" />
        {S.melvoTakeAPhone}
      </Tap>
    </div>
  ));
  // Without a choice in the sheet no file input is made.
  return from && pickFile(from === 'camera');
}

function pickFile(byCamera: boolean) {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
  // The phone's own camera opens; a computer shows its files.
  if (byCamera) input.capture = 'user';
  // The input reports through events, so the promise turns whichever comes first into the result.
  return new Promise<File | undefined>(resolve => {
    input.onchange = () => resolve(input.files?.[0]);
    // Without this, a caller would wait forever after the user dismissed the chooser.
    input.oncancel = () => resolve(undefined);
    // Browsers open the chooser only shortly after a tap, so nothing slow may come between the
    // sheet's answer and this click.
    input.click();
  });
}
