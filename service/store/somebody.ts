import { pictureOf } from '#world';
import type { Account } from './accounts';
import type { Character } from './characters';

/** The app's code for the gender of a character. */
export const sexOf = { man: 1, woman: 2, androgynous: 0 };
export const genderOf = (sex: string | number = 0) =>
  (['androgynous', 'man', 'woman'] as const)[Number(sex)] ?? 'androgynous';

/** A character wherever they appear. Spread into an answer: each record takes the fields that it has, by its own names. */
export function somebody({ id, person, look, creator, creator_name, private: isPrivate }: Character) {
  const picture = pictureOf(look, 'avatar');
  const background = pictureOf(look, 'full');
  return {
    id: String(id),
    name: person.name,
    nickname: person.name,
    picture,
    avatar: picture,
    background,
    bigAvatar: background,
    authorId: String(creator),
    authorName: creator_name,
    isPrivate: isPrivate === 1,
  };
}

/** The same for an account. */
export const member = ({ uid, alias, avatar }: Account) => ({ id: String(uid), name: alias, picture: avatar });
