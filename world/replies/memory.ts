/*
 * Picks out of a chat, by patterns alone, what its user has said about themselves, and finds the
 * earlier message that a question refers to. `factsFrom` walks the history once from oldest to
 * newest and keeps one value for each fact, so a later message replaces what an earlier one said.
 * Whoever was mentioned last is carried from message to message, so that a name given afterwards
 * finds its owner. `toldAbout` doesn't use these facts: it compares the raw messages with the
 * question.
 */
import { type Message, sharedWords, understand } from './understand';
import { commonWords } from './words';

/** What users told about themselves, by what it is: name, job, place, like, or whose name it is ("cat", "sister"). */
export type Facts = ReadonlyMap<string, { readonly value: string; readonly at: number }>;

/**
 * Goes into the expressions below as it stands, so each entry is regular expression source, and
 * what it matches becomes the key of a fact.
 */
const named =
  'dog|cat|hamster|parrot|rabbit|bunny|horse|puppy|kitten|bird|fish|snake|turtle|pet|kitty|brother|sister|son|daughter|kid|kids|children|wife|husband|boyfriend|girlfriend|partner|friend|best friend|mum|mom|dad|boss|baby|grandma|grandmother|gran|nan|grandpa|grandad|grandfather|aunt|uncle|cousin|crush|roommate|flatmate';
/**
 * Looks ahead without taking anything, so that a value of few words stops in the right place: "i
 * love old movies and pizza" gives "old movies". It is a string, hence the doubled backslashes.
 */
const end =
  '(?=[.,!?;\\n]|$| (?:and|but|so|because|too|a lot|lol|btw|or|with|very|really|when|if|who|that|now|here|at|in|its|it)\\b)';

/** "I'm …" is a mood far more often than a name; these aren't names. */
const notNames =
  /^(?:\w*(?:ing|ed|ful|ous|less|ish|able|ive|ent|ant)|hey|hi|hello|yo|not|so|just|fine|good|ok|okay|okey|sorry|sad|here|back|crazy|later|maybe|when|if|what|whatever|something|your|the|a|an|happy|lost|done|in|on|at|from|no|nope|yes|lol|why|guess|secret|nothing|great|well|bad|mad|hot|cold|sick|ill|old|young|new|high|drunk|sober|broke|poor|rich|late|early|free|busy|ready|home|alone|lonely|hungry|thirsty|sleepy|angry|horny|dead|gay|bi|straight|trans|single|vegan|male|female|shy|quiet|sure|right|wrong|weird|normal|serious|nervous|anxious|awake|asleep|away|off|out|up|down|outside|inside|upstairs|over|with|by|like|all|very|really|kinda|kind|still|also|too|only|always|never|now|human|you|me|it|he|she|they|we|him|her|that|this|these|those|down|low|numb|full|fat|thin|ugly|pretty|cute|short|tall|strong|weak|new|english|british|american|french|german|spanish|italian|indian|irish|scottish|dutch|polish|turkish|chinese|japanese|korean|arab|muslim|christian|jewish|half|unwell|upset|afraid|aware|glad|better|worse|curious|mean|nice|cool|funny|proud|jealous|unhappy|miserable|hurt|stuck|dying|lazy|safe|excited|skint|peckish|allergic)$/i;

