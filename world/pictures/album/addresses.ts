// The addresses under which the app finds pictures. `asked.ts` reads them.
import type { PortraitSize } from '../frames/portrait';
import type { Mood } from '../people/head/moods';
import type { Appearance } from '../people/invented/look-from';
import type { PictureOptions } from './options';
import { version } from './version';

/** Somebody in a picture: a person of the sample world by their id, or anybody else by how they look. */
export type Shown = string | Appearance;

const nameOf = (who: Shown): string => (typeof who === 'string' ? who : JSON.stringify(who));

const queryOf = (asked: object): string => {
  const told = Object.entries(asked).filter(([, value]) => value);
  return told.length ? `?${new URLSearchParams(told.map(([name, value]) => [name, String(value)]))}` : '';
};

const address = (who: string, name: string, query: object = {}): string =>
  `/media/pictures/${version}/${encodeURIComponent(who)}/${encodeURIComponent(name)}.avif${queryOf(query)}`;

/** A portrait; `tile:hair:waves:woman` in place of a person is a tile to choose from. */
export function pictureOf(who: Shown, size: PortraitSize, { outfit, take }: PictureOptions = {}): string {
  const photo = typeof who !== 'string' && !outfit && !take && ((size === 'avatar' && who.face) || who.photo);
  return photo || address(nameOf(who), size, { outfit, take });
}

/** One of the twelve cards that each of the forty has, its foil alone, or its moment as large as a screen. */
export const cardPicture = (id: string, n: number, part: 'card' | 'foil' | 'full' = 'card'): string =>
  address(id, `${part}-${n}`);

/**
 * A cover by the name of its novel's or story's file, a panel (`banner-talk`, `event-masked-ball`, `popup-join-us`),
 * or what belongs to all cards (`back-ssr`, `frame-r`, `badge-sr`, `box-tin`).
 */
export const artOf = (kind: 'cover' | 'panel' | 'cards', name: string): string => address(kind, name);

/** An animated advertisement for a story, by the name of its file: a page for a frame. */
export const adPage = (story: string): string => `/media/pictures/${version}/ad/${story}.html`;

/** A place of a story by its name in the rounds, with whoever speaks there and what shows on their face. */
export const placePicture = (story: string, place: string, speaker?: Shown, feels?: Mood): string =>
  address(`place:${story}`, place, speaker ? { speaker: nameOf(speaker), feels } : {});

/** What a sentence of a chat or a story tells, with the first of the people as the one who feels it. */
export const momentPicture = (words: string, people: readonly Shown[]): string =>
  address('moment', JSON.stringify(people), { words });
