// Pages that have an address: reached from the address bar, a link in a record, or a notification.
import { openShowcase } from '#/features/showcase';

type Route = { path: RegExp; open: (match: Record<string, string>, query: URLSearchParams) => unknown };

const routes: Route[] = [];
if (import.meta.env.MODE !== 'production') routes.push({ path: /^\/showcase$/, open: () => openShowcase() });

/** Opens the page of an address such as "/collection/12?title=abc"; an unknown one opens nothing. */
export function openPath(address: string) {
  const { pathname, searchParams } = new URL(address, location.origin);
  const route = routes.find(({ path }) => path.test(pathname));
  route?.open(route.path.exec(pathname)?.groups ?? {}, searchParams);
  return !!route;
}
