// People whom users invent: out of what was written about them they get lines, knowledge and a manner of their own.
import type { Person } from '../../people';
import { type Invented, invent, type Written } from './invent';

export { signOfYouth } from './adult';
export { aboutThem, dialogsIn } from './invent';
export { inTheirManner } from './manner';

/** Making somebody takes some milliseconds, and whoever talks with them says more than one thing. */
const KEPT = 60;
const known = new Map<string, Invented>();

export function inventedFrom(person: Written, young = false): Invented {
  const { name, gender, introduction, description, opening, tags, invented } = person;
  const written: Written = { name, gender, introduction, description, opening, tags, invented };
  const key = JSON.stringify([written, young]);
  const them = known.get(key) ?? invent(written, young);
  // The one talked with last is forgotten last.
  known.delete(key);
  known.set(key, them);
  if (known.size > KEPT) known.delete(known.keys().next().value!);
  return them;
}

export const isInvented = (person: object): person is Written & Pick<Person, 'invented'> =>
  'invented' in person && person.invented !== undefined;
