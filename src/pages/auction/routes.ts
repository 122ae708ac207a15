import { defineRoutes } from '@/base/defineRoutes';

export const auctionRoutes = defineRoutes({
  AuctionIndexPage: () => import('./older/AuctionIndexPage'),
  AuctionIndexPages: () => import('./AuctionIndexPages'),
  AuctionFavoritePage: () => import('./AuctionFavoritePage'),
  AuctionDetailPage: () => import('./AuctionDetailPage'),
  AuctionDetailPages: () => import('./AuctionDetailPages'),
  AuctionDetailPages2: () => import('./AuctionDetailPages2'),
  AuctionADListPage: () => import('./older/AuctionADListPage'),
  MyHistoryPage: () => import('./MyHistoryPage'),
  MyHistoryPages: () => import('./MyHistoryPages'),
  ApplyPage: () => import('./ApplyPage'),
  AuctionNewsPage: () => import('./older/AuctionNewsPage'),
  AuctionNewsPages: () => import('./AuctionNewsPages'),
  AuctionBizPage: () => import('./older/AuctionBizPage'),
  SearchListPage: () => import('./older/SearchListPage'),
  AssetSearchPage: () => import('./older/AssetSearchPage'),
  AssetSearchPages: () => import('./AssetSearchPages'),
  SearchResultePage: () => import('./SearchResultePage'),
  BiddingPage: () => import('./notices/BiddingPage'),
});
