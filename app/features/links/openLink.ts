import { urlFrom } from '#/device';
import type { Somebody } from '#wire';
import { pages } from './pages';

/** An id or an address alone, or with what is known already and shows at once. */
type Target = string | Somebody;

const named = (target: Target) => (typeof target === 'string' ? { id: target } : target);

const byName = new Map(
  Object.entries(pages).flatMap(([kind, page]) =>
    [kind, page.path, ...(page.also ?? [])].map(name => [name, page] as const),
  ),
);

function pageFor(kind: string, id: string) {
  const page = byName.get(kind) ?? byName.get(`${kind} ${id}`);
  return page && (page.needs ?? Boolean)(id) ? page : undefined;
}

/** Whether a link opens anything. Who shows an entry asks first: one that leads nowhere isn't shown. */
export const leadsTo = (kind: string, target: Target = '') => !!pageFor(kind, named(target).id)?.open;

/** Follows a link; what leads nowhere does nothing. Ends when the page that it opened is closed. */
export async function openLink(kind: string, target: Target = '') {
  const somebody = named(target);
  await pageFor(kind, somebody.id)?.open?.(somebody);
}

/** The page of an address such as "/chat/1003", and what it shows; undefined when there is none. */
function pageAt(address: string) {
  const { pathname = '', searchParams } = urlFrom(address) ?? {};
  const [, path = '', id = searchParams?.get('url') ?? ''] = /^(\/\w+)(?:\/(\w+))?$/.exec(pathname) ?? [];
  const page = pageFor(path, id);
  return page?.open && { ...page, open: page.open, target: { id, name: searchParams?.get('title') ?? undefined } };
}

export const pathLeads = (address: string) => !!pageAt(address);
export const leadsToTab = (address: string) => !!pageAt(address)?.isTab;

/** Opens the page of an address, and ends with it; undefined when there is none, or none for whoever asks. */
export function openPath(address: string, signedIn = true): Promise<unknown> | undefined {
  const page = pageAt(address);
  return page && (page.free || signedIn) ? Promise.resolve(page.open(page.target)) : undefined;
}
