import { CSpKeys } from '#/device';
import { type Arguments, codes, type Endpoint, type Fields } from '#wire';
import { named, settle } from './acts';
import { mayPass, mayTryAgain } from './ask';
import { type CallOptions, letterTo } from './call';
import { type BaseAnalysisModel, envelope, noReply, readReply } from './envelope';
import { hooks } from './hooks';
import { linesOf } from './lines';
import { send } from './send';

/** Gives an answer line by line, and a last envelope with code -1 if it breaks off. Leaving the loop ends the request. */
export async function* callStreamed<P extends Fields, T, W>(
  endpoint: Endpoint<P, T, W>,
  args: Arguments<P>,
  options: CallOptions = {},
): AsyncGenerator<BaseAnalysisModel<T>, void> {
  const letter = named(letterTo(endpoint, args, options));
  const { path, values, reads } = letter;
  const askedAt = Date.now();
  const { uid } = CSpKeys;
  const since = performance.now();
  let isFinal = false;
  for (let tried = 0; ; tried++) {
    let hasBegun = false;
    try {
      const response = await send({ ...letter, values: { ...values, is_stream: true } });
      isFinal = !mayPass(response);
      for await (const line of linesOf(response.body!)) {
        const record = line.startsWith('data:');
        const reply = readReply(record ? line.slice(5) : line);
        if (!reply) continue;
        // What has begun to arrive isn't asked for again here: the caller knows what there is of it.
        isFinal = hasBegun = true;
        // The server refused before there was a stream.
        if (!record && reply.code !== codes.ok && reply.msg) hooks.notice(reply.msg);
        if (reply.code === codes.signIn) hooks.refusal(letter);
        if (reply.code === codes.ok) hooks.answer({ uid, path, values, reads, askedAt, data: reply.data });
        yield envelope(reply, endpoint.answer);
      }
      if (hasBegun) return settle(letter, codes.ok);
    } catch {
      // No connection, or it broke off.
    }
    if (options.signal?.aborted) return settle(letter, codes.unreachable);
    if (isFinal || !(await mayTryAgain(letter, tried, since))) {
      settle(letter, codes.unreachable);
      return yield envelope(noReply(), endpoint.answer);
    }
  }
}
