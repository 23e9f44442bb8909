// Novels in chapters and dramas in short episodes.
import { fixed, get, pages, post, reads, whenGiven } from '../endpoint';
import { anything, either, int, named, text } from '../fields';

const novel = { indexId: text };
const drama = { dramaId: text };
const episode = { dramaId: text, episodeNumber: int };

export const novels = {
  getNovelHome: get('/base/book/index', {}, anything, reads),
  postNovelListOfCategory: get('/base/book/list', { categoryId: int, ...pages(15) }, anything, reads),
  postNovelDetail: post('/base/book/detail', novel, anything, reads),
  postNovelChapterList: post('/base/book/chapter', novel, anything, reads),
  postNovelRead: post('/base/book/read', { indexId: text, page: whenGiven(named('novel_page', int)) }, anything, reads),
  postBookUnlockTypes: post('/base/book/unlockPop', novel, anything, reads),
  postUnlockBook: post('/base/book/unlock', { indexId: text, unlockType: int }),

  postShortsDetailRequest: post('/base/drama/detail', drama, anything, reads),
  postShortsEpisodeListRequest: post('/base/drama/episodeList', drama, anything, reads),
  postShortsEpisodeWatch: post('/base/drama/watch', episode),
  postShortsEpisodeUnlock: post('/base/drama/unlock', episode),
  postShortsCollectRequest: post('/base/drama/collect', {
    dramaId: text,
    collect: named('action_type', either(1, 2)),
  }),
  getMineWatchDramaList: post(
    '/base/drama/watchRecord',
    { page: fixed(int, 1), pageSize: fixed(int, 10) },
    anything,
    reads,
  ),
};
