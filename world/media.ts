import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { pictures } from './pictures';
import { voices } from './voices';

const films = serveStatic({
  root: join(fileURLToPath(import.meta.url), '../dramas'),
  rewriteRequestPath: path => path.replace(/^.*\/films\//, '/'),
});

/** Answers the addresses of pictures, voices and films, which begin with /media. What it makes is kept in `folder`. */
export const media = (folder: string): Hono =>
  new Hono()
    .route('/pictures', pictures(join(folder, 'pictures')))
    .route('/voices', voices(join(folder, 'voices')))
    .get('/films/*', films);
