import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const auctionRoutes = defineRoutes({
  AuctionIndexPage: unbuilt,
  AuctionIndexPages: unbuilt,
  AuctionFavoritePage: unbuilt,
  AuctionDetailPage: unbuilt,
  AuctionDetailPages: unbuilt,
  AuctionDetailPages2: unbuilt,
  AuctionADListPage: unbuilt,
  MyHistoryPage: unbuilt,
  MyHistoryPages: unbuilt,
  ApplyPage: unbuilt,
  AuctionNewsPage: unbuilt,
  AuctionNewsPages: unbuilt,
  AuctionBizPage: unbuilt,
  SearchListPage: unbuilt,
  AssetSearchPage: unbuilt,
  AssetSearchPages: unbuilt,
  SearchResultePage: unbuilt,
  BiddingPage: unbuilt,
});
