import sharp from 'sharp';
import { expect, test } from 'vitest';
import { signatureOf } from '#wire';
import { serviceForTests, signedIn } from '../phone';

const service = serviceForTests();
const phone = await signedIn(service);
const { config } = (await phone.ask('postTencentConfig', {})).data;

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
  const request = new Request(`${config.cosUrl}/${key}`, { headers: { range: 'bytes=2-4' } });
  const part = await service.fetch(request);
  expect([part.status, part.headers.get('content-type'), await part.text()]).toEqual([206, 'image/png', '234']);
});

test('nobody writes elsewhere, without a right to, or what a browser would run', async () => {
  const own = config.allowPrefix;
  for (const key of [
    '0123456789abcdef0123/a.png',
    `${own}/../a.png`,
    `${own}/%2e%2e/a.png`,
    `${own}/page.html`,
    `${own}/a.svg`,
  ])
    expect((await put(key)).status).toBe(400);
  expect((await put(`${own}/a.png`, 'a.b.c')).status).toBe(403);
});

test('an avatar is a picture', async () => {
  const upload = async (content: Uint8Array) => {
    const form = new FormData();
    form.set('file', new File([new Uint8Array(content)], 'me.png'));
    const seed = String(Date.now());
    for (const [name, value] of Object.entries({ apikey: phone.key, seed, sign: signatureOf(phone.key, seed) }))
      form.set(name, value);
    const request = new Request('http://localhost/api/user/index/uploadAvatar', { method: 'POST', body: form });
    return (await service.fetch(request)).json();
  };
  const red = { create: { width: 900, height: 300, channels: 3, background: 'red' } } as const;
  const { data } = await upload(await sharp(red).png().toBuffer());
  const kept = await (await service.fetch(new Request(data.avatar_url))).arrayBuffer();
  expect(await sharp(kept).metadata()).toMatchObject({ format: 'webp', width: 512, height: 512 });
  expect((await upload(new TextEncoder().encode('<script>'))).code).toBe(1106);
});
