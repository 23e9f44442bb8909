export { DiscoverTab, HomeRankBannerView, openCollection, openRankings, openSearchPage } from './open';
