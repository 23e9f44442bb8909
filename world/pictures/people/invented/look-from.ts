// A look for a character whom a user makes from a few choices.
import type { Scene } from '../../places';
import { inksOf } from '../../places/inks';
import { outdoors } from '../../places/weather';
import { chance, pick } from '../../print/colour';
import type { Light } from '../../print/light';
import type { PrintName } from '../../print/styles';
import { type Clothes, wide } from '../clothes/clothes';
import { type Face, faces } from '../head/faces';
import type { HairCut } from '../head/hair-cuts';
import type { Look } from '../look';
import type { HairColour } from '../tones';
import { compositions } from './compositions';
import { cutsOf, type Ethnicity, origins } from './origins';
import { understood } from './words';

/** How somebody looks whom we didn't draw by hand: all but the gender may be missing. */
export interface Appearance {
  gender: Look['gender'];
  hair?: HairCut;
  hairColour?: HairColour;
  build?: Look['build'];
  ethnicity?: Ethnicity;
  skin?: Look['skin'];
  style?: PrintName;
  words?: string; // "violinist in the rain"
  draft?: number; // 0, 1, 2 …: another picture of the same description
  photo?: string; // the address of an uploaded picture, shown in place of a drawing
  face?: string; // and of the face cut out of it
}

const cloths = ['#2f5870', '#8a2f3a', '#2c5a4a', '#d8a13a', '#5a3a7a', '#b8502e', '#3a3f5c', '#c9a878'];
const facesOf: Record<Look['gender'], readonly Face[]> = {
  woman: ['heart', 'soft', 'fine', 'round', 'narrow', 'broad'],
  man: Object.keys(faces) as Face[],
  androgynous: ['fine', 'soft', 'narrow', 'heart', 'long', 'sharp'],
};

/** Somebody of whom no trade is known. */
const everyday: { clothes: readonly Clothes[]; scenes: readonly Scene[] } = {
  clothes: ['roll', 'shirt', 'jacket', 'hoodie', 'tee', 'coat', 'blouse'],
  scenes: ['home', 'cafe', 'rooftop', 'beach', 'bookshop', 'street'],
};

/** Places where somebody may stand with a cup. */
const cosy: readonly Scene[] = [
  'home',
  'cafe',
  'bakery',
  'bookshop',
  'office',
  'kitchen',
  'studio',
  'train',
  'library',
];

const hash = (text: string): number =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);

/** Skin, face and hair, as far as nobody chose them. */
function born(choices: Appearance, skin: Look['skin'] | undefined, seed: number) {
  const rnd = chance(seed);
  const origin = choices.ethnicity && origins[choices.ethnicity];
  const own = choices.skin ?? (origin ? pick(rnd, origin.skins) : (skin ?? pick(rnd, [0, 1, 2, 3, 4, 5, 6] as const)));
  return {
    skin: own,
    face: pick(rnd, origin?.faces ?? facesOf[choices.gender]),
    hair: pick(rnd, cutsOf(choices.gender, own, choices.ethnicity)),
    hairColour: pick<HairColour>(
      rnd,
      origin?.colours ?? (own > 2 ? ['black', 'black', 'brown'] : ['black', 'brown', 'chestnut', 'copper', 'blond']),
    ),
    build: pick(rnd, ['slim', 'medium', 'medium', 'broad', 'round'] as const),
  };
}

/** The inks of a draft: such as fit the place and the hour, and of two that are offered together never the same. */
function lightAt(draft: number, sceneAt: (draft: number) => Scene, hour?: readonly Light[]): Light {
  const own = inksOf[sceneAt(draft)];
  const fitting = hour ? own.filter(light => hour.includes(light)) : own;
  const inks = fitting.length > 1 ? fitting : (hour ?? own);
  const turn = inks[(draft >> 1) % inks.length]!;
  const other = draft % 2 ? lightAt(draft - 1, sceneAt, hour) : undefined;
  return turn === other ? (inks.find(light => light !== other) ?? turn) : turn;
}

/** The same choices always give the same picture; drafts next to each other differ in place, light, view and distance. */
export function lookFrom(choices: Appearance): Look {
  const { gender, words = '', style, draft = 0 } = choices;
  const ground = hash(
    JSON.stringify([gender, choices.hair, choices.hairColour, choices.build, choices.skin, choices.ethnicity, words]),
  );
  const seed = ground + draft * 7919;
  const rnd = chance(seed);
  const { scenes = everyday.scenes, lights, ...said } = understood(words);
  const open = said.weather ? scenes.filter(one => outdoors.includes(one)) : scenes;
  const around = open.length ? open : (['street', 'alley'] as const);
  const sceneAt = (nth: number) => around[(nth + (ground % 2)) % around.length]!;
  const scene = sceneAt(draft);
  const { frame, ...view } = compositions[(draft + (ground % 4) * 2) % compositions.length]!;
  // Folded arms go with neither a thing in the hand nor a cloak over them.
  const free = frame === 'waist' && !said.prop && !wide.includes(said.clothes ?? 'roll');
  const person = born(choices, said.skin, seed);
  return {
    seed,
    gender,
    age: 'adult',
    mood: pick(rnd, said.beard === 'moustache' ? ['smirk', 'calm'] : ['smile', 'grin', 'smirk', 'calm']), // teeth hide a moustache
    lips: gender === 'woman' && rnd() > 0.4,
    extra: gender === 'woman' && rnd() > 0.6 ? 'earring' : undefined,
    cloth: pick(rnd, cloths),
    pose: free ? pick(rnd, cosy.includes(scene) && !said.being ? ['cup', 'crossed'] : ['crossed', 'hips']) : undefined,
    ...view,
    frame,
    ...person,
    ...said,
    skin: person.skin,
    build: choices.build ?? said.build ?? person.build,
    hair: choices.hair ?? said.hair ?? person.hair,
    hairColour: choices.hairColour ?? said.hairColour ?? person.hairColour,
    beard: gender === 'woman' ? undefined : said.beard,
    clothes:
      said.clothes && gender === 'man' && said.clothes === 'gown'
        ? 'blouse'
        : (said.clothes ?? pick(rnd, everyday.clothes)),
    scene,
    light: lightAt(draft, sceneAt, lights),
    print: style,
  };
}
