import { CSpKeys } from '#/device';
import { type Arguments, codes, type Endpoint, type Fields } from '#wire';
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
  const letter = letterTo(endpoint, args, options);
  const { path, values } = letter;
  const { uid } = CSpKeys;
  try {
    const { ok, body } = await send({ ...letter, values: { ...values, is_stream: true } });
    if (!ok || !body) throw new Error('No stream');
    for await (const line of linesOf(body)) {
      if (!line) continue;
      const record = line.startsWith('data:');
      const reply = readReply(record ? line.slice(5) : line);
      if (!reply) continue;
      // The server refused before there was a stream.
      if (!record && reply.code !== codes.ok && reply.msg) hooks.notice(reply.msg);
      if (reply.code === codes.signIn) hooks.refusal(letter);
      if (reply.code === codes.ok) hooks.answer({ uid, path, values, data: reply.data });
      yield envelope(reply, endpoint.answer);
    }
  } catch {
    if (!options.signal?.aborted) yield envelope(noReply(), endpoint.answer);
  }
}
