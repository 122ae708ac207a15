import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const newsRoutes = defineRoutes({
  VipPage: unbuilt,
  PriceForcastPage: unbuilt,
  PriceForcastDetailPage: unbuilt,
  CommonNewsListPage: () => import('./CommonNewsListPage'),
  FuturesAnalyzeNewsPage: unbuilt,
  NewsCategoryListPage: () => import('./NewsCategoryListPage'),
  NewsContentPage: unbuilt,
  NewsContentPage2: () => import('./NewsContentPage2'),
  NewsRecommendListPage: () => import('./NewsRecommendListPage'),
  NewsSearchListPage: unbuilt,
  NewsSearchPage: unbuilt,
  VipNewsContentPage: unbuilt,
  VipNewsContentPage2: unbuilt,
  VipCenterPage: unbuilt,
  VipNewsListPage: unbuilt,
  CommentListPage: () => import('./CommentListPage'),
});
