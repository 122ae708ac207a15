/*
 * Maps page names to import functions, so that a page's module can stay unloaded until its
 * function is called.
 */
import { defineRoutes } from '@/base/defineRoutes';

export const genericRoutes = defineRoutes({
  ImageGalleryPage: () => import('./ImageGalleryPage'),
  AreaPickerPage: () => import('./AreaPickerPage'),
  InputTextPage: () => import('./InputTextPage'),
  ListViewPage: () => import('./ListViewPage'),
  IosNoNetWorkSolutionPage: () => import('./IosNoNetWorkSolutionPage'),
});
