// The link that opened the app. Whoever isn't signed in yet follows it as soon as they are.
import { userInfoManager } from '#/session';
import { openLink } from './openLink';
import { openPath } from './routes';

let pending = '';

/** A campaign's link names its target in its query, or in that of a second link that it carries. */
function targetOf(address: string) {
  const outer = new URL(address, location.origin).searchParams;
  const inner = outer.get('adj_deep_link') || outer.get('deep_link');
  const query = inner && URL.canParse(inner) ? new URL(inner).searchParams : outer;
  const text = (name: string) => query.get(name) ?? '';
  return { kind: text('type'), value: text('value'), gender: text('gender') };
}

export const pendingLink = {
  /** Takes the address that the app was opened with. */
  arrive(address: string) {
    if (!openPath(address, userInfoManager.isLogin)) pending = address;
  },

  /** What a campaign's link leads to, for as long as nobody has followed it. */
  get target() {
    const target = targetOf(pending);
    return target.value ? target : undefined;
  },

  /** Follows it, once. Ends when the page that it opened is closed. */
  async follow() {
    const { target } = pendingLink;
    const address = pending;
    pending = '';
    if (target) await openLink(target.kind, target.value);
    else await openPath(address);
  },
};
