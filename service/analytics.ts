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
        for (const { event, type } of reports as Report[]) count(db, 'event', String(event ?? type).slice(0, 100));
      });
    } catch {
      return context.text('This can’t be read', 400);
    }
    return sent ? context.body(null, 204) : context.body(dot, 200, { 'Content-Type': 'image/gif' });
  });
  return collector;
}
