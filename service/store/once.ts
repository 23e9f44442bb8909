import type { Account } from './accounts';
import type { Database } from './Database';

const MONTH = 30 * 24 * 3_600_000;

interface Act {
  db: Database;
  user: Pick<Account, 'uid' | 'balance'>;
  actId: string;
}

/**
 * Does something once, however often the app asks for it because an answer got lost: then it is told what came of it the
 * first time. That is written down in the same step, so that a service that was killed knows it too.
 */
export function once<T>({ db, user, actId }: Act, work: () => T): T {
  return db.together(() => {
    const known = findAct({ db, user, actId });
    if (known) {
      const result = JSON.parse(known.result);
      // Coins may have come and gone since.
      return typeof result?.balance === 'number' ? { ...result, balance: user.balance } : result;
    }
    const result = work();
    // What is awaited isn't done yet.
    if (actId && !(result instanceof Promise)) {
      const now = Date.now();
      db.run('DELETE FROM acts WHERE created_at < ?', now - MONTH);
      // Whoever has just deleted their account leaves nothing behind.
      db.run(
        'INSERT INTO acts SELECT uid, ?, ?, ? FROM accounts WHERE uid = ?',
        actId,
        JSON.stringify(result ?? null),
        now,
        user.uid,
      );
    }
    return result;
  });
}

const findAct = ({ db, user, actId }: Act) =>
  actId ? db.one<{ result: string }>('SELECT result FROM acts WHERE uid = ? AND id = ?', user.uid, actId) : undefined;

/** Whether the app only asks for the answer once more. */
export const wasDone = (act: Act) => findAct(act) !== undefined;

/**
 * The same for whole answers, also for those that take a while: whoever asks again meanwhile waits for them too. What such
 * an answer takes coins for does it with `once` in itself, so that not even the death of the service makes it cost twice.
 */
export function answersOnce(db: Database) {
  const underway = new Map<string, Promise<unknown>>();
  return (asked: Omit<Act, 'db'>, work: () => unknown) => {
    const name = `${asked.user.uid} ${asked.actId}`;
    const running = underway.get(name);
    if (running) return running;
    const act = { db, ...asked, actId: `${asked.actId} answer` };
    const result = once(act, work);
    if (!(result instanceof Promise)) return result;
    const answer = result.then(found => once(act, () => found)).finally(() => underway.delete(name));
    underway.set(name, answer);
    return answer;
  };
}
