// What can be asked of a picture, written into its address and read back from it.
import { cuts, type HairCut } from './head/hair-cuts';
import { type Light, lights } from './light';
import type { Choices } from './look-from';
import { type Outfit, outfits } from './outfits';
import { type HairColour, hairColours } from './tones';

export interface PictureOptions {
  /** Somebody whom a user describes, in place of the one whom the id names. */
  look?: Choices;
  /** Other clothes, in a place that fits them. */
  outfit?: Outfit;
  /** Another moment with the same person: 1, 2, 3 … */
  take?: number;
}

export function queryOf({ look, outfit, take }: PictureOptions): string {
  const asked = Object.entries({ ...look, outfit, take }).filter(([, value]) => value !== undefined && value !== '');
  return asked.length ? `?${new URLSearchParams(asked.map(([name, value]) => [name, String(value)]))}` : '';
}

const genders = ['woman', 'man', 'androgynous'] as const;
const builds = ['slim', 'medium', 'broad', 'round'] as const;

/** Reads an address that anybody may have written: what isn't known is left out. */
export function optionsFrom(query: Record<string, string>): PictureOptions {
  const known = <T extends string>(name: string, values: readonly T[]) => values.find(value => value === query[name]);
  const number = (name: string, most: number) =>
    /^\d{1,4}$/.test(query[name] ?? '') ? Math.min(Number(query[name]), most) : undefined;
  const gender = known('gender', genders);
  return {
    look: gender && {
      gender,
      hair: known('hair', Object.keys(cuts) as HairCut[]),
      hairColour: known('hairColour', Object.keys(hairColours) as HairColour[]),
      build: known('build', builds),
      skin: number('skin', 6) as Choices['skin'],
      style: known('style', Object.keys(lights) as Light[]),
      words: query.words?.slice(0, 400),
    },
    outfit: known('outfit', Object.keys(outfits) as Outfit[]),
    take: number('take', 9999),
  };
}
