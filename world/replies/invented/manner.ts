// How somebody talks whom a user invented, and any line in that manner.
import { pick } from '../lines';

/**
 * Read once from the texts by mannerOf, then applied to single lines by inTheirManner. An empty
 * `address` or `habit` means that there is none.
 */
export interface Manner {
  readonly short: boolean;
  readonly calm: boolean;
  readonly formal: boolean;
  readonly small: boolean;
  readonly stutters: boolean;
  /** What they call everybody. */
  readonly address: string;
  /** What they say all the time. */
  readonly habit: string;
}

const quoted = `["“'‘]([^"”]{1,40}?)["”'’]`;
/**
 * Either a quoted name or one bare word that ends its clause: "calls everyone darling." gives
 * "darling", but "calls everyone by their surname" gives nothing.
 */
const calling = new RegExp(
  `call(?:s|ed)? (?:everyone|everybody|you|me|people|the user) (?:${quoted}|(\\p{L}+)(?=[.,;!]|$))`,
  'iu',
);
/**
 * The words after the quote are required, so something said just once doesn't become a habit.
 */
const repeating = new RegExp(
  `(?:says?|repeats?) ${quoted}(?= (?:a lot|all the time|often|constantly|always|after|at the end))`,
  'iu',
);

/** Told by what is written about them, and by all that is written in their own words. */
export function mannerOf(text: string, own: readonly string[]): Manner {
  // Actions between asterisks aren't speech and would distort the length and the casing.
  const said = own.join('\n').replace(/\*[^*]*\*/g, '');
  // Only one of the two groups matches; filtering out the other puts the address second either
  // way.
  const [, address = ''] = calling.exec(text)?.filter(Boolean) ?? [];
  const [, habit = ''] = repeating.exec(text) ?? [];
  // "hm. you again." as their only words has 14 characters and no capital, so it makes them both
  // short and small. Empty speech makes them neither: it needs more than three characters for the
  // one and three Latin letters in a row for the other.
  return {
    short:
      /few words|short,? (?:\w+ )?sentences|taciturn|silent|quiet|man of few|無口|pocas palabras|frases c(?:o|u)rtas/i.test(
        text,
      ) ||
      (said.length < 28 && said.length > 3),
    calm:
      !said.includes('!') &&
      /never (?:laughs|smiles|shouts)|cold|calm|quiet|logical|slow|strict|無口|クール/i.test(text),
    formal: /old[- ]fashioned|formal\w*|logical|literal|robot|\bA\.?I\b|very polite|archaic/i.test(text),
    small: /^[^A-Z]*$/.test(said) && /[a-z]{3}/.test(said),
    stutters: /\b(\p{L})-\1/iu.test(said),
    address,
    habit,
  };
}

/**
 * Order matters: the general "n't" rule would turn "can't" into "ca not", so "can't" and "won't"
 * go first. Likewise "he's gone" must become "he has gone" before the remaining "he's" become "he
 * is".
 */
const long: readonly (readonly [RegExp, string])[] = [
  [/\b([Cc])an['’]t\b/g, '$1annot'],
  [/\b([Ww])on['’]t\b/g, '$1ill not'],
  [/n['’]t\b/g, ' not'],
  [/\bI['’]m\b/g, 'I am'],
  [/['’]re\b/g, ' are'],
  [/['’]ve\b/g, ' have'],
  [/['’]ll\b/g, ' will'],
  [/\b([Ll])et['’]s\b/g, '$1et us'],
  [
    /\b(I|[Yy]ou|[Ww]e|[Tt]hey|[Hh]e|[Ss]he)['’]d (?=been|had|begun|thought|got|given|known|made|put|said|gone|left|hoped|expected|forgotten)/g,
    '$1 had ',
  ],
  [/\b(I|[Yy]ou|[Ww]e|[Tt]hey|[Hh]e|[Ss]he|[Ii]t|[Tt]hat|[Nn]obody)['’]d\b/g, '$1 would'],
  [
    /\b([Ii]t|[Tt]hat|[Hh]e|[Ss]he|[Tt]here|[Ww]hat|[Ww]ho|[Hh]ere|[Nn]obody|[Ss]omebody)['’]s (?=been|got|had|gone|become|grown|left|lost|stopped|begun|said|kept|made|taken)/g,
    '$1 has ',
  ],
  [/\b([Ii]t|[Tt]hat|[Hh]e|[Ss]he|[Tt]here|[Ww]hat|[Ww]ho|[Hh]ere|[Nn]obody|[Ss]omebody)['’]s\b/g, '$1 is'],
];

/** `place`: the same gives the same. */
export function inTheirManner(
  line: string,
  { name, manner }: { name: string; manner: Manner },
  ...place: number[]
): string {
  const { calm, formal, short, small, stutters, address, habit } = manner;
  // True when `pick` gives 0. The label goes in as well, so address, stutter and habit are
  // separate choices for the same place.
  const turn = (size: number, what: string) => !pick(size, ...place, what);
  let text = line;
  if (calm) text = text.replace(/!+(?=["”]?(?:\s|$))/g, '.');
  if (formal) for (const [from, to] of long) text = text.replace(from, to);
  // The last sentence may go, if two are left.
  const sentences = text.match(/\*[^*]*\*|[^.!?*]+[.!?…]+["”]?\s*/g) ?? [];
  // A last sentence with an action or an opening curly quote stays, since cutting it could lose
  // half of a pair.
  if (short && sentences.length > 2 && text.length > 110 && !/[“*]/.test(sentences.at(-1)!))
    text = sentences.slice(0, -1).join('').trim();
  // Without the g flag only the first fitting sentence end gets it: "Sit down. Now." becomes "Sit
  // down, captain. Now."
  if (address && turn(2, 'address')) text = text.replace(/(?<=[\p{L}’'])(?=[.!?](?:\s|$))/u, `, ${address}`);
  // "Well" becomes "W-well"; a leading action is skipped, and a single letter such as "I" is left
  // alone.
  if (stutters && turn(3, 'stutter'))
    text = text.replace(
      /^(\*[^*]*\* )?(\p{L})(?=\p{L})/u,
      (_, act: string = '', letter: string) =>
        `${act}${letter}-${text.startsWith(name) ? letter : letter.toLowerCase()}`,
    );
  // Added after the other steps, so the habit is neither stuttered, calmed nor expanded. "hm" goes
  // in front as "Hm.", while nine characters or more go to the end.
  if (habit && turn(4, 'habit')) {
    const always = `${habit.charAt(0).toUpperCase()}${habit.slice(1)}${/[.!?]$/.test(habit) ? '' : '.'}`;
    text = habit.length < 9 ? `${always} ${text}` : `${text} ${always}`;
  }
  // Comes last so that the address and the capital of the habit are lowered too.
  return small ? text.toLowerCase() : text;
}
