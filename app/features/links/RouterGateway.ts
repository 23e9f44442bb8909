import { openOutside } from '#/device';
import { openPath } from './routes';

const OWN = 'melvo://router';

export const RouterGateway = {
  /** Follows a link of the app's own form, which records carry: "melvo://router/chat/1003". Any other leads nowhere. */
  async handleDeepLink(link: string) {
    if (!link.startsWith(`${OWN}/`) || !URL.canParse(link.slice(OWN.length), location.origin)) return;
    const address = link.slice(OWN.length).replace(/^\/melvo(?=\/)/, '');
    const { pathname, searchParams } = new URL(address, location.origin);
    if (pathname === '/launch') openOutside(searchParams.get('url'));
    else await openPath(address);
  },
};
