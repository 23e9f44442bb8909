import { commonWords, distant, openers, patterns, pictures, scripts, shortForms, smallWords } from './words';

export interface Message {
  readonly from: 'user' | 'character';
  readonly text: string;
}

/** What a message of the user's is, as far as its words show it. */
export interface Understood {
  /** Names of line lists that fit, the weightiest first. */
  readonly keys: readonly string[];
  readonly question: '' | 'yesNo' | 'open';
  /** The user did something, between asterisks. */
  readonly acted: boolean;
  readonly wordCount: number;
  /** The language, when it is another than English. */
  readonly language: string;
  /** The words that say what the message is about. */
  readonly topics: readonly string[];
  /** Where each key was found, and whether two of them belong to different parts of the message. */
  readonly places: ReadonlyMap<string, number>;
  readonly apart: (one: string, other: string) => boolean;
}

const whole = (source: string, flags = 'iu') => new RegExp(`(?<![\\p{L}\\p{N}])(?:${source})(?![\\p{L}\\p{N}])`, flags);
const compiled = patterns.map(([key, source]) => [key, whole(source)] as const);
const compiledOpeners = openers.map(
  ([key, source]) => [key, new RegExp(`^\\W*(?:${source})(?![\\p{L}\\p{N}])`, 'iu')] as const,
);
const feelings = new Set([
  'userSad',
  'userAngry',
  'userTired',
  'userHappy',
  'userBored',
  'insult',
  'love',
  'compliment',
  'sorry',
]);
const exact = new Set(['back', 'lost', 'userSad']);
const heavy = new Set(['crisis', 'userSad']);
const denied = /(?:\b(?:not|never|isnt|arent|dont|no longer|stop being)(?: \w+)?) $/;

