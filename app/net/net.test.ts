/*
 * Sends the app's calls to a small Hono app in place of the server, and checks both what went out
 * and what the caller was told. `server` picks each answer by path and running number, so a
 * request too many or too few shifts all later answers. User, key, clock, recent requests and
 * hooks live in modules shared by the tests. Tests therefore vary their values or wait a moment,
 * so that one call isn't taken for a repeat of another.
 */
import { Hono } from 'hono';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CSpKeys, CSpUtil } from '#/device';
import { LogoutEvent } from '#/events';
import { S } from '#/texts';
import { serviceForTests } from '#service/phone';
import { chat, chatSettings, discover, home, signatureOf } from '#wire';
import { caller, callsOf, onAnswer, onNotice, onPush } from '.';
import { setClock } from './caller';
import { connectTo } from './connect';

const Networking = callsOf({ ...home, ...chat, ...chatSettings, ...discover });

/** A server that says what a test needs and remembers what it was asked. */
function server(answer: (path: string, asked: number) => unknown) {
  // Returned while still empty; it fills as requests come in.
  const asked: { path: string; values: Record<string, unknown>; headers: Headers }[] = [];
  const hono = new Hono();
  hono.all('/api/*', async context => {
    const path = context.req.path.slice('/api'.length);
    // Values of a GET come back as strings, those of a POST with their JSON types.
    const values = context.req.method === 'GET' ? context.req.query() : await context.req.json();
    asked.push({ path, values, headers: context.req.raw.headers });
    // The request is already in the list, so the first one is number 1.
    const said = answer(path, asked.length);
    return said instanceof Response ? said : context.json(said as object);
  });
  connectTo(hono);
  return asked;
}

const ok = (data: unknown) => ({ code: 0, msg: 'success', data });
/** After it the same may be asked again. */
const moment = () => new Promise(resolve => setTimeout(resolve, 110));
const question = { sessionId: 's', characterId: '1', message: 'Hi', modelId: '1' };

