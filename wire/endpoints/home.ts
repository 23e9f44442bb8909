// The feed of people and stories.
import { get, pages, post, reads, whenGiven } from '../endpoint';
import { int, list, record, text } from '../fields';
import { FeedEvent, HomeFeedPage } from '../records/home';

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
  /** Somebody who fits the interests that the user named. */
  postRecommendCharacter: post(
    '/base/new_index/userTagRecommendRole',
    {},
    record({ roleId: text, name: text, picture: text, background: text }),
    reads,
  ),
  homeEventExposure: post('/base/new_index/event_record', { events: list(FeedEvent) }),
  homeEventClick: post('/base/new_index/event_record', { events: list(FeedEvent) }),
};
