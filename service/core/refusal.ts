import type { Phrase } from './phrases';
import { say } from './texts';

/** Something the user or the app can do about: it reaches them as a code and a text in their language. */
export class Refusal extends Error {
  constructor(
    readonly phrase: Phrase,
    readonly code: number,
    /** The HTTP status, for what is the client's fault and not the user's. */
    readonly status: 200 | 400 | 401 | 413 | 429 = 200,
  ) {
    super(phrase.en);
  }
}

/** Says no. `codes` of the wire names those that the app treats in a way of their own. */
export function refuse(phrase: Phrase, code = 1000): never {
  throw new Refusal(phrase, code);
}

/** For a choice that the app never offers. */
export const refuseChoice = () => refuse(say('There is no such choice'));
