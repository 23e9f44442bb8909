/*
 * Sends requests straight to one service and checks what holds across its calls: signatures, plain
 * refusals, addresses, cleaned texts, languages and open lines. Most tests share one signed-in
 * phone, so what they change on its account stays for the tests after them. Those that sign out,
 * or that send very long texts, sign in on their own.
 */
import { expect, test, vi } from 'vitest';
import { type Endpoint, keysOf, signatureOf } from '#wire';
import { endpoints } from '#wire/all';
import { Phone, serviceForTests, signedIn } from '../phone';

const service = serviceForTests();
const phone = await signedIn(service);
const code = async (answer: Promise<Response>) => ((await (await answer).json()) as { code: number }).code;

test('only signed requests are answered, in the query, the body or the headers', async () => {
  // The sign is wrong although the key is right, and the refusal mustn't repeat that key.
  const wrong = await phone.send('GET', '/user/center/index', {}, { sign: 'A'.repeat(32) });
  expect([wrong.status, await wrong.text()]).toEqual([401, expect.not.stringContaining(phone.key)]);
  expect((await phone.send('GET', '/user/center/index', {}, { seed: '1' })).status).toBe(401);

  const HOUR = 3_600_000;
  const signedAt = (time: number) => {
    // Nothing is in the query here, so the values can only be found through the x- headers.
    const headers = { 'x-apikey': phone.key, 'x-seed': `${time}`, 'x-sign': signatureOf(phone.key, `${time}`) };
    return code(Promise.resolve(service.fetch(new Request('http://localhost/api/user/center/index', { headers }))));
  };
  const now = Date.now();
  expect(await Promise.all([now, now - 14 * HOUR, now + 14 * HOUR].map(signedAt))).toEqual([0, 0, 0]);
  // These signatures all match their seeds; only the time is wrong. NaN is refused too, because no
  // comparison with it is true.
  expect(await Promise.all([now - 25 * HOUR, now + 25 * HOUR, Number.NaN].map(signedAt))).toEqual([401, 401, 401]);
  expect(await code(phone.send('POST', '/user/center/userBalance'))).toBe(0);
});

test('an address counts letter by letter, and what nobody answers is refused plainly', async () => {
  expect(await code(phone.send('GET', '/base/aiChat/chatHistory', { role_id: '1001', page: 1 }))).toBe(0);
  // The first path differs from the one answered above only by its capital A.
  for (const path of ['/base/AiChat/chatHistory', '/nothing/here', '/base/cards/nothing'])
    expect(await (await phone.send('GET', path)).json()).toEqual({ code: 1000, msg: expect.any(String), data: {} });
});

