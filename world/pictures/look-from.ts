// A look for a character whom a user makes from a few choices.
import { type Clothes, wide } from './body/clothes';
import { callings, type Hint, places, traits } from './callings';
import { chance, pick } from './colour';
import { type Face, faces } from './head/faces';
import type { HairCut } from './head/hair-cuts';
import type { Light } from './light';
import type { Look } from './look';
import type { Scene } from './scenes';
import type { HairColour } from './tones';

/**
 * Only the gender must be given; whatever else is missing is taken from the words or drawn by
 * chance. Each field also feeds the seed in lookFrom, so changing one choice may change features
 * that nobody chose.
 */
export interface Choices {
  gender: Look['gender'];
  hair?: HairCut;
  hairColour?: HairColour;
  build?: Look['build'];
  skin?: Look['skin'];
  style?: Light; // the inks of the picture
  /**
   * Words steer the calling, the place and the traits. Even words that match no hint matter,
   * because the whole text goes into the seed.
   */
  words?: string; // "violinist in the rain"
}

/** Inks in which a place looks its best. */
export const inksOf: Record<Scene, readonly Light[]> = {
  alley: ['moon', 'plum'],
  bakery: ['ember', 'gold'],
  blinds: ['teal', 'moon'],
  bookshop: ['moss', 'gold'],
  cafe: ['dawn', 'rose'],
  clouds: ['day', 'dawn'],
  deep: ['teal', 'moon'],
  dome: ['mars', 'teal'],
  dunes: ['ember', 'noon'],
  fair: ['plum', 'rose'],
  flowers: ['rose', 'moss'],
  forest: ['moss', 'plum'],
  garage: ['noon', 'mars'],
  hall: ['ice', 'moon'],
  harbour: ['neon', 'moon'],
  hoard: ['gold', 'ember'],
  kitchen: ['teal', 'ice'],
  lanterns: ['ember', 'rose'],
  laundrette: ['neon', 'teal'],
  library: ['gold', 'moss'],
  lighthouse: ['moon', 'dawn'],
  lobby: ['teal', 'plum'],
  mountains: ['dawn', 'ice', 'rose'],
  museum: ['moon', 'gold'],
  observatory: ['moon', 'plum'],
  opera: ['moon', 'plum'],
  palace: ['rose', 'plum'],
  radio: ['neon', 'plum'],
  river: ['moon', 'dawn'],
  stage: ['plum', 'ember'],
  street: ['neon', 'moon'],
  tent: ['rose', 'plum'],
  track: ['dawn', 'day'],
  train: ['gold', 'moon'],
};

const cloths = ['#2f5870', '#8a2f3a', '#2c5a4a', '#d8a13a', '#5a3a7a', '#b8502e', '#3a3f5c', '#c9a878'];
/**
 * Each list must keep some cut that isn't in dense, since lookFrom takes the dense ones out for
 * skins 0 to 2 before it picks. Of the eight cuts for a man, curls and locs go and six are left.
 */
const cuts: Record<Look['gender'], readonly HairCut[]> = {
  woman: ['waves', 'bob', 'bun', 'braid', 'curls', 'coils', 'long', 'pixie', 'pony', 'braids', 'wind'],
  man: ['short', 'quiff', 'swept', 'curls', 'locs', 'shaved', 'waves', 'bun'],
  androgynous: ['pixie', 'quiff', 'swept', 'bob', 'curls', 'short', 'locs'],
};
const facesOf: Record<Look['gender'], readonly Face[]> = {
  woman: ['heart', 'soft', 'fine', 'round', 'narrow', 'broad'],
  man: Object.keys(faces) as Face[],
  androgynous: ['fine', 'soft', 'narrow', 'heart', 'long', 'sharp'],
};
/** Hair that is seldom seen on pale skin. */
const dense: readonly HairCut[] = ['locs', 'braids', 'coils', 'curls'];
/**
 * Black stands twice on purpose of weight: it fills two of the six places that pick can land on.
 */
const colours: readonly HairColour[] = ['black', 'black', 'brown', 'chestnut', 'copper', 'blond'];

/**
 * Folds the text into an unsigned 32-bit number: Math.imul wraps the product and >>> 0 drops the
 * sign. An empty text gives 7, and "a" gives 7 × 31 + 97 = 314.
 */
const hash = (text: string): number =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);

