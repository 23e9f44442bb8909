// Finding somebody to talk with and something to read.
import { fixed, get, pages, post, reads, whenGiven } from '../endpoint';
import { anything, choice, int, list, record, text } from '../fields';
import { RoleInfoStoryModel } from '../records/character';
import { FeedEvent, HomeFeedPage } from '../records/feed';

export const home = {
  getHomeList: get(
    '/base/new_index/homepage_v2',
    {
      /** The tab's `typeId`. */
      taleType: int,
      ...pages(10),
      // The link that led to installing the app, until it has been followed.
      materialId: whenGiven(text),
      deepLink: whenGiven(text),
      type: whenGiven(text),
      value: whenGiven(text),
      gender: whenGiven(text),
    },
    HomeFeedPage,
    reads,
  ),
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

  getRoleInfoPage: post('/base/aiChat/rolePageInfo', { roleId: text }, anything, reads),
  getRoleInfo: post('/base/newIndex/getRoleInfo', { roleId: text }, RoleInfoStoryModel, reads),
  getStoryCharacterDetail: get('/base/newIndex/detail', { type: text, id: text }, anything, reads),
  getRecommendStory: get('/base/index/recommend', { type: fixed(text, '') }, anything, reads),
  /** Somebody who fits the interests that the user named. */
  postRecommendCharacter: post('/base/new_index/userTagRecommendRole', {}, record({ roleId: text }), reads),

  homeEventExposure: post('/base/new_index/event_record', { events: list(FeedEvent) }),
  homeEventClick: post('/base/new_index/event_record', { events: list(FeedEvent) }),
};
