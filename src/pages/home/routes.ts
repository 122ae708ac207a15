import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const homeRoutes = defineRoutes({
  IndexPage: () => import('./HomePage'),
  SearchResultTabPage: unbuilt,
  AuctionSearchPage: unbuilt,
  NavMorePage: unbuilt,
  NavSubscribePage: unbuilt,
  HomeAppManagerPage: unbuilt,
  HotRankPage: unbuilt,
  DailyReadPage: unbuilt,
  IndexOnSalePage: unbuilt,
  SelectDataPage: unbuilt,
  NewSearchPage: unbuilt,
  SpotSearchPage: unbuilt,
  ResourceSearchPage: unbuilt,
});
