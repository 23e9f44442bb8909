import { Camera, Images } from 'lucide-react';
import { openChoices } from '../dialogs/openChoices';
import { cutPicture } from './cutPicture';
import { S } from './texts';

interface PictureWanted {
  /** Where it comes from; else the user is asked. */
  from?: 'album' | 'camera';
  /** Its width to its height: then the user chooses what part of the picture is seen. */
  proportions?: number;
}

/** Asks for a picture, chosen or taken just now: `await pickPicture({ proportions: 1 })`. */
export async function pickPicture({ from, proportions }: PictureWanted = {}): Promise<File | undefined> {
  const source = from ?? (await askSource());
  const picture = source && (await pickFile(source === 'camera'));
  return picture && proportions ? cutPicture(picture, proportions) : picture;
}

const askSource = () =>
  openChoices([
    { id: 'album', title: S.melvoPickFromGallery, icon: <Images /> },
    { id: 'camera', title: S.melvoTakeAPhone, icon: <Camera /> },
  ] as const);

function pickFile(byCamera: boolean) {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
  // The phone's own camera opens; a computer shows its files.
  if (byCamera) input.capture = 'user';
  return new Promise<File | undefined>(resolve => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}
