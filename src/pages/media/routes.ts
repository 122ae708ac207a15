import { defineRoutes } from '@/base/defineRoutes';

export const mediaRoutes = defineRoutes({
  EditZelvoUserPage: () => import('./accounts/EditZelvoUserPage'),
  FansListPage: () => import('./feed/FansListPage'),
  ZelvoNumberListPage: () => import('./feed/ZelvoNumberListPage'),
  MyZelvoIndexPage: () => import('./accounts/MyZelvoIndexPage'),
  PublishNewsPage: () => import('./accounts/PublishNewsPage'),
  PublishPreviewPage: () => import('./accounts/PublishPreviewPage'),
  UnreadMessagePage: () => import('./feed/UnreadMessagePage'),
  VideoIndexPage: () => import('./videos/VideoIndexPage'),
  VideoHomePage: () => import('./videos/VideoHomePage'),
  VideoDetailPage: () => import('./videos/VideoDetailPage'),
  VideoListPage: () => import('./videos/VideoListPage'),
  PublishZelvoVideoPage: () => import('./videos/PublishZelvoVideoPage'),
  indexSearchPage: () => import('./videos/indexSearchPage'),
});
