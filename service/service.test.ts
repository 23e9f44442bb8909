/*
 * Checks which addresses the service claims for itself, and how it counts the events that the app
 * reports. Reports go in as a list, packed or as a picture's address, and the totals are then read
 * from the data file. One service is shared, so every accepted report adds to the same counts.
 */
import { gzipSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { serviceForTests } from './phone';
import { Database } from './store/Database';

const service = serviceForTests();

test.each([
  ['/api/user/center/index?seed=1', true],
  ['/sa?project=Melvo', true],
  ['/sa.gif?project=Melvo', true],
  ['/account/choose?lang=ar', true],
  ['/media/pictures/1/1001/card.webp', true],
  ['/media/index.ts?t=1', false],
  ['/sandbox', false],
  ['/', false],
])('%s is the service’s: %s', (address, expected) => {
  expect(service.serves(address)).toBe(expected);
});

test('what the app reports is counted by its event, and nonsense is refused', async () => {
  // Base64 may hold “+”, which a form would read as a blank, hence the encoding.
  const written = (value: unknown, pack = (text: Buffer) => text) =>
    encodeURIComponent(pack(Buffer.from(JSON.stringify(value))).toString('base64'));
  const post = (data: string) =>
    service.fetch(
      new Request('http://localhost/sa?project=Melvo', { method: 'POST', body: new URLSearchParams(data) }),
    );
  const tap = { type: 'track', event: 'tap' };
  expect((await post(`data_list=${written([tap, { type: 'profile_set' }])}`)).status).toBe(204);
  expect((await post(`gzip=1&data_list=${written([tap], gzipSync)}`)).status).toBe(204);
  // The first decodes to a lone “%”; the second claims to be packed but isn't.
  for (const nonsense of ['data=%25', `gzip=1&data=${written(tap)}`]) expect((await post(nonsense)).status).toBe(400);
  const picture = await service.fetch(new Request(`http://localhost/sa.gif?project=Melvo&data=${written(tap)}`));
  expect(picture.headers.get('content-type')).toBe('image/gif');
  // A second connection to the same folder. “tap” came once in the list, once packed and once by
  // picture, which makes 3; what was refused added nothing.
  const counts = new Database(service.folder).all('SELECT target, count FROM counts ORDER BY target');
  expect(counts).toMatchObject([
    { target: 'profile_set', count: 1 },
    { target: 'tap', count: 3 },
  ]);
});
