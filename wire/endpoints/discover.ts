// Searching, and who is loved this week.
import { fixed, get, newerReads, pages, post, reads } from '../endpoint';
import { anything, choice, text } from '../fields';
import { CollectionResponse, UserActivityResponse } from '../records/discover';

export const discover = {
  getHomeRankBanner: post('/base/ranking_list/index', {}, anything, reads),
  getHomeNewRank: post('/base/ranking_list/newList', {}, anything, reads),
  getHomeThisWeekRank: post('/base/ranking_list/thisWeekRank', {}, anything, reads),
  getHomeLastWeekRank: post('/base/ranking_list/lastWeekRank', {}, anything, reads),
  getSearchInit: post(
    '/base/search',
    { page: fixed(anything, null), pageSize: fixed(anything, null) },
    anything,
    reads,
  ),
  getSearchResultList: post(
    '/base/search/doSearch',
    {
      keywords: text,
      category: choice('all', 'role', 'story', 'author', 'book'),
      ...pages(10),
    },
    anything,
    reads,
  ),
  getActivities: get('/base/Activity/index', {}, UserActivityResponse, newerReads),
  getCollectionDetail: get('/base/BookCharacter/list', { bookId: text }, CollectionResponse, newerReads),
};
