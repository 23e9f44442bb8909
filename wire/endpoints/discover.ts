// Searching, and who is loved this week.
import { fixed, get, newerReads, pages, post, reads, readsOften } from '../endpoint';
import { anything, choice, list, record, text, words } from '../fields';
import {
  CollectionResponse,
  HomeRankBannerBean,
  HomeRankNewItemBean,
  SearchInitBean,
  SearchResultListBean,
  UserActivityResponse,
  WeekRanking,
} from '../records/discover';

/**
 * Loads rankings, the search page, search results, activities and collections, with every call
 * declared as a read. A search answers three lists, of characters, authors and stories, and all of
 * them use this one item shape, so a change to `SearchResultListBean` affects each.
 */
const found = list(SearchResultListBean);

/**
 * The two weekly rankings differ only in path and share `WeekRanking`. Opening the search page
 * sends `page` and `pageSize` as fixed nulls, while an actual search goes to `doSearch` with
 * keywords, one of five categories and pages of 10.
 */
export const discover = {
  getHomeRankBanner: post('/base/ranking_list/index', {}, list(HomeRankBannerBean), reads),
  getHomeNewRank: post('/base/ranking_list/newList', {}, list(HomeRankNewItemBean), reads),
  getHomeThisWeekRank: post('/base/ranking_list/thisWeekRank', {}, WeekRanking, reads),
  getHomeLastWeekRank: post('/base/ranking_list/lastWeekRank', {}, WeekRanking, reads),
  getSearchInit: post(
    '/base/search',
    { page: fixed(anything, null), pageSize: fixed(anything, null) },
    SearchInitBean,
    readsOften,
  ),
  getSearchResultList: post(
    '/base/search/doSearch',
    {
      keywords: words,
      category: choice('all', 'role', 'story', 'author', 'book'),
      ...pages(10),
    },
    record({ roleList: found, authorList: found, storyList: found }),
    readsOften,
  ),
  getActivities: get('/base/Activity/index', {}, UserActivityResponse, newerReads),
  getCollectionDetail: get('/base/BookCharacter/list', { bookId: text }, CollectionResponse, newerReads),
};
