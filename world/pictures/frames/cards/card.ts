// The twelve cards of a person. The same question always gets the same card.
import { people } from '../../../people';
import { lookOf } from '../../album/look-of';
import type { Look } from '../../people/look';
import type { looks } from '../../people/looks';
import { keepsCover } from '../../people/outfits';
import { inksOf } from '../../places/inks';
import { chance, pick } from '../../print/colour';
import { type Inks, inksFor } from './inks';
import type { Rarity } from './rarity';
import { sets } from './sets';
import { sheets } from './sheet';
import { type Stand, shots } from './shots';

export interface Card {
  person: string;
  n: number; // 1 to 12, from the commonest
  rarity: Rarity;
  seed: number; // places the small things of the scene
  look: Look;
  stand: Stand; // where the head is
  inks: Inks; // of the cards that are printed in one or two
  caption: { text: string } & (typeof sheets)[Rarity]['caption'];
}

export function cardOf(person: string, n: number): Card {
  const name = people.find(({ id }) => id === person)?.name as keyof typeof looks;
  const own = lookOf(person);
  const shot = shots[n - 1]!;
  const [scene, text, clothes] = sets[name][n - 1]!;
  const seed = own.seed * 12 + n;
  const rnd = chance(seed);
  const other = clothes && clothes !== own.clothes;
  const lights = inksOf[scene];
  const dressed: Look = {
    ...own,
    scene,
    light: shot.light ?? lights[n % lights.length]!,
    clothes: clothes ?? own.clothes,
    cover: other && !keepsCover(own) ? undefined : own.cover,
    backlit: false,
    gaze: undefined,
    tilt: undefined,
    facing: (own.seed + n) % 2 ? 'left' : 'right',
    mood: pick(rnd, [own.mood ?? 'calm', 'calm', 'smile', 'smirk']),
    frame: undefined,
    pose: undefined,
    stance: undefined,
    prop: undefined,
  };
  const { stand, ...change } = shot.take(dressed, own, rnd);
  return {
    person,
    n,
    rarity: shot.rarity,
    seed,
    look: { ...dressed, ...change },
    stand,
    inks: inksFor(own.seed),
    caption: { text, ...sheets[shot.rarity].caption },
  };
}
