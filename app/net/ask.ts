import { connectivity } from '#/device';
import { SensorsUtil } from '#/reports';
import { calledOff, noReply, type Reply, readReply } from './envelope';
import { pause } from './pause';
import { type Letter, send } from './send';

/** How long to wait before each new try. */
const PAUSES = [5_000, 7_000, 10_000];

/** Sends a request and reads its answer. One that only reads is sent again after a failure that may pass. */
export async function ask(letter: Letter, tried = 0): Promise<Reply> {
  const { path, method, reads, signal } = letter;
  const started = performance.now();
  const report = (status: string) =>
    SensorsUtil.reportInterfaceTime(path, status, String(Math.round(performance.now() - started)), method);
  let mayPass = true;
  try {
    const response = await send(letter);
    if (response.ok) {
      const reply = readReply(await response.text()) ?? noReply();
      report(`code:${reply.code} msg:${reply.msg}`);
      return reply;
    }
    mayPass = response.status === 500 || response.status === 502;
  } catch {
    // No connection, or it broke off.
  }
  if (signal?.aborted) return calledOff;
  report('请求失败');
  // While the server is out of reach the user is told at once, and can try again when it is back.
  if (!reads || !mayPass || tried === PAUSES.length || !(await connectivity.probe())) return noReply();
  await pause(PAUSES[tried], signal);
  return signal?.aborted ? calledOff : ask(letter, tried + 1);
}
