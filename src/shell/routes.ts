import type { ComponentType } from 'react';

import type { ScreenProps } from './navigation';
import type { TabName } from './tabs';

export type ScreenLoader = () => Promise<{ default: ComponentType<ScreenProps> }>;
type Screens = Record<string, ScreenLoader>;

/** A route whose screen does not exist yet. */
const unbuilt: ScreenLoader = () => import('./UnbuiltPage');

const generic: Screens = {
  PDFViewPage: () => import('@/pages/web/PDFViewPage'),
  ImageGalleryPage: () => import('@/pages/generic/ImageGalleryPage'),
  AreaPickerPage: () => import('@/pages/generic/AreaPickerPage'),
  InputTextPage: () => import('@/pages/generic/InputTextPage'),
  ListViewPage: () => import('@/pages/generic/ListViewPage'),
  MapAddressPage: () => import('@/pages/web/MapAddressPage'),
  QuanPage: () => import('@/pages/web/QuanPage'),
  IosNoNetWorkSolutionPage: () => import('@/pages/generic/IosNoNetWorkSolutionPage'),
};

const account: Screens = {
  UserChangePwdPage: unbuilt,
  UserForgetPage: unbuilt,
  InterestedPage: unbuilt,
  UserLoginPage: () => import('@/pages/account/UserLoginPage'),
  UserRegPage: () => import('@/pages/account/UserRegPage'),
  AccountCancelPage: unbuilt,
  FontSizeSettingPage: unbuilt,
  SettingPage: unbuilt,
  AppraisePage: unbuilt,
  DeveloperPage: unbuilt,
  PushSettingsPage: unbuilt,
  SendMailPage: unbuilt,
  QuanFavoritePage: unbuilt,
  QuanHistoryPag: unbuilt,
  InboxPage: unbuilt,
  RealNamePage: unbuilt,
};

const news: Screens = {
  VipPage: unbuilt,
  PriceForcastPage: unbuilt,
  PriceForcastDetailPage: unbuilt,
  CommonNewsListPage: unbuilt,
  FuturesAnalyzeNewsPage: unbuilt,
  NewsCategoryListPage: unbuilt,
  NewsContentPage: unbuilt,
  NewsContentPage2: () => import('@/pages/news/NewsContentPage2'),
  NewsRecommendListPage: unbuilt,
  NewsSearchListPage: unbuilt,
  NewsSearchPage: unbuilt,
  VipNewsContentPage: unbuilt,
  VipNewsContentPage2: unbuilt,
  VipCenterPage: unbuilt,
  VipNewsListPage: unbuilt,
  CommentListPage: () => import('@/pages/news/CommentListPage'),
};

const spot: Screens = {
  PriceTablePage: unbuilt,
  OtherTablePage: unbuilt,
  PriceTableSteelPage: unbuilt,
  SpotPage: unbuilt,
  OldSpotPage: unbuilt,
  LonghuPricePage: unbuilt,
  RelationPricePage: unbuilt,
  PriceSummaryPage: unbuilt,
  PriceSummaryDetailPage: unbuilt,
  wayCatalysisPage: unbuilt,
  wayCatalysisListPage: unbuilt,
  wayCatalysisPurchasePage: unbuilt,
  ManufacturersPage: unbuilt,
  SpotDetailListPage: unbuilt,
  SpotDetailPage: unbuilt,
  OpenShowCompany: unbuilt,
  OldSpotDetailPage: unbuilt,
  SpotHistoryTrendPage: unbuilt,
  SpotRelatedNewsPage: unbuilt,
  OutPricePage: unbuilt,
  OutPriceNoAuthPage: unbuilt,
  EngineeringQuotePage: unbuilt,
  SteelScrapAlloyListPage: unbuilt,
  FlashNewsListPage: unbuilt,
  YsGridDataPage: unbuilt,
  SubscribeSpot: unbuilt,
  SubscribeDetailPage: unbuilt,
};

