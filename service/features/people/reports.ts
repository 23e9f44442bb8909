/*
 * Gives the app the reasons for a report and writes down the reports that come back. Both ways of
 * reporting end in `report`, which keeps the daily limit, counts the deed and cuts long texts
 * before they are stored.
 */
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { messageOf } from '../../store/chats';
import { did, timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { answers } from '../feature';
import { say } from './texts';

/**
 * The order matters: the app gets the position plus 1 as the value, so 'Violence or threats' is
 * "2". Put new reasons at the end, or the later values change their meaning.
 */
const reasons = [
  say('Sexual content'),
  say('Violence or threats'),
  say('Hate or bullying'),
  say('Harm to minors'),
  say('Self-harm'),
  say('Personal information'),
  say('Spam or fraud'),
  say('Something else'),
];

/** What is reported is a message of a chat. */
const MESSAGE = 7;

/** More than anybody meets in a day. */
const MOST = 200;

/**
 * The limit is checked before counting: with 199 reports today one more goes through, with 200 it
 * is refused and not counted.
 */
function report(db: Database, { uid }: Account, kind: string, target: string, reason: string) {
  if (timesDone(db, uid, 'report', 'today') >= MOST)
    refuse(say('You have reported a lot today. Please go on tomorrow'));
  did(db, uid, 'report');
  db.run(
    'INSERT INTO reports (uid, kind, target, reason, created_at) VALUES (?, ?, ?, ?, ?)',
    uid,
    kind.slice(0, 100),
    target.slice(0, 100),
    reason.slice(0, 1000),
    Date.now(),
  );
}

export const reportAnswers = answers({
  getReportType: ({ language }) => ({
    list: reasons.map((reason, i) => ({ value: String(i + 1), label: reason[language] })),
  }),
  postReportSource({ db, user, params }) {
    const { sourceId, sourceName, reportReason, commentId, objectId, sourceType } = params;
    // The id comes from the message that messageOf found for this user, not straight from the
    // params.
    if (sourceType === MESSAGE) {
      const { id } = messageOf(db, user, Number(objectId));
      db.run('UPDATE messages SET reported = 1 WHERE id = ?', id);
    }
    // The first id that isn't null or undefined is kept; an empty string would count as one.
    report(db, user, sourceName, objectId ?? commentId ?? sourceId, reportReason);
  },
  postPostReport({ db, user, params }) {
    report(db, user, 'post', params.sourceId, params.reportReason);
  },
});
