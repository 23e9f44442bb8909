import { connectivity } from '#/device';
import { SensorsUtil } from '#/reports';
import { calledOff, noReply, type Reply, readReply } from './envelope';
import { pause } from './pause';
import { type Letter, send } from './send';

/** How long to wait before each new try. */
const PAUSES = [5_000, 7_000, 10_000];
/** By then whoever waits hears how it went. */
const PATIENCE = 30_000;

/**
 * After a failure that may pass: waits, and answers whether to send the letter again. While the server is out of reach the
 * user is told at once, and can try again when it is back.
 */
export async function mayTryAgain({ reads, actId, signal }: Letter, tried: number, since: number) {
  const wait = PAUSES[tried];
  const isInTime = performance.now() + wait < since + PATIENCE;
  if (!(reads || actId) || !isInTime || !(await connectivity.probe())) return false;
  await pause(wait, signal);
  return true;
}

/** Whether another try may have another answer. */
export const mayPass = ({ ok, status }: Response) => ok || status === 500 || status === 502;

/** Sends a request and reads its answer. */
export async function ask(letter: Letter): Promise<Reply> {
  const { path, method, signal } = letter;
  const since = performance.now();
  for (let tried = 0; ; tried++) {
    const started = performance.now();
    const report = (status: string) =>
      SensorsUtil.reportInterfaceTime(path, status, String(Math.round(performance.now() - started)), method);
    let reply = noReply();
    let isFinal = false;
    try {
      const response = await send(letter);
      // Also where it refuses the service says why.
      reply = readReply(await response.text()) ?? reply;
      if (response.ok) {
        report(`code:${reply.code} msg:${reply.msg}`);
        return reply;
      }
      isFinal = !mayPass(response);
    } catch {
      // No connection, or it broke off.
    }
    if (!signal?.aborted) report('请求失败');
    const goesOn = !signal?.aborted && !isFinal && (await mayTryAgain(letter, tried, since));
    if (signal?.aborted) return calledOff;
    if (!goesOn) return reply;
  }
}
