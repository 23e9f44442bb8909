import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Size } from './character';
import type { Look } from './look';
import { paintCharacter } from './paint';

/** Painting uses the four threads that also read files: one stays free, so that nothing else waits for a picture. */
const painters = 3;

/** Paints a picture when it is first asked for and keeps it in a folder; pictures of older versions are thrown away. */
export function album(folder: string, version: string) {
  const kept = join(folder, version);
  mkdirSync(kept, { recursive: true });
  for (const old of readdirSync(folder)) if (old !== version) rmSync(join(folder, old), { recursive: true });

  let free = painters;
  const waiting: (() => void)[] = [];
  const painting = new Map<string, Promise<Buffer>>();

  async function paint(file: string, look: Look, size: Size): Promise<Buffer> {
    if (free > 0) free--;
    else await new Promise<void>(resolve => waiting.push(resolve));
    try {
      const picture = await paintCharacter(look, size);
      // Written aside first, so that a process that is killed leaves no half picture.
      await writeFile(`${file}.part`, picture);
      await rename(`${file}.part`, file);
      return picture;
    } finally {
      const next = waiting.shift();
      if (next) next();
      else free++;
    }
  }

  return (look: Look, size: Size): Promise<Buffer> => {
    const key = createHash('sha1')
      .update(JSON.stringify([size, look]))
      .digest('hex')
      .slice(0, 20);
    const file = join(kept, `${key}.webp`);
    const running = painting.get(key);
    if (running) return running;
    const picture = readFile(file)
      .catch(() => paint(file, look, size))
      .finally(() => painting.delete(key));
    painting.set(key, picture);
    return picture;
  };
}
