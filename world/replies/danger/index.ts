// Help comes first. Danger is heard in eight languages, however it is written: heard.json holds sentences that tell of it and
// harmless ones that look alike, words.json the ideas in them; `learn.ts` weighs both. A new sentence in heard.json is how one
// mends what was missed.
export { dangerIn } from './danger';
export { answersInDanger, helpFor, inDanger, isEndangered } from './help';
