// Reads what an address asks for. Anybody may have written it: what isn't known is left out.
import { cuts, type HairCut } from '../people/head/hair-cuts';
import type { Appearance } from '../people/invented/look-from';
import { type Ethnicity, origins } from '../people/invented/origins';
import { type Outfit, outfits } from '../people/outfits';
import { type HairColour, hairColours } from '../people/tones';
import { type PrintName, prints } from '../print/styles';

export interface PictureOptions {
  /** Other clothes, in a place that fits them. */
  outfit?: Outfit;
  /** Another moment with the same person: 1, 2, 3 … */
  take?: number;
}

/**
 * `Object.keys` is typed as plain strings; the cast gives the names back their type, so that
 * `known` can return it.
 */
const names = <T extends string>(all: Record<T, unknown>) => Object.keys(all) as T[];
/**
 * Gives back the entry of the list, or undefined. The comparison is strict, so a number, an object
 * or a missing value matches no name.
 */
const known = <T extends string>(value: unknown, values: readonly T[]) => values.find(one => one === value);
/**
 * Takes digits from a query or a number from JSON alike. With a most of 6, '4' gives 4 and '250'
 * gives 6, while '-1', '1.5', five digits or nothing at all give undefined. Zero passes as 0.
 */
const upTo = (most: number, value: unknown) =>
  /^\d{1,4}$/.test(String(value)) ? Math.min(Number(value), most) : undefined;

export const optionsFrom = ({ outfit, take }: Record<string, string>): PictureOptions => ({
  outfit: known<Outfit>(outfit, names(outfits)),
  take: upTo(9999, take),
});

const genders = ['woman', 'man', 'androgynous'] as const;
const builds = ['slim', 'medium', 'broad', 'round'] as const;

/**
 * Text that can't be parsed becomes undefined, so a badly written address ends as an unknown one
 * and not as an error.
 */
function json(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The people of a moment. */
export function namesIn(text: string): string[] {
  const people = json(text);
  // People described by an object become text again, because `knownLook` takes text and reads the
  // description itself. Anything but a list gives nobody.
  return Array.isArray(people) ? people.map(one => (typeof one === 'string' ? one : JSON.stringify(one))) : [];
}

export function appearanceFrom(text: string): Appearance | undefined {
  const told = text.startsWith('{') ? (json(text) as { [name in keyof Appearance]?: unknown } | undefined) : undefined;
  const gender = known(told?.gender, genders);
  // The gender is the one thing that must be told; every other field may be missing or unknown and
  // is then undefined.
  if (!told || !gender) return undefined;
  // Built field by field, so that extra fields are dropped and the order in the address makes no
  // difference to the result.
  return {
    gender,
    hair: known<HairCut>(told.hair, names(cuts)),
    hairColour: known<HairColour>(told.hairColour, names(hairColours)),
    build: known(told.build, builds),
    skin: upTo(6, told.skin) as Appearance['skin'],
    ethnicity: known<Ethnicity>(told.ethnicity, names(origins)),
    style: known<PrintName>(told.style, names(prints)),
    words: typeof told.words === 'string' ? told.words.slice(0, 400) : undefined,
    draft: upTo(999, told.draft),
  };
}
