import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { pictures } from './pictures';
import { subtitlesIn } from './subtitles';
import { voices } from './voices';

const films = serveStatic({
  root: join(fileURLToPath(import.meta.url), '../dramas'),
  rewriteRequestPath: path => path.replace(/^.*\/films\//, '/'),
});

/**
 * Answers the addresses of pictures, voices and films, which begin with /media. What it makes is kept in `folder`; with the
 * same secret, addresses of voices stay good after a restart.
 */
export const media = (folder: string, secret?: string): Hono =>
  new Hono()
    .route('/pictures', pictures(join(folder, 'pictures')))
    .route('/voices', voices(join(folder, 'voices'), secret))
    .get('/films/:drama{[\\w-]+}/:file{[1-9]\\.[a-z][a-z]\\.vtt}', async (context, next) => {
      const { drama, file } = context.req.param();
      const [episode = '', language = ''] = file.split('.');
      if (language === 'en') return next();
      const subtitles = await subtitlesIn(language, drama, episode).catch(() => undefined);
      return subtitles ? context.text(subtitles, 200, { 'Content-Type': 'text/vtt' }) : context.notFound();
    })
    .get('/films/*', films);
