import { defineRoutes, type ScreenLoader } from '@/base/defineRoutes';

import type { NewsListName } from './news/newsLists';

const newsList =
  (name: NewsListName): ScreenLoader =>
  async () => ({ default: (await import('./news/newsLists')).newsListScreens[name] });

export const commodityRoutes = defineRoutes({
  SteelDataListPage: newsList('SteelDataListPage'),
  FysCityPage: () => import('./prices/FysCityPage'),
  FysPurchasePricePage: () => import('./prices/FysPurchasePricePage'),
  SteelScrapAlloyGoodsPage: () => import('./alloy/SteelScrapAlloyGoodsPage'),
  SteelAlloyGoodsDetailPage: () => import('./alloy/SteelAlloyGoodsDetailPage'),
  BxgNewsListPage: newsList('BxgNewsListPage'),
  BxgNewsListPage2: newsList('BxgNewsListPage2'),
  BxgNewsSectionListPage: newsList('BxgNewsSectionListPage'),
  FysNewsListPage: newsList('FysNewsListPage'),
  FerroalloyPricePage: newsList('FerroalloyPricePage'),
  FerroalloyCompaniesListPage: () => import('./companies/FerroalloyCompaniesListPage'),
  MetalsNewsPage: newsList('MetalsNewsPage'),
  MetalsCompaniesListPage: () => import('./companies/MetalsCompaniesListPage'),
  BxgEquipmentMakerPage: () => import('./companies/BxgEquipmentMakerPage'),
  FlashNewsListPage2: newsList('FlashNewsListPage2'),
  MarketInformationPage: newsList('MarketInformationPage'),
  PriceCalculatePage: () => import('./alloy/PriceCalculatePage'),
  IronPrice: () => import('./companies/IronPrice'),
  FyszySpotPage: () => import('./prices/FyszySpotPage'),
  FyszyNewsPage: newsList('FyszyNewsPage'),
  LonghuPage: () => import('./prices/LonghuPage'),
  IronFactoryPricePage: () => import('./companies/IronFactoryPricePage'),
  IronProductPricePage: () => import('./prices/IronProductPricePage'),
  IronNewsListPage: newsList('IronNewsListPage'),
  IronFuturesPage: () => import('./indicators/IndicatorPage'),
  SteelSourcePage: newsList('SteelSourcePage'),
  MeiJiaoDataPage: () => import('./indicators/IndicatorPage'),
});
