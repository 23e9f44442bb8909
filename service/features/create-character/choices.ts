/*
 * Offers the choices for a character's look and later finds out what was chosen. Each table gives
 * a key its name in the various languages. The app is sent names and sends names back, so lookBy
 * has to search the tables for the key, and renamed for the phrase, with isNamed comparing against
 * every language.
 */
import { type Appearance, lookChoices, pictureOf } from '#world';
import type { Language, Phrase } from '../../core/phrases';
import { isMinor } from '../../store/meeting';
import { genderOf } from '../../store/somebody';
import { answers } from '../feature';
import { example } from './examples';
import { say } from './looks';
import { picturesLeft } from './pictures';

/**
 * Here and in the tables below, satisfies makes the compiler demand a name for every value that
 * Appearance allows and reject keys it doesn't know. A new style therefore won't compile until it
 * is named.
 */
const styles = {
  screen: say('Screen print'),
  neon: say('Neon'),
  wash: say('Watercolour'),
  paper: say('Cut paper'),
  blueprint: say('Blueprint'),
  photograph: say('Old photograph'),
  glass: say('Stained glass'),
  pastel: say('Pastel chalk'),
} satisfies Record<NonNullable<Appearance['style']>, unknown>;

const ethnicities = {
  african: say('African'),
  caribbean: say('Caribbean'),
  eastAsian: say('East Asian'),
  southeastAsian: say('Southeast Asian'),
  southAsian: say('South Asian'),
  middleEastern: say('Middle Eastern'),
  latin: say('Latin American'),
  european: say('European'),
  indigenous: say('Indigenous'),
  pacific: say('Pacific Islander'),
} satisfies Record<NonNullable<Appearance['ethnicity']>, unknown>;

const cuts = {
  long: say('Long'),
  waves: say('Waves'),
  wind: say('Windswept'),
  bob: say('Bob'),
  pixie: say('Pixie'),
  pony: say('Ponytail'),
  tails: say('Two tails'),
  bun: say('Bun'),
  buns: say('Two buns'),
  braid: say('Braid'),
  braids: say('Braids'),
  curls: say('Curls'),
  coils: say('Coils'),
  afro: say('Afro'),
  locs: say('Locs'),
  undercut: say('Undercut'),
  shaved: say('Shaved'),
  short: say('Short'),
  quiff: say('Quiff'),
  swept: say('Swept'),
  slick: say('Slicked back'),
  fade: say('Fade'),
  mohawk: say('Mohawk'),
  thin: say('Thinning'),
  bald: say('Bald'),
} satisfies Record<NonNullable<Appearance['hair']>, unknown>;

const hairColours = {
  black: say('Black'),
  brown: say('Brown'),
  chestnut: say('Chestnut'),
  copper: say('Copper'),
  blond: say('Blond'),
  silver: say('Silver'),
  white: say('White'),
  red: say('Red'),
  blue: say('Blue'),
  pink: say('Pink'),
  green: say('Green'),
  violet: say('Violet'),
} satisfies Record<NonNullable<Appearance['hairColour']>, unknown>;

const builds = {
  slim: say('Slim'),
  medium: say('Medium'),
  broad: say('Broad'),
  round: say('Round'),
} satisfies Record<NonNullable<Appearance['build']>, unknown>;

/**
 * The comparison is exact, with case and spaces: 'neon' doesn't find 'Neon'.
 */
const isNamed = (phrase: Phrase, name: string) => Object.values(phrase).includes(name);

/** What somebody chose, by its name in any language: the app's may have changed since. */
const chosen = <T extends string>(names: Record<T, Phrase>, name = '') =>
  (Object.keys(names) as T[]).find(key => isNamed(names[key], name));

/**
 * These are names as the app shows them, not keys. The style may be several names with commas
 * between them. A name that its table doesn't hold leaves that part of the look undefined.
 */
export interface Chosen {
  style?: string;
  ethnicity?: string;
  hairStyle?: string;
  hairColor?: string;
  bodyType?: string;
}

/** A look out of what was chosen for it. Of several styles the first is drawn. */
export const lookBy = ({ style = '', ethnicity, hairStyle, hairColor, bodyType }: Chosen) => ({
  style: chosen(styles, style.split(',')[0]),
  ethnicity: chosen(ethnicities, ethnicity),
  hair: chosen(cuts, hairStyle),
  hairColour: chosen(hairColours, hairColor),
  build: chosen(builds, bodyType),
});

/**
 * renamed isn't told which kind of choice a name belongs to, so it searches the tables as one
 * list. If two choices shared a name, the first in this order would be taken; a name found nowhere
 * stays as it is.
 */
const all = [styles, ethnicities, cuts, hairColours, builds].flatMap(names => Object.values<Phrase>(names));

/** Names of choices as somebody reads them now, whatever language they were chosen in. */
export const renamed = (names: string | undefined, language: Language) =>
  names
    ?.split(',')
    .map(name => all.find(phrase => isNamed(phrase, name))?.[language] ?? name)
    .join();

/** White letters on dark colours, black ones on the others. */
const readable = (colour: string) => {
  // The colour has to be a # with six digits. '#26405a' gives 38, 64 and 90, then 11.4 + 38.4 + 9
  // = 58.8 below; that isn't over 150, so the letters are white. Green weighs most because the eye
  // finds it brightest.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16));
  return red * 0.3 + green * 0.6 + blue * 0.1 > 150 ? '#000000' : '#FFFFFF';
};

export const choiceAnswers = answers({
  async getCharacterCreateData({ db, user, language, params }) {
    const gender = genderOf(params.sex);
    const offered = await lookChoices();
    // T ties the keys to the table, so a key without a name doesn't compile. The gender is part of
    // the icon's address, so the same choice has another tile for another gender.
    const tiles = <T extends string>(kind: string, keys: readonly T[], names: Record<T, Phrase>) =>
      keys.map(key => ({ name: names[key][language], icon: pictureOf(`tile:${kind}:${key}:${gender}`, 'tile') }));
    // Which cuts are offered depends on the gender; styles, ethnicities and colours are the same
    // for everyone. Minors get an empty list of builds, not an absent one. The example is sent
    // with sex '2' whatever was asked for.
    return {
      style: tiles('style', offered.style, styles),
      ethnicity: tiles('ethnicity', offered.ethnicity, ethnicities),
      hairStyle: tiles('hair', offered.hair[gender], cuts),
      hairColor: offered.hairColour.map(key => ({
        name: hairColours[key][language],
        color: [offered.hairColours[key]],
        fontColor: [readable(offered.hairColours[key])],
      })),
      bodyType: isMinor(user) ? [] : tiles('build', offered.build, builds),
      showDetailedSettings: true,
      imageList: picturesLeft(db, user.uid),
      example: { ...example[language], sex: '2' },
    };
  },
});
