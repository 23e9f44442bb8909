/*
 * Lists the daily tasks and pays for those that are done. Progress comes from the counts that did
 * keeps elsewhere, and a row in task_rewards marks a task as paid for that date. statusOf joins
 * the two into open, finished or claimed, and the list, the payment and the red dot rely on it.
 * Since both are asked for today, tasks begin anew at midnight without anything being reset.
 */
import { PAID, taskStatus } from '#wire';
import type { Phrase } from '../../core/phrases';
import { type Account, addCoins } from '../../store/accounts';
import { charactersFor } from '../../store/characters';
import { did, timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { dayOf } from '../../store/days';
import { dramasFor } from '../../store/dramas';
import { rewards } from '../../store/prices';
import { storiesFor } from '../../store/stories';
import { answers } from '../feature';
import { canCheckIn } from './checkIns';
import { say } from './texts';

export const tasksStep = `
  CREATE TABLE task_rewards (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    task TEXT NOT NULL,
    date TEXT NOT NULL,
    PRIMARY KEY (uid, date, task)
  ) STRICT, WITHOUT ROWID;
`;

/**
 * Taken from the price list, so a task with a price but no entry in tasks doesn't compile.
 */
type Key = keyof typeof rewards.tasks;

interface Task {
  name: Phrase;
  tips?: Phrase;
  /** What is counted: whoever lets people do it calls `did` with this. */
  what: string;
  /**
   * How often it has to be done in a day; once if left out.
   */
  total?: number;
  /** Whom or what it is best done with. */
  target?: (db: Database, user: Account) => string | undefined;
}

/** Whom the user talked to last, else the first whom they may meet. */
function someone(db: Database, user: Account, where?: string) {
  const last = db.one<{ character: number }>(
    'SELECT character FROM chats WHERE uid = ? ORDER BY updated_at DESC LIMIT 1',
    user.uid,
  );
  // The comparison sorts the last partner to the front if they are among those whom the user may
  // meet and who fit where. Without a chat the value is 0, and the order falls to the id.
  const order = { order: 'id = ? DESC, id', values: [last?.character ?? 0], limit: 1 };
  return charactersFor(db, user, { where, ...order })[0]?.person.id;
}

/**
 * Leaves out the user's own characters and those they follow already, as following these would be
 * no new deed. When the last partner is one of them, the next by id is taken.
 */
const stranger = (db: Database, user: Account) =>
  someone(db, user, 'creator <> viewer AND id NOT IN (SELECT target FROM follows WHERE uid = viewer)');

const newStory = (db: Database, user: Account) =>
  storiesFor(db, user, { where: 'id NOT IN (SELECT story FROM plays WHERE uid = viewer)', limit: 1 })[0]?.id;

/** What can be done every day, in the order in which it is shown. */
const tasks: Record<Key, Task> = {
  daily_chat_role_round_10: {
    name: say('Send 10 messages'),
    what: 'chat',
    total: rewards.messages,
    target: (db, user) => someone(db, user),
  },
  daily_follow: { name: say('Follow somebody you like'), what: 'follow', target: stranger },
  daily_listen: {
    name: say('Hear somebody’s voice'),
    tips: say('Tap the loudspeaker above a message, and you hear it.'),
    what: 'voice',
    target: (db, user) => someone(db, user),
  },
  daily_comment: { name: say('Write a comment'), what: 'comment', target: (db, user) => someone(db, user) },
  daily_play_story: { name: say('Begin a new story'), what: 'story', target: newStory },
  daily_share: { name: say('Tell a friend about Melvo'), what: 'share' },
  daily_create_role: { name: say('Make up somebody of your own'), what: 'character' },
  create_story: { name: say('Write a story'), what: 'written story' },
  daily_read_story_5_chapters: { name: say('Read 5 chapters'), what: 'chapter', total: 5 },
  daily_gacha_5_times: { name: say('Draw 5 cards'), what: 'card', total: 5 },
  daily_watch_episode: {
    name: say('Watch an episode'),
    what: 'episode',
    target: (db, user) => dramasFor(db, user)[0]?.id,
  },
  daily_invite_users: {
    name: say('Invite a friend'),
    tips: say(
      'Send your code to a friend. As soon as they enter it under “Enter a code”, there are coins for both of you.',
    ),
    what: 'invite',
  },
};
/**
 * String keys keep the order in which they are written, which makes the order of tasks the order
 * on the screen.
 */
const keys = Object.keys(tasks) as Key[];

/**
 * The reward is looked up before the count, because the count stays high after the payment. With a
 * total of 5, four chapters are open, five are finished, and the row written by getTaskReward
 * makes them claimed.
 */
function statusOf(db: Database, { uid }: Account, key: Key) {
  const { what, total = 1 } = tasks[key];
  const today = dayOf(Date.now());
  if (db.one('SELECT 1 FROM task_rewards WHERE uid = ? AND date = ? AND task = ?', uid, today, key))
    return taskStatus.claimed;
  return timesDone(db, uid, what, 'today') < total ? taskStatus.open : taskStatus.finished;
}

/** Only what the app alone knows is told by it. */
const toldByApp: Record<string, string | undefined> = { daily_share: tasks.daily_share.what };

/**
 * Hour 24 is the next local midnight, so a day on which the clocks change is measured right.
 * Rounding up keeps the last part of a second from showing as 0.
 */
const secondsLeftToday = () => Math.ceil((new Date().setHours(24, 0, 0, 0) - Date.now()) / 1000);

export const taskAnswers = answers({
  getTaskList({ db, user, language }) {
    const daily = keys.map(key => {
      const { name, tips, what, total = 1, target } = tasks[key];
      const status = statusOf(db, user, key);
      return {
        taskKey: key,
        taskName: name[language],
        taskTips: tips?.[language] ?? '',
        taskFinish: Math.min(timesDone(db, user.uid, what, 'today'), total),
        taskTotal: total,
        taskReward: rewards.tasks[key],
        taskStatus: status,
        canGet: Number(status === taskStatus.finished),
        subName: '',
        taskTargetId: target?.(db, user) ?? '',
      };
    });
    // Stays open and can't be claimed from the list: codes are paid by useRedeemCode, and
    // getTaskReward doesn't know this key.
    const code = {
      taskKey: 'redeem_code',
      taskName: say('Enter a code')[language],
      taskTips: '',
      taskFinish: 0,
      taskTotal: 1,
      taskReward: rewards.invited,
      taskStatus: taskStatus.open,
      canGet: 0,
      subName: say('from a friend or a gift')[language],
      taskTargetId: '',
    };
    // Films are paid one by one as they end, so this entry goes from open straight to claimed once
    // the day's films are used up, without being finished in between.
    const seen = timesDone(db, user.uid, 'film', 'today');
    const film = {
      ...code,
      taskKey: 'daily_watch_ads',
      taskName: say('Watch a short film')[language],
      taskFinish: seen,
      taskTotal: rewards.films.aDay,
      taskReward: rewards.films.each,
      taskStatus: seen < rewards.films.aDay ? taskStatus.open : taskStatus.claimed,
      subName: '',
    };
    // First what can be claimed, last what was.
    const order = [taskStatus.finished, taskStatus.open, taskStatus.claimed];
    const all = [film, ...daily, code];
    // Goes through the entries once for each status, so those with the same status keep their
    // order: the film first, then the tasks, then the code.
    const dailyTask = order.flatMap(status => all.filter(task => task.taskStatus === status));
    return { refreshCountdown: secondsLeftToday(), dailyTask };
  },

  /** Pays for a task that was done today, once. */
  getTaskReward: ({ db, user, params: { taskKey } }) =>
    db.together(() => {
      // Searching the known keys, instead of indexing tasks with what was sent, keeps inherited
      // names such as constructor from being found.
      const key = keys.find(key => key === taskKey);
      if (!key || statusOf(db, user, key) !== taskStatus.finished)
        return { code: 201, count: 0, balance: user.balance };
      // This row turns the status to claimed, so a second request stops at the check above. The
      // insert has no rule for conflicts and relies on that check.
      db.run('INSERT INTO task_rewards VALUES (?, ?, ?)', user.uid, key, dayOf(Date.now()));
      const count = rewards.tasks[key];
      return { code: PAID, count, balance: addCoins(db, user.uid, count, say('Task'), tasks[key].name) };
    }),

  getOnceTaskFinish({ db, user, params }) {
    const what = toldByApp[params.taskKey];
    if (what) did(db, user.uid, what);
  },

  /** Whether there are coins to be had right now. */
  getTaskRedDot: ({ db, user }) => ({
    taskRedDot: canCheckIn(db, user) || keys.some(key => statusOf(db, user, key) === taskStatus.finished),
  }),
});
