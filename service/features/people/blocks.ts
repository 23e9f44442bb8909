/*
 * Answers the app's calls to block something, unblock it and list what is blocked. A block is one
 * row in `blocks` with the user, the kind, the target and the time. `kinds` turns the app's number
 * into that kind both for blocking and for listing, so what is written under a kind is found under
 * it again. Listing joins the rows with the accounts, characters or stories they point to and maps
 * them to what the app shows.
 */
import { targetTypes } from '#wire';
import { refuse } from '../../core/refusal';
import { type Account, accountOf } from '../../store/accounts';
import { type CharacterRow, characterOf, isKnown } from '../../store/characters';
import type { Database } from '../../store/Database';
import { type Kind, visibleOrBlocked } from '../../store/meeting';
import { member, somebody } from '../../store/somebody';
import { isStory, type StoryRow, taleOf } from '../../store/stories';
import { answers } from '../feature';
import { say } from './texts';

/** What can be blocked, by the app's number for it. */
const kinds: Record<number, Kind> = {
  [targetTypes.creator]: 'account',
  [targetTypes.character]: 'character',
  [targetTypes.story]: 'story',
};

/** Newest first. */
const blocked = <Row>(db: Database, { uid }: Account, kind: Kind, from: string) =>
  db.all<Row>(
    `SELECT them.* FROM blocks JOIN ${from} WHERE blocks.uid = ? AND kind = ? ORDER BY blocks.created_at DESC`,
    uid,
    kind,
  );

export const blockAnswers = answers({
  postBlockUser({ db, user, params }) {
    const target = Number(params.targetId) || 0;
    const kind = kinds[params.targetType];
    // Functions, not values, so that only the check for the asked kind runs.
    const isThere = {
      account: () => target !== user.uid && accountOf(db, target),
      character: () => isKnown(db, target),
      story: () => isStory(db, target),
    };
    // `!kind` has to come first: a number that `kinds` doesn't have gives undefined, and there is
    // no check to call for that.
    if (!kind || !isThere[kind]()) refuse(say('This can’t be blocked'));
    // The values go in by position, so they must keep the order of the table's columns. A row that
    // clashes with a unique key is skipped, and the earlier one keeps its time.
    db.run('INSERT OR IGNORE INTO blocks VALUES (?, ?, ?, ?)', user.uid, kind, target, Date.now());
  },
  postUnBlockUser({ db, user, params }) {
    db.run('DELETE FROM blocks WHERE uid = ? AND target = ?', user.uid, Number(params.targetId) || 0);
  },

  getBlockUserList({ db, user, params }) {
    const kind = kinds[params.targetType];
    if (kind === 'account')
      return blocked<Account>(db, user, kind, 'accounts AS them ON them.uid = target').map(member);
    if (kind === 'character')
      return blocked<CharacterRow>(
        db,
        user,
        kind,
        `${visibleOrBlocked('all_characters')} AS them ON viewer = blocks.uid AND them.id = target`,
      ).map(row => somebody(characterOf(row)));
    if (kind === 'story')
      return blocked<StoryRow>(
        db,
        user,
        kind,
        `${visibleOrBlocked('all_stories')} AS them ON viewer = blocks.uid AND them.id = target`,
      )
        .map(row => taleOf(db, row))
        .map(({ id, title: name, cover: picture }) => ({ id, name, picture }));
    // A type that can't be blocked has an empty list here, while postBlockUser refuses it.
    return [];
  },
});
