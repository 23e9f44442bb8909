// Pages that have an address: reached from the address bar, a link in a record, or a notification.
import { openChat } from '#/features/chat';
import { openDocument } from '#/features/settings';

interface Route {
  path: RegExp;
  open(match: Record<string, string>, query: URLSearchParams): unknown;
  /** Opens before anybody has signed in, too. */
  free?: boolean;
}

const routes: Route[] = [
  { path: /^\/chat\/(?<id>\w+)$/, open: ({ id }) => openChat({ id }) },
  { path: /^\/protocol$/, open: () => openDocument('protocol'), free: true },
  { path: /^\/policy$/, open: () => openDocument('policy'), free: true },
];
if (import.meta.env.MODE !== 'production')
  routes.push({
    path: /^\/showcase$/,
    open: async () => (await import('#/features/showcase')).openShowcase(),
    free: true,
  });

/** Opens the page of an address such as "/chat/1003", and ends with it; undefined when there is none, or none for whoever asks. */
export function openPath(address: string, signedIn = true): Promise<unknown> | undefined {
  if (!URL.canParse(address, location.origin)) return;
  const { pathname, searchParams } = new URL(address, location.origin);
  const route = routes.find(({ path, free }) => path.test(pathname) && (free || signedIn));
  return route && Promise.resolve(route.open(route.path.exec(pathname)?.groups ?? {}, searchParams));
}
