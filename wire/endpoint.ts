// One call of the app's maker's server: its address, what it takes and what it answers.
import { anything, type Field, type Fields, holds, int, keysOf, maybe, type Read, type Write } from './fields';

/** When a parameter is sent. A plain field always is. */
type Rule = 'present' | 'given' | 'default' | 'fixed';
interface Ruled<R extends Rule, T, W> extends Field<T, W> {
  rule: R;
  value?: W;
}

/** Sent only when it holds something: not an empty text, not "null", not an empty list or object. */
export const whenPresent = <T, W>(field: Field<T, W>): Ruled<'present', T | undefined, W> => ({
  ...field,
  blank: undefined,
  rule: 'present',
});
/** Sent whenever the caller gives it. */
export const whenGiven = <T, W>(field: Field<T, W>): Ruled<'given', T | undefined, W> => ({
  ...field,
  blank: undefined,
  rule: 'given',
});
/** Sent with this value when the caller gives none. */
export const byDefault = <T, W>(field: Field<T, W>, value: W & T): Ruled<'default', T, W> => ({
  ...field,
  blank: value,
  rule: 'default',
  value,
});
/** Sent as null when the caller gives none. */
export const orNull = <T, W>(field: Field<T, W>) => byDefault(maybe(field), undefined);
/** Always the same; the caller doesn't name it. */
export const fixed = <T, W>(field: Field<T, W>, value: W & T): Ruled<'fixed', T, W> => ({
  ...field,
  blank: value,
  rule: 'fixed',
  value,
});

/** Counted from 1, and no further than anybody could have come. */
const page: Field<number> = { ...int, read: value => Math.min(Math.max(int.read(value) ?? 1, 1), 1e6) };

/** One page of a list. How much it holds isn't the caller's choice. */
export const pages = (size: number) => ({
  page: byDefault(page, 1),
  pageSize: { ...fixed(int, size), read: () => size },
});

type Optional<P> = { [K in keyof P]: P[K] extends { rule: 'present' | 'given' | 'default' } ? K : never }[keyof P];
type Fixed<P> = { [K in keyof P]: P[K] extends { rule: 'fixed' } ? K : never }[keyof P];
/** What the caller passes. */
export type Arguments<P extends Fields> = { [K in Exclude<keyof P, Optional<P> | Fixed<P>>]: Write<P[K]> } & {
  [K in Optional<P>]?: Write<P[K]> | null;
};

/** The parameters as they travel, in the order of their declaration. */
export function writeParams<P extends Fields>(params: P, args: Partial<Arguments<P>>): Record<string, unknown> {
  const sent: Record<string, unknown> = {};
  for (const [name, field] of Object.entries(params)) {
    const { rule, value } = field as Partial<Ruled<Rule, unknown, unknown>>;
    let given = rule === 'fixed' ? value : (args as Record<string, unknown>)[name];
    if (rule === 'default') given ??= value;
    if (rule === 'given' && (given === undefined || given === null)) continue;
    if (rule === 'present' && !holds(given)) continue;
    sent[keysOf(name, field)[0]] = given === undefined || given === null ? null : field.write(given);
  }
  return sent;
}

/**
 * `cached` answers come from the last time at once; `streamed` ones line by line. Those of the newer screens are signed in
 * their headers, and what a GET read last serves for a while when the server can't be reached.
 */
export type Kind = 'plain' | 'cached' | 'streamed' | 'upload' | 'newer';

export interface Endpoint<P extends Fields = Fields, T = unknown, W = unknown> {
  method: 'GET' | 'POST';
  /** Sent exactly as written, letter case included. */
  path: string;
  params: P;
  answer: Field<T, W>;
  kind: Kind;
  /** Only reads: may be sent again after a failure. */
  reads: boolean;
  /** May be asked as often as anyone likes. Else the same twice in a moment is taken for a slip of the finger. */
  often: boolean;
  /** Something is made before the answer comes, such as a picture: that may take minutes. */
  slow: boolean;
  /** The same for a call of the older screens: what it read last serves for a while. */
  lasts: boolean;
}

const make =
  (method: 'GET' | 'POST') =>
  <P extends Fields = Record<never, never>, T = unknown, W = unknown>(
    path: string,
    params = {} as P,
    answer = anything as Field<T, W>,
    options: Partial<Pick<Endpoint, 'kind' | 'reads' | 'often' | 'slow' | 'lasts'>> = {},
  ): Endpoint<P, T, W> => ({
    method,
    path,
    params,
    answer,
    kind: 'plain',
    reads: false,
    often: false,
    slow: false,
    lasts: false,
    ...options,
  });

export const get = make('GET');
export const post = make('POST');
/** For a call that pays for nothing and changes nothing. */
export const reads = { reads: true } as const;
export const readsLasting = { reads: true, lasts: true } as const;
export const readsOften = { reads: true, often: true } as const;
export const slow = { slow: true } as const;
export const newer = { kind: 'newer' } as const;
export const newerReads = { kind: 'newer', reads: true } as const;

export type ArgumentsOf<E> = E extends { params: infer P extends Fields } ? Arguments<P> : never;
export type AnswerOf<E> = E extends { answer: infer F } ? Read<F> : never;
export type ReplyOf<E> = E extends { answer: infer F } ? Write<F> : never;
