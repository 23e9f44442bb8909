import type { IncomingMessage, ServerResponse } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';

/** Addresses that are the service's; all others are the app's. */
const ours = /^\/(api|media|cos|sa|account)(\/|$)/;

/** Answers what the app asks of its maker's server. Everything it keeps lies in `folder`. */
export function makeService(_options: { folder: string }) {
  const hono = new Hono();
  hono.all('/api/*', context => context.json({ code: 404, msg: 'Not available yet', data: {} }));
  const answer: (request: IncomingMessage, response: ServerResponse) => void = getRequestListener(hono.fetch);
  return { answer, fetch: hono.fetch, serves: (address: string) => ours.test(address) };
}
