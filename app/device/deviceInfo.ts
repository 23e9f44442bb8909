// What the app tells its service about the phone it runs on.
import { keyChain } from './keyChain';

const systems: [name: string, sign: RegExp][] = [
  ['Android', /Android ([\d.]+)(?:; ([^;)]+))?/],
  ['iOS', /\((iPhone|iPad).*? OS ([\d_]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['macOS', /Mac OS X ([\d_]+)/],
];

function readSystem(agent: string) {
  for (const [sysName, sign] of systems) {
    const found = sign.exec(agent);
    if (!found) continue;
    const [version, model = 'computer'] = sysName === 'iOS' ? [found[2], found[1]] : found.slice(1);
    return { sysName, sysVersion: version.replaceAll('_', '.'), model };
  }
  return { sysName: 'Linux', sysVersion: '', model: 'computer' };
}

export const deviceInfo = () => ({
  ...readSystem(navigator.userAgent),
  /** Memory in megabytes; 0 where the browser keeps it to itself. */
  ram: 1024 * ((navigator as { deviceMemory?: number }).deviceMemory ?? 0),
});

/** A UUID made from the time (version 1). */
function createUUID(): string {
  // Ticks of 100 ns since the Gregorian calendar began.
  const time = (BigInt(Date.now()) * 10_000n + 0x01b21dd213814000n).toString(16).padStart(15, '0');
  const random = crypto.getRandomValues(new Uint8Array(8));
  random[0] = (random[0] & 0x3f) | 0x80;
  random[2] |= 1;
  const rest = Array.from(random, byte => byte.toString(16).padStart(2, '0')).join('');
  return [time.slice(7), time.slice(3, 7), `1${time.slice(0, 3)}`, rest.slice(0, 4), rest.slice(4)].join('-');
}

async function readInstallationId() {
  const kept = await keyChain.readValueForKey('QORO_APP_UUID');
  if (kept) return kept;
  const made = createUUID();
  void keyChain.writeKeyWithValue('QORO_APP_UUID', made);
  return made;
}

let id: Promise<string> | undefined;

/** Names this installation of the app, always the same. Every request carries it, so await it before the first. */
export function installationId(): Promise<string> {
  id ??= readInstallationId();
  return id;
}
