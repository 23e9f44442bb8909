import { readFileSync } from 'node:fs';
import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';

type Handler = (request: IncomingMessage, response: ServerResponse) => void;

/** The app itself: the built files of a folder, or its sources with instant reload. */
export async function serveSite(folder: string | undefined, server: Server): Promise<Handler> {
  if (!folder) {
    const { createServer } = await import('vite');
    const vite = await createServer({ server: { middlewareMode: true, hmr: { server } } });
    return vite.middlewares;
  }
  const site = new Hono();
  site.use(compress());
  // Files named after their content never change; everything else is asked for anew.
  site.use(async (context, next) => {
    await next();
    const named = context.res.ok && context.req.path.startsWith('/assets/');
    context.header('Cache-Control', named ? 'public, max-age=31536000, immutable' : 'no-cache');
  });
  site.use(serveStatic({ root: folder }));
  // A file of an older version is gone; the first page can't stand in for it.
  site.get('/assets/*', context => context.notFound());
  const shell = readFileSync(join(folder, 'index.html'), 'utf8');
  site.get('*', context => context.html(shell));
  return getRequestListener(site.fetch);
}
