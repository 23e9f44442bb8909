import { underway } from '#wire';
import { refuse } from './refusal';
import { say } from './texts';

// The service keeps its own addresses without a host ("/media/…"): it may run on another port tomorrow.
// The app gets them whole, and what it sends back is cut again. What somebody wrote stays as it is.

const change = (value: unknown, text: (value: string) => string): unknown => {
  if (typeof value === 'string') return text(value);
  if (Array.isArray(value)) return value.map(element => change(element, text));
  if (typeof value !== 'object' || value === null || value instanceof Blob) return value;
  return Object.fromEntries(Object.entries(value).map(([key, element]) => [key, change(element, text)]));
};

export const isOurs = (address: string) => address.startsWith('/media/');

const whole = (origin: string) => (value: unknown) => change(value, text => (isOurs(text) ? origin + text : text));
const cut = (origin: string) => (value: unknown) =>
  change(value, text =>
    text.startsWith(`${origin}/`) && isOurs(text.slice(origin.length)) ? text.slice(origin.length) : text,
  );

/** Where the app found us, also behind somebody who speaks HTTPS for us. */
export function originOf({ url, headers }: Request) {
  const { host, origin } = new URL(url);
  return headers.get('x-forwarded-proto') === 'https' ? `https://${host}` : origin;
}

export const toAddresses = (value: unknown, request: Request) => whole(originOf(request))(value);

/** Reads what came with a request, or writes what goes back, with its addresses. */
export function withAddresses<T>(request: Request, run: () => T): T {
  const origin = originOf(request);
  const before = { ...underway };
  Object.assign(underway, { read: cut(origin), write: whole(origin) });
  try {
    return run();
  } finally {
    Object.assign(underway, before);
  }
}

/** Pictures of elsewhere may change or vanish, and would tell their owner who looks at them. */
export function checkUploaded(picture: string | undefined) {
  if (picture && !isOurs(picture)) refuse(say('Please upload this picture first'));
}
