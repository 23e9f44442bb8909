/*
 * Tests the coin rewards through the same requests that the app sends, with a clock that the tests
 * move. The first two tests send each claim many times at once and compare balances, so a reward
 * paid twice would show. The last walks through the calendars and the daily tasks over several
 * weeks of days.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { PAID, signStatus, targetTypes, taskStatus } from '#wire';
import { type Phone, serviceForTests, signedIn } from '../../phone';

const DAY = 24 * 3_600_000;

// Only Date is faked, so promises and real timers go on as usual. Starting at noon keeps a step of
// 24 hours on the next date even when the clocks change by an hour.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 2, 1, 12) }));
afterEach(() => void vi.useRealTimers());

const balanceOf = async (phone: Phone) => (await phone.ask('postUserBalance', {})).data.balance;
const tasksOf = async (phone: Phone) => (await phone.ask('getTaskList', {})).data.dailyTask;
const dotOf = async (phone: Phone) => (await phone.ask('getTaskRedDot', {})).data.taskRedDot;
const nextDay = (days = 1) => vi.setSystemTime(Date.now() + days * DAY);

it('pays every reward once, from however many tabs', async () => {
  const service = serviceForTests();
  const phone = await signedIn(service);
  const friend = await signedIn(service);
  const { invitationCode } = (await friend.ask('getInvitationCode', {})).data;
  // Both accounts were made on 1 March, so this is the third of their newcomer's days, the one
  // claimed below.
  nextDay(2);
  // The app's word counts for sharing but not for commenting, so the comment task stays open.
  for (const taskKey of ['daily_share', 'daily_comment']) await phone.ask('getOnceTaskFinish', { taskKey });
  await phone.ask('postFollowSomeOne', { targetId: '1003', targetType: targetTypes.character });
  expect((await tasksOf(phone)).filter(({ canGet }) => canGet).map(({ taskKey }) => taskKey)).toEqual([
    'daily_follow',
    'daily_share',
  ]);

  const before = await balanceOf(phone);
  // Functions rather than promises, so that each claim can be sent 20 times. The first five are
  // due and the other six aren't.
  const claims: (() => Promise<{ data: { code: number; balance: number } }>)[] = [
    () => phone.ask('getRookieSign', { signDay: 3 }),
    () => phone.ask('getTaskReward', { taskKey: 'daily_follow' }),
    () => phone.ask('getTaskReward', { taskKey: 'daily_share' }),
    () => phone.ask('useRedeemCode', { redeemCode: ` ${invitationCode.toLowerCase()}`, deviceId: '' }),
    () => phone.ask('useRedeemCode', { redeemCode: 'HELLO40', deviceId: '' }),
    // What isn't due pays nothing.
    () => phone.ask('getTaskReward', { taskKey: 'daily_comment' }),
    () => phone.ask('getTaskReward', { taskKey: 'constructor' }),
    () => phone.ask('getSign', { signDay: 1 }),
    () => phone.ask('getCompensateSign', { signDay: 4 }),
    () => phone.ask('getCompensateSign', { signDay: 0 }),
    () => phone.ask('useRedeemCode', { redeemCode: 'constructor', deviceId: '' }),
  ];
  const answers = await Promise.all(
    claims.map(claim => Promise.all(Array.from({ length: 20 }, async () => (await claim()).data))),
  );
  // Of 20 equal requests one is paid where a reward is due, and none where it isn't.
  expect(answers.map(tabs => tabs.filter(({ code }) => code === PAID).length)).toEqual([
    ...Array(5).fill(1),
    ...Array(6).fill(0),
  ]);
  // One amount for each of the five claims that pay, 135 together.
  const earned = 25 + 10 + 10 + 50 + 40;
  expect(await balanceOf(phone)).toBe(before + earned);
  const { diamondList } = (await phone.ask('getDiamondsDetailList', {})).data;
  expect(diamondList.map(({ billDesc }) => billDesc)).toContain('Task: Follow somebody you like');

  // The friend has a task of it, once a phone.
  expect((await tasksOf(friend)).find(({ taskKey }) => taskKey === 'daily_invite_users')).toMatchObject({
    taskStatus: taskStatus.finished,
  });
  // Their own code brings the friend nothing.
  expect((await friend.ask('useRedeemCode', { redeemCode: invitationCode, deviceId: '' })).data.code).not.toBe(PAID);
});

it('pays for a missed day, and more for today, after a film: one film for one of them', async () => {
  const phone = await signedIn();
  nextDay(2);
  await phone.ask('getRookieSign', { signDay: 3 });
  const before = await balanceOf(phone);
  const claimAll = () =>
    Promise.all(
      Array.from({ length: 20 }, async () => {
        // Both claims compete for the same film, and endFilm lets one of them have it.
        await phone.ask('getCompensateSign', { signDay: 1 });
        await phone.ask('getSignExtraCoinsAdReward', { signDay: 2 });
      }),
    );
  const watch = async (seconds: number) => {
    await phone.ask('reportAd', { adType: '', adSource: '', isTopon: false });
    vi.setSystemTime(Date.now() + seconds * 1000);
    await claimAll();
    return (await balanceOf(phone)) - before;
  };
  // Without a film nothing is paid. Then 5 seconds are too short for a film to end, the first film
  // of 15 seconds brings 30, the second 20 more for the other claim, and the third finds nothing
  // left to pay.
  await claimAll();
  expect([await watch(5), await watch(15), await watch(15), await watch(15)]).toEqual([0, 30, 50, 50]);
});

it('counts a newcomer’s days, then days in a row, and begins the tasks anew each day', async () => {
  const phone = await signedIn();
  const week = async () => {
    const { signType } = (await phone.ask('getSignType', {})).data;
    const { data } = await phone.ask(signType === 'rookie' ? 'getRookieSignInfoList' : 'getSignInfoList', {});
    // Shows a day by the first letter of its status: d is done, o open, a ahead, while m is either
    // more or missed.
    return `${signType} ${data.map(day => Object.keys(signStatus)[day.signStatus]![0]).join('')}`;
  };
  expect(await week()).toBe('rookie oaaaaaa');
  expect(await dotOf(phone)).toBe(true);
  await phone.ask('getRookieSign', { signDay: 1 });
  // Here m means more: day 1 is claimed and a film can still add to it.
  expect(await week()).toBe('rookie maaaaaa');
  expect(await dotOf(phone)).toBe(false);
  await phone.ask('getOnceTaskFinish', { taskKey: 'daily_share' });
  expect(await dotOf(phone)).toBe(true);
  nextDay(2);
  // Day 1 was claimed, day 2 went by and is missed, and day 3 is open.
  expect(await week()).toBe('rookie dmoaaaa');
  // The sharing two days ago no longer counts, because tasks look at today's count.
  expect((await tasksOf(phone)).some(({ canGet }) => canGet)).toBe(false);

  // Seven days after the account was made, today is no longer among its first seven dates.
  nextDay(5);
  expect(await week()).toBe('daily oaaaaaa');
  await phone.ask('getSign', { signDay: 1 });
  nextDay();
  expect(await week()).toBe('daily doaaaaa');
  await phone.ask('getSign', { signDay: 2 });
  expect(await week()).toBe('daily dmaaaaa');
  // One day without a check-in lies between, so the row starts at 1 again.
  nextDay(2);
  expect(await week()).toBe('daily oaaaaaa');
  for (let day = 1; day <= 7; day++) {
    expect((await phone.ask('getSign', { signDay: day })).data.code).toBe(PAID);
    nextDay();
  }
  // The day after a seventh is 1 again, not 8.
  expect(await week()).toBe('daily oaaaaaa');
});
