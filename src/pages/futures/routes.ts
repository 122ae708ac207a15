/*
 * Ties the names of the futures screens to functions that import their modules, so that a module
 * is asked for only when its function is called. A key is the name by which a screen is opened.
 */
import { defineRoutes } from '@/base/defineRoutes';

export const futuresRoutes = defineRoutes({
  FuturePage1: () => import('./FuturePage1'),
  FuturesDetailPage: () => import('./FuturesDetailPage'),
  JichaDetailPage: () => import('./JichaDetailPage'),
  BasisDiffPage: () => import('./BasisDiffPage'),
  DateRangePickerPage: () => import('./DateRangePickerPage'),
  OpenAccountPage: () => import('./OpenAccountPage'),
  FutureMorePage: () => import('./FutureMorePage'),
  OpenAccountPage1: () => import('./OpenAccountPage1'),
  AnalysisModule: () => import('./AnalysisModule'),
  ReportModule: () => import('./ReportModule'),
  reportMorePage: () => import('./reportMorePage'),
});
