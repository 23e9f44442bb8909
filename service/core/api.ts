// The way of a request: its values are read, its signature is checked, who answers is found by its address, its
// parameters are read and the answer is written as `wire` declares them.
import { randomUUID } from 'node:crypto';
import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { streamSSE } from 'hono/streaming';
import { codes, record, signatureOf, text } from '#wire';
import { Allowance } from './Allowance';
import { toAddresses, withAddresses } from './addresses';
import type { Asked, Entry, Name } from './entries';
import type { Pushes } from './Pushes';
import { type Language, languageOf } from './phrases';
import { Refusal, refuse } from './refusal';
import { makeRoutes } from './routes';
import { Telling } from './Telling';
import { say } from './texts';

/** Letters of a request that isn't an upload, and of each text in it: as much as a story may have. */
const LONGEST = 1_000_000;
const LONGEST_TEXT = 100_000;
/** Things that one request may name. */
const MANY = 1000;
/** How long a signature is good: a phone's clock may be wrong by a day, where its date or time zone is. */
const DAY = 24 * 3_600_000;

interface User {
  uid: number;
  balance: number;
}

/** A request that came over the network knows its connection. */
type Surroundings = Partial<HttpBindings>;

interface Options {
  /** Everything that can be answered. */
  entries: Entry[];
  /** What answers work with, beside the request. */
  rooms: { pushes: Pushes };
  /** The account that a key opens. */
  userOf: (key: string) => User | undefined;
  /** Does what an act of the app asks for, unless that was done before; answers what came of it. */
  once: (act: { user: User; actId: string }, work: () => unknown) => unknown;
  /** Bytes that an upload may have. */
  largest: number;
}

/** Answers the app's requests: checks who asks, reads what they sent, writes the answer as declared in `wire`. */
export function makeApi({ entries, rooms, userOf, once, largest }: Options) {
  const routeOf = makeRoutes(entries);
  const allowance = new Allowance(5000, 50);
  /** Streamed answers that are being written, by the act that asked for them. */
  const tellings = new Map<string, Telling>();

  /** The key of a signed request, and the account that it still opens. */
  function whoAsks(request: Request, values: Record<string, unknown>) {
    const key = common(request, values, 'apikey');
    const seed = common(request, values, 'seed');
    const isFresh = Math.abs(Date.now() - Number(seed)) < DAY;
    if (!isFresh || common(request, values, 'sign') !== signatureOf(key, seed))
      throw new Refusal(say('This request isn’t signed correctly'), 401, 401);
    return { key, user: userOf(key) };
  }

  const api = new Hono<{ Bindings: Surroundings; Variables: { language?: Language } }>();

  const refuseTooLarge = () => {
    throw new Refusal(say('This is too large'), 413, 413);
  };
  api.use(bodyLimit({ maxSize: largest, onError: refuseTooLarge }));

  api.get('/push', async context => {
    const request = context.req.raw;
    const { key, user } = whoAsks(request, await valuesOf(request));
    if (!user) throw new Refusal(say('Please sign in'), codes.signIn, 401);
    allowance.take(user.uid, 10);
    return streamSSE(context, async stream => {
      // Whoever has signed out hears nothing more.
      const isOpen = () => !stream.aborted && userOf(key) !== undefined;
      const tell = (push: unknown) =>
        isOpen()
          ? void stream.writeSSE({ event: 'push', data: JSON.stringify(toAddresses(push, request)) })
          : stream.abort();
      const stop = rooms.pushes.listen(user.uid, { tell, end: () => stream.abort() });
      stream.onAbort(stop);
      // A comment now and then keeps the connection open.
      while (isOpen()) {
        await stream.write(':\n\n');
        await stream.sleep(25_000);
      }
      stop();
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
    if (user) allowance.take(user.uid, /^(streamed|upload)$/.test(endpoint.kind) ? 10 : 1);
    else allowance.take(addressOf(context.env), 10);
    const params = withAddresses(request, () => record(endpoint.params).read(values)!);
    if (isTooMuch(params)) refuseTooLarge();
    const actId = user && !endpoint.reads ? actOf(request) : '';
    const name = `${user?.uid} ${actId || randomUUID()}`;
    const asked: Asked<Name> = {
      key,
      params,
      language,
      installation: request.headers.get('x-uuid') ?? '',
      file: values.file instanceof File ? values.file : undefined,
      actId,
      isHeard: () => tellings.get(name)?.isHeard ?? true,
    };
    const work = () => answer({ ...asked, ...rooms, user } as never);
    const envelope = (answer: unknown) => ({
      code: 0,
      msg: '',
      data: withAddresses(request, () => endpoint.answer.write(answer)),
    });
    if (endpoint.kind !== 'streamed')
      return context.json(envelope((await (user && actId ? once({ user, actId }, work) : work())) ?? {}));

    let telling = tellings.get(name);
    if (!telling) {
      telling = new Telling({
        envelope,
        failure: error => failure(error, language),
        onEnd: () => tellings.delete(name),
      });
      tellings.set(name, telling);
      void telling.tell(work() as AsyncGenerator);
    }
    return telling.listen();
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

const isTooMuch = (value: unknown): boolean => {
  if (typeof value === 'string') return value.length > LONGEST_TEXT;
  if (typeof value !== 'object' || value === null || value instanceof Blob) return false;
  const parts = Object.values(value);
  return parts.length > MANY || parts.some(isTooMuch);
};

/** Whoever has no account yet is known by where they are. */
const addressOf = (around?: Surroundings) => around?.incoming?.socket.remoteAddress ?? '';

/** The id of an act; one that is too long, or none at all, is no id. */
const actOf = (request: Request) => /^[\w-]{8,64}$/.exec(request.headers.get('idempotency-key') ?? '')?.[0] ?? '';

/** The app's language; the phone's where a request can't be read. */
const spokenBy = (request: Request, values: Record<string, unknown>) =>
  languageOf(common(request, values, 'lang') || common(request, {}, 'deviceLocale').slice(0, 2));

/** What nobody sees or means: control signs, halves of letters, and marks that turn the text around them. */
const STRAY = /(?![\t\n\r])[\p{Control}\p{Surrogate}\u200b\u202a-\u202e\u2060-\u2069\ufeff]/gu;
/** Blanks, and letters that look like none. */
const UNSEEN = /^[\s\p{Default_Ignorable_Code_Point}\u2800]+$/u;

/** A text as everybody sees it: empty where there is nothing to see. */
function seen<T>(value: T) {
  if (typeof value !== 'string') return value;
  const text = value.replace(STRAY, '');
  return UNSEEN.test(text) ? '' : text;
}

const seenIn = (values: Iterable<[string, unknown]>) =>
  Object.fromEntries([...values].map(([name, value]) => [name, seen(value)]));

/** Everything that came with the request, wherever the client put it. */
async function valuesOf(request: Request): Promise<Record<string, unknown>> {
  const query = seenIn(new URL(request.url).searchParams);
  if (request.method === 'GET') return query;
  try {
    if (request.headers.get('content-type')?.startsWith('multipart/form-data'))
      return { ...query, ...seenIn(await request.formData()) };
    const body = await request.text();
    if (body.length > LONGEST) throw new Refusal(say('This is too large'), 413, 413);
    return { ...query, ...JSON.parse(body || '{}', (_, value) => seen(value)) };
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
