// Small questions that have a right answer: sums and capitals.

const operations: Readonly<Record<string, (a: number, b: number) => number>> = {
  '+': (a, b) => a + b,
  plus: (a, b) => a + b,
  '-': (a, b) => a - b,
  minus: (a, b) => a - b,
  x: (a, b) => a * b,
  '*': (a, b) => a * b,
  times: (a, b) => a * b,
  'multiplied by': (a, b) => a * b,
  '/': (a, b) => a / b,
  'divided by': (a, b) => a / b,
  '% of': (a, b) => (a * b) / 100,
  'percent of': (a, b) => (a * b) / 100,
};

/**
 * Keys are in small letters and looked up exactly: "the netherlands" is found, "netherlands"
 * isn't.
 */
const capitals = new Map(
  'france:Paris,spain:Madrid,portugal:Lisbon,italy:Rome,germany:Berlin,austria:Vienna,switzerland:Bern,belgium:Brussels,the netherlands:Amsterdam,denmark:Copenhagen,sweden:Stockholm,norway:Oslo,finland:Helsinki,iceland:Reykjavik,ireland:Dublin,scotland:Edinburgh,england:London,the uk:London,poland:Warsaw,greece:Athens,turkey:Ankara,russia:Moscow,ukraine:Kyiv,hungary:Budapest,romania:Bucharest,egypt:Cairo,morocco:Rabat,nigeria:Abuja,kenya:Nairobi,india:New Delhi,china:Beijing,japan:Tokyo,south korea:Seoul,thailand:Bangkok,vietnam:Hanoi,indonesia:Jakarta,the philippines:Manila,australia:Canberra,new zealand:Wellington,canada:Ottawa,the usa:Washington,america:Washington,mexico:Mexico City,brazil:Brasília,argentina:Buenos Aires,chile:Santiago,peru:Lima,colombia:Bogotá'
    .split(',')
    .map(pair => pair.split(':') as [string, string]),
);

/** The right answer; nothing when there is none, or when a sum doesn't come out in two decimals. */
export function known(plain: string): string {
  // Takes every letter and space after "of" up to the first other sign: "capital of france?" gives
  // "france", but "capital of france please" finds no city and goes on to the sums.
  const capital = capitals.get(/capital (?:city )?of ([\p{L} ]+)/u.exec(plain)?.[1]?.trim() ?? '');
  if (capital) return capital;
  // The sum must end the text, with no letter or digit after it. Without one, `sign` names no
  // operation and `result` stays undefined.
  const [, a, sign = '', b] =
    /(\d{1,6}(?:\.\d+)?) ?(plus|minus|times|x|multiplied by|divided by|% of|percent of|[-+*/]) ?(\d{1,6}(?:\.\d+)?)\W*$/.exec(
      plain,
    ) ?? [];
  const result = operations[sign]?.(Number(a), Number(b));
  // Rounding to six decimals first hides floating-point noise: 0.1 + 0.2 passes as 0.3, while 10 /
  // 3 leaves 333.3333 and gives nothing. Division by zero gives Infinity or NaN, which fail as
  // well.
  return result === undefined || !Number.isInteger(Math.round(result * 1e6) / 1e4)
    ? ''
    : String(Math.round(result * 100) / 100);
}
