import { urlFrom } from '#/device';
import { openLink, openPath } from './openLink';

const OWN = 'melvo://router';

export const RouterGateway = {
  /** Follows a link of the app's own form, which records carry: "melvo://router/chat/1003". Any other leads nowhere. */
  async handleDeepLink(link: string) {
    if (!link.startsWith(`${OWN}/`)) return;
    const address = link.slice(OWN.length).replace(/^\/melvo(?=\/)/, '');
    const { pathname, searchParams } = urlFrom(address) ?? {};
    if (pathname === '/launch') await openLink('url', searchParams?.get('url') ?? '');
    else await openPath(address);
  },
};
