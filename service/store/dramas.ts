import { type Drama, dramas } from '#world';
import { refuse } from '../core/refusal';
import type { Account } from './accounts';
import type { Database } from './Database';
import { say } from './texts';
import { worksFor } from './works';

/** A drama that somebody may watch, with the name of whoever wrote it. */
export type Play = Drama & { author: string };

export const dramasFor = (db: Database, user: Account): Play[] => worksFor(db, user, dramas());

/** The drama, if this user may watch it. */
export const dramaFor = (db: Database, user: Account, id: string): Play =>
  dramasFor(db, user).find(drama => drama.id === id) ?? refuse(say('This drama isn’t here any more'));
