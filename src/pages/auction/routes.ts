import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const auctionRoutes = defineRoutes({
  AuctionIndexPage: unbuilt,
  AuctionIndexPages: () => import('./AuctionIndexPages'),
  AuctionFavoritePage: () => import('./AuctionFavoritePage'),
  AuctionDetailPage: () => import('./AuctionDetailPage'),
  AuctionDetailPages: () => import('./AuctionDetailPages'),
  AuctionDetailPages2: () => import('./AuctionDetailPages2'),
  AuctionADListPage: unbuilt,
  MyHistoryPage: () => import('./MyHistoryPage'),
  MyHistoryPages: () => import('./MyHistoryPages'),
  ApplyPage: () => import('./ApplyPage'),
  AuctionNewsPage: unbuilt,
  AuctionNewsPages: () => import('./AuctionNewsPages'),
  AuctionBizPage: unbuilt,
  SearchListPage: unbuilt,
  AssetSearchPage: unbuilt,
  AssetSearchPages: () => import('./AssetSearchPages'),
  SearchResultePage: () => import('./SearchResultePage'),
  BiddingPage: () => import('./notices/BiddingPage'),
});
