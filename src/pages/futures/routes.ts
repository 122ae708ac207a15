import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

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
