/*
 * Ties each route name to an import that runs on demand.
 */
import { defineRoutes } from '@/base/defineRoutes';

export const webRoutes = defineRoutes({
  PDFViewPage: () => import('./PDFViewPage'),
  MapAddressPage: () => import('./MapAddressPage'),
  QuanPage: () => import('./QuanPage'),
});
