import { defineRoutes } from '@/base/defineRoutes';

export const dataRoutes = defineRoutes({
  DataChartPage: () => import('./DataChartPage'),
  DataCompareListPage: () => import('./DataCompareListPage'),
  DataModelPage: () => import('./DataModelPage'),
  FeelingMartPage: () => import('./FeelingMartPage'),
  InventoryChartPage: () => import('./InventoryChartPage'),
  PolicyReportIndexPage: () => import('./PolicyReportIndexPage'),
  SteelScrapMapPage: () => import('./SteelScrapMapPage'),
  TreasureIndexPage: () => import('./TreasureIndexPage'),
  IndustryDataPage: () => import('./IndustryDataPage'),
  ReferralsDataPage: () => import('./ReferralsDataPage'),
  ReferralsDataPages: () => import('./ReferralsDataPages'),
  ReferralsListPage: () => import('./ReferralsListPage'),
  ProductDataListPage: () => import('./ProductDataListPage'),
});
