// Novels in chapters.
import { get, pages, post, reads, whenGiven } from '../endpoint';
import { bit, int, list, maybe, named, record, text } from '../fields';
import { BookCategoryModel, BookChapterModel, BookDetailModel, BookModel, BookUnlockModel } from '../records/novels';

const novel = { indexId: text };

export const novels = {
  getNovelHome: get('/base/book/index', {}, record({ topData: list(BookCategoryModel) }), reads),
  postNovelListOfCategory: get(
    '/base/book/list',
    { categoryId: int, ...pages(15) },
    record({ list: list(BookModel) }),
    reads,
  ),
  postNovelDetail: post('/base/book/detail', novel, record({ detail: maybe(BookDetailModel) }), reads),
  postNovelChapterList: post('/base/book/chapter', novel, record({ list: list(BookChapterModel) }), reads),
  /** Without a page it is the one where the reader stopped. */
  postNovelRead: post(
    '/base/book/read',
    { indexId: text, page: whenGiven(named('novel_page', int)) },
    BookChapterModel,
    reads,
  ),
  /** Remembers where the reader is, to the paragraph, and whether they have seen the end. */
  postNovelPlace: post('/base/book/place', {
    indexId: text,
    page: named('novel_page', int),
    paragraph: int,
    isEnd: bit,
  }),
  postBookUnlockTypes: post('/base/book/unlockPop', novel, record({ popData: list(BookUnlockModel) }), reads),
  postUnlockBook: post('/base/book/unlock', { indexId: text, unlockType: int }, record({ balance: maybe(int) })),
};
