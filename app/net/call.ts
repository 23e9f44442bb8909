import { CSpKeys } from '#/device';
import { type Arguments, codes, type Endpoint, type Field, type Fields, writeParams } from '#wire';
import { named, settle } from './acts';
import { ask } from './ask';
import { caller } from './caller';
import { type BaseAnalysisModel, envelope, type Reply } from './envelope';
import { hooks } from './hooks';
import { kept } from './kept';
import { keyOf, type Letter } from './send';
import { once } from './throttle';

export interface CallOptions<T = unknown> {
  /** Ends the request when nobody waits for it any more. */
  signal?: AbortSignal;
  /** Names what is to be done, where the caller may try the same again later: it is done once. */
  actId?: string;
  /** Hears what the server says now, where the answer is what it said the last time. */
  newer?(data: T): void;
}

/** One of the ways to make a call. None ever fails: the envelope says what went wrong. */
type Way = <P extends Fields, T, W>(
  endpoint: Endpoint<P, T, W>,
  args: Arguments<P>,
  options?: CallOptions<T>,
) => Promise<BaseAnalysisModel<T>>;

const WEEK = 7 * 24 * 3_600_000;

export const letterTo = <P extends Fields>(
  { method, path, params, reads, often, kind, slow }: Endpoint<P, unknown, never>,
  args: Arguments<P>,
  options: CallOptions & Pick<Letter, 'inHeaders'> = {},
): Letter => ({
  method,
  path,
  reads,
  often,
  // Files take their time to leave, pictures to be made.
  silence: slow || kind === 'upload' ? 180_000 : undefined,
  values: writeParams(params, args),
  key: caller.key,
  ...options,
});

async function request(asked: Letter): Promise<Reply> {
  const letter = named(asked);
  const { path, values, reads } = letter;
  const { uid } = CSpKeys;
  const askedAt = Date.now();
  const reply = await ask(letter);
  settle(letter, reply.code);
  if (reply.code === codes.signIn) hooks.refusal(letter);
  if (reply.code === codes.ok) hooks.answer({ uid, path, values, reads, askedAt, data: reply.data });
  return reply;
}

async function requestAndKeep(letter: Letter, key: string) {
  const reply = await once(letter, request);
  if (reply.code === codes.ok && reply.data) await kept.put(key, reply.data);
  return reply;
}

/** What was read last serves while the server can't be reached. */
async function lasting<T>(letter: Letter, answer: Field<T, never>) {
  const key = keyOf(letter);
  const reply = await requestAndKeep(letter, key);
  const isAway = reply.code === codes.unreachable || reply.code === codes.failed;
  const data = isAway ? await kept.get(key, WEEK) : undefined;
  return envelope(data ? { code: codes.kept, msg: '', data } : reply, answer);
}

export const call: Way = async (endpoint, args, options) => {
  const letter = letterTo(endpoint, args, options);
  return endpoint.lasts ? lasting(letter, endpoint.answer) : envelope(await once(letter, request), endpoint.answer);
};

/** Gives the answer of the last time at once, if there is one, and fetches a newer one for the next time. */
export const callCached: Way = async (endpoint, args, options) => {
  const letter = letterTo(endpoint, args);
  const key = keyOf(letter);
  const data = await kept.get(key);
  if (!endpoint.answer.read(data))
    return envelope(await requestAndKeep({ ...letter, ...options }, key), endpoint.answer);
  void requestAndKeep(letter, key).then(reply => {
    if (reply.code === codes.ok) options?.newer?.(envelope(reply, endpoint.answer).data);
  });
  return envelope({ code: codes.kept, msg: '', data }, endpoint.answer);
};

/** A call of the newer screens. Coins and sign-ins are never answered from the past. */
export const callNewer: Way = async (endpoint, args, options) => {
  const letter = letterTo(endpoint, args, { ...options, inHeaders: true });
  const lasts = letter.method === 'GET' && !letter.path.startsWith('/user/');
  return lasts ? lasting(letter, endpoint.answer) : envelope(await once(letter, request), endpoint.answer);
};
