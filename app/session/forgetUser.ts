import { CSpUtil, SharedLogger } from '#/device';
import { kept, MessageDB } from '#/net';

/** Kept for whoever holds the phone: pictures that are covered, and greetings that were reported. */
const shared = ['chat_card_restriction', 'reportedInitMessages'];

/** The account is gone: what this phone kept of it goes too. */
export async function forgetUser(uid: string) {
  shared.forEach(CSpUtil.remove);
  CSpUtil.removeAllOf(uid);
  for (const store of [kept, MessageDB])
    await store.removeAllOf(uid).catch(error => SharedLogger.debug(`${uid} stays here: ${error}`));
}
