import { CSpKeys, connectivity } from '#/device';
import { type caller, deviceHeaders, signedValues } from './caller';
import { host } from './settings';

/** One request, before it is signed. */
export interface Letter {
  method: 'GET' | 'POST';
  path: string;
  values: Record<string, unknown>;
  /** The key of whoever asked; they may have left before it goes out. */
  key: typeof caller.key;
  /** Only reads: may be sent again after a failure. */
  reads: boolean;
  /** Equal requests in one moment are all sent. */
  often?: boolean;
  /** The signature travels in the headers, as the newer calls have it, not among the values. */
  inHeaders?: boolean;
  /** Ends the request; nobody waits for it any more. */
  signal?: AbortSignal;
}

/** What makes two requests the same: who asks, where and what. */
export const keyOf = ({ path, values }: Letter) => `${CSpKeys.uid}_${path}_${JSON.stringify(values)}`;

/** The longest that an answer may take: pictures are made while the app waits. */
const LIMIT = 600_000;

function queryOf(values: Record<string, unknown>) {
  const present = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  return new URLSearchParams(
    present.map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : String(value)]),
  );
}

function formOf(values: Record<string, unknown>) {
  const form = new FormData();
  for (const [key, value] of Object.entries(values)) form.append(key, value instanceof Blob ? value : String(value));
  return form;
}

/** Signs a request and sends it. Fails as `fetch` does. */
export async function send({ method, path, values, key, inHeaders, signal }: Letter) {
  const headers = new Headers(await deviceHeaders());
  const signed = await signedValues(key);
  const sent = inHeaders ? values : { ...values, ...signed };
  if (inHeaders) for (const [name, value] of Object.entries(signed)) headers.set(`x-${name}`, value);

  let address = host + path;
  let body: BodyInit | undefined;
  if (method === 'GET') {
    address += `?${queryOf(sent)}`;
  } else if (Object.values(sent).some(value => value instanceof Blob)) {
    body = formOf(sent);
  } else {
    headers.set('content-type', 'application/json; charset=utf-8');
    body = JSON.stringify(sent);
  }
  // Whoever stops waiting first ends it.
  const ending = new AbortController();
  const end = () => ending.abort();
  setTimeout(end, LIMIT);
  signal?.addEventListener('abort', end);
  if (signal?.aborted) end();
  try {
    const response = await fetch(address, {
      method,
      headers,
      body,
      cache: 'no-store',
      signal: ending.signal,
    });
    connectivity.report(true);
    return response;
  } catch (error) {
    if (!signal?.aborted) connectivity.report(false);
    throw error;
  }
}
