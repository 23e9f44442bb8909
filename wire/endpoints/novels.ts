// Novels in chapters.
import { get, pages, post, reads, whenGiven } from '../endpoint';
import { anything, int, named, text } from '../fields';

const novel = { indexId: text };

export const novels = {
  getNovelHome: get('/base/book/index', {}, anything, reads),
  postNovelListOfCategory: get('/base/book/list', { categoryId: int, ...pages(15) }, anything, reads),
  postNovelDetail: post('/base/book/detail', novel, anything, reads),
  postNovelChapterList: post('/base/book/chapter', novel, anything, reads),
  postNovelRead: post('/base/book/read', { indexId: text, page: whenGiven(named('novel_page', int)) }, anything, reads),
  postBookUnlockTypes: post('/base/book/unlockPop', novel, anything, reads),
  postUnlockBook: post('/base/book/unlock', { indexId: text, unlockType: int }),
};
