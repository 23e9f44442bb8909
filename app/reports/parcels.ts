// Reports travel together and packed. One by one they would weigh many times what the app asks.

const EVERY_MS = 15_000;
const MOST = 500;

/** What this file uses of the collector's client: the last step of a report's way out. */
interface Client {
  on(moment: 'sdkAfterInitPara', run: () => void): void;
  registerInterceptor(stage: 'sendDataStage', interceptor: { send: { priority: number; entry: Send } }): void;
}
type Send = (report: { data: object }, way: { cancellationToken: { stop(): void } }) => object;

let waiting: object[] = [];
let timer = 0;

const lettersOf = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));

async function pack(bytes: Uint8Array<ArrayBuffer>) {
  const packed = new Blob([bytes]).stream().pipeThrough(new CompressionStream('gzip'));
  return new Uint8Array(await new Response(packed).arrayBuffer());
}

/** Sends what waits. A page that is being left has no time to pack. */
async function send(collector: string) {
  clearTimeout(timer);
  timer = 0;
  const reports = waiting.splice(0);
  if (!reports.length) return;
  const bytes = new TextEncoder().encode(JSON.stringify(reports));
  const packs = !document.hidden && 'CompressionStream' in window;
  const body = new URLSearchParams({
    gzip: packs ? '1' : '0',
    data_list: lettersOf(packs ? await pack(bytes) : bytes),
  });
  const arrived = await fetch(collector, { method: 'POST', body, keepalive: true }).catch(() => undefined);
  // The next parcel takes them along.
  if (!arrived) waiting = [...reports, ...waiting].slice(-MOST);
}

/** A part for the collector's client that sends for it. */
export const parcels = (collector: string) => ({
  plugin_name: 'Parcels',
  init(client: Client) {
    const entry: Send = (report, { cancellationToken }) => {
      waiting.push(report.data);
      timer ||= window.setTimeout(() => void send(collector), EVERY_MS);
      cancellationToken.stop();
      return report;
    };
    client.on('sdkAfterInitPara', () => client.registerInterceptor('sendDataStage', { send: { priority: 1, entry } }));
    document.addEventListener('visibilitychange', () => document.hidden && void send(collector));
  },
});