/** The change that the first known word of a text asks for. */
function heard(text: string, hints: readonly Hint[]): Partial<Look> | undefined {
  // Anything but letters parts the words, so digits and signs vanish: "Violinist, 2nd row" becomes
  // violinist, nd and row.
  const words = text.toLowerCase().split(/[^\p{L}]+/u);
  // A known word with a star at its end matches every word that begins with it, as "paint*" would
  // match "painter"; without the star the whole word must be equal.
  const same = (known: string) => (word: string) =>
    known.endsWith('*') ? word.startsWith(known.slice(0, -1)) : word === known;
  // A hint's first element holds several known words with spaces between them, and one match is
  // enough.
  const meant = ([known]: Hint) => known.split(' ').some(one => words.some(same(one)));
  // The hints are searched in their own order, so when a text matches two of them, the one earlier
  // in the table wins, wherever its word stands in the text. Without a match the result is
  // undefined, which lets callers fall back with ??.
  return hints.find(meant)?.[1];
}

/** A suit that a singer or a queen would wear differently. */
const ofGender = (clothes: Clothes, gender: Look['gender']): Clothes =>
  clothes === 'suit' && gender === 'woman' ? 'gown' : clothes;

/** The same choices always give the same picture. */
export function lookFrom(choices: Choices): Look {
  const { gender, words = '', style } = choices;
  // JSON writes a missing choice as null and so keeps its position; a missing build can't be
  // mistaken for a missing skin. Reordering this list would give nearly every character a new
  // seed.
  const seed = hash(
    JSON.stringify([gender, choices.hair, choices.hairColour, choices.build, choices.skin, style, words]),
  );
  // One stream serves all the picks below, so their order is part of the result. A pick added or
  // removed in the middle shifts those after it.
  const rnd = chance(seed);
  // Words that name no calling still give one, drawn by chance; [1] takes the change out of the
  // hint, as heard does.
  const calling = heard(words, callings) ?? pick(rnd, callings)[1];
  // A place named in the words beats the calling's own scene. It is settled before the look is
  // built because the light is picked from the inks of this scene.
  const scene = heard(words, places)?.scene ?? calling.scene ?? 'cafe';
  // Uses ?? because 0 is a real skin and must not count as missing. The haircut filter below needs
  // the value.
  const skin = choices.skin ?? pick(rnd, [0, 1, 2, 3, 4, 5, 6]);
  // Folded arms go with neither a thing in the hand nor a cloak over them.
  const folds = !wide.includes(calling.clothes ?? 'roll');
  // A prop rules out a frame without using up a draw. Wide clothes turn the third place into
  // undefined, so two of the three then mean no frame. 'roll' is the same default that the look
  // starts with.
  const frame = calling.prop ? undefined : pick(rnd, [undefined, 'near', folds ? 'waist' : undefined] as const);
  // Later entries win: the drawn values come first, the calling overwrites them, then the traits,
  // then the scene. Each trait is heard on its own so that several can apply at once; passing the
  // whole list would stop at the first match. Where two traits set the same field, the later one
  // wins.
  const look: Look = {
    seed,
    gender,
    build: choices.build ?? pick(rnd, ['slim', 'medium', 'medium', 'broad', 'round']),
    age: 'adult',
    skin,
    face: pick(rnd, facesOf[gender]),
    mood: pick(rnd, ['smile', 'grin', 'smirk', 'calm']),
    hair:
      choices.hair ??
      pick(
        rnd,
        cuts[gender].filter(cut => skin > 2 || !dense.includes(cut)),
      ),
    hairColour: choices.hairColour ?? pick(rnd, colours),
    lips: gender === 'woman' && rnd() > 0.4,
    extra: gender === 'woman' && rnd() > 0.6 ? 'earring' : undefined,
    clothes: 'roll',
    cloth: pick(rnd, cloths),
    view: pick(rnd, ['turned', 'turned', 'front', 'profile']),
    facing: pick(rnd, ['left', 'right']),
    frame,
    pose: frame === 'waist' ? pick(rnd, ['crossed', 'hips']) : undefined,
    light: pick(rnd, inksOf[scene]),
    ...calling,
    ...Object.assign({}, ...traits.map(hint => heard(words, [hint]))),
    scene,
  };
  // These rules come after the merge because a calling or trait may have set the same fields. The
  // chosen hair colour is put back over a trait's, a chosen style replaces the light, and the
  // beard and suit are settled by gender.
  return {
    ...look,
    clothes: ofGender(look.clothes, gender),
    beard: gender === 'woman' ? undefined : look.beard,
    hairColour: choices.hairColour ?? look.hairColour,
    light: style ?? look.light,
  };
}
