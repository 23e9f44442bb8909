import type { Hono } from 'hono';
import type { Asked, Entry, Name, Reply } from '../core/entries';
import type { Pushes } from '../core/Pushes';
import type { Uploads } from '../files/Uploads';
import type { Account } from '../store/accounts';
import type { Database, Steps } from '../store/Database';

/** What the service knows and does for one room of the app. */
export interface Feature {
  answers: Entry[];
  /** Its tables, and what changed about them since. */
  steps?: Steps;
  /** What it hands out below /media. */
  media?: (db: Database) => Hono;
}

/** What every answer works with. */
export interface Rooms {
  db: Database;
  pushes: Pushes;
  uploads: Uploads;
  /** Lets as much time pass as a person would need; none in a hurry. */
  pause: (milliseconds: number) => Promise<void>;
}

export interface Call<N extends Name, User = Account> extends Asked<N>, Rooms {
  user: User;
}

/** A streamed answer is a generator: each record it yields travels at once. */
type Table<User> = {
  [N in Name]?: (call: Call<N, User>) => Reply<N> | Promise<Reply<N>> | AsyncGenerator<Reply<N>, void>;
};

const entries = (table: object, open: boolean) =>
  Object.entries(table).map(([name, answer]) => ({ name, open, answer }) as Entry);

/** Answers calls by their names in `wire`; whoever isn't signed in is refused before. */
export const answers = (table: Table<Account>) => entries(table, false);
/** The same for what the app asks before a sign-in. */
export const openAnswers = (table: Table<Account | undefined>) => entries(table, true);
