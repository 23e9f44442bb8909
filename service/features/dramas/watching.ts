/*
 * Answers the calls about dramas: details, episodes, watching, unlocking, collecting and the
 * history. Each answer about one drama first gets it through `dramaFor` for this user, then reads
 * or writes three tables that hold places, unlocks and collectors. Episode numbers count from 1
 * everywhere here, while the `episodes` array counts from 0. A film's address leaves this code
 * only with a pass, and only for an episode that is free or unlocked.
 */
import { pictureOf } from '#world';
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { charactersFor } from '../../store/characters';
import { did } from '../../store/counts';
import type { Database } from '../../store/Database';
import { dramaFor, dramasFor, type Play } from '../../store/dramas';
import { chatsBefore, shortCount } from '../../store/numbers';
import { withPass } from '../../store/passes';
import { charge, prices } from '../../store/prices';
import { answers } from '../feature';
import { say } from './texts';

/**
 * The primary keys carry the rules: one place per user and drama, one unlock per episode, one
 * entry per collector. All rows go when their account is deleted.
 */
export const watchingStep = `
  /* Which episode somebody watched last. */
  CREATE TABLE drama_places (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    drama INTEGER NOT NULL,
    episode INTEGER NOT NULL,
    updated_at INTEGER NOT NULL,
    PRIMARY KEY (uid, drama)
  ) STRICT, WITHOUT ROWID;
  CREATE TABLE drama_unlocks (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    drama INTEGER NOT NULL,
    episode INTEGER NOT NULL,
    PRIMARY KEY (uid, drama, episode)
  ) STRICT, WITHOUT ROWID;
  CREATE TABLE drama_collectors (
    drama INTEGER NOT NULL,
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    PRIMARY KEY (drama, uid)
  ) STRICT, WITHOUT ROWID;
`;

/** The first episodes cost nothing, each of the others is unlocked once and for all. */
const FREE = 4;

interface Place {
  drama: number;
  episode: number;
}

/**
 * Newest first; the history relies on this order.
 */
const places = (db: Database, { uid }: Account) =>
  db.all<Place>('SELECT * FROM drama_places WHERE uid = ? ORDER BY updated_at DESC', uid);

/**
 * A drama that this user hasn't watched yet starts at episode 1.
 */
const lastEpisode = (db: Database, user: Account, { id }: Play) =>
  places(db, user).find(({ drama }) => drama === Number(id))?.episode ?? 1;

/**
 * Free episodes never need a row: 4 is open to everybody, 5 only with an entry in `drama_unlocks`.
 */
const isUnlocked = (db: Database, { uid }: Account, { id }: Play, episode: number) =>
  episode <= FREE ||
  db.one('SELECT 1 FROM drama_unlocks WHERE uid = ? AND drama = ? AND episode = ?', uid, Number(id), episode) !==
    undefined;

/**
 * Refuses numbers outside the drama: 0 looks at index -1 and one past the end finds nothing
 * either, so both are undefined. The writing answers call it before they store a number.
 */
const episodeOf = ({ episodes }: Play, number: number) =>
  episodes[number - 1] ?? refuse(say('This episode isn’t there'));

/**
 * Real collectors come on top of a tenth of `chatsBefore`, rounded down: 1,239 and 2 collectors
 * make 123 + 2 = 125, which `shortCount` then puts into its form.
 */
const collectors = (db: Database, { id }: Play) => {
  const { count } = db.one<{ count: number }>(
    'SELECT COUNT(*) AS count FROM drama_collectors WHERE drama = ?',
    Number(id),
  )!;
  return shortCount(Math.floor(chatsBefore(Number(id)) / 10) + count);
};

