import { cardPicture } from '#world';
import { type Account, hasJustCome } from '../../store/accounts';
import { charactersFor } from '../../store/characters';
import type { Database } from '../../store/Database';
import { dayOf } from '../../store/days';
import { steady } from '../../store/numbers';

/** Moments that each of the forty has a picture of. */
const MOMENTS = 12;
/** The app's number for what a tap on it opens. */
const CHARACTER = 3;

/** What greets a user at a start, once a day: one of the forty, at some moment. */
export function greetingFor(db: Database, user: Account | undefined) {
  if (!user || hasJustCome(user)) return;
  const known = charactersFor(db, user, { where: 'private = 0 AND profile IS NULL' });
  const today = `${user.uid} ${dayOf(Date.now())}`;
  const somebody = known[Math.floor(steady(today) * known.length)];
  if (!somebody) return;
  const link = String(somebody.id);
  const moment = 1 + Math.floor(steady(`${today} moment`) * MOMENTS);
  return { type: 0, url: cardPicture(link, moment, 'full'), linkType: CHARACTER, link };
}
