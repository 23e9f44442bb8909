import { once, readAll } from './content';
import { type Person, personNamed } from './people';

/** A short drama: films of less than a minute, for a phone held upright. */
export interface Drama {
  id: string;
  /** The id of the creator who wrote it. */
  creator: string;
  title: string;
  /** A line for a card. */
  hook: string;
  abstract: string;
  category: string;
  /** The address of its poster. */
  cover: string;
  /** Those who play in it and with whom one can chat. */
  cast: readonly Person[];
  /** All with the addresses of their film, a picture of it, and its subtitles in a language of the app. */
  episodes: readonly { title: string; film: string; still: string; subtitles: (language: string) => string }[];
}

/** As the files have it: shots, from which `films/` made the films, and people who play in this drama only. */
interface Written extends Omit<Drama, 'cover' | 'cast' | 'episodes'> {
  name: string;
  cast: readonly string[];
  others: unknown;
  episodes: readonly { title: string; shots: unknown }[];
}

export const dramas = once((): readonly Drama[] =>
  readAll<Written>('dramas').map(({ name, cast, others: _, episodes, ...drama }) => {
    const address = (file: string) => `/media/films/${name}/${file}`;
    return {
      ...drama,
      cover: address('poster.webp'),
      cast: cast.map(personNamed),
      episodes: episodes.map(({ title }, i) => ({
        title,
        film: address(`${i + 1}.mp4`),
        still: address(`${i + 1}.webp`),
        subtitles: language => address(`${i + 1}.${language}.vtt`),
      })),
    };
  }),
);
