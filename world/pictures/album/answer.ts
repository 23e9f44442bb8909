// Answers the addresses of pictures; an old version gets today's picture.
import { Hono } from 'hono';
import { creators } from '../../creators';
import { people } from '../../people';
import { artOf, pictureOf, placePicture } from './addresses';
import { album } from './album';
import { version } from './version';

export function pictures(folder: string): Hono {
  const pictureFor = album(folder, version);
  return new Hono().get('/:version/:id/:file', async context => {
    // The service starts sooner without all that can be drawn.
    const { asked } = await import('./asked');
    const { id, file } = context.req.param();
    const wanted = await asked(id, file, context.req.query());
    if (!wanted) return context.notFound();
    // The world's own pictures are few; how somebody might look has no end.
    const isKnown = !id.startsWith('{') && !context.req.url.includes('?');
    const picture = await pictureFor(wanted.key, wanted.paint, isKnown);
    return context.body(new Uint8Array(picture), 200, {
      'Content-Type': wanted.type ?? 'image/avif',
      'Cache-Control': 'public, max-age=31536000, immutable',
    });
  });
}

/** Has everything painted that a new user meets first, one picture after the other. `address` is the running service's. */
export async function paintAhead(address: string): Promise<void> {
  const ids = people.map(({ id }) => id);
  const [{ covers }, { panels }, { stories }] = await Promise.all([
    import('../frames/covers'),
    import('../frames/panels'),
    import('../places/stories'),
  ]);
  const paths = [
    ...ids.map(id => pictureOf(id, 'card')),
    ...Object.keys(covers).map(name => artOf('cover', name)),
    ...[...ids, ...creators.map(({ id }) => id)].map(id => pictureOf(id, 'avatar')),
    // Where each story begins. The others are painted while somebody reads.
    ...Object.entries(stories).map(([name, places]) => placePicture(name, Object.keys(places)[0]!)),
    ...Object.keys(panels).map(name => artOf('panel', name)),
    ...ids.map(id => pictureOf(id, 'full')),
  ];
  for (const path of paths) await (await fetch(new URL(path, address))).arrayBuffer();
}
