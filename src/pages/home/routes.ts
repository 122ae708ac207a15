import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const homeRoutes = defineRoutes({
  IndexPage: () => import('./HomePage'),
  SearchResultTabPage: () => import('./search/SearchResultTabPage'),
  AuctionSearchPage: () => import('./search/AuctionSearchPage'),
  NavMorePage: unbuilt,
  NavSubscribePage: unbuilt,
  HomeAppManagerPage: unbuilt,
  HotRankPage: unbuilt,
  DailyReadPage: unbuilt,
  IndexOnSalePage: unbuilt,
  SelectDataPage: unbuilt,
  NewSearchPage: () => import('./search/NewSearchPage'),
  SpotSearchPage: () => import('./search/SpotSearchPage'),
  ResourceSearchPage: () => import('./search/ResourceSearchPage'),
});
