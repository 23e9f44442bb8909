import { catchUp } from '#service/features/discover/search/finds';
import { type Profile, saveCharacter } from '#service/store/characters';
import { Database } from '#service/store/Database';
import { creators, people } from '#world';

const syllables = 'ma ren ho dal ka li vo ri ta nu se da go pe la mi so ba te ro'.split(' ');
const word = (number: number) => {
  const [a, b, c] = [number % 20, Math.floor(number / 20) % 20, Math.floor(number / 400) % 20];
  return `${syllables[a]}${syllables[b]}${syllables[c]}`;
};
/** Each name once, each word of it often. */
export const nameOf = (i: number) => `${word(i % 997)} ${word(1000 + (i % 1009))}`;

/** Fills the service with as many characters as a big city has people one could meet in a day. */
export function fillWithCharacters(folder: string, count: number) {
  const db = new Database(folder);
  db.together(() => {
    for (let i = 0; i < count; i++) {
      const { lines: _, examples: _e, knows: _k, ...like } = people[i % people.length]!;
      const person: Profile = { ...like, name: nameOf(i), lines: {}, examples: [], look: { gender: like.gender } };
      saveCharacter(db, { creator: Number(creators[i % creators.length]!.id), person });
    }
  });
  catchUp(db);
}
