/*
 * Picks a random public character with whom the user has no chat and turns it into a greeting. The
 * answer is a list of one, or an empty one when it isn't time or nobody is left.
 */
import { type Account, hasJustCome } from '../../store/accounts';
import { charactersFor } from '../../store/characters';
import { timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { setSetting, setting } from '../../store/settings';
import { somebody } from '../../store/somebody';

const LAST = 'greeted last';
const PAUSE = 6 * 3_600_000;

/** Now and then, when the app comes back to the front, somebody whom the user hasn't met says hello. */
export function greetingFrom(db: Database, user: Account) {
  if (hasJustCome(user) || !timesDone(db, user.uid, 'chat', 'ever')) return [];
  // Never greeted counts as 0, long ago. After a greeting at 10:00 the next can come from 16:00
  // on.
  if (Date.now() - Number(setting(db, user.uid, LAST) ?? 0) < PAUSE) return [];
  const [stranger] = charactersFor(db, user, {
    where: 'private = 0 AND profile IS NULL AND id NOT IN (SELECT character FROM chats WHERE uid = ?)',
    order: 'random()',
    values: [user.uid],
    limit: 1,
  });
  if (!stranger) return [];
  // Set only once somebody was found, so an empty search doesn't start the pause.
  setSetting(db, user.uid, LAST, Date.now());
  const { id, name, picture } = somebody(stranger);
  return [
    {
      type: 'character',
      objectId: id,
      url: picture,
      imageUrl: picture,
      title: name,
      desc: stranger.person.tag,
      position: 'top' as const,
    },
  ];
}
