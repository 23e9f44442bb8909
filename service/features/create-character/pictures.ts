import { codes } from '#wire';
import { type Appearance, pictureOf } from '#world';
import { refuse } from '../../core/refusal';
import type { Database } from '../../store/Database';
import { say } from './texts';

export const picturesStep = `
  /* Pictures that a user may give to characters: drawn for them, or cut out of what they sent. */
  CREATE TABLE character_pictures (
    id INTEGER PRIMARY KEY,
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    address TEXT NOT NULL,
    look TEXT NOT NULL,
    /* A character has it. */
    taken INTEGER NOT NULL DEFAULT 0,
    created_at INTEGER NOT NULL,
    UNIQUE (uid, address)
  ) STRICT;
`;

interface Picture {
  look: string;
}

const shown = (look: Appearance) => ({ avatar: pictureOf(look, 'avatar'), bigAvatar: pictureOf(look, 'full') });

/** Writes a picture down and answers what the app needs of it. */
export function keepPicture(db: Database, uid: number, look: Appearance) {
  const picture = shown(look);
  db.run(
    'INSERT OR REPLACE INTO character_pictures (uid, address, look, created_at) VALUES (?, ?, ?, ?)',
    uid,
    picture.bigAvatar,
    JSON.stringify(look),
    Date.now(),
  );
  return picture;
}

/** The look that belongs to a picture of this user; nobody takes those of others. */
export function pictureBy(db: Database, uid: number, address: string): Appearance {
  const picture = db.one<Picture>('SELECT look FROM character_pictures WHERE uid = ? AND address = ?', uid, address);
  return picture
    ? JSON.parse(picture.look)
    : refuse(say('Please choose a picture for this character first'), codes.uploadRefused);
}

export const takePicture = (db: Database, uid: number, address: string) =>
  db.run('UPDATE character_pictures SET taken = 1 WHERE uid = ? AND address = ?', uid, address);

const DAYS = 3 * 24 * 3_600_000;

/** Drawn lately and left behind: they were paid for, or took a while. */
export const picturesLeft = (db: Database, uid: number) =>
  db
    .all<Picture>(
      'SELECT look FROM character_pictures WHERE uid = ? AND taken = 0 AND created_at > ? ORDER BY id DESC LIMIT 10',
      uid,
      Date.now() - DAYS,
    )
    .map(({ look }) => shown(JSON.parse(look)));
