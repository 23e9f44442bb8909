/*
 * Gives a reply a word or two in the user's own language, or an empty string when there is no word
 * list for it. The language is worked out from what they wrote so far, the mood from the subject
 * heard or else from the shape of the message. The mood then picks the list that the word is drawn
 * from.
 */
import { once, read } from '../content';
import { type Language, languageOf } from './language';
import { pick, type Talk } from './lines';

type Words = Readonly<Record<string, string | readonly string[]>>;
const tongues = once((): Readonly<Partial<Record<Language, Words>>> => read('replies/tongues'));

/** Which word fits, by what the message is about. */
const moods: readonly (readonly [mood: string, subjects: RegExp])[] = [
  ['greeting', /^(?:greeting|returned)$/],
  ['thanks', /^thanks$/],
  ['goodbye', /^(?:goodbye|late)$/],
  ['sorry', /^sorry$/],
  ['sad', /^(?:user(?!Happy|Bored)|death|parting|quarrel|selfDoubt|bullied|crisis)/],
  ['happy', /^(?:userHappy|birthday)$/],
  ['fond', /^(?:loved|compliment|flirt)$/],
];

/** A short word in the user's language, when they write in another than English. */
export function wordInTheirTongue({ said, told, replies, heard, seed }: Talk): string {
  // Each message is judged with the language found before it, so the last guess carries over to
  // the current message.
  const before = told.reduce<Language | undefined>((last, text) => languageOf(text, last), undefined);
  const words = tongues()[languageOf(said.text, before)];
  if (!words) return '';
  const subject = heard.find(({ card, score }) => card.subject && score > 0)?.card.subject ?? '';
  const mood =
    moods.find(([, subjects]) => subjects.test(subject))?.[0] ??
    (/[?？؟]|[吗嗎呢か][。.]?$/u.test(said.text) ? 'asked' : 'told');
  const options = words[mood] ?? words.told ?? [];
  // A word that began one of the last three replies is left out; when none remains, the word is
  // empty.
  const left = [options].flat().filter(option => !replies.slice(-3).some(reply => reply.startsWith(option)));
  const word = left[pick(left.length || 1, seed, replies.length)] ?? '';
  // The welcome is added until some reply contains it.
  const { welcome } = words;
  return [word, typeof welcome === 'string' && !replies.some(reply => reply.includes(welcome)) ? welcome : '']
    .filter(Boolean)
    .join(' ');
}
