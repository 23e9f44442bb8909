import { type AnswerOf, type ArgumentsOf, clients, type Endpoint, endpoints } from '#wire';
import { type CallOptions, call, callCached, callNewer } from './call';
import { callStreamed } from './callStreamed';
import type { BaseAnalysisModel } from './envelope';

/** What a call takes; one without parameters of its own takes nothing. */
type Takes<E> =
  Record<never, never> extends ArgumentsOf<E>
    ? [args?: ArgumentsOf<E>, options?: CallOptions]
    : [args: ArgumentsOf<E>, options?: CallOptions];
type Calls<Table> = {
  readonly [K in keyof Table]: (
    ...takes: Takes<Table[K]>
  ) => K extends `stream${string}`
    ? AsyncGenerator<BaseAnalysisModel<AnswerOf<Table[K]>>, void>
    : Promise<BaseAnalysisModel<AnswerOf<Table[K]>>>;
};

const ways = { plain: call, upload: call, cached: callCached, streamed: callStreamed };

const callsOf = <Table extends object>(table: Table, way?: typeof call) =>
  Object.fromEntries(
    Object.entries(table as Record<string, Endpoint>).map(([name, endpoint]) => [
      name,
      (args = {}, options?: CallOptions) => (way ?? ways[endpoint.kind])(endpoint, args, options),
    ]),
  ) as unknown as Calls<Table>;

/** The calls as the wire declares them, and nothing more. */
export const calls = callsOf(endpoints);

export const userApiClient = callsOf(clients.userApiClient, callNewer);
export const hweenApiClient = callsOf(clients.hweenApiClient, callNewer);
export const createCharacterApiClient = callsOf(clients.createCharacterApiClient, callNewer);
export const cardApiClient = callsOf(clients.cardApiClient, callNewer);
export const activityApiClient = callsOf(clients.activityApiClient, callNewer);
