import type { Novel, Story } from '#world';
import type { Account } from './accounts';
import type { Database } from './Database';
import { novelsFor } from './novels';
import { storiesFor } from './stories';
import { talksOfWeek, weekOf } from './talks';

/** What one can read: a story to play, or a novel. */
export type Reading = (Story & { kind: 'story' }) | (Novel & { kind: 'novel' });

/** Those that this user may read, each with the name of whoever wrote it: first those whose people are loved this week. */
export function readingsFor(db: Database, user: Account): (Reading & { author: string })[] {
  const talks = talksOfWeek(db, weekOf(Date.now()));
  const loved = ({ cast }: Reading) => Math.max(0, ...cast.map(({ id }) => talks.get(Number(id)) ?? 0));
  const shown = [
    ...storiesFor(db, user, { where: 'private = 0' }).map(story => ({ ...story, kind: 'story' as const })),
    ...novelsFor(db, user).map(novel => ({ ...novel, kind: 'novel' as const })),
  ];
  return shown.sort((one, other) => loved(other) - loved(one));
}
