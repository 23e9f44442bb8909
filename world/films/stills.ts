// Posters and stills: single pictures, drawn as the films are, on paper.
import { join } from 'node:path';
import sharp from 'sharp';
import { chance } from '../pictures/print/colour';
import { filters } from '../pictures/print/filters';
import { kit } from '../pictures/print/kit';
import { box } from '../pictures/print/svg';
import { pictures } from './cut';
import { type Directed, direct } from './direct';
import type { Drama, Shot } from './drama';
import { film } from './picture/film';
import { high } from './picture/piece';
import { height, lay, paint, scale, width } from './picture/sheet';

/** The shot of each episode that one wants to know more about. */
const chosen: Record<string, readonly number[]> = {
  'all-change-please': [13, 10, 7, 10, 4, 11, 5, 12],
  'follow-that-cello': [13, 6, 1, 5, 15, 11, 1, 14],
};

/**
 * What all posters share. None of them has a line, a sound or a caption, and the camera stays
 * still.
 */
const shown = { seconds: 2, move: 'still', line: null, sound: null, caption: null } as const;

const posters: Record<string, Shot> = {
  'all-change-please': {
    ...shown,
    place: 'The corridor: five hooks, and the hat that should hang in the middle is on his head.',
    scene: 'train',
    light: 'gold',
    frame: 'middle',
    people: [{ name: 'Emil Brandt', view: 'front', mood: 'calm', cover: 'toque' }],
    things: ['cap', 'fedora', 'beret', 'beanie'],
  },
  'follow-that-cello': {
    ...shown,
    place: 'A cobbled street by night: he turns left, and ten steps behind him she has stopped.',
    scene: 'alley',
    light: 'moon',
    frame: 'wide',
    people: [
      { name: 'Barnaby Lull', view: 'profile', mood: 'calm', stance: 'walk', facing: 'left', prop: 'cello' },
      { name: 'Salma Reyes', view: 'profile', mood: 'surprised', stance: 'stand', facing: 'left' },
    ],
  },
};

async function still(drama: Drama, { shot, direction }: Directed, file: string): Promise<void> {
  // Counted in pictures: 0.7 of a second at the films' own rate. The last of them, `long - 1`, is
  // the one asked for below.
  const long = Math.round(pictures * 0.7);
  const k = kit(shot.light, high, chance(1), 'paper');
  // An empty box over the whole picture that serves only to carry the grain filter. The filter's
  // name starts with the kit's id, so box and filters must come from the same kit.
  const paper = box(0, 0, 330, high, 'none', `filter="url(#${k.id}grain)"`);
  const grain = await paint(paper, filters(k), [0, 0, 330, high], scale);
  // Captions are left out of stills, even where the shot has one in the film.
  const plain = { ...shot, caption: null };
  for await (const picture of film(drama, plain, direction, { long, rate: pictures, from: 0, posed: true }, long - 1)) {
    // The grain is laid straight into the picture's own pixels, unmoved and unscaled, so this has
    // to happen before the picture is encoded.
    lay(picture, grain, [1, 0, 0, 1, 0, 0]);
    // The pixels come without a header, so sharp must be told their size and that there are three
    // bytes to each. If `film` gives more than one picture, each overwrites the file and the last
    // one stays.
    await sharp(picture, { raw: { width, height, channels: 3 } })
      .webp({ quality: 80 })
      .toFile(file);
  }
}

/**
 * Writes `poster.webp`, if the drama has a poster, and one numbered still for each episode, one
 * after the other.
 */
export async function stills(drama: Drama, name: string, folder: string): Promise<void> {
  const poster = posters[name];
  if (poster) await still(drama, { shot: poster, direction: direct(poster, 2, []) }, join(folder, 'poster.webp'));
  for (const [i, { shots }] of drama.episodes.entries()) {
    const done: Directed[] = [];
    // Each shot is directed with those before it in the same episode at hand, as `direct` is given
    // the list so far. So all are directed in order, though only one is drawn, and the list starts
    // empty with each episode.
    for (const shot of shots) done.push({ shot, direction: direct(shot, shot.seconds, done) });
    // Shots are chosen by counting from 1: 13 picks `done[12]`. Where nothing is chosen, the first
    // shot is taken. An episode needs at least as many shots as the number says.
    await still(drama, done[(chosen[name]?.[i] ?? 1) - 1]!, join(folder, `${i + 1}.webp`));
  }
}
