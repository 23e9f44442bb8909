/*
 * Reads and changes the user's own account: the profile with its counts, the balance with the free
 * retries, and the fields of the profile. The counts come from SQL over the characters this user
 * made. A change goes through its checks first and is then written by a single UPDATE, so a
 * refused one leaves the row as it was.
 */
import { checkUploaded } from '../../core/addresses';
import { refuse, refuseChoice } from '../../core/refusal';
import { type Account, LONGEST_ALIAS, userRecord } from '../../store/accounts';
import { characters, isForAdults } from '../../store/characters';
import { timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { characterFans, fansCount, followCount } from '../../store/follows';
import { interests } from '../../store/interests';
import { isMinor } from '../../store/meeting';
import { prices } from '../../store/prices';
import { setting } from '../../store/settings';
import { checkWords } from '../../store/words';
import { answers } from '../feature';
import { say } from './texts';

const ages = ['14-17', '18-25', '26-35', '35+'];
const genders = ['1', '2', '3'];
/**
 * The English title is what gets judged, whatever language the user reads. An id that isn't among
 * the interests fails as well.
 */
const isInterest = (id: string, age: string) =>
  interests.some(({ id: known, title }) => String(known) === id && !(isMinor({ age }) && isForAdults([title.en])));

function profile(db: Database, user: Account) {
  // The uid is added after the other values, so a query given to this has to end with the
  // placeholder for the creator. The ! holds because COUNT and SUM without GROUP BY give one row
  // even when nothing matches.
  const number = (sql: string, ...values: string[]) =>
    String(db.one<{ count: number }>(sql, ...values, user.uid)!.count);
  // Serves both as a query of its own and inside the others, and leaves one placeholder open for
  // the uid.
  const own = `SELECT id FROM ${characters} WHERE viewer = creator AND creator = ?`;
  // SUM over no rows is NULL, which would reach the app as the text 'null'; COALESCE makes it 0.
  const happened = (what: string) =>
    number(`SELECT COALESCE(SUM(count), 0) AS count FROM counts WHERE what = ? AND target IN (${own})`, what);
  const chats = number(`SELECT COUNT(*) AS count FROM chats WHERE character IN (${own})`);
  return {
    ...userRecord(user),
    age: user.age,
    interestTag: user.interest_tags,
    followCount: String(followCount(db, user)),
    fansCount: String(fansCount(db, user)),
    chat: chats,
    roleFansCount: String(characterFans(db, user)),
    roleCount: db.all(own, user.uid).length,
    interactions: { total: chats, totalDetail: { exposure: happened('seen'), click: happened('tapped'), chat: chats } },
  };
}

/**
 * The retries done today are capped at the free ones: if 3 were free and 5 had been done,
 * dailyFreeRetryTotalTimes would say 3.
 */
const balance = (db: Database, user: Account) => ({
  balance: user.balance,
  dailyFreeRetryTimes: prices.retry.free,
  retryCoins: prices.retry.coins,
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
    if (alias && alias.length > LONGEST_ALIAS) refuse(say('This name is too long'));
    if (introduction && introduction.length > 500) refuse(say('This introduction is too long'));
    // An empty string passes this check and those like it, because it is falsy. In the UPDATE, ??
    // keeps the old value for undefined or null but writes an empty string, which is how a field
    // gets emptied.
    if (age && !ages.includes(age)) refuseChoice();
    if (gender && !genders.includes(gender)) refuseChoice();
    if ([prefer, birthday].some(text => text && text.length > 100)) refuseChoice();
    checkUploaded(avatar);
    // The tags are judged by the age sent in the same call, or else by the stored one: '14-17'
    // sent along with tags drops those for adults. Unknown ids drop out without a refusal, and
    // without tagIds the stored tags stay.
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
      tagIds
        ?.split(',')
        .filter(id => isInterest(id, age ?? user.age))
        .join() ?? user.interest_tags,
      user.uid,
    );
  },
});
