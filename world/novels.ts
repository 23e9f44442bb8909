import { once, readAll } from './content';
import { type Person, personNamed } from './people';
import { artOf } from './pictures';

export interface Novel {
  id: string;
  /** The id of the creator who wrote it. */
  creator: string;
  title: string;
  /** A line for a card. */
  hook: string;
  abstract: string;
  category: string;
  /** The address of its picture. */
  cover: string;
  /** Those of its people with whom one can chat. */
  cast: readonly Person[];
  /** An empty line stands between paragraphs, and stars around *what is emphasised*. */
  chapters: readonly { title: string; text: string }[];
}

interface Written extends Omit<Novel, 'cover' | 'cast'> {
  name: string;
  cast: readonly string[];
}

export const novels = once((): readonly Novel[] =>
  readAll<Written>('novels').map(({ name, cast, ...novel }) => ({
    ...novel,
    cover: artOf('cover', name),
    cast: cast.map(personNamed),
  })),
);
