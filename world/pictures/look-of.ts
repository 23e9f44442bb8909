import { creators } from '../creators';
import { people } from '../people';
import type { Look } from './look';
import { lookFrom } from './look-from';
import { looks } from './looks';
import { momentOf } from './moments';
import type { PictureOptions } from './options';
import { withOutfit } from './outfits';

/** The forty and the creators have looks of their own; whoever else is asked for gets one that stays theirs. */
function ownLook(id: string): Look {
  const name = people.find(person => person.id === id)?.name;
  if (name && Object.hasOwn(looks, name)) return looks[name as keyof typeof looks];
  const creator = creators.find(one => one.id === id);
  if (creator) return lookFrom(creator.look);
  const gender = (['woman', 'man', 'androgynous'] as const)[Number(id) % 3] ?? 'woman';
  return { ...lookFrom({ gender, words: `#${id}` }), view: 'turned' };
}

/** The look that a picture's address asks for. */
export function lookOf(id: string, { look, outfit, take }: PictureOptions): Look {
  const person = look ? lookFrom(look) : ownLook(id);
  const dressed = outfit ? withOutfit(person, outfit) : person;
  return take ? momentOf(dressed, take) : dressed;
}