/** Lower case, no apostrophes, short forms written out, no "heyyyy". */
export function plainText(text: string): string {
  let plain = text.toLowerCase().replace(/['’‘`]/g, '');
  for (const [picture, words] of pictures) plain = plain.replace(picture, words);
  plain = plain.replace(/(\p{L})\1{2,}/gu, '$1$1');
  return plain
    .replace(/[\p{L}\p{N}]+/gu, word => (Object.hasOwn(shortForms, word) ? (shortForms[word] ?? word) : word))
    .replace(/\s+/g, ' ')
    .trim();
}

const wordsOf = (text: string): string[] => plainText(text).match(/[\p{L}\p{N}]+/gu) ?? [];

/** The words that carry a subject, without plural and other endings. */
export function topicsOf(text: string): string[] {
  const words = wordsOf(text).filter(
    word =>
      word.length > 2 &&
      !commonWords.has(word) &&
      (word.length > 3 ||
        !/^(?:the|and|you|for|are|was|not|but|his|her|she|him|has|had|can|did|get|got|how|who|why|its|too|out|all|any|one|two|now|see|say|let|way|day|big|bit|lot|off|own|put|yes|lol|omg|our|old|new|man|may|use|ask|try|ive|ill|hes|wow|end|ago|isnt)$/.test(
          word,
        )),
  );
  const stems = words.map(word =>
    word.replace(/(?:ies|es|s|ing|ed|e)$/, ending => (word.length - ending.length > 2 ? '' : ending)),
  );
  return [...new Set(stems.filter(stem => !commonWords.has(stem) && !commonWords.has(`${stem}e`)))];
}

function languageOf(text: string): string {
  for (const [language, script] of scripts) if (script.test(text)) return language;
  if (/[¿¡ñ]/i.test(text)) return 'Spanish';
  if (/[ãõ]/i.test(text)) return 'Portuguese';
  const words = text.toLowerCase().match(/[\p{L}']+/gu) ?? [];
  let best = '';
  let most = Math.max(1, words.length / 4);
  for (const [language, list] of Object.entries(smallWords)) {
    const known = new Set(list.split(' '));
    const count = words.filter(word => known.has(word)).length;
    if (count > most) [best, most] = [language, count];
  }
  return best;
}

export function understand(text: string): Understood {
  const acts = [...text.matchAll(/\*([^*]+)\*?/g)].map(match => match[1] ?? '');
  const plain = plainText(text);
  const spoken = plainText(text.replace(/\*[^*]*\*?/g, ' '));
  const wordCount = wordsOf(spoken).length;
  const found = new Map<string, number>();
  for (const [key, pattern] of compiled) {
    const match = pattern.exec(plain);
    if (match && !(feelings.has(key) && denied.test(plain.slice(0, match.index)))) found.set(key, match.index);
  }
  const bare = spoken.replace(
    /\b(?:uh|um|er|oh|tbh|ngl|lol|lmao|omg|haha+|btw|bro|dude|honestly|really|actually)\b ?/g,
    '',
  );
  for (const [key, pattern] of compiledOpeners) {
    const match = pattern.exec(bare);
    // "Yes" opens many messages that then say something else; only the short ones are an answer and no more.
    if (
      match &&
      wordsOf(bare).length <= (key === 'greeting' ? 40 : wordsOf(match[0]).length + (exact.has(key) ? 0 : 2)) &&
      !found.has(key)
    )
      found.set(key, 0);
  }
  for (const [key, pattern] of distant) if (pattern.test(text)) found.set(key, 0);
  const keys = [...found.keys()];
  const openQuestion =
    /^(?:(?:and|so|but|ok|well|hey|wait|hello|hi|cool|no|yes|oh|please|be honest|seriously) )*(?:what|who|where|when|why|how|which|whose|tell me (?:about|what|who|why|how|where))\b/.test(
      bare,
    );
  const inverted =
    /^(?:(?:and|so|but|ok|well|hey|wait|hello|hi|cool|no|yes|oh|please|be honest|seriously) )*(?:do|does|did|are|is|was|were|can|could|will|would|have|has|should|may) (?:you|i|we|it|he|she|they|that|this|there|the|your|my)\b/.test(
      bare,
    );
  const asks = openQuestion || inverted || /[?？؟]/.test(spoken);
  return {
    keys: keys.some(key => heavy.has(key)) ? keys.filter(key => heavy.has(key)) : keys,
    question: !asks
      ? ''
      : openQuestion || /(?:^|[.!,] ?)(?:what|who|where|when|why|how|which)\b[^.!]*\?/.test(spoken)
        ? 'open'
        : 'yesNo',
    acted: acts.length > 0,
    wordCount,
    language: languageOf(text),
    topics: topicsOf((spoken.match(/[^.!?]+\?/g) ?? [spoken || plain]).join(' ')),
    places: found,
    apart: (one, other) => {
      const [from = 0, to = 0] = [found.get(one) ?? 0, found.get(other) ?? 0].sort((a, b) => a - b);
      return /[.!?,;]|\b(?:and|but|also)\b/.test(plain.slice(from, to));
    },
  };
}

const mended: Readonly<Record<string, string>> = {
  i: 'I',
  im: "I'm",
  ive: "I've",
  dont: "don't",
  cant: "can't",
  wont: "won't",
  didnt: "didn't",
  thats: "that's",
  isnt: "isn't",
  doesnt: "doesn't",
};
const unquotable =
  /^(?:lol|lmao|rofl|omg|wtf|idk|tbh|ngl|u|ur|r|n|pls|plz|thx|fuck\w*|shit\w*|sex\w*|bitch\w*|ass\w*|dick\w*|haha\w*|hehe\w*|asdf\w*|\w*(\w)\1\1\w*|[^aeiouyáéíóúàâãêôõü]{4,}|\d{5,})$/i;
const lead =
  /^(?:nah|and|but|so|well|because|cause|like|i mean|yeah|yes|no(?=,)|ok|okay|honestly|actually|just|um|uh|oh|ah|hey|hi|hello|i guess|i think|maybe|then|also|basically)\b[\s,]*/i;
const trail =
  /[\s,]*\b(?:lol|haha\w*|tho|though|i guess|or something|right|you know|too|i think|anyway|and stuff|so|please|thanks)$/i;
const broken =
  /^(?:nice to|good to|when|if|that|which|who|while|than|as|to|of|with|for|what|where|why|how|do|does|did|are|is|was|can|could|would|will|should|have|has|not|or|until|after|before|since)\b/i;
const hanging =
  /\b(?:the|a|an|to|of|and|or|with|my|your|his|her|their|is|was|are|that|in|on|at|for|from|i|we|they|he|she|it's|because|but|very|really|not|if|said|says|about|by|this)$/i;

/** A short phrase in the user's own words that can stand between quotation marks, or nothing. */
export function quoteFrom(text: string, answering: boolean): string {
  const sentences = text.replace(/\*[^*]*\*?/g, '. ').match(/[^.!?\n…]+[.!?\n…]*/g) ?? [];
  const phrases = sentences
    .filter(sentence => !sentence.includes('?'))
    .flatMap(sentence =>
      sentence.split(/\s+/).length > 6
        ? sentence.split(/[,;:()]|\s-\s|\b(?:but|because|and then|and|so|that(?= (?:i|he|she|we|they|my|it)\b))\b/i)
        : [sentence],
    )
    .map(phrase => {
      let bare = phrase
        .replace(/[“”"«»]/g, '')
        .replace(/[^\p{L}\p{N}]+$/u, '')
        .trim();
      for (let before = ''; before !== bare; ) {
        before = bare;
        bare = bare
          .replace(lead, '')
          .replace(trail, '')
          .replace(/^[^\p{L}\p{N}]+/u, '');
      }
      return bare;
    })
    .filter(phrase => {
      const words = phrase.split(/\s+/);
      if (words.length > 7 || phrase.length > 44 || phrase.length < 3 || broken.test(phrase) || hanging.test(phrase))
        return false;
      if (
        words.some(word => unquotable.test(word) || Object.hasOwn(shortForms, word.toLowerCase())) ||
        /[^\p{L}\p{N}\s,'’-]/u.test(phrase)
      )
        return false;
      return topicsOf(phrase).length > 0 && (words.length > 2 || answering);
    });
  const best = phrases.sort((a, b) => topicsOf(b).length - topicsOf(a).length)[0] ?? '';
  return best.replace(/[\p{L}'’]+/gu, word => mended[word] ?? word).replace(/^\p{Ll}/u, letter => letter.toUpperCase());
}

/** Whether somebody says that they are under eighteen. */
export const saysYoung = (text: string): boolean => minor.test(plainText(text));
const minor =
  /\bi(?:m| am) (?:(?:only|just|actually|like) )*(?:1[0-7]|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|a minor|underage|a kid|in (?:elementary|primary|middle|high) school|in \w+ grade)\b(?! (?:minutes|hours|days|weeks|months|km|miles|percent|minute|hour|day))/;

const petNamed = /\b(?:dog|cat|hamster|parrot|rabbit|horse|puppy|kitten|bird)\b/i;

/** What the user told about themselves, with the place in the history where they did. */
export function factsFrom(history: readonly Message[]): Map<string, { value: string; at: number }> {
  const facts = new Map<string, { value: string; at: number }>();
  const end =
    '(?=[.,!?;\\n]|$| (?:and|but|so|because|too|a lot|lol|btw|or|with|very|really|when|if|who|that|now|here)\\b)';
  const told: readonly (readonly [string, RegExp])[] = [
    ['name', /\b(?:my name(?:'s|’s| is|s)|call me|i go by) (\p{L}[\p{L}'’-]{1,14})\b/iu],
    ['name', /\b(?:[Ii]['’]?m|I am|[Tt]his is) (\p{Lu}\p{Ll}{1,13})(?=[.,!]|$| (?:and|by the way|btw)\b)/u],
    ['name', /^[Mm]ine(?:['’]?s| is) (\p{Lu}\p{Ll}{1,13})\b/u],
    [
      'like',
      new RegExp(
        `\\bi (?:really |also |just |do |absolutely )*(?:like|love|enjoy|adore|am into|['’]?m into) ((?:[\\p{L}'’-]+ ?){1,3}?)${end}`,
        'iu',
      ),
    ],
    [
      'pet',
      /\bmy (?:dog|cat|hamster|parrot|rabbit|horse|puppy|kitten)(?:'s name is|s name is| is called|,? named| called|,) (\p{L}{2,12})\b/iu,
    ],
    [
      'job',
      new RegExp(
        `\\b(?:i['’]?m|i am|i work as) (an? (?:[\\p{L}-]+ ){0,2}?(?:\\p{L}+(?:er|or|ist|ian|ant|yst)|nurse|student|cook|chef|vet|pilot|clerk|intern|cashier))${end}`,
        'iu',
      ),
    ],
    [
      'place',
      /\b(?:[Ii] live in|[Ii]['’]?m from|[Ii] am from|[Ii] come from|[Ii] moved to) ((?:\p{Lu}[\p{L}-]+ ?){1,3})/u,
    ],
  ];
  const never: Readonly<Record<string, RegExp>> = {
    name: /^(?:not|so|just|fine|good|ok|okay|sorry|sad|tired|bored|here|back|crazy|later|maybe|when|if|what|whatever|something|your|the|a|an|hungry|happy|lost|done|in|on|at|from|no|nope|yes|lol|why|guess|secret|nothing)$/i,
    like: /^(?:people|you|your|it|that|this|to|him|her|them|how|when|what|the way|my|being|me|u|ur|where|those|these|i|everything|nothing|all|us|a|one)\b/i,
    job: /\b(?:bitter|clever|sober|tender|eager|former|better|poor|loser|sinner|liar|monster|winner|father|mother|brother|sister|daughter|stranger|fighter|minor|lover|teenager|beginner)$/i,
  };
  history.forEach(({ from, text }, at) => {
    if (from !== 'user') return;
    const wanted = history
      .slice(Math.max(0, at - 3), at)
      .some(before => before.from === 'character' && /\b(?:your name|call you)\b/i.test(before.text));
    const named = wanted ? /^(?:it['’]?s |i['’]?m )?(\p{L}{2,14})[.!]*$/iu.exec(text)?.[1] : undefined;
    if (named && !never.name?.test(named) && !commonWords.has(named.toLowerCase()))
      facts.set('name', { value: named.charAt(0).toUpperCase() + named.slice(1), at });
    const before = history[at - 2]?.text ?? '';
    const pet =
      petNamed.test(before) &&
      /^(?:\w+ )?(?:(?:his|her|its|their) name(?:['’]?s| is)|(?:he|she|it)(?:['’]?s| is) called) (\p{L}{2,12})\b/iu.exec(
        text,
      )?.[1];
    if (pet) facts.set('pet', { value: pet.charAt(0).toUpperCase() + pet.slice(1), at });
    for (const [fact, pattern] of told) {
      const value = pattern.exec(text)?.[1]?.trim();
      if (!value || never[fact]?.test(value)) continue;
      const proper = fact === 'name' || fact === 'pet';
      facts.set(fact, { value: proper ? value.charAt(0).toUpperCase() + value.slice(1) : value, at });
    }
  });
  return facts;
}
