/*
 * Answers for one novel: its details, its chapters, the place where somebody stopped and the
 * unlocking of the rest. Each call first gets the book through `novelFor`. What is unlocked and
 * where somebody is are kept apart, so saving a place never opens a chapter. Chapter texts aren't
 * in these answers: `postNovelRead` gives a link, which the feature's media route opens.
 */
import { pictureOf } from '#world';
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { charactersFor } from '../../store/characters';
import { did } from '../../store/counts';
import type { Database } from '../../store/Database';
import { type Book, novelFor, novelPlaces } from '../../store/novels';
import { withPass } from '../../store/passes';
import { charge, prices } from '../../store/prices';
import { answers } from '../feature';
import { paragraphsOf } from './document';
import { viewsOf } from './shelves';
import { say } from './texts';

/**
 * A row means that the whole novel is unlocked. The primary key allows one per user and novel, and
 * the rows go with the account.
 */
export const unlocksStep = `
  CREATE TABLE novel_unlocks (
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    novel INTEGER NOT NULL,
    PRIMARY KEY (uid, novel)
  ) STRICT, WITHOUT ROWID;
`;

/** The first chapters cost nothing; the rest of a novel is unlocked together, once and for all. */
const FREE = 2;
/**
 * The unlockType that `postBookUnlockTypes` offers and the only one that `postUnlockBook` takes.
 */
const COINS = 2;
/** Words that one reads in a minute. */
const PACE = 220;

const isUnlocked = (db: Database, { uid }: Account, { id }: Book) =>
  db.one('SELECT 1 FROM novel_unlocks WHERE uid = ? AND novel = ?', uid, Number(id)) !== undefined;

/**
 * Book ids are text and places hold numbers, so without Number the strict comparison would never
 * match.
 */
const placeIn = (db: Database, user: Account, { id }: Book) =>
  novelPlaces(db, user).find(({ novel }) => novel === Number(id));

/**
 * Counts all chapters and rounds up: 2,300 words at 220 a minute make 10.45, so 11 minutes.
 */
const minutesOf = ({ chapters }: Book) =>
  Math.ceil(chapters.reduce((words, { text }) => words + text.split(/\s+/).length, 0) / PACE);

/**
 * Has to fit the route in this feature's `media`, or the links lead nowhere.
 */
export const documentPath = (id: string, page: number) => `/media/novels/${id}/${page}`;

/**
 * Lists locked chapters as well, marked as such. Without an unlock, pages 1 and 2 are available.
 */
const pagesOf = (db: Database, user: Account, book: Book) => {
  const isWhole = isUnlocked(db, user, book);
  return book.chapters.map(({ title }, i) => ({
    page: i + 1,
    pageTitle: title,
    isAvailable: isWhole || i < FREE,
  }));
};

export const readingAnswers = answers({
  postNovelDetail({ db, user, params, language }) {
    const book = novelFor(db, user, params.indexId);
    const { id, cover, title, abstract, author, chapters } = book;
    return {
      detail: {
        indexId: id,
        storyId: id,
        cover,
        title,
        abstract,
        authorName: author,
        chapters: chapters.length,
        readingTime: say('{minutes} min')[language].replace('{minutes}', String(minutesOf(book))),
        views: viewsOf(book),
      },
    };
  },

  postNovelChapterList: ({ db, user, params }) => ({
    list: pagesOf(db, user, novelFor(db, user, params.indexId)),
  }),

  postNovelRead({ db, user, params }) {
    const book = novelFor(db, user, params.indexId);
    const place = placeIn(db, user, book);
    // The page asked for, else the saved one, else the first. A number outside the book finds no
    // page and is refused.
    const number = params.page ?? place?.page ?? 1;
    const page = pagesOf(db, user, book)[number - 1] ?? refuse(say('This chapter isn’t there'));
    const cast = book.cast.map(({ id }) => Number(id));
    // A locked chapter still answers with its title, but with an empty link. The saved paragraph
    // counts only on the page where it was saved; other pages start at 0.
    return {
      ...page,
      link: page.isAvailable ? withPass(db, documentPath(book.id, number)) : '',
      paragraph: place?.page === number ? place.paragraph : 0,
      characters: charactersFor(db, user, {
        where: 'id IN (SELECT value FROM json_each(?))',
        values: [JSON.stringify(cast)],
      }).map(({ person, look }) => ({ id: person.id, name: person.name, picture: pictureOf(look, 'avatar') })),
    };
  },

  postNovelPlace({ db, user, params: { indexId, page, paragraph, isEnd } }) {
    const book = novelFor(db, user, indexId);
    const chapter = book.chapters[page - 1] ?? refuse(say('This chapter isn’t there'));
    const before = placeIn(db, user, book);
    const part = Math.min(Math.max(paragraph, 0) / paragraphsOf(chapter).length, 1);
    // In a book of 10 chapters, halfway through page 3 is 100 * 2.5 / 10 = 25. Short of isEnd it
    // stops at 99, even after the last paragraph.
    const process = isEnd ? 100 : Math.min(Math.floor((100 * (page - 1 + part)) / book.chapters.length), 99);
    // Whoever goes on to the next one has read it.
    if (page > (before?.page ?? page) || (isEnd && before?.process !== 100)) did(db, user.uid, 'chapter');
    db.run(
      `INSERT INTO novel_places (uid, novel, page, paragraph, process, updated_at) VALUES (?, ?, ?, ?, ?, ?)
       ON CONFLICT (uid, novel) DO UPDATE SET page = excluded.page, paragraph = excluded.paragraph,
         process = excluded.process, updated_at = excluded.updated_at`,
      user.uid,
      Number(book.id),
      page,
      Math.max(paragraph, 0),
      process,
      Date.now(),
    );
  },

  postBookUnlockTypes({ db, user, params, language }) {
    const book = novelFor(db, user, params.indexId);
    if (isUnlocked(db, user, book)) return { popData: [] };
    const { coins } = prices.novel;
    const unlockDesc = say('Read on for {coins} coins')[language].replace('{coins}', String(coins));
    return { popData: [{ unlockType: COINS, unlockDesc, coins }] };
  },

  postUnlockBook({ db, user, params: { indexId, unlockType } }) {
    const book = novelFor(db, user, indexId);
    // Comes before the price and the type, so a repeated call costs nothing and answers with the
    // present balance.
    if (isUnlocked(db, user, book)) return { balance: user.balance };
    if (unlockType !== COINS) refuse(say('This can only be had for coins'));
    // The unlock and its payment belong together: neither may be kept without the other.
    return db.together(() => {
      db.run('INSERT INTO novel_unlocks VALUES (?, ?)', user.uid, Number(book.id));
      return { balance: charge(db, user.uid, 'novel') };
    });
  },
});
