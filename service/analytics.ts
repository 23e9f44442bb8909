import { gunzipSync } from 'node:zlib';
import { Hono } from 'hono';
import { count } from './store/counts';
import type { Database } from './store/Database';

interface Report {
  event?: string;
  type?: string;
}

/** More than the app ever sends at once. */
const LARGEST = 2_000_000;

function read(data: string, isPacked: boolean): unknown {
  const sent = Buffer.from(decodeURIComponent(data), 'base64');
  return JSON.parse((isPacked ? gunzipSync(sent, { maxOutputLength: LARGEST }) : sent).toString('utf8'));
}

/** Events that one parcel may tell of, and names that they may have in all: whoever makes up more isn't listened to. */
const MANY = 1000;
const NAMES = 2000;

/** What a picture's request gets: one clear dot. */
const dot = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');

/** Takes what the analytics client sends, and counts each event by its name. */
export function makeCollector(db: Database) {
  const collector = new Hono();
  collector.all('*', async context => {
    const sent = context.req.method === 'POST' ? new URLSearchParams(await context.req.text()) : undefined;
    const find = (name: string) => sent?.get(name) ?? context.req.query(name);
    const data = find('data_list') ?? find('data');
    try {
      const reports = data ? [read(data, find('gzip') === '1')].flat() : [];
      db.together(() => {
        const names = new Set(
          db.all<{ target: string }>(`SELECT target FROM counts WHERE what = 'event'`).map(({ target }) => target),
        );
        for (const { event, type } of (reports as Report[]).slice(0, MANY)) {
          const name = String(event ?? type).slice(0, 100);
          if (names.size < NAMES || names.has(name)) count(db, 'event', name);
          names.add(name);
        }
      });
    } catch {
      return context.text('This can’t be read', 400);
    }
    return sent ? context.body(null, 204) : context.body(dot, 200, { 'Content-Type': 'image/gif' });
  });
  return collector;
}
