import type { AnswerOf, ArgumentsOf, Endpoint } from '#wire';
import { type CallOptions, call, callCached, callNewer } from './call';
import { callStreamed } from './callStreamed';
import type { BaseAnalysisModel } from './envelope';

/** What a call takes; one without parameters of its own takes nothing. */
type Takes<E> =
  Record<never, never> extends ArgumentsOf<E>
    ? [args?: ArgumentsOf<E>, options?: CallOptions<AnswerOf<E>>]
    : [args: ArgumentsOf<E>, options?: CallOptions<AnswerOf<E>>];
type Calls<Table> = {
  readonly [K in keyof Table]: (
    ...takes: Takes<Table[K]>
  ) => K extends `stream${string}`
    ? AsyncGenerator<BaseAnalysisModel<AnswerOf<Table[K]>>, void>
    : Promise<BaseAnalysisModel<AnswerOf<Table[K]>>>;
};

const ways = { plain: call, upload: call, cached: callCached, newer: callNewer, streamed: callStreamed };

/** The calls of a table of the wire, by their names. */
export const callsIn = <Table extends object>(table: Table) =>
  Object.fromEntries(
    Object.entries(table as Record<string, Endpoint>).map(([name, endpoint]) => [
      name,
      (args = {}, options?: CallOptions) => ways[endpoint.kind](endpoint, args, options),
    ]),
  ) as unknown as Calls<Table>;
