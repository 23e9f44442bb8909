// Addresses from records, pushes and links are outside input: they are read here before anything opens them.

/** The address, or undefined where there is none to read. A path lies on our own service. */
export function urlFrom(address: string): URL | undefined {
  try {
    return new URL(address, location.origin);
  } catch {
    return undefined;
  }
}

/** The address of a web page, or undefined. A path stands for a page of this app's own service. */
export function safeUrl(address?: string | null): URL | undefined {
  const text = address?.trim() ?? '';
  return /^(https?:\/\/|\/)/i.test(text) ? urlFrom(text) : undefined;
}

/** Whether something lies where the app's own pictures do. */
export const isOurs = (address: string) =>
  urlFrom(address)?.origin === new URL(import.meta.env.VITE_API_HOST || location.href, location.origin).origin;

/** Schemes that the phone hands to another app. */
const handedOver = /^(mailto:|market:)/i;

/** Whether a link can be opened outside the app: a web page, a mail address or a store page. */
export const opensOutside = (address: string) => !!safeUrl(address) || handedOver.test(address);

/** Opens a link outside the app. Anything else is refused. */
export function openOutside(address?: string | null): boolean {
  if (!address || !opensOutside(address)) return false;
  const page = safeUrl(address);
  if (page) open(page, '_blank', 'noopener');
  else location.assign(address);
  return true;
}
