import type { Fields, Recorded, ReplyOf } from '#wire';
import type { endpoints } from '#wire/all';
import type { Language } from './phrases';

type Endpoints = typeof endpoints;
export type Name = keyof Endpoints;
type ParamsOf<N extends Name> = Endpoints[N] extends { params: infer P extends Fields } ? Recorded<P> : never;
export type Reply<N extends Name> = ReplyOf<Endpoints[N]>;

/** What came with a request. */
export interface Asked<N extends Name> {
  params: ParamsOf<N>;
  /** The key that this request was signed with. */
  key: string;
  language: Language;
  /** The app's installation; every phone has its own. */
  installation: string;
  /** The file of an upload. */
  file?: File;
  /** The app's id for what it wants done, the same over all its tries; empty where it names none. */
  actId: string;
  /** Whether the app still listens to a streamed answer, which is written to its end in any case. */
  isHeard: () => boolean;
}

/** One call that can be answered. */
export interface Entry {
  name: Name;
  /** Answers without a sign-in too. */
  open: boolean;
  /** Takes the request with all that `makeApi` adds to it. */
  answer: (call: never) => unknown;
}
