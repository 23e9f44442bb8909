// Who asks: the phone, and the user signed in on it. Every request carries both.
import { md5 } from 'js-md5';
import { deviceInfo, installationId } from '#/device';
import { texts } from '#/texts';
import { signatureOf } from '#wire';
import { appVersion, packageName } from './settings';

export const caller = {
  /** The key of the session, empty while nobody is signed in. After a start it is still on its way out of the store. */
  key: '' as string | Promise<string>,
};

/** Stands for the key of whoever isn't signed in, until the app ends. */
const nobody = md5(`${Date.now()}${Math.random()}`);

/** By how much this phone's clock is ahead of the service's, as far as it matters. */
let ahead = 0;
const HOUR = 3_600_000;

/** Learns from a refusal what time it is there. Answers whether that explains it. */
export function setClock({ headers }: Response) {
  const found = Date.now() - Date.parse(headers.get('date') ?? '');
  const isNews = Math.abs(found - ahead) > HOUR;
  if (isNews) ahead = found;
  return isNews;
}

/** A fresh seed each time, and the proof that goes with it. */
export async function signedValues(owner: typeof caller.key) {
  const key = (await owner) || nobody;
  const seed = String(Date.now() - ahead);
  return {
    seed,
    apikey: key,
    sign: signatureOf(key, seed),
    version: appVersion,
    client: 'andr',
    source: 'app',
    lang: texts.code,
    deviceLocale: navigator.language,
  };
}

export async function deviceHeaders() {
  const uuid = await installationId();
  const { model, sysName, sysVersion, ram } = deviceInfo();
  const described = { model, version: appVersion, deviceId: uuid, sysName, uuid, sysVersion, client: 'andr' };
  return {
    ...described,
    ...Object.fromEntries(Object.entries(described).map(([name, value]) => [`x-${name}`, value])),
    'x-packageName': packageName,
    'x-availableRamSize': String(ram),
    'x-physicalRamSize': String(ram),
    'x-devicePixelRatio': String(devicePixelRatio),
    'x-deviceLocale': navigator.language,
  };
}
