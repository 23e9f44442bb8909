// What a description tells about somebody, in their own words: "She keeps bees" becomes "I keep bees".

export interface Described {
  readonly name: string;
  readonly gender: string;
  /** The description. */
  readonly text: string;
}

const adverbs =
  '(?:(?:always|never|often|also|only|really|secretly|still|just|usually|sometimes|even|now|already|once|mostly|rarely|barely|actually|hardly|then|constantly) )*';
/** Verbs that descriptions are made of; they also end a list: "loves tuna and hates Mondays". */
const verb =
  "is|has|does|was|loves?|likes?|hates?|wants?|needs?|works?|lives?|plays?|thinks?|knows?|collects?|drinks?|eats?|sleeps?|wears?|talks?|speaks?|says?|calls?|makes?|takes?|gives?|keeps?|sells?|writes?|reads?|draws?|paints?|sings?|dances?|cooks?|bakes?|grows?|feeds?|rules?|runs?|owns?|carries|tries|cries|worries|studies|hurries|marries|buries|commands?|teaches|watches|misses|wishes|washes|pushes|touches|catches|fixes|teases|judges?|listens?|asks?|laughs?|smiles?|blushes|hides?|pretends?|believes?|trusts?|swears?|dreams?|hopes?|fears?|looks?|comes|goes|gets|lets|loses|finds?|orders?|doesn't|isn't|hasn't|can't|won't|orders|turns|saves|steals|fights|kills|helps|protects|learns|remembers|forgets|understands|enjoys|prefers|travels|walks|sits|stays|sees|hears|feels|tells|brings|counts|breaks|mends|repairs|answers|acts|smokes|gossips|cheats|hums|snores|blames|demands|accepts|heals|leaves|meets|stands|builds";
const irregular: Readonly<Record<string, string>> = {
  is: 'am',
  are: 'am',
  has: 'have',
  does: 'do',
  goes: 'go',
  were: 'was',
  "doesn't": "don't",
  "isn't": 'am not',
  "aren't": 'am not',
  "hasn't": "haven't",
  was: 'was',
  always: 'always',
  this: 'this',
};
const base = (word: string) =>
  irregular[word] ??
  (/(?:ss|us)$/.test(word)
    ? word
    : word
        .replace(/(?<=[^aeiou])ies$/, 'y')
        .replace(/(?<=sh|ch|ss|x|zz)es$/, '')
        .replace(/(?<=.)s$/, ''));

type Pronouns = readonly [subject: string, object: string, owns: string, self: string];
const he: Pronouns = ['he', 'him', 'his', 'himself'];
const she: Pronouns = ['she', 'her', 'her', 'herself'];
const it: Pronouns = ['it', 'it', 'its', 'itself'];
const they: Pronouns = ['they', 'them', 'their', 'themselves'];

/** Somebody who is neither may still be "he" in their own description, and a robot "it". */
function pronounsOf({ gender, text }: Described): Pronouns {
  if (gender === 'man' || gender === 'woman') return gender === 'man' ? he : she;
  return /\bhe\b/i.test(text) ? he : /\bshe\b/i.test(text) ? she : /(?:^|[.!?]\s+)it\b/i.test(text) ? it : they;
}

