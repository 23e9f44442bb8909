import { Networking } from './calls';
import { SensorsUtil } from './reports';
import { shareBySystem } from './shareBySystem';

export interface Shared {
  title?: string;
  text?: string;
  link?: string;
  /** A picture made just now, or the address of one. */
  picture?: Blob | string;
  /** Where it is shared, for the reports: a chat is "role". */
  from?: 'role' | 'story' | 'task';
}

/**
 * Shares a text, a link or a picture with other apps; where the phone has no way for that, it can be copied or saved.
 * `await share({ title: role.nickname, link: addressOf(role) })` answers whether it was.
 */
export async function share(what: Shared): Promise<boolean> {
  const { title = '', link, picture, from } = what;
  if (from) SensorsUtil.reportShareSuccess(from, title, picture ? 'img' : 'link', link);
  const shared = await (picture || !navigator.share ? showSheet(what) : shareBySystem(what));
  // Sharing once a day earns coins. What becomes of a mere text, not every phone tells.
  if (shared || !picture) await Networking.getOnceTaskFinish({ taskKey: 'daily_share' });
  return shared;
}

async function showSheet(what: Shared) {
  const { showShareSheet } = await import('./ShareSheet');
  return showShareSheet(what);
}
