/*
 * Tries uploads and avatars from the outside, with whole requests to one service that all tests
 * here share. The signed-in `phone` and the upload right in `config` are shared too, so no test
 * may use them up. Where an account has to go, the test signs in another one.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { signatureOf } from '#wire';
import { serviceForTests, signedIn } from '../phone';

const service = serviceForTests();
const phone = await signedIn(service);
const { config } = (await phone.ask('postTencentConfig', {})).data;

/**
 * Each digit of the body is also its own offset, which makes a range easy to check.
 */
const put = (key: string, token = config.credentials.sessionToken) =>
  service.fetch(
    new Request(`http://localhost/cos/${config.bucket}/${config.region}/${key}`, {
      method: 'PUT',
      headers: { 'x-cos-security-token': token },
      body: '0123456789',
    }),
  );

test('a file goes into its user’s own folder and is served in ranges', async () => {
  const key = `${config.allowPrefix}/picture.png`;
  expect((await put(key)).status).toBe(200);
  // Both ends of a range count: bytes 2 to 4 are the three characters 234.
  const request = new Request(`${config.cosUrl}/${key}`, { headers: { range: 'bytes=2-4' } });
  const part = await service.fetch(request);
  expect([part.status, part.headers.get('content-type'), await part.text()]).toEqual([206, 'image/png', '234']);
});

test('nobody writes elsewhere, without a right to, or what a browser would run', async () => {
  const own = config.allowPrefix;
  // `Request` resolves `..` and `%2e%2e` alike while it parses the address, so those two keys
  // arrive already outside the folder and must be refused for that.
  for (const key of [
    '0123456789abcdef0123/a.png',
    `${own}/../a.png`,
    `${own}/%2e%2e/a.png`,
    `${own}/page.html`,
    `${own}/a.svg`,
  ])
    expect((await put(key)).status).toBe(400);
  // The key is fine here and only the token is bad, so the middleware answers 403 before the key
  // matters.
  expect((await put(`${own}/a.png`, 'a.b.c')).status).toBe(403);
});

test('what was begun and left makes room; a right to upload ends with its account', async () => {
  const other = await signedIn(service);
  const { config: theirs } = (await other.ask('postTencentConfig', {})).data;
  const own = `${theirs.allowPrefix}/a.png`;
  // The address is that of the second account in each call; passing `config` as `right` tries the
  // first account's token on it.
  const ask = async (method: string, query: string, right = theirs, body?: Uint8Array<ArrayBuffer>) => {
    const address = `http://localhost/cos/${theirs.bucket}/${theirs.region}/${own}?${query}`;
    const headers = { 'x-cos-security-token': right.credentials.sessionToken };
    const answer = await service.fetch(new Request(address, { method, headers, body }));
    return [answer.status, await answer.text()] as const;
  };
  const begin = async () => /<UploadId>([^<]*)/.exec((await ask('POST', 'uploads'))[1])![1]!;
  // 10 MiB: two parts make 20 and are taken, a third would make 30 and is refused.
  const part = new Uint8Array(10 * 1024 * 1024);
  const first = await begin();
  const statusOf = async (n: number, id = first, right = theirs) =>
    (await ask('PUT', `partNumber=${n}&uploadId=${id}`, right, part))[0];
  // The parts go one after another, as each `await` in the list ends before the next begins. The
  // 404 in the middle is the other account's token on this upload.
  expect([await statusOf(1), await statusOf(1, first, config), await statusOf(2)]).toEqual([200, 404, 200]);
  // More than a file may have: it is over.
  expect([await statusOf(3), await statusOf(1)]).toEqual([400, 404]);
  // Four uploads begun in a row are more than may wait at once: the oldest has given way, the
  // newest still takes parts.
  const ids = [await begin(), await begin(), await begin(), await begin()];
  expect([await statusOf(1, ids[0]), await statusOf(1, ids[3])]).toEqual([404, 200]);

  // The token's half hour isn't over, so these 403s come from the missing account, for a part as
  // well as for a whole file.
  await other.ask('deleteAccount', {});
  expect(await statusOf(2, ids[3])).toBe(403);
  expect((await ask('PUT', '', theirs, part))[0]).toBe(403);
});

test('an avatar is a picture', async () => {
  const upload = async (content: Uint8Array) => {
    const form = new FormData();
    form.set('file', new File([new Uint8Array(content)], 'me.png'));
    const seed = String(Date.now());
    // The form carries its own proof of who sends it: the key, a seed and the signature over both.
    for (const [name, value] of Object.entries({ apikey: phone.key, seed, sign: signatureOf(phone.key, seed) }))
      form.set(name, value);
    const request = new Request('http://localhost/api/user/index/uploadAvatar', { method: 'POST', body: form });
    return (await service.fetch(request)).json();
  };
  // Three times as wide as high, to show that the kept picture becomes a square of 512 whatever
  // its shape was.
  const red = { create: { width: 900, height: 300, channels: 3, background: 'red' } } as const;
  const { data } = await upload(await sharp(red).png().toBuffer());
  const kept = await (await service.fetch(new Request(data.avatar_url))).arrayBuffer();
  expect(await sharp(kept).metadata()).toMatchObject({ format: 'webp', width: 512, height: 512 });
  // The name still says .png, so only the content can give it away.
  expect((await upload(new TextEncoder().encode('<script>'))).code).toBe(1106);
  // 81 million pixels of one colour pack into a small file: this is about the picture's dimensions
  // rather than its bytes.
  const vast = { create: { width: 9000, height: 9000, channels: 3, background: 'red' } } as const;
  expect((await upload(await sharp(vast).png().toBuffer())).code).toBe(1106);
});