beforeEach(() => {
  CSpKeys.uid = '7';
  caller.key = 'k7';
});
// Fake timers and stubbed globals would otherwise reach into the next test.
afterEach(() => {
  CSpKeys.uid = '';
  caller.key = '';
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('is understood by the service, which knows each user by their key', async () => {
  connectTo(serviceForTests());
  // Signing in has to work without a key; the profile asked for next is refused with 1002 for want
  // of one.
  caller.key = '';
  const { success, data } = await Networking.freeLogin();
  expect(success).toBe(true);
  const refused = await Networking.getUserProfile();
  expect(refused.code).toBe(1002);
  caller.key = data.apikey;
  expect((await Networking.getHomeList({ taleType: 1, page: 1 })).data.list.length).toBeGreaterThan(0);
});

it('signs each request anew, among its values or, for the newer calls, in its headers', async () => {
  const asked = server(() => ok({}));
  await Networking.getRoleInfo({ roleId: '5' });
  await Networking.getCollectionDetail({ bookId: '9' });
  const [older, newer] = asked;
  expect(older.values).toMatchObject({ role_id: '5', apikey: 'k7', client: 'andr', source: 'app', lang: 'en' });
  // The seed differs from request to request, so the signature is worked out again from the one
  // that was sent.
  expect(older.values.sign).toBe(signatureOf('k7', String(older.values.seed)));
  // An exact match: nothing of the signature may slip into the body.
  expect(newer.values).toEqual({ book_id: '9' });
  expect(newer.headers.get('x-sign')).toBe(signatureOf('k7', newer.headers.get('x-seed')!));
  expect(newer.headers.get('x-uuid')).toMatch(/^[\da-f-]{36}$/);
  // Older calls carry in x-uuid the same value that newer ones carry in x-deviceId.
  expect(newer.headers.get('x-deviceId')).toBe(older.headers.get('x-uuid'));
});

it('reads every kind of answer, and never fails', async () => {
  const unread = { success: false, code: -1, msg: S.NetworkConnectionFailure };
  const cases: [unknown, object][] = [
    [
      { code: 1101, msg: 'Coins' },
      { success: false, code: 1101, msg: 'Coins' },
    ],
    [ok({ model_list: [{ id: 3 }, 'broken'] }), { success: true, code: 0, msg: 'success' }],
    [
      { code: 0, msg: null, data: null },
      { success: true, code: 0, msg: '' },
    ],
    [{ code: '0', data: {} }, unread],
    [[1], unread],
    [new Response('<html>'), unread],
    [new Response('', { status: 404 }), unread],
  ];
  // Rows count from 0 and requests from 1.
  server((_, asked) => cases[asked - 1][0]);
  for (const [i, [, expected]] of cases.entries()) {
    // A different id for each row, or `once` would take the calls for the same one.
    const { data, ...rest } = await Networking.getMyChatAIModelList({ characterId: String(i) });
    expect(rest).toEqual({ fromCache: false, ...expected });
    // Row 1 holds the only usable model: its number 3 is read as '3' and the broken entry is
    // dropped. Elsewhere the list is empty, but there.
    expect(data.modelList.map(({ id }) => id)).toEqual(i === 1 ? ['3'] : []);
  }
});

it('sends again after a failure that may pass, signed anew; an act keeps its id', async () => {
  vi.useFakeTimers();
  const asked = server(path => (path.endsWith('AutoPlay') ? new Response('', { status: 502 }) : ok({})));
  // Empties the list as it reads it, so the seeds must be looked at before, and the next count
  // starts from nothing.
  const ids = () => asked.splice(0).map(({ headers }) => headers.get('idempotency-key'));
  const answer = Networking.toggleAutoPlay();
  const tries: number[] = [];
  // The looks come 100, 5,000, 12,000 and 22,000 ms after the call, and each finds one more try.
  for (const wait of [100, 4_900, 7_000, 10_000]) {
    await vi.advanceTimersByTimeAsync(wait);
    tries.push(asked.length);
  }
  expect(tries).toEqual([1, 2, 3, 4]);
  expect((await answer).msg).toBe(S.NetworkConnectionFailure);
  expect(new Set(asked.map(({ values }) => values.seed)).size).toBe(4);
  const [id, ...same] = ids();
  expect([id, ...same]).toEqual([expect.stringMatching(/./), id, id, id]);

  // Whoever taps again means the same act, until they have done something else.
  const leaving = new AbortController();
  const left = Networking.toggleAutoPlay({}, leaving);
  // Long enough for the first try to go out, so that the server has seen the id before the caller
  // leaves.
  await vi.advanceTimersByTimeAsync(100);
  leaving.abort();
  expect(await left).toMatchObject({ code: -1, msg: '' });
  // This one succeeds, which ends the act before it: the next toggle gets a new id.
  await Networking.roleBubbleUse({ bubbleId: 1, bubbleType: 2 });
  void Networking.toggleAutoPlay();
  await vi.advanceTimersByTimeAsync(100);
  const [again, other, anew] = ids();
  expect(again).toBe(id);
  expect(new Set([id, other, anew]).size).toBe(3);
});

it('ends what is silent, and says what the service says', async () => {
  vi.useFakeTimers();
  // Nobody answers, not even whether there is anybody.
  vi.stubGlobal('fetch', (_: string, { method, signal }: RequestInit) => {
    if (method === 'HEAD') return Promise.reject(new TypeError('offline'));
    // Hangs until the signal aborts, as a real fetch would, so only the time limit in `send` can
    // end it.
    return new Promise((_, fail) => signal?.addEventListener('abort', () => fail(signal.reason)));
  });
  const answer = Networking.getRoleInfo({ roleId: '3' });
  const end = vi.fn();
  void answer.then(end);
  // Just past the 12,000 ms of silence that `send` allows by default. The answer must be there by
  // then, with no further try waited for.
  await vi.advanceTimersByTimeAsync(12_100);
  expect(end).toHaveBeenCalledWith(expect.objectContaining({ code: -1, msg: S.NetworkConnectionFailure }));

  // The status is an error but the body can be read, so its own text wins over the general one.
  server(() => Response.json({ code: 413, msg: 'This is too large' }, { status: 413 }));
  expect(await Networking.getRoleInfo({ roleId: '4' })).toMatchObject({ success: false, msg: 'This is too large' });
});

it('asks the service what time it is where this phone’s clock is wrong', async () => {
  const DAYS = 3 * 24 * 3_600_000;
  // The first answer is a 401 dated three days back. `send` sets the clock by it and sends the
  // same letter again, so two calls make three requests.
  const asked = server((_, asked) => {
    const date = new Date(Date.now() - DAYS).toUTCString();
    return asked === 1 ? new Response('', { status: 401, headers: { date } }) : ok({});
  });
  await Networking.getRoleInfo({ roleId: '5' });
  await Networking.getRoleInfo({ roleId: '6' });
  // Counted in units of three days: the first seed is of this phone's time, the other two are one
  // unit behind. Rounding swallows the milliseconds that the date header lacks.
  const days = asked.map(({ values }) => Math.round((Date.now() - Number(values.seed)) / DAYS));
  expect(days).toEqual([0, 1, 1]);
  // The clock's correction outlives the test, so it is put right by hand.
  setClock(new Response('', { headers: { date: new Date().toUTCString() } }));
});

it('lets only the first of equal requests out in one moment; reads share its answer', async () => {
  const asked = server((_, asked) => ok({ audio_url: asked }));
  const voice = { roleId: '1', content: 'Hi' };
  // Getting a voice is no mere read, so the second call is called off instead of sharing the
  // answer.
  const [first, again] = await Promise.all([Networking.postGetVoice(voice), Networking.postGetVoice(voice)]);
  expect(first.success).toBe(true);
  expect(again).toMatchObject({ success: false, code: -1, msg: '' });

  const left = new AbortController();
  left.abort();
  // The first caller has already left, so the second doesn't wait on that request but asks for
  // itself, and the third shares the second's answer.
  const views = [Networking.getRoleInfo({ roleId: '11' }, left), Networking.getRoleInfo({ roleId: '11' })];
  views.push(Networking.getRoleInfo({ roleId: '11' }));
  expect((await Promise.all(views)).map(({ success }) => success)).toEqual([false, true, true]);
  // One for the voice and one for the role; the caller who had left sent nothing.
  expect(asked).toHaveLength(2);

  await moment();
  expect((await Networking.postGetVoice(voice)).success).toBe(true);
  await Promise.all([Networking.getConfigInit(), Networking.getConfigInit()]);
  // The two before, the voice once more, and both calls for the configuration, which aren't held
  // back as equals.
  expect(asked).toHaveLength(5);
});

it('keeps answers for each user alone, never those about coins', async () => {
  const shelf = new Map<string, Response>();
  const cache = {
    // A body can be read only once, so each reader gets a copy.
    match: async (key: string) => shelf.get(key)?.clone(),
    put: async (key: string, response: Response) => shelf.set(key, response),
    // Plain strings instead of requests will do here: `put` only counts them while there are no
    // more than 200.
    keys: async () => [...shelf.keys()],
  };
  vi.stubGlobal('caches', { open: async () => cache });
  server((path, asked) => ok({ model_list: [{ id: asked }], balance: asked, title: path }));
  const models = async () => {
    const { fromCache, code, data } = await Networking.getChatAIModelList();
    await moment();
    return { fromCache, code, id: data.modelList[0].id };
  };
  expect(await models()).toEqual({ fromCache: false, code: 0, id: '1' });
  // The kept answer 1 is given, yet the server is asked as well, and its answer 2 is kept for the
  // next time. That is why user 8 gets 3, and user 7 then finds 2.
  expect(await models()).toEqual({ fromCache: true, code: 200, id: '1' });
  CSpKeys.uid = '8';
  expect(await models()).toEqual({ fromCache: false, code: 0, id: '3' });
  CSpKeys.uid = '7';
  expect(await models()).toEqual({ fromCache: true, code: 200, id: '2' });

  await Networking.getCollectionDetail({ bookId: '1' });
  await Networking.postUserBalance();
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
  // Otherwise the next call would share the answer of the equal read just before, and not show
  // what was kept.
  await moment();
  expect(await Networking.getCollectionDetail({ bookId: '1' })).toMatchObject({
    success: true,
    fromCache: true,
  });
  expect(await Networking.postUserBalance()).toMatchObject({ success: false, data: { balance: 0 } });
  CSpKeys.uid = '8';
  expect((await Networking.getCollectionDetail({ bookId: '1' })).success).toBe(false);
});

it('asks only where there is something to ask', async () => {
  const asked = server(() => ok({}));
  CSpUtil.setBool('check_mode', false);
  const unasked = [
    await Networking.sensitiveWordsCheck({ text: '' }),
    await Networking.sensitiveWordsCheck({ text: 'word', justCheckMode: true }),
  ];
  // Code 0 without success tells a check that was not sent from a yes of the server.
  expect(unasked.map(({ success, code }) => [success, code])).toEqual(unasked.map(() => [false, 0]));
  expect(asked).toHaveLength(0);
  CSpUtil.setBool('check_mode', true);
  await Networking.sensitiveWordsCheck({ text: 'word', justCheckMode: true });
  expect(asked).toHaveLength(1);
  CSpUtil.remove('check_mode');
});

it('streams an answer line by line, whatever the chunks, and ends once', async () => {
  const line = (message: string) => `data: ${JSON.stringify(ok({ message_type: 'text', message }))}\r\n\r\n`;
  const bytes = new TextEncoder().encode(`${line('你好')}data: {"broken\n: comment\n${line('bye')}`);
  const chunked = (fails: boolean) =>
    new Response(
      new ReadableStream({
        start(controller) {
          // Byte by byte, so that characters and line ends are torn apart. A \r then ends its line
          // at once, and the \n after it yields an empty line that must do no harm.
          for (const byte of bytes) controller.enqueue(Uint8Array.of(byte));
          if (fails) controller.error(new Error('reset'));
          else controller.close();
        },
      }),
    );
  const notices: string[] = [];
  onNotice(text => notices.push(text));
  const heard: unknown[] = [];
  onAnswer(({ uid, data }) => heard.push([uid, (data as { message: string }).message]));
  const cases = [chunked(false), new Response('{"code":1101,"msg":"Coins"}'), new Response('', { status: 404 })];
  const asked = server((_, asked) => cases[asked - 1]);
  const talk = async () => {
    const said: unknown[] = [];
    for await (const { code, data } of Networking.streamAiChat(question))
      said.push(data?.messageType === 'text' ? data.message : code);
    return said;
  };
  expect(await talk()).toEqual(['你好', 'bye']);
  // One envelope and then the end of the loop, for a refusal as for no answer at all.
  expect(await talk()).toEqual([1101]);
  expect(await talk()).toEqual([-1]);
  expect(asked[0].values).toMatchObject({ is_stream: 'true', message_id: '0', apikey: 'k7' });
  // Only the refusal has something to say to the user; the 404 shows in its code alone.
  expect(notices).toEqual(['Coins']);
  expect(heard).toEqual([
    ['7', '你好'],
    ['7', 'bye'],
  ]);
});

it('tells once that a stream broke off, and nothing when the reader left', async () => {
  let closed = 0;
  const endless = (fails: boolean) =>
    new Response(
      new ReadableStream({
        async pull(controller) {
          controller.enqueue(
            new TextEncoder().encode(`data:${JSON.stringify(ok({ message_type: 'text', message: 'on' }))}\n`),
          );
          // Gives the reader time to take the line, since an error throws away whatever is still
          // queued.
          await new Promise(resolve => setTimeout(resolve, 5));
          if (fails) controller.error(new Error('reset'));
        },
        cancel: () => void closed++,
      }),
    );
  server((_, asked) => endless(asked === 1));
  const codes: number[] = [];
  for await (const { code } of Networking.streamAiChat(question)) codes.push(code);
  expect(codes).toEqual([0, -1]);

  const leaving = new AbortController();
  for await (const { code } of Networking.streamAiChat(question, leaving)) {
    codes.push(code);
    leaving.abort();
  }
  // Leaving adds no closing -1: just the one line read before it.
  expect(codes).toEqual([0, -1, 0]);
  for await (const _ of Networking.streamAiChat(question)) break;
  await new Promise(resolve => setTimeout(resolve, 20));
  // The aborted stream and the one left by `break`; the one that failed by itself is not cancelled
  // any more.
  expect(closed).toBe(2);
});

it('listens to pushes again after the line broke, and only while somebody is signed in', async () => {
  vi.useFakeTimers();
  const push = (title: string) => new Response(`: hello\n\nevent: push\ndata: ${JSON.stringify({ title })}\n\n`);
  const answers = [push('one'), new Response('', { status: 502 }), push('two'), new Response('', { status: 401 })];
  const asked = server((_, asked) => answers[asked - 1]);
  const heard: string[] = [];
  const stop = onPush(({ title }) => heard.push(title));
  // The waits are 1, 2 and 1 seconds: the 502 doubles the pause, and the next line heard resets
  // it. So the 401 comes after about 4 seconds and ends the listening.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(heard).toEqual(['one', 'two']);
  expect(asked).toHaveLength(4);

  // Emptied before the event, because `connect` looks at it when the event fires.
  CSpKeys.uid = '';
  new LogoutEvent().fire();
  await vi.advanceTimersByTimeAsync(100_000);
  expect(asked).toHaveLength(4);
  stop();
});
