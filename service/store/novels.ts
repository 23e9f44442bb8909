import { type Novel, novels } from '#world';
import { refuse } from '../core/refusal';
import type { Account } from './accounts';
import type { Database } from './Database';
import { say } from './texts';
import { worksFor } from './works';

/** A novel that somebody may read, with the name of whoever wrote it. */
export type Book = Novel & { author: string };

/** Those that this user may read. */
export const novelsFor = (db: Database, user: Account): Book[] => worksFor(db, user, novels());

/** The novel, if this user may read it. */
export const novelFor = (db: Database, user: Account, id: string): Book =>
  novelsFor(db, user).find(novel => novel.id === id) ?? refuse(say('This novel isn’t here any more'));

export const novelPlacesStep = `
  /* Where somebody is in a novel. */
  CREATE TABLE novel_places (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    novel INTEGER NOT NULL,
    page INTEGER NOT NULL,
    paragraph INTEGER NOT NULL,
    /* In per cent. */
    process INTEGER NOT NULL,
    updated_at INTEGER NOT NULL,
    PRIMARY KEY (uid, novel)
  ) STRICT, WITHOUT ROWID;
`;

export interface NovelPlace {
  novel: number;
  page: number;
  paragraph: number;
  process: number;
  updated_at: number;
}

/** What this user has begun to read, and where they are in it. */
export const novelPlaces = (db: Database, { uid }: Account) =>
  db.all<NovelPlace>('SELECT * FROM novel_places WHERE uid = ?', uid);
