import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const futuresRoutes = defineRoutes({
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
});
