import { leadsTo, openLink } from '#/features/links';
import { DialogUtils } from '#/kit';
import { nav } from '#/nav';
import type { JumpLinkModel } from '#wire';
import { Networking } from '../calls';

const SHOWN_MS = 3000;
let showing = false;

/** Shows what there is to tell to whoever comes back, one notice after the other. Ends with the last. */
export async function showNotices() {
  if (showing) return;
  showing = true;
  try {
    const { success, data } = await Networking.postPopUpsLink();
    // Whoever has gone on to another page isn't disturbed there.
    if (success) for (const notice of data) if (nav.live.length === 1) await show(notice);
  } finally {
    showing = false;
  }
}

/** Until its time is over or it was tapped. */
const show = ({ type, url, objectId, imageUrl, title, desc, position }: JumpLinkModel) =>
  new Promise<void>(resolve => {
    const target = objectId ? { id: objectId, name: title, picture: url } : url;
    if (!leadsTo(type, target)) return resolve();
    setTimeout(resolve, SHOWN_MS);
    DialogUtils.showDialogWithPosition({
      position,
      image: imageUrl,
      background: imageUrl,
      title,
      subtitle: desc,
      milliseconds: SHOWN_MS,
      onTap() {
        resolve();
        void openLink(type, target);
      },
    });
  });