const steel: Screens = {
  SteelYardPage: unbuilt,
  SteelYardPageNew: unbuilt,
  SteelCityPage: unbuilt,
  resourcesMoule: unbuilt,
  FysTabModulePage: unbuilt,
  JcTabModulePage: unbuilt,
  DudTabModulePage: unbuilt,
  ResourcesModulePage: unbuilt,
  GcTabModulePage: unbuilt,
  SelectCityView: unbuilt,
  SteelDataIndexPage: unbuilt,
  SteelResearchPage: unbuilt,
  SteelResearchPage2: unbuilt,
  SteelResearchPage3: unbuilt,
  SteelYardTabPage: unbuilt,
  SteelFactoryPricePage: unbuilt,
  SteelFactoryDetailPageNews: unbuilt,
  SteelAdjustPriceSummary: unbuilt,
  SteelFactoryDetailPage: unbuilt,
  FeizhiAdjustPricePage: unbuilt,
  SteelAdjustPricePage: unbuilt,
  ZhiAdjustPricePage: unbuilt,
  PaperSubsidyPage: unbuilt,
  OtherSteelAdjustPricePage: unbuilt,
  SteelAdjustPriceModule: unbuilt,
  SteelPriceSummaryDetailPage: unbuilt,
  SteelBulletinPage: unbuilt,
  FactoryBasePage: unbuilt,
  JoinPage: unbuilt,
  SteelScrapBaseDetailPage: unbuilt,
  SteelScrapBaseDetailPageNew: unbuilt,
  SteelScrapBaseList: unbuilt,
  SteelScrapBaseCommonList: unbuilt,
  SteelScrapBaseIndexPage: unbuilt,
  SteelScrapBasePublishPage: unbuilt,
  SteelScrapBasePublishPage2: unbuilt,
  TxtNewsListPage: unbuilt,
};

const home: Screens = {
  IndexPage: () => import('@/pages/home/HomePage'),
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
};

const commodity: Screens = {
  SteelDataListPage: unbuilt,
  FysCityPage: unbuilt,
  FysPurchasePricePage: unbuilt,
  SteelScrapAlloyGoodsPage: unbuilt,
  SteelAlloyGoodsDetailPage: unbuilt,
  BxgNewsListPage: unbuilt,
  BxgNewsListPage2: unbuilt,
  BxgNewsSectionListPage: unbuilt,
  FysNewsListPage: unbuilt,
  FerroalloyPricePage: unbuilt,
  FerroalloyCompaniesListPage: unbuilt,
  MetalsNewsPage: unbuilt,
  MetalsCompaniesListPage: unbuilt,
  BxgEquipmentMakerPage: unbuilt,
  FlashNewsListPage2: unbuilt,
  MarketInformationPage: unbuilt,
  PriceCalculatePage: unbuilt,
  IronPrice: unbuilt,
  FyszySpotPage: unbuilt,
  FyszyNewsPage: unbuilt,
  LonghuPage: unbuilt,
  IronFactoryPricePage: unbuilt,
  IronProductPricePage: unbuilt,
  IronNewsListPage: unbuilt,
  IronFuturesPage: unbuilt,
  SteelSourcePage: unbuilt,
  MeiJiaoDataPage: unbuilt,
};

const futures: Screens = {
  FuturePage1: unbuilt,
  FuturesDetailPage: unbuilt,
  JichaDetailPage: unbuilt,
  BasisDiffPage: unbuilt,
  OpenAccountPage: unbuilt,
  FutureMorePage: unbuilt,
  OpenAccountPage1: unbuilt,
  AnalysisModule: unbuilt,
  ReportModule: unbuilt,
  reportMorePage: unbuilt,
};

const data: Screens = {
  DataChartPage: unbuilt,
  DataCompareListPage: unbuilt,
  DataModelPage: unbuilt,
  FeelingMartPage: unbuilt,
  InventoryChartPage: unbuilt,
  PolicyReportIndexPage: unbuilt,
  SteelScrapMapPage: unbuilt,
  TreasureIndexPage: unbuilt,
  IndustryDataPage: unbuilt,
  ReferralsDataPage: unbuilt,
  ReferralsDataPages: unbuilt,
  ReferralsListPage: unbuilt,
  ProductDataListPage: unbuilt,
};

const auction: Screens = {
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
};

