/*
 * Sends the same act id again, at the same time, after a restart and from another account, and
 * compares answers and balances. Each case has a service of its own with a fresh account, whose
 * balance starts at 500.
 */
import { expect, test } from 'vitest';
import { Phone, serviceForTests, signedIn } from '../phone';

const MAREN = '1001';
const talk = { session_id: 's', character_id: MAREN, message: 'Hello', message_id: 0, model_id: '2', is_stream: true };
const RESTART = '/base/aiChat/reset';
const restart = { old_session_id: 's', session_id: 't', role_id: MAREN, is_save: 1 };
const textOf = async (answer: Promise<Response>) => (await answer).text();
/** The same words may come in other pieces. */
const whole = (answer: string) => answer.replaceAll(/"\}\}\s+data:\{[^\n]*?"message":"/g, '');

// The last column is the price in coins. It also picks how many free ones to use up first, and
// tells the bubble from the rest.
test.each([
  ['a message', 'GET', '/base/AiChat/chat', talk, 2],
  ['unspoken thoughts', 'GET', '/base/AiChat/chat', { ...talk, message: '', is_inner_monologue: 1 }, 10],
  ['a memory', 'POST', RESTART, restart, 50],
  ['an idea', 'POST', '/base/aiChat/recommendReply', { role_id: MAREN, is_refresh: true }, 5],
  ['a bubble', 'POST', '/base/role_bubble/buy', { bubble_id: 3 }, 30],
])('%s is delivered and paid once, however often it is asked for', async (_, method, path, values, price) => {
  const service = serviceForTests();
  const phone = await signedIn(service);
  // The first ones of a day are free.
  const free = { 10: 3, 5: 20 }[price] ?? 0;
  // After three thoughts or twenty ideas nothing is free any more, so the next one must cost its
  // price.
  for (let i = 0; i < free; i++) await textOf(phone.send(method, path, values));
  const ask = async (from: Phone, actId: string) => whole(await textOf(from.send(method, path, values, {}, actId)));
  const balance = async (from: Phone) => (await from.ask('postUserBalance', {})).data.balance;

  // The second one comes while the first is still being answered.
  const [first, second] = await Promise.all([ask(phone, 'first-try'), ask(phone, 'first-try')]);
  expect(second).toBe(first);
  expect(await balance(phone)).toBe(500 - price);

  // A new service on the same folder has no answers underway in memory; it can only know the act
  // from the database.
  const again = new Phone(serviceForTests(service.folder), phone.installation);
  again.key = phone.key;
  expect(await ask(again, 'first-try')).toBe(first);
  expect(await balance(again)).toBe(500 - price);
  // A new id is a new act and is charged again: for a memory 500 - 2 * 50 leaves 400.
  if (price !== 30) {
    await ask(again, 'another-act');
    expect(await balance(again)).toBe(500 - 2 * price);
  }
});

test('what was refused was not done, and an act belongs to its account', async () => {
  const service = serviceForTests();
  const [phone, other] = [await signedIn(service), await signedIn(service)];
  const code = async (from: Phone, values: object) =>
    JSON.parse(await textOf(from.send('POST', RESTART, values, {}, 'an-act-id'))).code;
  // The refusal throws before `once` writes the act down, so the same id still works on the next
  // line.
  expect(await code(phone, { ...restart, role_id: '1' })).not.toBe(0);
  expect(await code(phone, restart)).toBe(0);
  expect(await code(other, restart)).toBe(0);
  // Acts are kept by account and id. 500 - 50 shows that the second account really paid, and
  // wasn't handed the first one's answer.
  expect((await other.ask('postUserBalance', {})).data.balance).toBe(450);
});
