import { once, readAll } from './content';
import { type Person, personNamed } from './people';
import { artOf, type Mood } from './pictures';

/** An interactive story: rounds that lead from one to the next, choices, and several ends. */
export interface Story {
  id: string;
  /** Pictures know it by this name: `placePicture(name, place)`, `adPage(name)`. */
  name: string;
  /** The id of the creator who wrote it. */
  creator: string;
  title: string;
  /** A line for a card. */
  hook: string;
  abstract: string;
  category: string;
  /** The address of its picture. */
  cover: string;
  /** Who the reader is in it. */
  you: string;
  /** Everybody who speaks in it, the main characters first. */
  cast: readonly Person[];
  /** It begins with the first; by `next` and `options` one gets to all others. */
  rounds: readonly Round[];
}

/** It leads on to the next, has the reader choose, or is an end. */
export interface Round {
  id: string;
  /** The id of somebody in the cast, or who else speaks: the story itself (`aside`), the reader (`you`), or a `choice` that asks. */
  who: string;
  text: string;
  /** What shows on the face of whoever speaks. */
  feels?: Mood;
  place: string;
  next?: string;
  options?: readonly { text: string; to: string }[];
  /** What the story is called that has ended here. */
  end?: string;
  /** What the cast says about this moment to somebody who speaks to them now, by their ids. */
  says: Readonly<Record<string, readonly string[]>>;
}

/** As the files have it: people by their names, a place only where it changes, moments apart. */
interface Written extends Omit<Story, 'cover' | 'cast' | 'rounds'> {
  cast: readonly string[];
  rounds: readonly (Omit<Round, 'place' | 'says'> & { place?: string })[];
  /** What each says who isn't there, or has nothing to say about the moment. */
  otherwise: Round['says'];
  moments: readonly { round: string; says: Round['says'] }[];
}

function told({ cast: names, rounds: written, moments, otherwise, ...story }: Written): Story {
  const cast = names.map(personNamed);
  const idOf = (name: string) => cast.find(person => person.name === name)?.id ?? name;
  const byId = (says: Round['says'] = {}) =>
    Object.fromEntries(Object.entries(says).map(([name, lines]) => [idOf(name), lines]));
  const ways = written.flatMap(({ next, options = [] }) => [next, ...options.map(({ to }) => to)]);
  const rounds: Round[] = [];
  for (const { who, ...round } of written) {
    const before = rounds.at(-1);
    const place = round.place ?? before?.place ?? '';
    // A moment lasts until the place changes, or the story can have gone another way.
    const lasts =
      before?.next === round.id && before.place === place && ways.filter(to => to === round.id).length === 1;
    const now = moments.find(one => one.round === round.id);
    const says = { ...(lasts ? before.says : byId(otherwise)), ...byId(now?.says) };
    rounds.push({ ...round, who: idOf(who), place, says });
  }
  return { ...story, cover: artOf('cover', story.name), cast, rounds };
}

export const stories = once((): readonly Story[] => readAll<Written>('stories').map(told));
