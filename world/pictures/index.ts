// The picture room: every picture of a person comes from here.
// The style is a screen print: flat planes in one set of inks (light.ts), and one filter (filters.ts) that lights everything.
// Clothes, hats and props are lists of [colour, path, width?]: a new one is new data. `looks.ts` is in the order of the feed,
// where neighbours differ in place, light and framing.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Hono } from 'hono';
import { creators } from '../creators';
import { people } from '../people';
import { album } from './album';
import type { Size } from './character';
import { lookOf } from './look-of';
import { optionsFrom, type PictureOptions, queryOf } from './options';

export type { PictureOptions };

const room = join(fileURLToPath(import.meta.url), '..');

/** Changes with the drawing code, so that nobody keeps a picture that would look different today. */
const version = readdirSync(room, { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  .sort()
  .reduce((hash, file) => hash.update(readFileSync(join(room, file))), createHash('sha1'))
  .digest('hex')
  .slice(0, 8);

const sizes: readonly Size[] = ['card', 'full', 'avatar'];

/** The address of a picture of a person, a creator or, by their id, anybody else. */
export const pictureOf = (id: string, size: Size, options: PictureOptions = {}): string =>
  `/media/pictures/${version}/${encodeURIComponent(id)}/${size}.webp${queryOf(options)}`;

/** Answers those addresses; an old version gets today's picture. */
export function pictures(folder: string): Hono {
  const pictureFor = album(folder, version);
  return new Hono().get('/:version/:id/:file', async context => {
    const { id, file } = context.req.param();
    const size = sizes.find(known => file === `${known}.webp`);
    if (!size) return context.notFound();
    const picture = await pictureFor(lookOf(id, optionsFrom(context.req.query())), size);
    return context.body(new Uint8Array(picture), 200, {
      'Content-Type': 'image/webp',
      'Cache-Control': 'public, max-age=31536000, immutable',
    });
  });
}

/** Has everything painted that a new user meets first, one picture after the other. `address` is the running service's. */
export async function paintAhead(address: string): Promise<void> {
  const ids = people.map(({ id }) => id);
  const paths = [
    ...ids.map(id => pictureOf(id, 'card')),
    ...[...ids, ...creators.map(({ id }) => id)].map(id => pictureOf(id, 'avatar')),
    ...ids.map(id => pictureOf(id, 'full')),
  ];
  for (const path of paths) await (await fetch(new URL(path, address))).arrayBuffer();
}