/** Matched on text with straight apostrophes. */
const patterns: readonly (readonly [string, RegExp])[] = [
  ['name', /\b(?:my name(?:'s| is|s)|call me|i go by|(?<=^|, )name(?:'s| is)) (\p{L}[\p{L}'-]{1,14})\b/iu],
  ['name', /\b(?:[Ii]'?m|I am|[Tt]his is) (\p{Lu}\p{Ll}{1,13})(?=[.,!]|$| (?:and|by the way|btw|from|lol)\b)/u],
  ['name', /^[Mm]ine(?:'?s| is) (\p{Lu}\p{Ll}{1,13})\b/u],
  [
    'name',
    /^(?:(?:hi+|hey+|hello|yo|ok|lol|well)[,!. ]+)?i'?m (\p{L}{2,12})(?=[.,!]*$|[.,!]* (?:btw|by the way|lol|what'?s yours?|whats urs?|and you|you|u|nice to))/iu,
  ],
  [
    'like',
    new RegExp(
      `\\bi (?:really |also |just |do )*(?:like|love|enjoy|adore|am into) ((?:[\\p{L}'-]+ ?){1,3}?)${end}`,
      'iu',
    ),
  ],
  [
    'job',
    new RegExp(
      `\\b(?:i'?m|i am|i work as) (an? (?:[\\p{L}-]+ ){0,2}?(?:\\p{L}+(?:er|or|ist|ian|ant|yst)|nurse|student|cook|chef|vet|pilot|clerk|intern|cashier))${end}`,
      'iu',
    ),
  ],
  ['place', /\b(?:live in|[Ii]'?m from|[Ii] am from|come from|moved to|^[Ff]rom|, from) ((?:\p{Lu}[\p{L}-]+ ?){1,3})/u],
  ['place', /\b(?:i live in|i'?m from|i am from|i come from|^from) (\p{L}{3,14})(?=[.,!]*$| (?:and|but|btw|with)\b)/iu],
  ['age', /\b(?:i'?m|i am) (\d\d)\b(?! ?(?:min|hour|%|percent|km|days|weeks|am|pm|cm|kg))/iu],
  ['age', /\b(\d\d),? from\b/u],
];
/**
 * A value that matches here is dropped, but other patterns for the same fact still get their turn.
 * Facts without an entry, such as age, aren't checked.
 */
const never: Readonly<Record<string, RegExp>> = {
  name: notNames,
  like: /^(?:people|you|your|it|that|this|to|him|her|them|em|how|when|what|the way|my|being|me|u|ur|where|those|these|i|everything|nothing|all|us|a|one|some|both|talking|going|he|she|they|we|not|having)\b/i,
  job: /\b(?:bitter|clever|sober|tender|eager|former|better|poor|loser|sinner|liar|monster|winner|father|mother|brother|sister|daughter|stranger|fighter|minor|lover|teenager|beginner|bit over|terrible \w+|bad \w+|goner|failure)$/i,
  place: /^(?:a|the|an|my|here|there|home|work|bed|school|love|far|abroad|nowhere|mars|hell)\b/i,
};

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
/** How people call the same thing in two words. */
const same: Readonly<Record<string, string>> = {
  mom: 'mum',
  puppy: 'dog',
  kitten: 'cat',
  bunny: 'rabbit',
  'best friend': 'friend',
};

/**
 * Needs the whole history in order, with the character's messages: nothing is learnt from those,
 * but the question before a short answer tells whose name it is.
 */
export function factsFrom(history: readonly Message[]): Facts {
  const facts = new Map<string, { value: string; at: number }>();
  let somebody = '';
  let mentioned = -9;
  history.forEach(({ from, text: typed }, at) => {
    const text = typed.replace(/[‘’`]/g, "'");
    if (from !== 'user') return;
    // `at` counts the messages of both sides. Going through `same` lets "mom" and "mum" share one
    // entry.
    const set = (fact: string, value: string) => facts.set(same[fact] ?? fact, { value, at });
    const before = history[at - 1]?.text ?? '';
    // The one word that makes up a whole message, if it does: "it's Bella lol" gives "Bella".
    const only = /^(?:it'?s |i'?m |she'?s |he'?s )?(\p{L}{2,14})(?: lol| haha)?[.!]*$/iu.exec(text.trim())?.[1];
    const isName = only && !notNames.test(only) && !commonWords.has(only.toLowerCase());
    // After "What's your name?" a lone word is the user's own name. Otherwise it goes to whoever
    // was mentioned last, if a name was asked for, or if it has a capital and the mention is at
    // most two messages back.
    if (isName && /\b(?:your name|call you|who are you)\b[^.]*\?/i.test(before)) set('name', capital(only));
    else if (
      isName &&
      somebody &&
      (/\b(?:called|(?:its|his|her|their) name)\b[^.]*\?/i.test(before) ||
        (at - mentioned < 3 && /^\p{Lu}/u.test(only)))
    )
      set(somebody, capital(only));

    const other = new RegExp(`\\b(?:my|an?|have an?|got an?|our) (?:\\p{L}+ ){0,2}?(${named})\\b`, 'iu').exec(text);
    if (other) [somebody, mentioned] = [other[1]!.toLowerCase(), at];
    const theirs =
      new RegExp(
        `\\bmy (?:\\p{L}+ ){0,2}?(${named})(?:'?s name is| is called| is named|,? named|,? called|,)? (\\p{Lu}\\p{Ll}{1,12}|(?<=(?:name is|called|named) )\\p{L}{2,12})\\b`,
        'u',
      ).exec(text) ??
      new RegExp(
        `\\b(?:have|got|own) an? (?:\\p{L}+ ){0,2}?(${named}),? (?:called|named) (\\p{L}{2,12})\\b`,
        'iu',
      ).exec(text);
    // The relation comes from the same match, not from `somebody`. After "my sister" a bare name
    // needs its capital, or any next word would do; after "called" or "named" it doesn't.
    if (theirs) set(theirs[1]!.toLowerCase(), capital(theirs[2]!));
    const name =
      /\b(?:(?:his|her|its|their) name(?:'?s| is| was)|(?:he|she|it)(?:'?s| is) (?:called|named)) (\p{L}{2,12})\b/iu.exec(
        text,
      )?.[1];
    if (name && somebody) set(somebody, capital(name));

    // Names followed by a small age: "Tom is 4 and Mia is two" gives "Tom and Mia". Ages of two
    // digits don't match.
    const children = [...text.matchAll(/(\p{Lu}\p{Ll}+)(?:'s| is) (?:\d|one|two|three)\b/gu)].map(match => match[1]);
    if (children.length && somebody !== 'friend') set('kid', children.join(' and '));
    for (const [fact, pattern] of patterns) {
      // Only the first match of each pattern counts. Trimming matters for places: "i live in New
      // York now" captures a space at the end.
      const value = pattern.exec(text)?.[1]?.trim();
      // Late in a chat "im allergic" is hardly ever a name.
      const late = fact === 'name' && at > 12 && /^\p{Ll}/u.test(value ?? '');
      // The first name found in a message stays, even against later patterns; for places and ages
      // the later pattern wins.
      if (!value || late || never[fact]?.test(value) || (fact === 'name' && facts.get('name')?.at === at)) continue;
      set(fact, fact === 'name' || fact === 'place' ? capital(value) : value);
    }
  });
  return facts;
}

/** The message in which the user told what the question is about. */
export function toldAbout(told: readonly string[], question: string): string {
  const shared = (text: string) => sharedWords(text, question);
  // Messages that ask something, or have fewer than ten characters, tell nothing. `toSorted`
  // leaves `told` in its order, and among equals the earliest message comes first.
  const best = told
    .filter(text => !understand(text).parts.some(({ asks }) => asks) && text.length > 9)
    .toSorted((a, b) => shared(b) - shared(a))[0];
  // Even the best message may share no word with the question, and then it isn't an answer.
  return best && shared(best) ? best : '';
}
