import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { media } from '#world';
import { makeAccountPage } from './account-chooser/page';
import { makeCollector } from './analytics';
import { makeApi } from './core/api';
import { Pushes } from './core/Pushes';
import * as allFeatures from './features';
import type { Feature, Rooms } from './features/feature';
import { makeBucket } from './files/bucket';
import { fileSteps, LARGEST, Uploads } from './files/Uploads';
import { accountOfKey } from './store/accounts';
import { settleWorld } from './store/characters';
import { settleComments } from './store/comments';
import { Database } from './store/Database';
import { answersOnce } from './store/once';
import { secretOf } from './store/secrets';
import { settleStories } from './store/stories';
import { storeSteps } from './store/tables';

const features = Object.values<Feature>(allFeatures);

/** Addresses that are the service's; all others are the app's, also those of its sources, such as /media/index.ts. */
const ours = /^\/(api|media|cos|sa|sa\.gif|account)(?=[/?]|$)(?![^?]*\.(tsx?|css)(\?|$))/;

interface Options {
  /** Everything the service keeps lies here. */
  folder: string;
  /** Replies come at once, without the time that a person would take. */
  hurry?: boolean;
}

/** Answers what the app asks of its maker's server. */
export function makeService({ folder, hurry }: Options) {
  const db = new Database(folder, storeSteps, fileSteps, ...features.map(({ steps = {} }) => steps));
  settleWorld(db);
  settleStories(db);
  settleComments(db);
  const uploads = new Uploads(db, folder);
  const rooms: Rooms = {
    db,
    uploads,
    pushes: new Pushes(),
    pause: async (ms: number) => void (hurry || (await wait(ms))),
  };

  const hono = new Hono();
  hono.route(
    '/api',
    makeApi({
      entries: features.flatMap(({ answers }) => answers),
      rooms,
      userOf: key => accountOfKey(db, key),
      once: answersOnce(db),
      largest: LARGEST,
    }),
  );
  hono.use(bodyLimit({ maxSize: LARGEST }));
  hono.route('/account', makeAccountPage(db));
  hono.route('/cos', makeBucket(db, uploads));
  // The analytics client makes /sa.gif of the address when it reports by picture.
  for (const address of ['/sa', '/sa.gif']) hono.route(address, makeCollector(db));
  hono.route('/media/uploads', uploads.pages);
  for (const { media } of features) if (media) hono.route('/media', media(db));
  hono.route('/media', media(join(folder, 'media'), secretOf(db, 'voices')));
  return { fetch: hono.fetch, serves: (address: string) => ours.test(address) };
}
