import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';

type Handler = (request: IncomingMessage, response: ServerResponse) => void;

/**
 * What the first page may load and run: what came from here, and the script and style that it carries itself. Pages of
 * elsewhere show in frames; the other document asks a browser whether they would.
 */
function policyOf(page: string) {
  const carried = (tag: string) =>
    [...page.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, 'gs'))].map(
      ([, content]) => `'sha256-${createHash('sha256').update(content!).digest('base64')}'`,
    );
  return Object.entries({
    'default-src': ["'self'"],
    // The player of animations writes functions of its own.
    'script-src': ["'self'", "'unsafe-eval'", ...carried('script')],
    'style-src': ["'self'", ...carried('style')],
    // Formulas place their letters with them.
    'style-src-attr': ["'unsafe-inline'"],
    'img-src': ["'self'", 'blob:', 'data:'],
    'media-src': ["'self'", 'blob:', 'data:'],
    'font-src': ["'self'", 'data:'],
    'connect-src': ["'self'", 'blob:', 'data:'],
    'worker-src': ["'self'", 'blob:'],
    'frame-src': ['http:', 'https:'],
    'object-src': ['http:', 'https:'],
    'base-uri': ["'none'"],
    'form-action': ["'self'"],
  })
    .map(([what, from]) => [what, ...from].join(' '))
    .join('; ');
}

/** The app itself: the built files of a folder, or its sources with instant reload. */
export async function serveSite(folder: string | undefined, server: Server): Promise<Handler> {
  if (!folder) {
    const { createServer } = await import('vite');
    const vite = await createServer({ server: { middlewareMode: true, hmr: { server } } });
    return vite.middlewares;
  }
  const shell = readFileSync(join(folder, 'index.html'), 'utf8');
  const policy = policyOf(shell);
  const site = new Hono();
  site.use(compress());
  // Files named after their content never change; everything else is asked for anew.
  site.use(async (context, next) => {
    await next();
    const named = context.res.ok && context.req.path.startsWith('/assets/');
    if (context.res.headers.get('Content-Type')?.startsWith('text/html'))
      context.header('Content-Security-Policy', policy);
    context.header('Cache-Control', named ? 'public, max-age=31536000, immutable' : 'no-cache');
  });
  site.use(serveStatic({ root: folder, precompressed: true }));
  // A file of an older version is gone; the first page can't stand in for it.
  site.get('/assets/*', context => context.notFound());
  site.get('*', context => context.html(shell));
  return getRequestListener(site.fetch);
}
