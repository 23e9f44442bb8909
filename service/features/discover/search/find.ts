import type { Database } from '../../../store/Database';
import { talksWith } from '../../../store/talks';
import { catchUp, type Kind, LETTERS, SHORTEST, withoutOne } from './finds';
import { isUnspaced, piecesOf, wordsOf } from './letters';

/** Nobody looks further down. */
const MOST = 200;
/** With fewer the search goes on to what was perhaps meant. */
const FEW = 10;
/** A longer word may have a slip before it is typed to its end. */
const LONG = 6;

/** In SQL: how badly a row fits. What is in its name says more than its tags, and these more than its introduction. */
const FIT = 'bm25(finds, 0, 10, 4, 1)';
const LOVED = `-${talksWith('rowid')}`;
/** A word that half of them hold says nothing. */
const NOTHING = -0.3;

/** What people type for our tags. Each word is one that the index has. */
const alike: Record<string, string[]> = {
  funny: ['comedy'],
  humor: ['comedy'],
  humour: ['comedy'],
  hilarious: ['comedy'],
  joke: ['comedy'],
  jokes: ['comedy'],
  love: ['romance'],
  romantic: ['romance'],
  scary: ['supernatural'],
  magic: ['fantasy'],
  scifi: ['science'],
  space: ['science'],
  crime: ['mystery'],
  singer: ['music'],
  sad: ['drama'],
  book: ['bookseller', 'librarian', 'bookshop', 'library'],
  books: ['bookseller', 'librarian', 'bookshop', 'library'],
};
const alsoCalled = (word: string) => alike[word] ?? [];
/** They say nothing about whom or what somebody looks for. */
const fillers = new Set(
  'a an and the of for in is or to with who that which likes like loves nice good some'.split(' '),
);

/** Finds things by what somebody typed: gives their numbers, the best first. */
export function find(db: Database, typed: string, ...kinds: Kind[]): number[] {
  catchUp(db);
  const words = wordsOf(typed).slice(0, 8);
  const found = new Set<number>();
  /** Each look is looser than the one before, and only for those who want more. */
  const look = (query: string, order = FIT, enough = MOST) => {
    if (!words.length || found.size >= enough) return;
    const rows = db.all<{ id: number; fit: number }>(
      `SELECT rowid AS id, ${order} AS fit FROM finds WHERE finds MATCH ? ORDER BY fit LIMIT ?`,
      `kind : (${kinds.join(' OR ')}) AND ${query}`,
      MOST,
    );
    for (const { id, fit } of rows) if (enough > 1 || fit < NOTHING) found.add(id);
  };
  const all = (each: (word: string) => string) => `(${words.map(each).join(' AND ')})`;
  const begun = words.flatMap(pieces).map(begins).join(' AND ');

  look(`name : ${all(word => `"${word}"`)}`, LOVED);
  look(`name : (^ ${begun})`, LOVED);
  look(`name : (${begun})`, LOVED);
  look(all(word => oneOf(word, alsoCalled(word))));
  look(all(word => oneOf(word, [...alsoCalled(word), ...partly(db, word)])));
  look(
    all(word => oneOf(word, [...alsoCalled(word), ...partly(db, word), ...slipped(db, word)])),
    FIT,
    FEW,
  );
  const telling = words.filter(word => !fillers.has(word));
  const any = telling.flatMap(word => (isUnspaced(word) ? piecesOf(word, 2) : [word, ...alsoCalled(word)]));
  // Only the last word may still go on: "man" isn't "many".
  const query = any.map(word => (word === words.at(-1) || isUnspaced(word) ? begins(word) : `"${word}"`)).join(' OR ');
  if (any.length) look(`(${query})`, FIT, 1);
  return [...found].slice(0, MOST);
}

/** Somebody is still typing: each word may go on. */
const begins = (word: string) => `"${word}" *`;

/** As the index has it. */
const pieces = (word: string) =>
  isUnspaced(word) && [...word].length > LETTERS ? piecesOf(word, LETTERS).slice(0, 1 - LETTERS) : [word];

const oneOf = (word: string, others: string[]) =>
  `((${pieces(word).map(begins).join(' AND ')})${others.map(other => ` OR "${other}"`).join('')})`;

const spelled = (db: Database, where: string, ...values: string[]) =>
  db
    .all<{ word: string }>(
      `SELECT DISTINCT word FROM spellings WHERE ${where} ORDER BY length(word) LIMIT 50`,
      ...values,
    )
    .map(({ word }) => word);

/** Words that hold it. */
const partly = (db: Database, word: string) =>
  word.length < SHORTEST || isUnspaced(word)
    ? []
    : spelled(db, `slip = 0 AND form BETWEEN ?1 AND ?1 || char(0x10ffff)`, word);

/** Words that it becomes with one letter more, less or other, or with two changed about. */
const slipped = (db: Database, word: string) =>
  word.length <= SHORTEST || isUnspaced(word)
    ? []
    : [word, ...withoutOne(word)].flatMap(form =>
        spelled(db, `form BETWEEN ?1 AND ?1 || ?2`, form, word.length < LONG ? '' : '\u{10ffff}'),
      );
