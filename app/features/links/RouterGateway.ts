import { urlFrom } from '#/device';
import { leadsTo, openLink, openPath, pathLeads } from './openLink';

const OWN = 'melvo://router';

/** What a link of the app's own form says, which records carry: "melvo://router/chat/1003". Any other says nothing. */
function read(link: string) {
  const address = link.startsWith(`${OWN}/`) ? link.slice(OWN.length).replace(/^\/melvo(?=\/)/, '') : '';
  const { pathname, searchParams } = urlFrom(address) ?? {};
  return pathname === '/launch' ? { outside: searchParams?.get('url') ?? '' } : { address };
}

export const RouterGateway = {
  /** Whether there is anything behind it: who shows an entry for it asks first. */
  leads(link: string) {
    const { outside, address } = read(link);
    return address === undefined ? leadsTo('url', outside) : pathLeads(address);
  },

  async handleDeepLink(link: string) {
    const { outside, address } = read(link);
    await (address === undefined ? openLink('url', outside) : openPath(address));
  },
};
