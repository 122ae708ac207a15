import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const auctionRoutes = defineRoutes({
  AuctionIndexPage: unbuilt,
  AuctionIndexPages: unbuilt,
  AuctionFavoritePage: unbuilt,
  AuctionDetailPage: unbuilt,
  AuctionDetailPages: () => import('./AuctionDetailPages'),
  AuctionDetailPages2: () => import('./AuctionDetailPages2'),
  AuctionADListPage: unbuilt,
  MyHistoryPage: unbuilt,
  MyHistoryPages: unbuilt,
  ApplyPage: () => import('./ApplyPage'),
  AuctionNewsPage: unbuilt,
  AuctionNewsPages: unbuilt,
  AuctionBizPage: unbuilt,
  SearchListPage: unbuilt,
  AssetSearchPage: unbuilt,
  AssetSearchPages: unbuilt,
  SearchResultePage: unbuilt,
  BiddingPage: unbuilt,
});
