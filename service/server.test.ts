// @vitest-environment node
import { mkdtempSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { startMelvo } from './server';

const site = mkdtempSync(join(tmpdir(), 'melvo-'));
// A script and a style of the page's own, so that the policy has something to hash.
writeFileSync(join(site, 'index.html'), '<script>1</script><style></style>');

const ask = (port: string, host: string, path = '/') =>
  new Promise<IncomingMessage>((resolve, reject) => {
    // Connects to this machine whatever the name, as only the Host header changes. Nobody reads
    // the body, so `resume` drains it.
    get({ host: '127.0.0.1', port, path, headers: { host } }, answer => resolve(answer.resume())).on('error', reject);
  });

test('answers only by names that nobody else can lead here, and says what its page may run', async () => {
  const melvo = await startMelvo({ port: 0, data: site, site, host: 'melvo.example' });
  const { port } = new URL(melvo.address);
  const status = async (host: string, path?: string) => (await ask(port, host, path)).statusCode;
  // Port, brackets and case don't matter: “[::1]:80” loses “:80”, then its brackets, and “::1” is
  // an address.
  for (const host of [`localhost:${port}`, '127.0.0.1', '[::1]:80', 'Melvo.example', '192.168.1.7'])
    expect([host, await status(host)]).toEqual([host, 200]);
  // Names that merely contain a permitted one are refused, for the API as for the page.
  for (const host of ['evil.example', 'melvo.example.evil.example', '127.0.0.1.evil.example', 'localhost.evil.example'])
    expect([host, await status(host), await status(host, '/api/push')]).toEqual([host, 403, 403]);

  // No such file exists, so the first page answers, with its policy. `[^;]*` keeps the hash within
  // script-src.
  const { headers } = await ask(port, 'localhost', '/chat/1001');
  expect(headers).toMatchObject({
    'x-content-type-options': 'nosniff',
    'content-security-policy': expect.stringMatching(/script-src 'self' [^;]*'sha256-.*img-src 'self' blob: data:;/),
  });
  await melvo.stop();
});
