// Keeps in a folder what is made when it is first asked for.
import { createHash } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { access, readdir, rename, rm, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { HTTPException } from 'hono/http-exception';

interface Options {
  /** As many are made at a time; the others wait for their turn. */
  makers: number;
  /** Bytes. What nobody asked for the longest makes room. */
  most?: number;
}

/** Whoever comes later is told to come back. */
const QUEUE = 100;

/** Gives the name of a file in the folder. What is `known` goes before all that somebody may have made up. */
export type Shelf = (asked: unknown, make: () => Promise<Uint8Array>, isKnown?: boolean) => Promise<string>;

export function shelf(folder: string, { makers, most = 1_000_000_000 }: Options): Shelf {
  mkdirSync(folder, { recursive: true });
  let free = makers;
  const waiting = { known: [] as (() => void)[], others: [] as (() => void)[] };
  const arriving = new Map<string, Promise<string>>();
  /** Bytes until the folder is looked through again. */
  let room = 0;

  async function makeRoom() {
    room = most / 10;
    const files: { path: string; size: number; asked: number }[] = [];
    for (const name of await readdir(folder)) {
      const path = join(folder, name);
      const found = await stat(path).catch(() => undefined);
      if (found) files.push({ path, size: found.size, asked: Math.max(found.atimeMs, found.mtimeMs) });
    }
    let size = files.reduce((sum, file) => sum + file.size, 0);
    for (const file of files.sort((a, b) => a.asked - b.asked)) {
      if (size + room <= most) break;
      await rm(file.path, { force: true });
      size -= file.size;
    }
  }

  async function turn(isKnown: boolean) {
    if (free > 0) free--;
    else if (!isKnown && waiting.others.length >= QUEUE) throw new HTTPException(503);
    else await new Promise<void>(resolve => waiting[isKnown ? 'known' : 'others'].push(resolve));
  }

  async function fill(name: string, make: () => Promise<Uint8Array>, isKnown: boolean) {
    await turn(isKnown);
    try {
      const content = await make();
      if (room < content.length) await makeRoom();
      room -= content.length;
      // Written aside first, so that a process that is killed leaves no half file.
      await writeFile(join(folder, `${name}.part`), content);
      await rename(join(folder, `${name}.part`), join(folder, name));
      return name;
    } finally {
      const next = waiting.known.shift() ?? waiting.others.shift();
      if (next) next();
      else free++;
    }
  }

  return (asked, make, isKnown = false) => {
    const name = createHash('sha1').update(JSON.stringify(asked)).digest('hex').slice(0, 20);
    const file =
      arriving.get(name) ??
      access(join(folder, name))
        .then(() => name)
        .catch(() => fill(name, make, isKnown))
        .finally(() => arriving.delete(name));
    arriving.set(name, file);
    return file;
  };
}
