/*
 * Sorts the novels onto shelves and answers with the shelves for the novel page, or with one shelf
 * page by page. A shelf is no more than a rule, so the same novel can stand on several. Both
 * answers start from the novels that `readingsFor` gives for this user and make the same cards of
 * them.
 */
import type { Phrase } from '../../core/phrases';
import type { Account } from '../../store/accounts';
import type { Database } from '../../store/Database';
import { interests } from '../../store/interests';
import { chatsBefore, pageOf, shortCount } from '../../store/numbers';
import { readingsFor } from '../../store/readings';
import { answers } from '../feature';
import { say } from './texts';

type Book = Extract<ReturnType<typeof readingsFor>[number], { kind: 'novel' }>;

/** Chapters that one reads before the tea is cold. */
const SHORT = 3;

interface Shelf {
  id: number;
  name: Phrase;
  /**
   * Decides anew at each request whether a novel belongs here.
   */
  holds: (book: Book) => boolean;
}

/**
 * The two shelves by length split the novels between them: 3 chapters go to the first, 4 to the
 * second. The others compare a novel's category with the interest's English title, whatever the
 * user's language is.
 */
const shelves: Shelf[] = [
  { id: 101, name: say('Loved this week'), holds: () => true },
  { id: 102, name: say('Before the tea is cold'), holds: ({ chapters }) => chapters.length <= SHORT },
  { id: 103, name: say('For a long evening'), holds: ({ chapters }) => chapters.length > SHORT },
  ...interests.map(({ id, title }) => ({ id, name: title, holds: ({ category }: Book) => category === title.en })),
];

/**
 * An unknown categoryId finds no shelf and gives an empty list, not a refusal.
 */
const booksOn = (shelf: Shelf | undefined, all: readonly Book[]) => (shelf ? all.filter(shelf.holds) : []);

const booksFor = (db: Database, user: Account) =>
  readingsFor(db, user).filter((reading): reading is Book => reading.kind === 'novel');

/**
 * Needs nothing but the id, so a novel shows the same figure on its card and in its details.
 */
export const viewsOf = ({ id }: { id: string }) => shortCount(chatsBefore(Number(id)));

const card = (book: Book) => ({
  storyId: book.id,
  indexId: book.id,
  cover: book.cover,
  title: book.title,
  views: viewsOf(book),
});

/** As many of a shelf's novels come with it. */
const FIRST = 8;

export const shelfAnswers = answers({
  getNovelHome({ db, user, language }) {
    const all = booksFor(db, user);
    return {
      topData: shelves
        .map(shelf => ({ shelf, books: booksOn(shelf, all) }))
        // One alone stands on the others.
        .filter(({ books }) => books.length > 1)
        .map(({ shelf: { id, name }, books }) => ({
          categoryId: id,
          categoryName: name[language],
          storyList: books.slice(0, FIRST).map(card),
        })),
    };
  },

  // Goes through the whole shelf, including novels beyond the eight that the novel page shows.
  postNovelListOfCategory({ db, user, params }) {
    const { limit, offset } = pageOf(params);
    const shelf = shelves.find(({ id }) => id === params.categoryId);
    return {
      list: booksOn(shelf, booksFor(db, user))
        .slice(offset, offset + limit)
        .map(card),
    };
  },
});
