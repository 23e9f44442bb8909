// What requests tell the rest of the app. Whoever should hear it connects here.
import type { Letter } from './send';

/** What the server answered, and whose answer it is. */
export interface Heard {
  uid: string;
  path: string;
  /** What had been sent. */
  values: Record<string, unknown>;
  /** It only read, and changed nothing. */
  reads: boolean;
  /** When it was asked, by the phone's clock. */
  askedAt: number;
  data: unknown;
}

export const hooks = {
  notice: (_text: string) => {},
  answer: (_heard: Heard) => {},
  refusal: (_letter: Letter) => {},
};

/** Shows what no page would show by itself: a text for the user. */
export const onNotice = (show: (text: string) => void) => {
  hooks.notice = show;
};

/** Hears every good answer, before whoever asked. */
export const onAnswer = (hear: (heard: Heard) => void) => {
  hooks.answer = hear;
};

/** Hears of requests whose key the server doesn't know, or whose user has to sign in with another account first. */
export const onRefusal = (hear: (letter: Letter) => void) => {
  hooks.refusal = hear;
};