export const watchingAnswers = answers({
  postShortsDetailRequest({ db, user, params }) {
    const play = dramaFor(db, user, params.dramaId);
    const { id: dramaId, title, abstract: description, cover, author: authorName } = play;
    return { info: { dramaId, title, description, cover, authorName, readEpisode: lastEpisode(db, user, play) } };
  },

  postShortsEpisodeListRequest({ db, user, params, language }) {
    const play = dramaFor(db, user, params.dramaId);
    // The whole cast travels as one JSON value, so the SQL stays the same however many play in it.
    const cast = JSON.stringify(play.cast.map(({ id }) => Number(id)));
    return {
      episodeList: play.episodes.map(({ film, still, subtitles }, i) => {
        // The index is one less than the episode number: i = 3 is episode 4, still free. A locked
        // episode is listed with its price but an empty address.
        const isUnlock = isUnlocked(db, user, play, i + 1);
        return {
          episodeNumber: i + 1,
          isUnlock,
          episodeCover: still,
          episodeUrl: isUnlock ? withPass(db, film) : '',
          subtitles: subtitles(language),
          coins: isUnlock ? 0 : prices.dramaEpisode.coins,
        };
      }),
      collectCount: collectors(db, play),
      dramaStatus: say('Complete')[language],
      isCollected:
        db.one('SELECT 1 FROM drama_collectors WHERE drama = ? AND uid = ?', Number(play.id), user.uid) !== undefined,
      characters: charactersFor(db, user, {
        where: 'id IN (SELECT value FROM json_each(?))',
        values: [cast],
      }).map(({ person, look }) => ({ id: person.id, name: person.name, picture: pictureOf(look, 'avatar') })),
    };
  },

  postShortsEpisodeWatch({ db, user, params: { dramaId, episodeNumber } }) {
    const play = dramaFor(db, user, dramaId);
    episodeOf(play, episodeNumber);
    did(db, user.uid, 'episode');
    // The row is overwritten by the latest episode, not the furthest: going back from 5 to 2
    // leaves 2. The new time moves the drama to the front of the history.
    db.run(
      `INSERT INTO drama_places VALUES (?, ?, ?, ?)
       ON CONFLICT (uid, drama) DO UPDATE SET episode = excluded.episode, updated_at = excluded.updated_at`,
      user.uid,
      Number(play.id),
      episodeNumber,
      Date.now(),
    );
  },

  postShortsEpisodeUnlock({ db, user, params: { dramaId, episodeNumber } }) {
    const play = dramaFor(db, user, dramaId);
    episodeOf(play, episodeNumber);
    // Keeps a repeated call from being charged, and from inserting a row that the primary key
    // would reject. Free episodes end here too, without a row.
    if (isUnlocked(db, user, play, episodeNumber)) return { balance: user.balance };
    return db.together(() => {
      db.run('INSERT INTO drama_unlocks VALUES (?, ?, ?)', user.uid, Number(play.id), episodeNumber);
      return { balance: charge(db, user.uid, 'dramaEpisode') };
    });
  },

  postShortsCollectRequest({ db, user, params: { dramaId, collect } }) {
    const play = dramaFor(db, user, dramaId);
    // Both statements take drama and user in the same order, so they share one `run`. Repeating
    // either call changes nothing.
    const change = collect
      ? 'INSERT OR IGNORE INTO drama_collectors (drama, uid) VALUES (?, ?)'
      : 'DELETE FROM drama_collectors WHERE drama = ? AND uid = ?';
    db.run(change, Number(play.id), user.uid);
    return { collectCount: collectors(db, play) };
  },

  getMineWatchDramaList({ db, user, params }) {
    const plays = dramasFor(db, user);
    return {
      historyList: places(db, user)
        .flatMap(({ drama, episode }) => {
          // Dramas that `dramasFor` doesn't give this user are dropped before the cut to
          // `pageSize`, so they take no place from others.
          const play = plays.find(({ id }) => Number(id) === drama);
          return play ? [{ dramaId: play.id, cover: play.cover, title: play.title, readEpisode: episode }] : [];
        })
        .slice(0, params.pageSize),
    };
  },
});
