import { loading, toast } from '#/kit';
import { refreshBalance } from '#/session';
import { Networking } from '../calls';

/** The service turns it over, and then tells how it stands. */
export async function toggleAudioAutoPlay() {
  const { success, msg } = await loading(Networking.toggleAutoPlay());
  if (success) await refreshBalance();
  else toast(msg);
}
