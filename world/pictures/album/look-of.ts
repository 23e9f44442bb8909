// Who is meant by an address, and what is different about them in this picture.
import { creators } from '../../creators';
import { personOf } from '../../people';
import { readers } from '../../talk';
import { tileLook } from '../frames/tiles';
import { momentOf } from '../people/another-time';
import { lookFrom } from '../people/invented/look-from';
import type { Look } from '../people/look';
import { looks } from '../people/looks';
import { withOutfit } from '../people/outfits';
import { sideLooks } from '../people/side';
import { appearanceFrom, type PictureOptions } from './options';

const drawn: Record<string, Look | undefined> = { ...looks, ...sideLooks };

/** The look of somebody of the sample world, by their id, or of somebody whom the address describes. */
export function knownLook(who: string): Look | undefined {
  const name = personOf(who)?.name;
  if (name) return drawn[name];
  const appearance = appearanceFrom(who) ?? [...creators, ...readers()].find(({ id }) => id === who)?.look;
  return appearance && lookFrom(appearance);
}

/** Whoever else is asked for gets a look that stays theirs. */
function anyLook(who: string): Look {
  if (who.startsWith('tile:')) return tileLook(who);
  const gender = (['woman', 'man', 'androgynous'] as const)[Number(who) % 3] ?? 'woman';
  return { ...lookFrom({ gender, words: `#${who}` }), view: 'turned' };
}

/** The look that a picture's address asks for. */
export function lookOf(who: string, { outfit, take }: PictureOptions = {}): Look {
  const person = knownLook(who) ?? anyLook(who);
  const dressed = outfit ? withOutfit(person, outfit) : person;
  return take ? momentOf(dressed, take) : dressed;
}
