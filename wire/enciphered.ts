import { cbc } from '@noble/ciphers/aes.js';
import { type Field, text } from './fields';
import { settings } from './settings';

const bytes = (hex: string) => Uint8Array.from(hex.match(/../g)!, pair => Number.parseInt(pair, 16));

/** AES-256 in CBC mode. App and service are built with the same key and the same beginning. */
const cipher = () =>
  cbc(
    bytes(settings.VITE_FILM_KEY || '9f3c51d07ab84e26c1f05d7e8b2a6493e4d81b6f0c375a92be46d9083f71c5aa'),
    bytes(settings.VITE_FILM_IV || '4b1de7920fa35c68d27e90b6315fc84a'),
  );

/** The address of a film, which travels enciphered. One that can't be read is absent. */
export const enciphered: Field<string> = {
  read(value) {
    const sent = text.read(value);
    if (!sent) return undefined;
    try {
      const address = cipher().decrypt(Uint8Array.from(atob(sent), letter => letter.charCodeAt(0)));
      return text.read(new TextDecoder().decode(address));
    } catch {
      return undefined;
    }
  },
  write: value =>
    value && btoa(String.fromCharCode(...cipher().encrypt(new TextEncoder().encode(text.write(value) as string)))),
  blank: '',
};
