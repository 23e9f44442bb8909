// People whom users invent: out of what was written about them they get lines, knowledge and a manner of their own.
import type { Person } from '../../people';
import { aboutThem as about, type Invented, invent, type Written } from './invent';

export { signOfYouth } from './adult';
export type { Invented } from './invent';
export { inTheirManner } from './manner';
export { ideaFor, startedFrom } from './start';

/** Letters of a text that are read. Nobody tells more about somebody whom they know. */
const LONGEST = 8000;
const read = (text: string) =>
  text
    .slice(0, LONGEST)
    .replace(/[^\S\n]+/g, ' ')
    .trim();

const shortly = ({ name, gender, introduction, description, opening, tags, invented = {} }: Written): Written => ({
  name,
  gender,
  introduction: read(introduction),
  description: read(description),
  opening: read(opening),
  tags,
  invented: { ...invented, definition: read(invented.definition ?? ''), dialogs: read(invented.dialogs ?? '') },
});

/** What somebody is, is for the user, and is like, by the names of our entries. */
export const aboutThem = (written: Written) => about(shortly(written));

/** Making somebody takes some milliseconds, and whoever talks with them says more than one thing. */
const KEPT = 60;
const known = new Map<string, Invented>();

function inventedFrom(person: Written, young: boolean): Invented {
  const written = shortly(person);
  const key = JSON.stringify([written, young]);
  const them = known.get(key) ?? invent(written, young);
  // The one talked with last is forgotten last.
  known.delete(key);
  known.set(key, them);
  if (known.size > KEPT) known.delete(known.keys().next().value!);
  return them;
}

/** Somebody as they talk: whom a user invented gets all that they need for it. */
export const speakerOf = <P extends Pick<Person, 'name'>>(person: P, young = false): P | Invented =>
  'invented' in person && person.invented ? inventedFrom(person as unknown as Written, young) : person;