/** "She keeps bees and hates the rain" becomes "I keep bees and hate the rain". */
function inFirstPerson(sentence: string, person: Described): string {
  const { name } = person;
  const pronouns = pronounsOf(person);
  const [subject, object, owns, self] = pronouns;
  const names = [
    name,
    ...name
      .split(/[ "“”]+/)
      .filter(
        part =>
          part.length > 2 &&
          !/^(?:the|sir|lord|queen|captain|coach|unit|grandma|professor|detective|doctor)$/i.test(part),
      ),
  ]
    .map(part => part.replace(/[^\p{L}\p{N} ]/gu, '.'))
    .join('|');
  const title =
    '(?:(?:sir|lord|lady|queen|king|captain|coach|professor|detective|dr\\.?|mr\\.?|mrs\\.?|grandma|my grandma|the) )*';
  let text = sentence
    .trim()
    .replace(/ ?\(\d+\)/, '')
    .replace(/[’`]/g, "'")
    .replace(/\bI(?: am|'m)\b/g, '§you are')
    .replace(/\bI\b/g, '§you')
    .replace(/\bmy\b/gi, '§your')
    .replace(/\bme\b/gi, '§you')
    .replace(/\{\{user\}\}|\bthe user\b/gi, 'you')
    .replace(
      new RegExp(
        `(?<!\\p{L}|\\bthe )${title}(?:${names}|\\{\\{char\\}\\})(?: (?:${names}))*(?!\\p{L}| & | (?:family|clan|house|gang|brothers)\\b)`,
        'giu',
      ),
      '¤I',
    )
    // "It rains" is about nobody, and of two things "it" is the other.
    .replace(pronouns === it ? /^it\b|(?<=(?:and|but) )it\b/gi : new RegExp(`\\b${subject}\\b`, 'gi'), '¤I');
  // Without a subject: "hates lifts".
  text = text.replace(new RegExp(`^(${adverbs})(?=(?:${verb})\\b)`, 'i'), '¤I $1');
  return text
    .replace(/¤I's (?=been|got|had)/g, "I've ")
    .replace(/¤I(?:'s|'re|s(?= (?:always|in|a|an|the|very)))/g, "I'm")
    .replace(/¤I's\b/g, 'my')
    .replace(/¤I, /g, 'I, ')
    .replace(new RegExp(`¤I (${adverbs})([\\p{L}']+)`, 'giu'), (_, before: string, word: string) => {
      const small = word.toLowerCase();
      return `I ${before.toLowerCase()}${/s$|^are|'t$|^were/.test(small) ? base(small) : small}`;
    })
    .replace(/¤I/g, 'I')
    .replace(new RegExp(`(?<=(?:\\band|\\bbut|\\bor|,|\\)|\\+|&) ${adverbs})(${verb})\\b`, 'gi'), word =>
      /s$|'t$/.test(word) ? base(word) : word,
    )
    .replace(new RegExp(`\\b${self}\\b`, 'gi'), 'myself')
    .replace(
      pronouns === she
        ? /\bher\b(?= (?!(?:to|and|but|or|when|for|from|in|on|at|by|with|as|that|if|so|because|is|was|a|the|every|again|back|up)\b)\p{L})/giu
        : new RegExp(`\\b${owns}\\b`, 'gi'),
      'my',
    )
    .replace(pronouns === it ? /$^/ : new RegExp(`\\b${object}\\b`, 'gi'), 'me')
    .replace(/§/g, '')
    .replace(/\byou is\b/g, 'you are')
    .replace(/^(?:and|but|or|so|then|now) /i, '')
    .trim();
}

/** Orders to whoever plays the character, not words about them. */
const orders =
  /\{\{|role ?play|respond|repl(?:y|ies)|character|§?\bI want\b|^(?:do not|don't|always|never) (?:be|say|use|write|speak|break)\b/i;

/** Nobody tells more about themselves. */
const MOST = 40;

/** Every sentence of the description that its subject can say. */
export function factsOf(person: Described): string[] {
  const { text } = person;
  const [subject] = pronounsOf(person);
  // Other languages conjugate; their sentences stay where they are.
  const count = (words: RegExp) => text.match(words)?.length ?? 0;
  const english = count(/\b(?:the|is|and|an?|his|her|he|she|they|with|to|of|in|you|but|for)\b/gi);
  if (
    english < 1 ||
    english <
      count(/(?<!\p{L})(?:el|la|los|las|un|una|uma|que|es|é|con|com|por|su|tiene|y|e|não|yang|dan|dia)(?!\p{L})/giu)
  )
    return [];
  return (
    text
      .split(
        new RegExp(
          `(?<!\\b(?:dr|mr|mrs|st))[.!?;\\n]+(?=\\s|$)|,? (?:and|but|because) (?=${subject}\\b)|, (?=${subject}\\b)|, (?:and )?(?=${adverbs}(?:${verb})\\b(?! (?:not|and|or)\\b))`,
          'i',
        ),
      )
      .map(part => part?.trim() ?? '')
      .filter(part => /[a-z]{2}/i.test(part) && part.split(' ').length > 1 && !orders.test(part))
      .slice(0, MOST)
      .map(part => inFirstPerson(part, person))
      // What the user knows of themselves needn't be told to them.
      .filter(fact => !/^(?:you(?:'re| (?!and I\b))|your \w+ I\b)/i.test(fact))
      .filter(fact => /\b(?:I|I'm|I've|my|me)\b/i.test(fact) && fact.split(' ').length > 3 && fact.length < 170)
      .map(fact => `${fact.charAt(0).toUpperCase()}${fact.slice(1)}.`)
  );
}
