import { page, part } from '#/nav';
import type { Somebody } from '#wire';
import type { SearchTabType } from './search/SearchModel';

/** The tab with what is going on. */
export const DiscoverTab = part(() => import('./ActivityScreen'));

/** Opens the search: what it finds of this kind shows first. */
export const openSearchPage = page<SearchTabType>(() => import('./search/SearchPage'));

/** Opens the people of a novel; `name` is the page's title. */
export const openCollection = page<Somebody>(
  () => import('./CollectionPage'),
  ({ id, name = '' }) => `/collection/${id}?title=${encodeURIComponent(name)}`,
);

/** Which ranking shows first. */
export interface RankingChoice {
  source?: string;
  isJumpLastWeek?: boolean;
}

/** Opens the rankings: this week's, last week's and who is new. */
export const openRankings = page<RankingChoice>(
  () => import('./rankings/HomeRankListPage'),
  () => '/creator_ranking',
);

/** The strip on the home page that leads to the rankings. */
export const HomeRankBannerView = part(() => import('./rankings/HomeRankBannerView'));
