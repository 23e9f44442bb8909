import { type Endpoint, endpoints, keysOf } from '#wire';
import type { Entry } from './handlers';

export interface Route extends Entry {
  endpoint: Endpoint;
  /** What every request of this name carries. */
  always: [key: string, value: string][];
}

const fixedValues = ({ params }: Endpoint) =>
  Object.entries(params).flatMap(([name, field]): Route['always'] => {
    const { rule, value } = field as { rule?: string; value?: unknown };
    return rule === 'fixed' ? [[keysOf(name, field)[0], String(value)]] : [];
  });

/** Finds who answers a request. Where several names share an address, what each always sends tells them apart. */
export function makeRoutes(entries: Entry[]) {
  const routes = new Map<string, Route[]>();
  for (const entry of entries) {
    const endpoint = endpoints[entry.name] as Endpoint;
    const address = `${endpoint.method} ${endpoint.path}`;
    const route = { ...entry, endpoint, always: fixedValues(endpoint) };
    const all = [...(routes.get(address) ?? []), route].sort((a, b) => b.always.length - a.always.length);
    if (all.length > 1 && !all[0]!.always.length) throw new Error(`Two handlers answer ${address}`);
    routes.set(address, all);
  }
  return (method: string, path: string, values: Record<string, unknown>) => {
    const all = routes.get(`${method} ${path}`);
    return all?.find(({ always }) => always.every(([key, value]) => String(values[key]) === value)) ?? all?.at(-1);
  };
}
