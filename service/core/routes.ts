import { type Endpoint, keysOf, words } from '#wire';
import { endpoints } from '#wire/all';
import type { Entry } from './entries';

export interface Route extends Entry {
  endpoint: Endpoint;
  /** What every request of this name carries. */
  always: [key: string, value: string][];
  /** The parameters that it never leaves out. */
  keys: string[];
}

function fixedValues({ params, kind }: Endpoint): Route['always'] {
  if (kind === 'streamed') return [['is_stream', 'true']];
  return Object.entries(params).flatMap(([name, field]): Route['always'] => {
    const { rule, value } = field as { rule?: string; value?: unknown };
    return rule === 'fixed' ? [[keysOf(name, field)[0], String(value)]] : [];
  });
}

const keysAlwaysSent = ({ params }: Endpoint) =>
  Object.entries(params).flatMap(([name, field]) => {
    const { rule } = field as { rule?: string };
    return rule === 'present' || rule === 'given' ? [] : [keysOf(name, field)[0]];
  });

/** Finds who answers a request. Where several names share an address, what each always sends tells them apart. */
export function makeRoutes(entries: Entry[]) {
  const routes = new Map<string, Route[]>();
  const order = ({ endpoint, always }: Route) => (endpoint.kind === 'streamed' ? -2 : always.length ? -1 : 0);
  for (const entry of entries) {
    const endpoint = endpoints[entry.name] as Endpoint;
    const address = `${endpoint.method} ${endpoint.path}`;
    const route = { ...entry, endpoint, always: fixedValues(endpoint), keys: keysAlwaysSent(endpoint) };
    const others = routes.get(address) ?? [];
    if (others.some(({ always, keys }) => String([always, keys]) === String([route.always, route.keys])))
      throw new Error(`Two features answer ${entry.name}`);
    const all = [...others, route].sort((a, b) => order(a) - order(b) || b.keys.length - a.keys.length);
    routes.set(address, all);
  }
  return (method: string, path: string, values: Record<string, unknown>) => {
    const all = routes.get(`${method} ${path}`) ?? [];
    const fitting = all.filter(({ always }) =>
      always.every(([key, value]) => (words.read(values[key]) ?? 'null') === value),
    );
    // What a request carries besides tells apart only those that their fixed values don't.
    const alike = fitting.filter(route => order(route) === order(fitting[0]!));
    return alike.find(({ keys }) => keys.every(key => key in values)) ?? fitting[0] ?? all.at(-1);
  };
}
