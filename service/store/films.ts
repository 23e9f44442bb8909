import { timesDone } from './counts';
import type { Database } from './Database';
import { rewards } from './prices';

/** What the app may offer for watching a film: nothing once there were enough today. Newcomers ask before they sign in. */
export const filmOffers = (db: Database, uid?: number) =>
  uid && timesDone(db, uid, 'film', 'today') >= rewards.films.aDay
    ? []
    : [{ adCount: 1, coinsCount: rewards.films.each }];
