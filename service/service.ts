import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { makeAccountPage } from './account/account';
import { makeApi } from './core/api';
import { Pushes } from './core/Pushes';
import { allHandlers } from './handlers';
import { settleWorld } from './store/characters';
import { Database } from './store/Database';
import { media } from './world';

/** Addresses that are the service's; all others are the app's. */
const ours = /^\/(api|media|cos|sa|account)(\/|$)/;

interface Options {
  /** Everything the service keeps lies here. */
  folder: string;
  /** Replies come at once, without the time that a person would take. */
  hurry?: boolean;
}

/** Answers what the app asks of its maker's server. */
export function makeService({ folder, hurry }: Options) {
  const db = new Database(folder);
  settleWorld(db);
  const rooms = { db, pushes: new Pushes(), pause: async (ms: number) => void (hurry || (await wait(ms))) };

  const hono = new Hono();
  hono.route('/api', makeApi(rooms, allHandlers));
  hono.route('/account', makeAccountPage(db));
  hono.route('/media', media(join(folder, 'media')));
  const answer: (request: IncomingMessage, response: ServerResponse) => void = getRequestListener(hono.fetch);
  return { answer, fetch: hono.fetch, serves: (address: string) => ours.test(address), close: () => db.close() };
}
