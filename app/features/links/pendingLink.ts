// The link that opened the app. Whoever isn't signed in yet follows it as soon as they are; tabs wait for their screen.
import { userInfoManager } from '#/session';
import { leadsToTab, openLink, openPath } from './openLink';

let pending = '';
let opened: Promise<unknown> | undefined;

/** A campaign's link names its target in its query, or in that of a second link that it carries. */
function targetOf(address: string) {
  const outer = new URL(address, location.origin).searchParams;
  const inner = outer.get('adj_deep_link') || outer.get('deep_link');
  const query = inner && URL.canParse(inner) ? new URL(inner).searchParams : outer;
  const text = (name: string) => query.get(name) ?? '';
  return {
    type: text('type'),
    value: text('value'),
    gender: text('gender'),
    materialId: outer.get('material_id') ?? '',
    deepLink: inner ?? '',
  };
}

export const pendingLink = {
  /** Takes the address that the app was opened with. */
  arrive(address: string) {
    opened = leadsToTab(address) ? undefined : openPath(address, userInfoManager.isLogin);
    if (!opened) pending = address;
  },

  /** What a campaign's link leads to, for as long as nobody has followed it. */
  get target() {
    const target = targetOf(pending);
    return target.value ? target : undefined;
  },

  /** Follows it, once. Ends when the page that it opened is closed, then or at the start. */
  async follow() {
    await opened;
    const { target } = pendingLink;
    const address = pending;
    pending = '';
    // Before the first tap a browser opens no window beside the app.
    if (target) await openLink(target.type === 'url' ? 'innerUrl' : target.type, target.value);
    else await openPath(address);
  },
};
