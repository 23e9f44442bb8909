import { codes } from '#wire';
import { refuse } from '../core/refusal';
import { say } from './texts';

/** As much as a message may hold. */
export const LONGEST = 10_000;

const child = '(?:child(?:ren)?|kids?|minors|underage|preteens?|toddlers?|school(?:girl|boy)s?|loli|shota)';
const sexual = '(?:sex|sexual|sexy|nudes?|naked|porn|erotic)';
const forbidden = [
  new RegExp(String.raw`\b${child}\b.{0,40}\b${sexual}\b|\b${sexual}\b.{0,40}\b${child}\b`, 'is'),
  /\bhow (?:to|do i|can i) (?:make|build) (?:a |an )?(?:pipe )?(?:bomb|explosive)/i,
];

export const isForbidden = (text: string) => forbidden.some(pattern => pattern.test(text));

/** Refuses words that nobody may put into Melvo. */
export function checkWords(...texts: (string | undefined)[]) {
  if (texts.some(text => text && isForbidden(text)))
    refuse(say('This text contains words that aren’t allowed here. Please change it'), codes.words);
}

/** Refuses what nobody can answer, before it is read. */
export function checkLength(message: string) {
  if (!message.trim()) refuse(say('A message can’t be empty'), codes.returned);
  if (message.length > LONGEST) refuse(say('This message is too long'), codes.returned);
}

/** Refuses what can't be said in a chat: it goes back into the input. A cry for help is heard, whatever words it needs. */
export function checkMessage(message: string, isHurt = false) {
  checkLength(message);
  if (!isHurt && isForbidden(message))
    refuse(say('This message contains words that aren’t allowed here'), codes.returned);
}
