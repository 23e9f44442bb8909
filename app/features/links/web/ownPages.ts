// Web pages of our own get to know who reads them, and may ask things of the app. No others.
import { installationId } from '#/device';
import { caller } from '#/net';
import { texts } from '#/texts';

const origins = [location.origin, ...(import.meta.env.VITE_WEB_ORIGINS?.split(',') ?? [])];

export const isOwn = (origin: string) => origins.includes(origin);

/** The address to load a page from. */
export async function addressOf(page: URL) {
  if (!isOwn(page.origin)) return page.href;
  const address = new URL(page);
  address.searchParams.set('apikey', await caller.key);
  address.searchParams.set('lang', texts.code);
  address.searchParams.set('x-uuid', await installationId());
  return address.href;
}
