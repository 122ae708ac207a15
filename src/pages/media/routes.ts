import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const mediaRoutes = defineRoutes({
  VideoIndexPage: unbuilt,
  VideoHomePage: unbuilt,
  VideoDetailPage: unbuilt,
  VideoListPage: unbuilt,
  PublishZelvoVideoPage: unbuilt,
  indexSearchPage: unbuilt,
  EditZelvoUserPage: () => import('./accounts/EditZelvoUserPage'),
  FansListPage: () => import('./feed/FansListPage'),
  ZelvoNumberListPage: () => import('./feed/ZelvoNumberListPage'),
  MyZelvoIndexPage: () => import('./accounts/MyZelvoIndexPage'),
  PublishNewsPage: () => import('./accounts/PublishNewsPage'),
  PublishPreviewPage: () => import('./accounts/PublishPreviewPage'),
  UnreadMessagePage: () => import('./feed/UnreadMessagePage'),
});