const disposal: Screens = {
  AuctionPurchasePage: unbuilt,
  AddSubscribePage: unbuilt,
  AddSubscribePages: unbuilt,
  BookingPage: unbuilt,
  SubscribeAreaPage: unbuilt,
  AuctionVipPage: unbuilt,
  VipRightPage: unbuilt,
  AuctionPublishPage: unbuilt,
  AuctionPublishPages: unbuilt,
  AuctionQRcodePages: unbuilt,
  MySubscribePage: unbuilt,
  SubscribeListPage: unbuilt,
  SubscribeListPages: unbuilt,
  MySubscribePageNew: unbuilt,
  BookingChargerPage: unbuilt,
  AuctionCompanyPage: unbuilt,
  AuctionCompanyPages: unbuilt,
  AuctionCompanyPages2: unbuilt,
  CompanyMonitorPages: unbuilt,
  CompanyDetailPage: unbuilt,
  AssetNewPublishPage: unbuilt,
  AuctionCompanyInfoPage: unbuilt,
};

const purchase: Screens = {
  PurchasePage: unbuilt,
  NewPurchasePage: unbuilt,
  PriceForcastPurchasePage: unbuilt,
  invitationPage: unbuilt,
  invitationPage2: unbuilt,
  shareQRcode: unbuilt,
  OnlinePayPage: unbuilt,
  RoulettePayPage: unbuilt,
  BottlePayPage: unbuilt,
  FyszyPurchasePage: unbuilt,
  MemberUserPage: unbuilt,
  couponPage: unbuilt,
};

const market: Screens = {
  CommonBizListPage: unbuilt,
  DudBizPage: unbuilt,
  EquipmentQuotePricePage: unbuilt,
  QuanDetailListPage: unbuilt,
  QuanDetailPage: unbuilt,
  QuanPublishCategoryPage: unbuilt,
  QuanPublishPage: unbuilt,
  QuanMyPublishPage: unbuilt,
  QuanMyRelease: unbuilt,
  QuanNewPublishPage: unbuilt,
  QuanSearchListPage: unbuilt,
  QuanSearchPage: unbuilt,
  QuanShopPage: unbuilt,
  SteelScrapDetailPage: unbuilt,
  SteelScrapListPage: unbuilt,
  EquipmentPage: unbuilt,
  EpCompanyPage: unbuilt,
  BrandPage: unbuilt,
  EquipmentDetailPage: unbuilt,
  EquipmentDetailPages: unbuilt,
  PKEditorPage: unbuilt,
  PKDetailPage: unbuilt,
  ScrapTradingListPage: unbuilt,
  ScrapTradingDetailPage: unbuilt,
  ResourceListPage: unbuilt,
  ResourceDetailPage: unbuilt,
  ResourcePage: unbuilt,
};

const media: Screens = {
  VideoIndexPage: unbuilt,
  VideoHomePage: unbuilt,
  VideoDetailPage: unbuilt,
  VideoListPage: unbuilt,
  PublishZelvoVideoPage: unbuilt,
  indexSearchPage: unbuilt,
  EditZelvoUserPage: unbuilt,
  FansListPage: unbuilt,
  ZelvoNumberListPage: unbuilt,
  MyZelvoIndexPage: unbuilt,
  PublishNewsPage: unbuilt,
  PublishPreviewPage: unbuilt,
  UnreadMessagePage: unbuilt,
};
/**
 * Every screen of the stack by its route name; a screen's code loads when it is first opened.
 * `Tab`, the lowest route, is the tab bar and belongs to the navigator itself.
 */
export const stackScreens: Screens = {
  ...generic,
  ...account,
  ...news,
  ...spot,
  ...steel,
  ...home,
  ...commodity,
  ...futures,
  ...data,
  ...auction,
  ...disposal,
  ...purchase,
  ...market,
  ...media,
};

/** The screens of the five tabs. Some are stack screens too: pushed, they open a second copy. */
export const tabScreens: Record<TabName, ScreenLoader> = {
  HomePage: home.IndexPage,
  SpotPage: spot.SpotPage,
  VipPage: news.VipPage,
  AuctionIndexPage: auction.AuctionIndexPages,
  MyPage: unbuilt,
};

/** Screens for developers, left out of builds that are not made for demonstration. */
export const developmentScreens: Screens =
  process.env.EXPO_PUBLIC_GALLERY === '1'
    ? { GalleryPage: () => import('@/pages/gallery/GalleryPage') }
    : {};

export function inRoutes(name: string): boolean {
  return name === 'Tab' || Object.hasOwn(stackScreens, name) || Object.hasOwn(developmentScreens, name);
}
