/*
 * Ties the names of the home section's screens to loaders, each wrapping a dynamic import so that
 * the module is requested only when the loader is called.
 */
import { defineRoutes } from '@/base/defineRoutes';

/**
 * Navigation calls use these keys as plain strings, such as 'AuctionSearchPage' in the search
 * results, so a renamed key must be changed there too.
 */
export const homeRoutes = defineRoutes({
  IndexPage: () => import('./HomePage'),
  SearchResultTabPage: () => import('./search/SearchResultTabPage'),
  AuctionSearchPage: () => import('./search/AuctionSearchPage'),
  NavMorePage: () => import('./manager/NavMorePage'),
  NavSubscribePage: () => import('./manager/NavSubscribePage'),
  HomeAppManagerPage: () => import('./apps/HomeAppManagerPage'),
  HotRankPage: () => import('./ranking/HotRankPage'),
  DailyReadPage: () => import('./ranking/DailyReadPage'),
  IndexOnSalePage: () => import('./offer/IndexOnSalePage'),
  SelectDataPage: () => import('./SelectDataPage'),
  NewSearchPage: () => import('./search/NewSearchPage'),
  SpotSearchPage: () => import('./search/SpotSearchPage'),
  ResourceSearchPage: () => import('./search/ResourceSearchPage'),
});
