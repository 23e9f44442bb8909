// The way of a request: its values are read, its signature is checked, who answers is found by its address, its
// parameters are read and the answer is written as `wire` declares them.
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { streamSSE } from 'hono/streaming';
import { codes, record, signatureOf, text } from '#wire';
import { fromAddresses, toAddresses } from './addresses';
import type { Asked, Entry, Name } from './entries';
import type { Pushes } from './Pushes';
import { type Language, languageOf } from './phrases';
import { Refusal, refuse } from './refusal';
import { makeRoutes } from './routes';
import { streamed } from './streamed';
import { say } from './texts';

/** Letters of a request that isn't an upload. */
const LONGEST = 1_000_000;

interface Options {
  /** Everything that can be answered. */
  entries: Entry[];
  /** What answers work with, beside the request. */
  rooms: { pushes: Pushes };
  /** The account that a key opens. */
  userOf: (key: string) => { uid: number } | undefined;
  /** Bytes that an upload may have. */
  largest: number;
}

/** Answers the app's requests: checks who asks, reads what they sent, writes the answer as declared in `wire`. */
export function makeApi({ entries, rooms, userOf, largest }: Options) {
  const routeOf = makeRoutes(entries);

  /** The key of a signed request, and the account that it still opens. */
  function whoAsks(request: Request, values: Record<string, unknown>) {
    const key = common(request, values, 'apikey');
    const seed = common(request, values, 'seed');
    if (common(request, values, 'sign') !== signatureOf(key, seed))
      throw new Refusal(say('This request isn’t signed correctly'), 401, 401);
    return { key, user: userOf(key) };
  }

  const api = new Hono<{ Variables: { language?: Language } }>();

  const refuseTooLarge = () => {
    throw new Refusal(say('This is too large'), 413, 413);
  };
  api.use(bodyLimit({ maxSize: largest, onError: refuseTooLarge }));

  api.get('/push', async context => {
    const request = context.req.raw;
    const { user } = whoAsks(request, await valuesOf(request));
    if (!user) throw new Refusal(say('Please sign in'), codes.signIn, 401);
    return streamSSE(context, async stream => {
      const stop = rooms.pushes.listen(user.uid, push => {
        void stream.writeSSE({ event: 'push', data: JSON.stringify(toAddresses(push, request)) });
      });
      stream.onAbort(stop);
      // A comment now and then keeps the connection open.
      while (!stream.aborted) {
        await stream.write(':\n\n');
        await stream.sleep(25_000);
      }
    });
  });

  api.all('*', async context => {
    const request = context.req.raw;
    const values = await valuesOf(request);
    const language = spokenBy(request, values);
    context.set('language', language);
    const { key, user } = whoAsks(request, values);
    const path = new URL(request.url).pathname.replace(/^\/api/, '');
    const route = routeOf(request.method, path, values) ?? refuse(say('This isn’t available yet'));
    if (!user && !route.open) refuse(say('Please sign in'), codes.signIn);

    const { endpoint, answer } = route;
    const leaving = new AbortController();
    const asked: Asked<Name> = {
      key,
      params: record(endpoint.params).read(fromAddresses(values, request))!,
      language,
      installation: request.headers.get('x-uuid') ?? '',
      file: values.file instanceof File ? values.file : undefined,
      signal: leaving.signal,
    };
    const given = answer({ ...asked, ...rooms, user } as never);
    const envelope = (answer: unknown) => ({
      code: 0,
      msg: '',
      data: toAddresses(endpoint.answer.write(answer), request),
    });
    if (endpoint.kind !== 'streamed') return context.json(envelope((await given) ?? {}));
    return streamed(given as AsyncGenerator, {
      envelope,
      failure: error => failure(error, language),
      onLeave: () => leaving.abort(),
    });
  });

  api.onError((error, context) =>
    context.json(
      failure(error, context.get('language') ?? spokenBy(context.req.raw, {})),
      error instanceof Refusal ? error.status : 500,
    ),
  );
  return api;
}

/** What every request carries: the newer calls have it in their headers. */
const common = (request: Request, values: Record<string, unknown>, name: string) =>
  text.read(values[name]) ?? request.headers.get(`x-${name}`) ?? '';

/** The app's language; the phone's where a request can't be read. */
const spokenBy = (request: Request, values: Record<string, unknown>) =>
  languageOf(common(request, values, 'lang') || common(request, {}, 'deviceLocale').slice(0, 2));

/** Everything that came with the request, wherever the client put it. */
async function valuesOf(request: Request): Promise<Record<string, unknown>> {
  const query = Object.fromEntries(new URL(request.url).searchParams);
  if (request.method === 'GET') return query;
  try {
    if (request.headers.get('content-type')?.startsWith('multipart/form-data'))
      return { ...query, ...Object.fromEntries(await request.formData()) };
    const body = await request.text();
    if (body.length > LONGEST) throw new Refusal(say('This is too large'), 413, 413);
    return { ...query, ...JSON.parse(body || '{}') };
  } catch (error) {
    if (error instanceof Refusal) throw error;
    throw new Refusal(say('This request can’t be read'), 400, 400);
  }
}

/** What the app may know about a failure. Our own faults are for the log only. */
function failure(error: unknown, language: Language) {
  if (error instanceof Refusal) return { code: error.code, msg: error.phrase[language], data: {} };
  console.error(error);
  return { code: codes.failed, msg: say('Something went wrong. Please try again')[language], data: {} };
}
