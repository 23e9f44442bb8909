/*
 * Ranks characters by a week's talks or by how new they are, and shapes them for the ranking pages
 * and for the strips that lead there. Each list starts as plain ids in the wanted order; inOrder
 * then loads them, drops whom the user may not meet and only then applies the limit, so nobody
 * hidden leaves a gap.
 */
import { pictureOf, readers } from '#world';
import type { Language } from '../../core/phrases';
import type { Account } from '../../store/accounts';
import { type Character, type CharacterRow, characterOf, characters } from '../../store/characters';
import type { Database } from '../../store/Database';
import { members } from '../../store/meeting';
import { steady } from '../../store/numbers';
import { somebody } from '../../store/somebody';
import { endOf, talksOfWeek, weekOf } from '../../store/talks';
import { answers } from '../feature';
import { say } from './texts';

const PLACES = 50;
const NEW = 30;
/** On the strip that leads to a ranking. */
const FACES = 3;

/**
 * Worked out at each call, so a service that keeps running moves on to the next week by itself.
 */
export const thisWeek = () => weekOf(Date.now());

/** These characters in their order, without those whom this user may not meet. */
export const inOrder = (db: Database, user: Account, ids: readonly number[], { limit = -1, offset = 0 } = {}) =>
  db
    .all<CharacterRow>(
      `SELECT them.* FROM json_each(?) AS place JOIN ${characters} AS them ON them.id = place.value
       WHERE viewer = ? AND NOT private ORDER BY place.key LIMIT ? OFFSET ?`,
      JSON.stringify(ids),
      user.uid,
      limit,
      offset,
    )
    .map(characterOf);

/** Whom people talk with most in a week, and how much. */
export function ranking(db: Database, user: Account, week: number, limit = PLACES) {
  const talks = talksOfWeek(db, week);
  // The order of the keys becomes the ranking; characters with a count of 0 are left out.
  const ranked = [...talks.keys()].filter(id => talks.get(id));
  return inOrder(db, user, ranked, { limit }).map(character => ({ character, talks: talks.get(character.id)! }));
}

function newest(db: Database, user: Account, limit: number) {
  // Looks further back than the limit, because private characters and those this user may not meet
  // still drop out. Beyond the latest 1000 nobody is considered, even if the list stays short.
  const last = db.all<{ id: number }>('SELECT id FROM all_characters ORDER BY id DESC LIMIT 1000');
  return inOrder(
    db,
    user,
    last.map(({ id }) => id),
    { limit },
  );
}

const row = (character: Character) => ({ ...somebody(character), author: character.creator_name });

/** Two who talked with them last; with the world's own people its readers do as well. */
function chatters(db: Database, user: Account, { id, look }: Character) {
  const faces = db
    .all<Account>(
      `SELECT them.* FROM chats JOIN ${members} AS them ON viewer = ? AND them.uid = chats.uid
       WHERE character = ? AND avatar <> '' ORDER BY updated_at DESC LIMIT 2`,
      user.uid,
      id,
    )
    .map(({ avatar }) => avatar);
  if (typeof look === 'string') {
    const first = Math.floor(steady(`reader of ${id}`) * readers().length);
    // With 40 readers and a first of 38, the second is (38 + 7) % 40 = 5; the remainder keeps both
    // inside the list.
    for (const n of [0, 7]) faces.push(pictureOf(readers()[(first + n) % readers().length]!.look, 'avatar'));
  }
  // People who really chatted stand in front: with one of them, the second face is the first
  // reader's and the other reader is cut off.
  return faces.slice(0, 2);
}

/**
 * A past week's end lies behind now, so its negative rest becomes 0. Rounding up keeps a running
 * week from showing 0 before it is over.
 */
const weekRanking = (db: Database, user: Account, week: number) => ({
  rankingList: ranking(db, user, week).map(({ character, talks }) => ({
    ...row(character),
    chatRoundCount: talks,
    chatters: chatters(db, user, character),
  })),
  timeRemaining: Math.max(0, Math.ceil((endOf(week) - Date.now()) / 1000)),
});

export const rankingAnswers = answers({
  getHomeThisWeekRank: ({ db, user }) => weekRanking(db, user, thisWeek()),
  getHomeLastWeekRank: ({ db, user }) => weekRanking(db, user, thisWeek() - 1),
  getHomeNewRank: ({ db, user }) =>
    newest(db, user, NEW).map(character => ({ ...row(character), picture: pictureOf(character.look, 'card') })),

  // A strip without anybody is left out, such as last week's when nobody talked. strips is defined
  // further down, which works because it is called only when a question comes in.
  getHomeRankBanner: ({ db, user, language }) => strips(db, user, language).filter(({ roleList }) => roleList.length),
});

/**
 * Uses row alone, without the chatters, so a strip saves the query per character that the full
 * ranking makes.
 */
const strips = (db: Database, user: Account, language: Language) => [
  {
    type: 'rank',
    title: say('Loved this week')[language],
    roleList: ranking(db, user, thisWeek(), FACES).map(({ character }) => row(character)),
  },
  { type: 'new', title: say('New here')[language], roleList: newest(db, user, FACES).map(row) },
  {
    type: 'rank',
    jumpType: 'lastweek',
    title: say('Loved last week')[language],
    roleList: ranking(db, user, thisWeek() - 1, FACES).map(({ character }) => row(character)),
  },
];
