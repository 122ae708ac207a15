import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const mediaRoutes = defineRoutes({
  VideoIndexPage: unbuilt,
  VideoHomePage: unbuilt,
  VideoDetailPage: unbuilt,
  VideoListPage: unbuilt,
  PublishZelvoVideoPage: unbuilt,
  indexSearchPage: unbuilt,
  EditZelvoUserPage: unbuilt,
  FansListPage: () => import('./feed/FansListPage'),
  ZelvoNumberListPage: () => import('./feed/ZelvoNumberListPage'),
  MyZelvoIndexPage: unbuilt,
  PublishNewsPage: unbuilt,
  PublishPreviewPage: unbuilt,
  UnreadMessagePage: () => import('./feed/UnreadMessagePage'),
});
