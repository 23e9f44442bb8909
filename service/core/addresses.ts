import { refuse } from './refusal';
import { say } from './texts';

// The service keeps its own addresses without a host ("/media/…"): it may run on another port tomorrow.
// The app gets them whole, and what it sends back is cut again.

const change = (value: unknown, text: (value: string) => string): unknown => {
  if (typeof value === 'string') return text(value);
  if (Array.isArray(value)) return value.map(element => change(element, text));
  if (typeof value !== 'object' || value === null || value instanceof Blob) return value;
  return Object.fromEntries(Object.entries(value).map(([key, element]) => [key, change(element, text)]));
};

export const isOurs = (address: string) => address.startsWith('/media/');

export function toAddresses(value: unknown, { url }: Request) {
  const { origin } = new URL(url);
  return change(value, text => (isOurs(text) ? origin + text : text));
}

export function fromAddresses(value: unknown, { url }: Request) {
  const { origin } = new URL(url);
  return change(value, text =>
    text.startsWith(`${origin}/`) && isOurs(text.slice(origin.length)) ? text.slice(origin.length) : text,
  );
}

/** Pictures of elsewhere may change or vanish, and would tell their owner who looks at them. */
export function checkUploaded(picture: string | undefined) {
  if (picture && !isOurs(picture)) refuse(say('Please upload this picture first'));
}