test('every call lands in an answer or a plain refusal, whatever it carries', async () => {
  const log = vi.spyOn(console, 'error');
  const faults: string[] = [];
  // The last value has a toString that is no function, so turning it into a string carelessly
  // would throw.
  const odd = ['', 'null', -1, 1e308, "1001'; DROP TABLE accounts; --", [1, [{}]], { toString: 1 }];
  for (const [name, { method, path, params, kind }] of Object.entries<Endpoint>(endpoints)) {
    // Without a valid key, the calls after these would only show that they are refused.
    if (name === 'logout' || name === 'deleteAccount') continue;
    const keys = Object.entries(params).map(([name, field]) => keysOf(name, field)[0]!);
    for (const value of odd) {
      // A query holds only text, so lists and objects travel in it as JSON.
      const written = method === 'GET' && typeof value === 'object' ? JSON.stringify(value) : value;
      const values = { ...Object.fromEntries(keys.map(key => [key, written])), is_stream: kind === 'streamed' };
      const said = await (await phone.send(method, path, values)).text();
      // Streamed answers start with 'data:'. Only code 0 and codes from 1000 to 1999 pass, so a
      // 401 or 429 would count as a fault as well.
      if (!/^(data:)?\{"code":(0|1\d{3}),/.test(said)) faults.push(`${name} ${JSON.stringify(value)}: ${said}`);
    }
  }
  expect(faults).toEqual([]);
  // `failure` logs whatever isn't a Refusal, so a silent log means that no call broke
  // unexpectedly.
  expect(log).not.toHaveBeenCalled();
  log.mockRestore();
});

test('no text, however long, keeps everybody else waiting', async () => {
  const slow: string[] = [];
  // Four pieces of 24,000 letters make 96,000, just under the 100,000 that a text may have. A
  // longer one would be refused before anybody worked on it.
  const text = ['你好', '<', '*a ', ' –'].map(letters => letters.repeat(24_000 / letters.length)).join('');
  for (const [name, { method, path, params, kind }] of Object.entries<Endpoint>(endpoints)) {
    if (name === 'logout' || name === 'deleteAccount') continue;
    const own = await signedIn(service);
    const keys = Object.entries(params).map(([name, field]) => keysOf(name, field)[0]!);
    const someone = Object.fromEntries(keys.map(key => [key, /role|character/.test(key) ? '1001' : '']));
    for (const key of keys) {
      // One key at a time gets the long text, and it comes last so that it replaces the harmless
      // value.
      const values = { ...someone, is_stream: kind === 'streamed', [key]: text };
      const began = performance.now();
      // Reading the first piece is enough: what counts is how long the answer takes to begin.
      await (await own.send(method, path, values)).body?.getReader().read();
      // Where a text is gone through once for each of its letters, it takes much longer.
      if (performance.now() - began > 1500) slow.push(`${name}: ${key}`);
    }
  }
  expect(slow).toEqual([]);
}, 60_000);

test('what can’t be read is the sender’s fault', async () => {
  const headers = { 'x-deviceLocale': 'es-MX' };
  // The request is unsigned too, yet gets 400 and not 401, since the body is read before the
  // signature is checked. With no values to read, the language comes from the header, cut from
  // 'es-MX' to 'es'.
  const request = new Request('http://localhost/api/user/index/edit', { method: 'POST', body: '{"alias"', headers });
  const answer = await service.fetch(request);
  expect([answer.status, (await answer.json()).msg]).toEqual([400, 'Esta solicitud no se puede leer']);
  const large = new Request(request.url, { method: 'POST', body: new Uint8Array(21 * 1024 * 1024), headers });
  expect((await (await service.fetch(large)).json()).msg).toBe('Es demasiado grande');
});

test('an address of ours goes out whole and comes back without its host; words are none', async () => {
  // Both messages look like addresses of ours but are what somebody wrote, so neither may gain or
  // lose its host.
  for (const message of ['/media/soup', 'http://localhost/media/soup']) {
    await (await phone.send('GET', '/base/AiChat/chat', { character_id: '1001', message, is_stream: true })).text();
    expect((await phone.ask('getAiChatHistoryList', { roleId: '1001' })).data.messageList[1]).toMatchObject({
      message,
    });
  }
  const avatar = 'http://localhost/media/uploads/a/b.png';
  await phone.ask('changeProfile', { avatar });
  // Asking through another host and port shows that the avatar was kept without the host it was
  // sent with.
  const asked = new URL('http://127.0.0.1:99/api/user/center/index');
  const seed = String(Date.now());
  asked.search = String(new URLSearchParams({ apikey: phone.key, seed, sign: signatureOf(phone.key, seed) }));
  const avatarFor = async (headers?: Record<string, string>) =>
    (await (await service.fetch(new Request(asked, { headers }))).json()).data.avatar;
  expect(await avatarFor()).toBe('http://127.0.0.1:99/media/uploads/a/b.png');
  expect(await avatarFor({ 'x-forwarded-proto': 'https' })).toBe('https://127.0.0.1:99/media/uploads/a/b.png');
});

// In the first row the turning mark, the null and the lone surrogate go, but the line break stays.
// In the second the joiners and outer blanks stay. In the third the zero-width space is removed,
// and what remains is only unseen letters, so the text becomes empty.
test.each([
  ['without control signs, halves of letters and marks that turn the text', 'a\u202eb\0\ud800\nc', 'ab\nc'],
  ['with the signs that join letters', ' 👩🏽‍🚀 می‌خواهم ', ' 👩🏽‍🚀 می‌خواهم '],
  ['as nothing where there is nothing to see', '\u3164\u200b \u200d\u2800', ''],
])('words are read %s', async (_, introduction, read) => {
  await phone.ask('changeProfile', { introduction });
  expect((await phone.ask('getUserProfile', {})).data.detail?.introduction).toBe(read);
});

test('speaks the language of whoever asks, also when it says no', async () => {
  const ask = async (method: string, path: string, values = {}, changed = {}) =>
    (await phone.send(method, path, { lang: 'ja', page: 1, page_size: 20, ...values }, changed)).text();
  expect(await ask('GET', '/base/notify/list')).toContain('Melvoへようこそ');
  expect(await ask('POST', '/nothing/here')).toContain('まだ利用できません');
  // The language is settled before the signature is checked, so even this refusal is in Japanese.
  expect(await ask('POST', '/user/index/edit', {}, { sign: '' })).toContain('署名が正しくありません');
  // 10,001 letters are far below the general limit for a text, so it is the chat's own limit that
  // answers.
  expect(await ask('GET', '/base/AiChat/chat', { character_id: '1001', message: 'x'.repeat(10_001) })).toContain(
    'メッセージが長すぎます',
  );
  await phone.ask('roleBubbleBuy', { bubbleId: 3 });
  expect(await ask('GET', '/pay/diamond/detail')).toContain('チャットバブル: インク');
  const chooser = await service.fetch(new Request('http://localhost/account/choose?lang=ar'));
  expect(await chooser.text()).toMatch(/dir="rtl".*اختر حسابًا/s);
});

test('whoever has signed out hears nothing more, also over a line that was open before', async () => {
  const other = await signedIn(service);
  const line = (await other.send('GET', '/push')).body!.pipeThrough(new TextDecoderStream()).getReader();
  // The first comment is written after the line has been registered, so from here on pushes can
  // reach it.
  await line.read();
  await other.ask('logout', {});
  const stillHere = new Phone(service, other.installation);
  await stillHere.signIn();
  const reply = await stillHere.send('GET', '/base/AiChat/chat', {
    character_id: '1001',
    message: 'A secret',
    is_stream: 'true',
  });
  // They hear of the answer, since nobody waited for it.
  await reply.body!.cancel();
  // Each push asks again whether the key still opens an account. It no longer does, so the stream
  // is ended instead of written to.
  expect(await line.read()).toEqual({ done: true, value: undefined });
  expect((await other.send('GET', '/push')).status).toBe(401);
});
