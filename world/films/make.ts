// Makes the films of a drama out of its file in `dramas/`; needs ffmpeg, and about a minute an episode on eight processors.
// npx tsx world/films/make.ts all-change-please [3 5 …] [stills | sound]
import { execFile } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { cut, pictures, type Take } from './cut';
import { type Directed, type Direction, direct } from './direct';
import { readDrama } from './drama';
import { dub, encode } from './encode';
import { openings } from './mouths';
import type { Order } from './shot';
import { mix } from './sound/mix';
import { waveFile } from './sound/wave';
import { stills } from './stills';
import { subtitles } from './subtitles';

const [name = '', ...wanted] = process.argv.slice(2);
const drama = readDrama(name);
const folder = fileURLToPath(new URL(`../dramas/${name}`, import.meta.url));
const program = fileURLToPath(new URL('shot.ts', import.meta.url));
const run = promisify(execFile);

/** What the camera does in each shot; that depends on those before it. */
function directed(takes: readonly Take[]): Direction[] {
  const done: Directed[] = [];
  // `done` grows with each round, because `direct` looks back at earlier shots to repeat a picture
  // or to choose whose shoulder is seen. `long` counts pictures, so dividing by their rate gives
  // seconds.
  for (const [i, { shot, long }] of takes.entries())
    done.push({ shot, direction: direct(shot, long / pictures, done, takes[i + 1]?.shot) });
  return done.map(({ direction }) => direction);
}

/** Films all shots, as many at a time as there are processors. */
async function shoot(takes: readonly Take[], work: string): Promise<string[]> {
  // Settled for all shots beforehand, in story order, since the filming below runs out of order.
  const directions = directed(takes);
  const files = takes.map((_, i) => join(work, `${i}.mkv`));
  // Longest first, so that no long shot starts last while the other processors idle. Each take
  // keeps its index, by which its direction and file are found.
  const waiting = [...takes.entries()].sort(([, a], [, b]) => b.long - a.long);
  const next = async (): Promise<void> => {
    // Taken before the first `await`, so two runners never get the same shot.
    const one = waiting.shift();
    if (!one) return;
    const [i, take] = one;
    const heard = { long: take.long, rate: pictures, from: take.from, says: openings(take) };
    const order: Order = { drama: name, shot: take.shot, direction: directions[i]!, heard, file: files[i]! };
    writeFileSync(join(work, `${i}.json`), JSON.stringify(order));
    await run(process.execPath, ['--import', 'tsx', program, join(work, `${i}.json`)]);
    return next();
  };
  // Each runner goes on until nothing is waiting; with more processors than shots, the surplus
  // ones return at once.
  await Promise.all(Array.from({ length: availableParallelism() }, next));
  // In story order, whichever shot was finished first.
  return files;
}

/**
 * "3 5 sound" gives the numbers "3" and "5", and "sound" as the one word in `only`.
 */
const numbers = wanted.filter(word => Number(word));
const only = wanted.find(word => !Number(word));
mkdirSync(folder, { recursive: true });
if (!numbers.length && only !== 'sound') await stills(drama, name, folder);
for (const [i, episode] of drama.episodes.entries()) {
  // Episodes are counted from 1 on the command line: "3" picks the one at index 2. Without numbers
  // all are made.
  if (only === 'stills' || (numbers.length && !numbers.includes(String(i + 1)))) continue;
  const work = mkdtempSync(join(tmpdir(), 'film-'));
  const takes = await cut(drama, episode);
  const [sound, film] = [join(work, 'sound.wav'), join(folder, String(i + 1))];
  // Asked of the whole drama, not of this episode: a single train scene anywhere sets it for every
  // mix.
  const train = drama.episodes.some(({ shots }) => shots.some(({ scene }) => scene === 'train'));
  writeFileSync(sound, waveFile(mix(takes, train)));
  writeFileSync(`${film}.en.vtt`, subtitles(takes));
  if (only === 'sound') dub(`${film}.mp4`, sound);
  else encode(work, await shoot(takes, work), sound, `${film}.mp4`);
  rmSync(work, { recursive: true });
}
