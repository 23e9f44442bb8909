/*
 * Follows a signed-in user through several days of pop-ups and greetings by moving the clock.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type Phone, signedIn } from '../../phone';
import { linesOf, MAREN, send } from '../chat/testTalk';

const HOUR = 3_600_000;
const pass = (hours: number) => vi.setSystemTime(Date.now() + hours * HOUR);

// Only Date is faked, so real timers still run while the tests wait for answers.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 2, 1, 12) }));
afterEach(() => void vi.useRealTimers());

const due = async (phone: Phone) => (await phone.ask('postHomePagePopUps', { popupsSource: 'home' })).data;

it('greets nobody before their first chat, then with one thing a day, each until it was shown', async () => {
  const phone = await signedIn();
  pass(1);
  expect(await due(phone)).toEqual([]);
  await linesOf(send(phone, 'Hello'));
  const seen: string[] = [];
  for (let day = 0; day < 5; day++) {
    const [popUp] = await due(phone);
    // Asking again before the report brings the same pop-up: being asked for doesn't use it up.
    expect(await due(phone)).toEqual(popUp ? [popUp] : []);
    if (popUp) await phone.ask('postPopUpsRecord', popUp);
    expect(await due(phone)).toEqual([]);
    seen.push(popUp?.popupsType ?? '');
    pass(24);
  }
  // Four pop-ups in their fixed order, one a day; on the fifth day none is left.
  expect(seen).toEqual(['common_notify', 'operational_activities', 'invite_activity', 'operational_activities', '']);
});

it('has somebody new say hello to whoever comes back, a few times a day', async () => {
  const phone = await signedIn();
  const greetings = async () => (await phone.ask('postPopUpsLink', {})).data;
  await linesOf(send(phone, 'Hello'));
  // There has been a chat already, so it is the newness of the account that keeps this empty.
  expect(await greetings()).toEqual([]);
  pass(1);
  const [somebody] = await greetings();
  expect(somebody).toMatchObject({ type: 'character', position: 'top', title: expect.stringMatching(/./) });
  expect(somebody?.objectId).not.toBe(MAREN);
  // The first greeting has just started the pause of six hours, which the seven hours below
  // outlast.
  expect(await greetings()).toEqual([]);
  pass(7);
  expect(await greetings()).toHaveLength(1);
});
