// The user's own words, taken up again.

import { topicsOf } from './understand';
import { mended, shortForms } from './words';

const swapped: Readonly<Record<string, string>> = {
  i: 'you',
  me: 'you',
  my: 'your',
  mine: 'yours',
  myself: 'yourself',
  am: 'are',
  we: 'you',
  us: 'you',
  our: 'your',
  ours: 'yours',
  im: "you're",
  ive: "you've",
  id: "you'd",
  ill: "you'll",
  weve: "you've",
};

const verb =
  /\b(?:is|are|was|were|has|have|had|got|went|came|said|told|took|left|keeps?|always|never|does|did|doesn'?t|didn'?t|isn'?t|\w+ed)\b/i;

/** What somebody said of themselves, said back to them: "my boss took my chair" becomes "your boss took your chair". */
export function saidBack(text: string): string {
  // Actions between asterisks go first, then fillers at the start of each part. Of the parts, the
  // one with the most topics is kept, and the earlier one on a tie, because the sort is stable.
  const clause = text
    .replace(/\*[^*]*\*?/g, ' ')
    .split(/[.!?\n;]| lol\b| haha/)
    .map(part =>
      part
        .trim()
        .replace(
          /^(?:(?:so|and|but|well|anyway|yeah|yes|no|ok|oh|um|uh|like|honestly|actually|btw|lol|haha|because|cause|also|just|today|i mean|i think)[, ]+)+/i,
          '',
        ),
    )
    .sort((a, b) => topicsOf(b).length - topicsOf(a).length)[0];
  // Swapping runs one way only, so a clause that already speaks of "you" would come out with two
  // different people under one word.
  if (!clause || /\b(?:you|your|u|ur|yours)\b/i.test(clause)) return '';
  const words = clause.split(/\s+/).slice(0, 16);
  // More than 16 words are cut back to before the last joining word among the first 16, so the
  // clause doesn't stop just inside a new one. If that word is "because" in eleventh place, ten
  // words are kept.
  const whole =
    words.length < clause.split(/\s+/).length
      ? words.slice(
          0,
          words.findLastIndex(word => /^(?:and|but|because|so|when|who)$/.test(word)),
        )
      : words;
  if (
    whole.length < 3 ||
    !/^(?:[Ii](?:['’]?m|['’]?ve)?|[Mm]y|[Ww]e|[Hh]e|[Ss]he|[Tt]hey|[Ii]t|[Tt]he|[Tt]here|got|\p{Lu}\p{Ll}+['’]s)$/u.test(
      whole[0]!,
    )
  )
    return '';
  if (/^(?:the|my|there)$/i.test(whole[0]!) && !verb.test(whole.join(' '))) return '';
  const back = whole.map((word, at) => {
    const [, bare = '', rest = ''] = /^([\p{L}'’]+)(.*)$/u.exec(word) ?? [];
    const key = bare.toLowerCase().replace(/['’]/g, '');
    const before = whole[at - 1]?.toLowerCase();
    // Looks at the word before in `whole`, still unswapped, since in the result "i" is "you" by
    // then: "i was late" becomes "you were late".
    if (key === 'was' && before === 'i') return `were${rest}`;
    if (key === 'got' && at === 0) return `you've got${rest}`;
    const plain =
      Object.hasOwn(shortForms, key) && !/['’]/.test(bare) && !swapped[key] && !mended[key] ? shortForms[key]! : bare;
    return bare ? `${swapped[key] ?? mended[key] ?? plain}${rest}` : word;
  });
  // A name such as "Dana's" keeps its capital, while "The" or "He" loses it. The list of endings
  // has "you guess" in it since "i guess" has been swapped by now.
  const [first = '', ...rest] = back;
  return [
    /^\p{Lu}/u.test(first) && !/^(?:The|He|She|They|It|There)$/.test(first) ? first : first.toLowerCase(),
    ...rest,
  ]
    .join(' ')
    .replace(/[,:\s]+$|,? (?:you guess|i guess|though|tho|lol|haha|too|right|you think|anyway)$/g, '');
}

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
export function quoteFrom(text: string): string {
  const sentences =
    text
      .slice(0, 600)
      .replace(/\*[^*]*\*?/g, '. ')
      .match(/[^.!?\n…]+[.!?\n…]*/g) ?? [];
  // Short sentences stay whole; one of more than six words is split at commas and joining words,
  // so a long message can still yield a piece within the limits below.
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
      // Repeats until nothing changes, as one filler can hide another: "well i think i hate
      // mondays" loses "well" in the first pass and "i think" in the second.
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
        words.some(
          word =>
            unquotable.test(word) || (Object.hasOwn(shortForms, word.toLowerCase()) && !mended[word.toLowerCase()]),
        ) ||
        /[^\p{L}\p{N}\s,'’-]/u.test(phrase)
      )
        return false;
      return topicsOf(phrase).length > 0 && words.length > 2;
    });
  const best = phrases.sort((a, b) => topicsOf(b).length - topicsOf(a).length)[0] ?? '';
  return best.replace(/[\p{L}'’]+/gu, word => mended[word] ?? word).replace(/^\p{Ll}/u, letter => letter.toUpperCase());
}

/** A short question in the user's own words, or nothing. */
export function askedIn(text: string): string {
  // Only a question that ends the message counts, with 8 to 60 characters before its mark. Those
  // characters must start at the beginning or after a sentence, so a longer question isn't cut to
  // fit but refused.
  const question = /(?:^|[.!\n] *)([^.!?\n*]{8,60}\?)\W*$/u.exec(text.slice(-200))?.[1]?.trim() ?? '';
  const words = question.match(/[\p{L}'’]+/gu) ?? [];
  if (words.length < 3 || words.some(word => unquotable.test(word) || Object.hasOwn(shortForms, word.toLowerCase())))
    return '';
  return question.replace(/\bi\b/g, 'I').replace(/^\p{Ll}/u, letter => letter.toUpperCase());
}
