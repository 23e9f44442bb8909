/*
 * Keeps how far each reader has come in each story, as one row per account and story, and answers
 * from it. Reading a round adds its id to the row and works out the percentage from what was read
 * and the shortest way left to an end. Beginning anew empties the row but doesn't delete it, so
 * that stars and the fact of having read outlast it. The history list joins these rows with the
 * places kept for novels.
 */
import type { Round } from '#world';
import { refuse, refuseChoice } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { did } from '../../store/counts';
import type { Database } from '../../store/Database';
import { novelPlaces, novelsFor } from '../../store/novels';
import { storiesFor, storyFor, type Tale } from '../../store/stories';
import { answers } from '../feature';
import { say } from './texts';

interface Play {
  uid: number;
  story: number;
  rounds: string;
  process: number;
  stars: number;
  updated_at: number;
}

export const playsStep = `
  CREATE TABLE plays (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    story INTEGER NOT NULL REFERENCES all_stories ON DELETE CASCADE,
    /* The rounds that were read, in their order, as JSON. */
    rounds TEXT NOT NULL,
    /* In per cent. */
    process INTEGER NOT NULL,
    /* 0 until the reader was asked, -1 until they have answered. */
    stars REAL NOT NULL DEFAULT 0,
    updated_at INTEGER NOT NULL,
    PRIMARY KEY (uid, story)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX plays_by_time ON plays (uid, updated_at);
`;

export const playOf = (db: Database, { uid }: Account, { id }: Tale) =>
  db.one<Play>('SELECT * FROM plays WHERE uid = ? AND story = ?', uid, Number(id));

/**
 * No row and a story begun anew both give an empty list.
 */
export const readIn = (play?: Play): string[] => JSON.parse(play?.rounds ?? '[]');

/** How many rounds there are still from this one to the nearest end. */
function toEnd({ rounds }: Tale, from: Round): number {
  // A search in widening circles: here holds the rounds that are steps away from the first one.
  // Ids that the story doesn't contain are dropped by after, so a round that leads only to such
  // ids counts as an end.
  const known = new Map(rounds.map(round => [round.id, round]));
  const after = ({ next, options = [] }: Round) =>
    [next, ...options.map(({ to }) => to)].flatMap(id => known.get(id ?? '') ?? []);
  const met = new Set([from]);
  for (let [here, steps] = [[from], 0]; here.length; steps++) {
    if (here.some(round => !after(round).length)) return steps;
    // Rounds met earlier are left out; without that, a story that leads back to itself would be
    // walked forever.
    here = [...new Set(here.flatMap(after))].filter(round => !met.has(round));
    for (const round of here) met.add(round);
  }
  // No end can be reached from here. The length of the story is above 0, so the percentage stays
  // below 100.
  return rounds.length;
}

export const playAnswers = answers({
  getReadHistory: ({ db, user, params }) => readIn(playOf(db, user, storyFor(db, user, params.storyId))),

  /** A round was read. Whoever has come to an end is asked once how they liked it. */
  postCurrentProgress({ db, user, params }) {
    const tale = storyFor(db, user, params.storyId);
    const round =
      tale.rounds.find(({ id }) => id === (params.indexId || params.turnId)) ??
      refuse(say('This part isn’t in the story any more'));
    const play = playOf(db, user, tale);
    // The set keeps the place of the first reading, so reading a round again changes neither the
    // order nor the count.
    const read = [...new Set([...readIn(play), round.id])];
    const left = toEnd(tale, round);
    // With 3 rounds read and 2 steps left this is floor(300 / 5) = 60; at an end left is 0 and it
    // is 100. The maximum keeps it from falling when a reader turns into a longer branch.
    const process = Math.max(play?.process ?? 0, Math.floor((100 * read.length) / (read.length + left)));
    // Stars of 0 mean not asked yet. The -1 stored below is truthy, so the question comes only
    // once, even after the story is begun anew.
    const showFeedback = !left && !play?.stars;
    // Counted with the first row only; postRedoProgress keeps the row, so a second reading isn't
    // counted.
    if (!play) did(db, user.uid, 'story');
    db.run(
      `INSERT INTO plays VALUES (?, ?, ?, ?, ?, ?) ON CONFLICT (uid, story) DO UPDATE
       SET rounds = excluded.rounds, process = excluded.process, stars = excluded.stars, updated_at = excluded.updated_at`,
      user.uid,
      Number(tale.id),
      JSON.stringify(read),
      process,
      showFeedback ? -1 : (play?.stars ?? 0),
      Date.now(),
    );
    return { storyReadProcess: process, showFeedback };
  },

  /** Begins the story anew, and with it what was said in it. */
  postRedoProgress({ db, user, params }) {
    const { id } = storyFor(db, user, params.storyId);
    db.together(() => {
      db.run(`UPDATE plays SET rounds = '[]', process = 0 WHERE uid = ? AND story = ?`, user.uid, Number(id));
      db.run('DELETE FROM story_lines WHERE uid = ? AND story = ?', user.uid, Number(id));
    });
  },

  postFeedbackStars({ db, user, params }) {
    const { id } = storyFor(db, user, params.storyId);
    const { starNum } = params;
    if (starNum < 1 || starNum > 5) refuseChoice();
    db.run('UPDATE plays SET stars = ? WHERE uid = ? AND story = ?', starNum, user.uid, Number(id));
  },

  /** Novels stand among the stories. */
  storyHistoryList({ db, user }) {
    const tales = new Map(storiesFor(db, user).map(tale => [Number(tale.id), tale]));
    const books = new Map(novelsFor(db, user).map(book => [Number(book.id), book]));
    // A story begun anew has '[]' here and stays out of the history until a round is read again.
    const plays = db.all<Play>(`SELECT * FROM plays WHERE uid = ? AND rounds <> '[]'`, user.uid);
    const read = [
      ...plays.map(play => ({ ...play, found: tales.get(play.story), isLongText: 1 })),
      ...novelPlaces(db, user).map(place => ({ ...place, found: books.get(place.novel), isLongText: 2 })),
    ].sort((one, other) => other.updated_at - one.updated_at);
    return {
      list: read.flatMap(({ found, process, isLongText }) => {
        // A row may outlast the reader's access to its story or novel; then it is passed over.
        if (!found) return [];
        const { id, title, cover, hook: abstract } = found;
        return [{ storyId: id, storyIndexId: id, title, cover, abstract, process, isLongText }];
      }),
    };
  },
});
