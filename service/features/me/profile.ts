/*
 * Answers for a user's own account: the profile with its counts, the balance, changes to the
 * profile and the list of coin movements. The counts are worked out from the tables at each
 * request. A change is checked field by field first and then written in one statement, so a
 * refused one leaves the row as it was.
 */
import { checkUploaded } from '../../core/addresses';
import { inLanguage } from '../../core/phrases';
import { refuse, refuseChoice } from '../../core/refusal';
import { type Account, userRecord } from '../../store/accounts';
import { timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { timeOf } from '../../store/days';
import { followersOf } from '../../store/follows';
import { interests } from '../../store/interests';
import { prices } from '../../store/prices';
import { setting } from '../../store/settings';
import { checkWords } from '../../store/words';
import { answers } from '../feature';
import { say } from './texts';

const ages = ['14-17', '18-25', '26-35', '35+'];
const genders = ['1', '2', '3'];
/**
 * Ids arrive as text, so the number is turned into text to compare.
 */
const isInterest = (id: string) => interests.some(interest => String(interest.id) === id);

function profile(db: Database, user: Account) {
  // Puts the user's uid after the given values, so the last `?` of each query has to be the uid.
  const number = (sql: string, ...values: string[]) =>
    String(db.one<{ count: number }>(sql, ...values, user.uid)!.count);
  const own = 'SELECT id FROM characters WHERE creator = ?';
  // Here `what` fills the first `?` and the uid the one inside `own`. Without any rows SUM gives
  // NULL, which COALESCE turns into 0.
  const happened = (what: string) =>
    number(`SELECT COALESCE(SUM(count), 0) AS count FROM counts WHERE what = ? AND target IN (${own})`, what);
  const chats = number(`SELECT COUNT(*) AS count FROM chats WHERE character IN (${own})`);
  return {
    ...userRecord(user),
    age: user.age,
    interestTag: user.interest_tags,
    followCount: number('SELECT COUNT(*) AS count FROM follows WHERE uid = ?'),
    fansCount: String(followersOf(db, 'account', user.uid)),
    chat: chats,
    roleFansCount: number(`SELECT COUNT(*) AS count FROM follows WHERE kind = 'character' AND target IN (${own})`),
    interactions: { total: chats, totalDetail: { exposure: happened('seen'), click: happened('tapped'), chat: chats } },
  };
}

/**
 * The retries done today are capped at the free ones: with 3 free and 5 done,
 * dailyFreeRetryTotalTimes is 3.
 */
const balance = (db: Database, user: Account) => ({
  balance: user.balance,
  dailyFreeRetryTimes: prices.retry.free,
  dailyFreeRetryTotalTimes: Math.min(timesDone(db, user.uid, 'retry', 'today'), prices.retry.free),
  autoPlay: setting(db, user.uid, 'auto_play') === '1',
  adsAvailable: false,
});

export const profileAnswers = answers({
  getUserProfile({ db, user }) {
    const detail = profile(db, user);
    return { ...userRecord(user), detail };
  },
  postUserBalance: ({ db, user }) => balance(db, user),

  changeProfile({ db, user, params }) {
    const { alias, introduction, age, gender, prefer, birthday, avatar, tagIds } = params;
    checkWords(alias, introduction);
    if (alias && alias.length > 25) refuse(say('This name is too long'));
    if (introduction && introduction.length > 500) refuse(say('This introduction is too long'));
    if (age && !ages.includes(age)) refuseChoice();
    if (gender && !genders.includes(gender)) refuseChoice();
    checkUploaded(avatar);
    // `??` keeps the old value only where a field wasn't sent. Unknown interests are dropped: with
    // 3 and 5 known, '3,x,5' is stored as '3,5'. An empty tagIds therefore clears them all.
    db.run(
      `UPDATE accounts SET alias = ?, introduction = ?, age = ?, gender = ?, prefer = ?, birthday = ?, avatar = ?,
         interest_tags = ? WHERE uid = ?`,
      alias ?? user.alias,
      introduction ?? user.introduction,
      age ?? user.age,
      gender ?? user.gender,
      prefer ?? user.prefer,
      birthday ?? user.birthday,
      avatar ?? user.avatar,
      tagIds?.split(',').filter(isInterest).join() ?? user.interest_tags,
      user.uid,
    );
  },

  // Newest first, with pages counted from 1: page 2 of 20 skips 20 rows. A reason is translated
  // piece by piece between its ': ', and only a gain needs its sign added: 8 becomes '+8', while
  // -8 already has one.
  getDiamondsDetailList: ({ db, user, language, params }) => ({
    diamondList: db
      .all<{ id: number; amount: number; reason: string; created_at: number }>(
        'SELECT id, amount, reason, created_at FROM coins WHERE uid = ? ORDER BY id DESC LIMIT ? OFFSET ?',
        user.uid,
        params.pageSize,
        (params.page - 1) * params.pageSize,
      )
      .map(({ id, amount, reason, created_at }) => ({
        billId: String(id),
        billDesc: reason
          .split(': ')
          .map(part => inLanguage(part, language))
          .join(': '),
        billDate: timeOf(created_at),
        billDiamond: amount > 0 ? `+${amount}` : String(amount),
      })),
  }),
});
