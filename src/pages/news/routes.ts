/*
 * Maps the names of the news screens to functions that import each module only when called. The
 * keys are the strings that pages pass when they navigate, so a renamed key must be changed at
 * those calls too.
 */
import { defineRoutes } from '@/base/defineRoutes';

export const newsRoutes = defineRoutes({
  VipPage: () => import('./reports/VipPage'),
  PriceForcastPage: () => import('./forecast/PriceForcastPage'),
  PriceForcastDetailPage: () => import('./forecast/PriceForcastDetailPage'),
  CommonNewsListPage: () => import('./CommonNewsListPage'),
  FuturesAnalyzeNewsPage: () => import('./FuturesAnalyzeNewsPage'),
  NewsCategoryListPage: () => import('./NewsCategoryListPage'),
  NewsContentPage: () => import('./NewsContentPage'),
  NewsContentPage2: () => import('./NewsContentPage2'),
  NewsRecommendListPage: () => import('./NewsRecommendListPage'),
  NewsSearchListPage: () => import('./NewsSearchListPage'),
  NewsSearchPage: () => import('./NewsSearchPage'),
  VipNewsContentPage: () => import('./paidArticle/VipNewsContentPage'),
  // `openReport` leads here; the similar name above belongs to a module in another folder.
  VipNewsContentPage2: () => import('./reports/VipNewsContentPage2'),
  VipCenterPage: () => import('./reports/VipCenterPage'),
  VipNewsListPage: () => import('./reports/VipNewsListPage'),
  CommentListPage: () => import('./CommentListPage'),
});
