import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const dataRoutes = defineRoutes({
  DataChartPage: () => import('./DataChartPage'),
  DataCompareListPage: () => import('./DataCompareListPage'),
  DataModelPage: () => import('./DataModelPage'),
  FeelingMartPage: () => import('./FeelingMartPage'),
  InventoryChartPage: () => import('./InventoryChartPage'),
  PolicyReportIndexPage: () => import('./PolicyReportIndexPage'),
  SteelScrapMapPage: () => import('./SteelScrapMapPage'),
  TreasureIndexPage: () => import('./TreasureIndexPage'),
  IndustryDataPage: unbuilt,
  ReferralsDataPage: unbuilt,
  ReferralsDataPages: unbuilt,
  ReferralsListPage: unbuilt,
  ProductDataListPage: unbuilt,
});
