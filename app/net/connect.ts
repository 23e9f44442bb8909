import { vi } from 'vitest';
import { connectivity } from '#/device';
import { recent } from './throttle';

/** For tests: what the app asks goes to a service in the same process. */
export function connectTo(service: { fetch(request: Request): Response | Promise<Response> }) {
  // What another test asked a moment ago, or couldn't reach, is of no matter here.
  recent.clear();
  connectivity.report(true);
  vi.stubGlobal('fetch', async (address: string, { signal, ...init }: RequestInit = {}) => {
    signal?.throwIfAborted();
    const response = await service.fetch(new Request(new URL(address, location.origin), init));
    signal?.throwIfAborted();
    // As in a browser, an answer breaks off when its request is aborted.
    const body = response.body?.pipeThrough(new TransformStream(), signal ? { signal } : {});
    return new Response(body, response);
  });
}
