import { toast } from '#/kit';
import type { Shared } from './share';
import { S } from './texts';

/** The phone's own sheet, with its apps. True when one was chosen. */
export async function shareBySystem({ title = 'Melvo', text, link }: Shared, picture?: File): Promise<boolean> {
  try {
    await navigator.share({ title, text, url: link, files: picture && [picture] });
    return true;
  } catch (error) {
    // Whoever closes the sheet knows it.
    if ((error as Error).name !== 'AbortError') toast(S.ShareFailed);
    return false;
  }
}
