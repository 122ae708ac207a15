import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const futuresRoutes = defineRoutes({
  FuturePage1: () => import('./FuturePage1'),
  FuturesDetailPage: () => import('./FuturesDetailPage'),
  JichaDetailPage: () => import('./JichaDetailPage'),
  BasisDiffPage: () => import('./BasisDiffPage'),
  OpenAccountPage: unbuilt,
  FutureMorePage: () => import('./FutureMorePage'),
  OpenAccountPage1: unbuilt,
  AnalysisModule: unbuilt,
  ReportModule: unbuilt,
  reportMorePage: unbuilt,
});
