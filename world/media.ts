import { join } from 'node:path';
import { Hono } from 'hono';
import { pictures } from './pictures';
import { voices } from './voices';

/** Answers the addresses of pictures and voices, which begin with /media. What it makes is kept in `folder`. */
export const media = (folder: string): Hono =>
  new Hono().route('/pictures', pictures(join(folder, 'pictures'))).route('/voices', voices(join(folder, 'voices')));
