import type { Endpoint } from './endpoint';
import * as tables from './endpoints';

type Both<T> = (T extends unknown ? (one: T) => void : never) extends (all: infer All) => void ? All : never;

/** Everything that can be asked of the server, by the name of the call. Only the service needs all of it at once. */
export const endpoints = {} as Both<(typeof tables)[keyof typeof tables]>;

for (const table of Object.values<Record<string, Endpoint>>(tables))
  for (const [name, endpoint] of Object.entries(table)) {
    if (name in endpoints) throw new Error(`Two calls are named ${name}`);
    Object.assign(endpoints, { [name]: endpoint });
  }
