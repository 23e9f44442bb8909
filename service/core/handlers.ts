import type { Fields, Recorded, ReplyOf } from '#wire';
import type { endpoints } from '#wire/all';
import type { Uploads } from '../files/Uploads';
import type { Account } from '../store/accounts';
import type { Database } from '../store/Database';
import type { Pushes } from './Pushes';

type Endpoints = typeof endpoints;
export type Name = keyof Endpoints;
type ParamsOf<N extends Name> = Endpoints[N] extends { params: infer P extends Fields } ? Recorded<P> : never;
type Answer<N extends Name> = ReplyOf<Endpoints[N]>;

/** What every handler works with. */
export interface Rooms {
  db: Database;
  pushes: Pushes;
  uploads: Uploads;
  /** Lets as much time pass as a person would need; none in a hurry. */
  pause: (milliseconds: number) => Promise<void>;
}

export interface Call<N extends Name, User = Account> extends Rooms {
  user: User;
  params: ParamsOf<N>;
  /** The key that this request was signed with. */
  key: string;
  /** The app's language, such as "en". */
  language: string;
  /** The app's installation; every phone has its own. */
  installation: string;
  /** The file of an upload. */
  file?: File;
  /** Aborted when the app went away. A handler still runs to its end. */
  signal: AbortSignal;
}

/** A streamed answer is a generator: each record it yields travels at once. */
type Handler<N extends Name, User> = (
  call: Call<N, User>,
) => Answer<N> | Promise<Answer<N>> | AsyncGenerator<Answer<N>, void>;
type Table<User> = { [N in Name]?: Handler<N, User> };

export interface Entry {
  name: Name;
  /** Answers without a sign-in too. */
  open: boolean;
  handle: (call: Call<Name>) => unknown;
}

const entries = (table: object, open: boolean) =>
  Object.entries(table).map(([name, handle]) => ({ name, open, handle }) as Entry);

/** Answers of endpoints by their names in `wire`; whoever isn't signed in is refused before. */
export const handlers = (table: Table<Account>) => entries(table, false);
/** The same for what the app asks before a sign-in. */
export const openHandlers = (table: Table<Account | undefined>) => entries(table, true);
