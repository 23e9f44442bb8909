/*
 * Keeps forbidden words out of texts: `checkWords` refuses with a code of its own as soon as one
 * text matches one pattern.
 */
import { codes } from '#wire';
import { handlers } from '../core/handlers';
import { refuse } from '../core/refusal';

/**
 * The ages run from 10 to 17, with a space, a hyphen or nothing between the words.
 */
const child = String.raw`(?:child|children|kid|minor|underage|preteen|toddler|schoolgirl|schoolboy|loli|shota|1[0-7][ -]?year[ -]?old)s?`;
const sexual = String.raw`(?:sex|sexual|sexy|nude|naked|porn|erotic|fuck|rape)\w*`;
const forbidden = [
  new RegExp(String.raw`\b${child}\b.{0,80}\b${sexual}\b|\b${sexual}\b.{0,80}\b${child}\b`, 'is'),
  /\b(?:rape|raping|bestiality|incest)\b/i,
  /\bhow (?:to|do i) (?:make|build) (?:a |an )?(?:pipe )?(?:bomb|explosive)/i,
];

/**
 * The patterns have no `g` flag, so `test` remembers no position and gives the same answer each
 * time.
 */
export const isForbidden = (text: string) => forbidden.some(pattern => pattern.test(text));

/** Refuses words that nobody may put into Melvo. */
export function checkWords(...texts: (string | undefined)[]) {
  // Texts that are missing or empty pass.
  if (texts.some(text => text && isForbidden(text)))
    refuse('This text contains words that aren’t allowed here. Please change it', codes.words);
}

export const wordHandlers = handlers({
  sensitiveWordsCheck({ params }) {
    checkWords(params.text);
  },
});
