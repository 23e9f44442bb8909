// Whatever changes something carries an id that stays the same over all tries, so that the service does it once.
import { codes } from '#wire';
import { hasFile, keyOf, type Letter } from './send';

/** Later ones come later in the alphabet. */
export const newActId = () => `${Date.now().toString(36)}-${crypto.getRandomValues(new Uint32Array(3)).join('-')}`;

/** Acts that nobody answered, by what was asked for: whoever asks for the same again means the same act. */
const unsure = new Map<string, string>();

/** Gives the act its id. Files are sent once, and need none. */
export function named(letter: Letter): Letter {
  if (letter.reads || letter.actId || hasFile(letter.values)) return letter;
  const key = keyOf(letter);
  const actId = unsure.get(key) ?? newActId();
  unsure.delete(key);
  return { ...letter, actId };
}

/** Whoever has done something else since may want the first thing once more. */
export function settle(letter: Letter, code: number) {
  if (!letter.actId) return;
  if (code === codes.unreachable) unsure.set(keyOf(letter), letter.actId);
  else unsure.clear();
}
