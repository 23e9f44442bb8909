/*
 * Checks that the translation tables share their keys and that the service answers in the language
 * a request names. The first test needs only the tables; the second signs a phone in and looks for
 * known phrases in its answers.
 */
import { expect, test } from 'vitest';
import { Phone, serviceForTests } from '../phone';
import { tables } from '.';

test('every language has the same texts', () => {
  const { ar, ...others } = tables;
  // On arrays toEqual compares the order too, so each table lists its keys as ar does.
  for (const table of Object.values(others)) expect(Object.keys(table)).toEqual(Object.keys(ar!));
});

test('speaks the language of whoever asks, also when it says no', async () => {
  const service = serviceForTests();
  const phone = new Phone(service);
  await phone.signIn();
  const ask = async (method: string, path: string, values = {}) => {
    const answer = await phone.send(method, path, { lang: 'ja', page: 1, page_size: 20, ...values });
    return JSON.stringify(await answer.json());
  };
  expect(await ask('GET', '/base/notify/list')).toContain('Melvoへようこそ');
  expect(await ask('POST', '/nothing/here')).toContain('まだ利用できません');
  // One character more than LONGEST in words.ts, so checkLength refuses it.
  expect(await ask('GET', '/base/AiChat/chat', { character_id: '1001', message: 'x'.repeat(10_001) })).toContain(
    'メッセージが長すぎます',
  );
  const chooser = await service.fetch(new Request('http://localhost/account/choose?lang=ar'));
  expect(await chooser.text()).toMatch(/dir="rtl".*اختر حسابًا/s);
});
