import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const auctionRoutes = defineRoutes({
  AuctionIndexPage: unbuilt,
  AuctionIndexPages: () => import('./AuctionIndexPages'),
  AuctionFavoritePage: unbuilt,
  AuctionDetailPage: unbuilt,
  AuctionDetailPages: () => import('./AuctionDetailPages'),
  AuctionDetailPages2: () => import('./AuctionDetailPages2'),
  AuctionADListPage: unbuilt,
  MyHistoryPage: () => import('./MyHistoryPage'),
  MyHistoryPages: () => import('./MyHistoryPages'),
  ApplyPage: () => import('./ApplyPage'),
  AuctionNewsPage: unbuilt,
  AuctionNewsPages: unbuilt,
  AuctionBizPage: unbuilt,
  SearchListPage: unbuilt,
  AssetSearchPage: unbuilt,
  AssetSearchPages: () => import('./AssetSearchPages'),
  SearchResultePage: () => import('./SearchResultePage'),
  BiddingPage: unbuilt,
});
