import { dangerIn } from './danger';
import { advice, asked } from './subjects/asked';
import { done } from './subjects/done';
import { chatter, heavy, tones } from './subjects/said';
import type { Subject } from './subjects/subject';
import { told } from './subjects/told';
import { commonWords, pictures, shortForms } from './words';

export interface Message {
  readonly from: 'user' | 'character';
  readonly text: string;
}

/** A sentence, and the subjects that its words show, the weightiest first. */
export interface Part {
  readonly words: string;
  /** What sort of question it is: "who", "howMany", "yesNo" …, or none. */
  readonly asks: string;
  readonly keys: readonly string[];
}

export interface Understood {
  readonly text: string;
  readonly plain: string;
  readonly parts: readonly Part[];
  /** All keys of all parts, and of what the user did. */
  readonly keys: readonly string[];
  /** "ok", "lol", "go on": the whole message is no more than that. */
  readonly chatter: string;
  readonly acts: readonly string[];
  readonly acted: boolean;
  readonly wordCount: number;
  /** The words that say what the message is about. */
  readonly topics: readonly string[];
  /** What a subject found in the message: "my brother called" has a brother. */
  readonly it: string | undefined;
}

/** Lower case, no apostrophes, short forms written out, no "heyyyy". */
export function plainText(text: string): string {
  const alone = /\p{L}|\p{N}/u.test(text) ? undefined : pictures.find(([picture]) => picture.test(text));
  if (alone) return alone[1];
  return text
    .toLowerCase()
    .replace(/(\w)['’]ll\b/g, '$1 will')
    .replace(/['’‘`]/g, '')
    .replace(/(\p{L})\1{2,}/gu, '$1$1')
    .replace(/(?<!(?:am|im|feel|feeling|fell|is|was|very|so|really) )\bill\b/g, 'i will')
    .replace(/[\p{L}\p{N}]+/gu, word => (Object.hasOwn(shortForms, word) ? shortForms[word]! : word))
    .replace(/[^\p{L}\p{N}%+*/.,!?;\-\n ]/gu, ' ')
    .replace(/ +/g, ' ')
    .trim();
}

const tiny =
  /^(?:the|and|you|your|for|are|its|that|this|what|who|how|why|have|has|had|was|but|not|can|just|some\w*|any\w*|first|then|them|there|here|with|from|dont|did|does|will|would|want|remember|told|tell|said|about|again)$/;

/** Words that two messages have in common when they are about the same thing; the smallest don't count. */
export function sharedWords(one: string, other: string): number {
  const words = (text: string) =>
    (plainText(text).match(/[\p{L}\p{N}]+/gu) ?? []).filter(word => word.length > 2 && !tiny.test(word));
  const known = new Set(words(one).map(word => word.replace(/s$/, '')));
  return new Set(words(other).filter(word => known.has(word.replace(/s$/, '')))).size;
}

/** The words that carry a subject, without plural and other endings. */
export function topicsOf(text: string): string[] {
  const words = plainText(text).match(/[\p{L}\p{N}]+/gu) ?? [];
  const stems = words
    .filter(word => word.length > 2 && !commonWords.has(word))
    .map(word => word.replace(/(?:ies|es|s|ing|ed|e|y)$/, ending => (word.length - ending.length > 2 ? '' : ending)));
  return [...new Set(stems.filter(stem => !commonWords.has(stem) && !commonWords.has(`${stem}e`)))];
}

const fillers =
  /^(?:(?:uh|um|umm|er|oh|ah|aw|tbh|ngl|lol|lmao|omg|haha+|hahaha|btw|bro|dude|honestly|really|actually|well|hm+|anyway|ok so|and|but|so|like|wait|hey|ok|yeah|yes|no|please|also|damn|wow|yikes|yay)[, ]+)+(?=\p{L})/u;
const wh = /^(?:what|who|where|when|why|how|which|whose|whats)\b/;
const inverted =
  /^(?:do|does|did|are|is|was|were|can|could|will|would|have|has|should|may|shall|dont|arent|isnt|cant|wont|didnt|am) (?:you|i|we|it|he|she|they|that|this|there|the|your|my|any\w+|every\w+|some\w+|people|\w+ you)\b|^(?:do you )?(?:want|need) me to\b|^want (?:one|some|any|a)\b|^do \w{3,}s \w+|^does \w+ \w+/;
const tellMe =
  /^(?:can you |could you |please )?(?:tell (?:me )?(?:about|what|who|why|how|where|more about|an?|another|some\w*|any\w*|your|the|i)|say something|make me|write|recommend|cheer me up|surprise me|ask me|send me|compliment me|roast me|help me|describe|teach me|show me (?:a |your )|sing|play (?:me|something)|talk about)\b/;
/** "Do you ever feel useless?" asks after the character. */
const ofThem = /\b(?:do|did|are|were|have|dont|arent) you\b/;
/** Feelings that "not" turns round. */
const denied = /\b(?:not|never|isnt|arent|dont|no longer|stop being|wasnt)(?: \w+)? $/;

function find(subjects: readonly Subject[], words: string, it: { value?: string }): string[] {
  return subjects
    .filter(({ key, words: pattern }) => {
      const match = pattern.exec(words);
      if (!match || (/^(?:user|insult|worried|flirt|compliment)/.test(key) && denied.test(words.slice(0, match.index))))
        return false;
      it.value ??= match.groups?.it;
      return true;
    })
    .map(({ key }) => key);
}

function kindOf(words: string, marked: boolean): string {
  if (/(?:what|how) about you$|\band you$|^[\p{L}]+(?: [\p{L}]+)? or [\p{L}]+(?: [\p{L}]+)?$/u.test(words))
    return 'what';
  if (/^so (?:am|do|did|have|would|will|can) i\b/.test(words)) return '';
  // "Idk, six years?" is an answer.
  if (/^(?:i dont know|maybe|about|around|like|\d)\b/.test(words) && words.length < 30) return '';
  const bare = words.replace(fillers, '');
  const open =
    wh.exec(bare)?.[0] ?? (marked ? /\b(?:what|who|where|when|why|how|which)\b(?=[^,]*$)/.exec(words)?.[0] : undefined);
  if (open === 'how' && /how (?:long|far|soon)/.test(words)) return 'howLong';
  if (open === 'how' && /how (?:many|much|big|deep|tall|fast|often|old)/.test(words)) return 'howMany';
  if (open) return /which way/.test(bare) ? 'where' : open.replace('whats', 'what');
  if (/^you .* right$/.test(bare)) return 'yesNo';
  if (tellMe.test(bare) || /\bany ideas$/.test(bare)) return 'what';
  if (!marked && !inverted.test(bare)) return '';
  return /\b(?:you|i|we|me)\b/.test(bare) ? 'yesNo' : 'yesNoThem';
}

/** Some play a scene without asterisks: "I take your hand", "open the door", "hold me". */
const played = [
  /^(?:(?:and|then|ok|so) )*i (?:will |am going to )?(?!give up)((?:\w+ly )?(?:take|open|run|grab|hold|look|walk|follow|hide|jump|push|pull|kiss|hug|sit|pick|give|hand|show|touch|close|turn|knock|enter|step|reach|whisper|smile|laugh|nod|lean|wave|climb|drink|wipe|point)s? (?:your|you|the|it|at|to|up|down|away|into|in|out|back|over|after|behind|towards|closer|next|and)\b.*)/,
  /^(?:i (?:need|want) |can you |can i have |give me |please )*((?:a )?hug(?: me)?|hold me)\b/,
  /^(?:please )?((?:let me|give me the|show me(?! (?:a|your)\b)|open|take(?! me)|bring|go|run|put|turn|close|pick|throw|pour|read|follow) (?!on\b|ahead\b).+)/,
];

/** What the app's button for going on says, in each of its languages. */
const goesOn = /^\W*(?:continue|continuar|続ける|계속|繼續|继续|أكمل|lanjutkan)\W*$/iu;

const seen = new Map<string, Understood>();

/** Whatever is longer than this is a story, and its beginning says what it is about. */
const readable = 1000;

export function understand(message: string): Understood {
  if (goesOn.test(message)) return understand('Go on.');
  const before = seen.get(message);
  if (before) return before;
  // The asterisk of "12*13" begins no action.
  const text = message.slice(0, readable).replace(/(\d) ?\* ?(?=\d)/g, '$1 times ');
  if (seen.size > 5000) seen.clear();
  const it: { value?: string } = {};
  const starred = plainText([...text.matchAll(/\*([^*]+)\*?/g)].map(match => match[1]).join(' '));
  const whole = plainText(text).replace(/\.{2,}/g, ' ');
  const unstarred =
    starred || whole.includes('?') ? '' : (played.map(pattern => pattern.exec(whole)?.[1]).find(Boolean) ?? '');
  const acts = starred || unstarred;
  const spoken = unstarred
    ? ''
    : plainText(
        text
          .replace(/\*[^*]*\*?/g, '. ')
          .replace(/\.{2,}|…/g, ' ')
          .replace(/[“"][^”"]*[”"]/g, said => said.replace(/[?.!]/g, '')),
      );
  const sentences = (spoken.match(/[^.!?;\n]+[.!?;\n]*/g) ?? []).filter(sentence => /[\p{L}\p{N}]/u.test(sentence));
  const parts = sentences.map((sentence): Part => {
    const whole = sentence.replace(/[^\p{L}\p{N}]+$/u, '').trim();
    const words = whole.replace(fillers, '');
    const asks = kindOf(whole, sentence.includes('?'));
    const keys = [
      ...find(heavy, whole, it).filter(
        key => !asks || !ofThem.test(whole) || !/^(?:selfDoubt|worried|alone|userSad)$/.test(key),
      ),
      ...(asks ? find([...advice, ...asked], words, it) : []),
      ...find(tones, whole, it).filter(key => !asks || !/^(?:user(?!Bored)|sorry|thanks|pity|better)/.test(key)),
      ...(asks ? [] : find(told, words, it)),
    ];
    return { words, asks, keys };
  });
  const only = sentences.map(sentence => sentence.replace(/[^\p{L}\p{N}]+/gu, ' ').trim());
  const idle = only.map(words => find(chatter, words, it)[0] ?? find(chatter, words.replace(fillers, ''), it)[0]);
  const result: Understood = {
    text: message,
    plain: starred ? spoken : whole,
    parts,
    keys: [...new Set([...(dangerIn(message)?.sure ? ['crisis'] : []), ...parts.flatMap(({ keys }) => keys)])],
    chatter: idle.length
      ? idle.every(Boolean)
        ? (idle.findLast(key => key !== 'agree') ?? 'agree')
        : ''
      : acts
        ? ''
        : text.includes('?')
          ? 'lost'
          : 'goOn',
    acts: find(done, acts, it),
    acted: acts !== '',
    wordCount: spoken.match(/[\p{L}\p{N}]+/gu)?.length ?? 0,
    topics: topicsOf((spoken.match(/[^.!?]+\?/g) ?? [spoken || acts]).join(' ')),
    it: it.value,
  };
  seen.set(message, result);
  return result;
}

/** Whether somebody says that they are under eighteen. */
export const saysYoung = (text: string): boolean => minor.test(plainText(text));
const minor =
  /\bi am (?:(?:only|just|actually|like) )*(?:1[0-7]|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|a minor|underage|a kid|in (?:elementary|primary|middle|high) school|in \w+ grade)\b(?! (?:minutes|hours|days|weeks|months|km|miles|percent|minute|hour|day|years (?:older|younger)|cm|kg|am|pm))/;
