/*
 * Pays coins for coming by on a day. An account's first seven dates, counted from its creation,
 * form the newcomer's calendar; after those, days in a row count from 1 to 7 and start over. Both
 * keep their claims in check_ins, and checkIn adds the row and the coins together. A film can then
 * pay for a missed newcomer's day, or bring more for today by setting more from 0 to 1.
 */
import { PAID, signStatus } from '#wire';
import { type Account, addCoins } from '../../store/accounts';
import type { Database } from '../../store/Database';
import { dayOf } from '../../store/days';
import { rewards } from '../../store/prices';
import { answers } from '../feature';
import { endFilm } from './films';
import { say } from './texts';

export const checkInsStep = `
  CREATE TABLE check_ins (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    /* As "2026-03-07". */
    date TEXT NOT NULL,
    /* Which of seven it was, from 1. */
    day INTEGER NOT NULL,
    PRIMARY KEY (uid, date)
  ) STRICT, WITHOUT ROWID;
`;

/** Whether a film brought more on that day. */
export const moreStep = 'ALTER TABLE check_ins ADD COLUMN more INTEGER NOT NULL DEFAULT 0';

const WEEK = 7;

/** The date so many days after a time, whatever the clocks did in between. */
function dateAfter(time: number, days: number) {
  // setDate moves the local calendar date instead of adding blocks of 24 hours, so a day of 23 or
  // 25 hours doesn't shift the result.
  const date = new Date(time);
  return dayOf(date.setDate(date.getDate() + days));
}

const checkedIn = (db: Database, { uid }: Account, date: string) =>
  db.one<{ day: number }>('SELECT day FROM check_ins WHERE uid = ? AND date = ?', uid, date)?.day;

/** Which of their first seven days it is for somebody, from 1; 0 when those are over. */
function dayOfNewcomer({ created_at }: Account) {
  const today = dayOf(Date.now());
  // indexOf gives -1 when today isn't among the seven dates, hence 0. For an account made on 1
  // March, 3 March is at index 2 and so day 3.
  return Array.from({ length: WEEK }, (_, i) => dateAfter(created_at, i)).indexOf(today) + 1;
}

/** Which day in a row it is: after seven, and after a day without, it begins anew. */
function dayInRow(db: Database, user: Account) {
  const now = Date.now();
  const yesterday = checkedIn(db, user, dateAfter(now, -1)) ?? 0;
  // Today's row goes first, so the number stays put after checking in. Otherwise yesterday's 3
  // gives 4, 7 gives 7 % 7 + 1 = 1, and no row counts as 0 and gives 1.
  return checkedIn(db, user, dayOf(now)) ?? (yesterday % WEEK) + 1;
}

/** A film brings more today. */
const canEarnMore = (db: Database, { uid }: Account) =>
  db.one('SELECT 1 FROM check_ins WHERE uid = ? AND date = ? AND more = 0', uid, dayOf(Date.now())) !== undefined;

/** Whether there is a reward for coming today. */
export const canCheckIn = (db: Database, user: Account) => checkedIn(db, user, dayOf(Date.now())) === undefined;

const coins = (rewardNum = 0) => ({ rewardNum, rewardType: 1, text: `+${rewardNum}` });
const week = (amounts: readonly number[], statusOf: (day: number) => number) =>
  amounts.map((amount, i) => ({ signDay: i + 1, signStatus: statusOf(i + 1), rewardList: [coins(amount)] }));

/** Pays for a day, once. */
const checkIn = (db: Database, user: Account, date: string, day: number, amounts: readonly number[]) =>
  db.together(() => {
    // The primary key on uid and date turns a repeated claim into a conflict, which returns no row
    // and so pays nothing.
    const isNew = db.one(
      'INSERT INTO check_ins (uid, date, day) VALUES (?, ?, ?) ON CONFLICT DO NOTHING RETURNING day',
      user.uid,
      date,
      day,
    );
    if (!isNew) return nothing(user);
    const amount = amounts[day - 1]!;
    return {
      code: PAID,
      rewardList: [coins(amount)],
      adsCoins: date === dayOf(Date.now()) ? rewards.checkInFilm : 0,
      balance: addCoins(db, user.uid, amount, say('Check-in')),
    };
  });

const nothing = ({ balance }: Account) => ({ code: 201, rewardList: [], adsCoins: 0, balance });

export const checkInAnswers = answers({
  getSignType: ({ user }) => ({ signType: dayOfNewcomer(user) ? 'rookie' : 'daily' }),

  getRookieSignInfoList({ db, user }) {
    const today = dayOfNewcomer(user);
    const hasMore = canEarnMore(db, user);
    return week(rewards.newcomer, day => {
      // Has to come before the look for a row: today's row is there already when a film can bring
      // more, and the day would read as done.
      if (day === today && hasMore) return signStatus.more;
      if (checkedIn(db, user, dateAfter(user.created_at, day - 1))) return signStatus.done;
      if (day === today) return signStatus.open;
      return day < today ? signStatus.missed : signStatus.ahead;
    });
  },
  getSignInfoList({ db, user }) {
    const today = dayInRow(db, user);
    const isOpen = canCheckIn(db, user);
    const hasMore = canEarnMore(db, user);
    return week(rewards.checkIn, day => {
      if (day === today && hasMore) return signStatus.more;
      if (day === today && isOpen) return signStatus.open;
      // A day without a check-in starts the row anew, so the days before today were claimed and
      // none is shown as missed.
      return day <= today ? signStatus.done : signStatus.ahead;
    });
  },

  // dayOfNewcomer is 0 once the seven days are over, and a signDay of 0 would match it without the
  // first test.
  getRookieSign: ({ db, user, params: { signDay } }) =>
    signDay && signDay === dayOfNewcomer(user)
      ? checkIn(db, user, dayOf(Date.now()), signDay, rewards.newcomer)
      : nothing(user),
  getSign: ({ db, user, params: { signDay } }) =>
    !dayOfNewcomer(user) && signDay === dayInRow(db, user)
      ? checkIn(db, user, dayOf(Date.now()), signDay, rewards.checkIn)
      : nothing(user),
  /** A newcomer's day that went by comes back for a film. */
  getCompensateSign: ({ db, user, params: { signDay } }) =>
    db.together(() => {
      const date = dateAfter(user.created_at, signDay - 1);
      const isMissed = signDay > 0 && signDay < dayOfNewcomer(user) && !checkedIn(db, user, date);
      // endFilm uses up the film, so it is asked last: a claim for a day that isn't missed leaves
      // the film for another reward.
      return isMissed && endFilm(db, user) ? checkIn(db, user, date, signDay, rewards.newcomer) : nothing(user);
    }),
  /** Whichever day is named, it is today's. */
  getSignExtraCoinsAdReward: ({ db, user }) =>
    db.together(() => {
      if (!canEarnMore(db, user) || !endFilm(db, user)) return { rewardCount: 0, balance: user.balance };
      db.run('UPDATE check_ins SET more = 1 WHERE uid = ? AND date = ?', user.uid, dayOf(Date.now()));
      const rewardCount = rewards.checkInFilm;
      return { rewardCount, balance: addCoins(db, user.uid, rewardCount, say('Check-in'), say('A short film')) };
    }),
});
