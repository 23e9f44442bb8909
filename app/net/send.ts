import { CSpKeys, connectivity } from '#/device';
import { type caller, deviceHeaders, setClock, signedValues } from './caller';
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
  /** Names what is to be done, the same over all tries: so it may be sent again too. */
  actId?: string;
  /** Equal requests in one moment are all sent. */
  often?: boolean;
  /** After so many milliseconds without a word the line is dead. */
  silence?: number;
  /** The signature travels in the headers, as the newer calls have it, not among the values. */
  inHeaders?: boolean;
  /** Ends the request; nobody waits for it any more. */
  signal?: AbortSignal;
}

/** What makes two requests the same: who asks, where and what. */
export const keyOf = ({ path, values }: Letter) => `${CSpKeys.uid}_${path}_${JSON.stringify(values)}`;

export const hasFile = (values: Record<string, unknown>) => Object.values(values).some(value => value instanceof Blob);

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

/** Signs a request and sends it. Fails as `fetch` does, also when the answer stops arriving. */
export async function send(letter: Letter): Promise<Response> {
  const { method, path, values, key, actId, inHeaders, signal, silence = 12_000 } = letter;
  const headers = new Headers(await deviceHeaders());
  const signed = await signedValues(key);
  const sent = inHeaders ? values : { ...values, ...signed };
  if (inHeaders) for (const [name, value] of Object.entries(signed)) headers.set(`x-${name}`, value);
  if (actId) headers.set('idempotency-key', actId);

  let address = host + path;
  let body: BodyInit | undefined;
  if (method === 'GET') {
    address += `?${queryOf(sent)}`;
  } else if (hasFile(values)) {
    body = formOf(sent);
  } else {
    headers.set('content-type', 'application/json; charset=utf-8');
    body = JSON.stringify(sent);
  }
  // Whoever stops waiting first ends it.
  const ending = new AbortController();
  const end = () => ending.abort();
  let silent = setTimeout(end, silence);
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
    if (response.status === 401 && setClock(response)) return send(letter);
    const heard = new TransformStream<Uint8Array, Uint8Array>({
      transform(piece, answer) {
        clearTimeout(silent);
        silent = setTimeout(end, silence);
        answer.enqueue(piece);
      },
      flush: () => clearTimeout(silent),
    });
    return new Response(response.body?.pipeThrough(heard), response);
  } catch (error) {
    clearTimeout(silent);
    if (!signal?.aborted) connectivity.report(false);
    throw error;
  }
}
