import { createHmac } from 'node:crypto';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { codes } from '#wire';
import { refuse } from '../core/refusal';
import type { Database, Steps } from '../store/Database';
import { secretOf } from '../store/secrets';
import { say } from './texts';

/** Nothing else is taken: a page or a script among them would run as ours. */
const types = ['.jpg', '.jpeg', '.png', '.webp', '.gif', '.mp3', '.wav', '.aac', '.m4a', '.ogg', '.webm', '.mp4'];
/** Bytes of a file. */
export const LARGEST = 20 * 1024 * 1024;
/** Bytes of everything that an account keeps here. */
const MOST = 50 * LARGEST;

export const fileSteps: Steps = {
  files: `
    CREATE TABLE IF NOT EXISTS uploads (
      key TEXT PRIMARY KEY,
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      type TEXT NOT NULL,
      size INTEGER NOT NULL,
      created_at INTEGER NOT NULL
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX uploads_of_account ON uploads (uid);
  `,
};

/** Files that users sent. Each account has a folder of its own, whose name nobody guesses. */
export class Uploads {
  private readonly folder: string;

  constructor(
    private readonly db: Database,
    folder: string,
  ) {
    this.folder = join(folder, 'uploads');
    mkdirSync(this.folder, { recursive: true });
  }

  folderOf(uid: number) {
    return createHmac('sha256', secretOf(this.db, 'folders')).update(String(uid)).digest('hex').slice(0, 20);
  }

  /** Gives the address at which the file can be had from now on. */
  keep(uid: number, key: string, content: Uint8Array) {
    if (!/^[\w-]+(\/[\w-][\w.-]*)+$/.test(key) || !key.startsWith(`${this.folderOf(uid)}/`))
      refuse(say('This file can’t be kept here'), codes.uploadRefused);
    if (!types.includes(extname(key).toLowerCase()) || content.byteLength > LARGEST)
      refuse(say('This file is too large or of a kind that can’t be used'), codes.uploadRefused);
    const kept = this.db.one<{ size: number }>('SELECT COALESCE(SUM(size), 0) AS size FROM uploads WHERE uid = ?', uid);
    if (kept!.size + content.byteLength > MOST)
      refuse(say('You have uploaded so much that there is no room for more'), codes.uploadRefused);
    const path = join(this.folder, key);
    this.db.together(() => {
      this.db.run(
        'INSERT OR REPLACE INTO uploads (key, uid, type, size, created_at) VALUES (?, ?, ?, ?, ?)',
        key,
        uid,
        extname(key).slice(1).toLowerCase(),
        content.byteLength,
        Date.now(),
      );
      mkdirSync(dirname(path), { recursive: true });
      writeFileSync(path, content);
    });
    return `/media/uploads/${key}`;
  }

  /** What this user sent, by its address; nothing when it is somebody else's or gone. */
  read(uid: number, address: string) {
    const key = address.replace('/media/uploads/', '');
    const isTheirs = this.db.one('SELECT 1 FROM uploads WHERE uid = ? AND key = ?', uid, key);
    return isTheirs ? readFileSync(join(this.folder, key)) : undefined;
  }

  forget(uid: number) {
    rmSync(join(this.folder, this.folderOf(uid)), { recursive: true, force: true });
  }

  /** Serves them, with ranges; a file never changes under its name. */
  get pages() {
    return new Hono()
      .use(async (context, next) => {
        await next();
        if (context.res.ok) context.header('Cache-Control', 'public, max-age=31536000, immutable');
      })
      .use(serveStatic({ root: this.folder, rewriteRequestPath: path => path.replace('/media/uploads', '') }));
  }
}
