import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const mediaRoutes = defineRoutes({
  VideoIndexPage: unbuilt,
  VideoHomePage: unbuilt,
  VideoDetailPage: unbuilt,
  VideoListPage: unbuilt,
  PublishZelvoVideoPage: unbuilt,
  indexSearchPage: unbuilt,
  EditZelvoUserPage: unbuilt,
  FansListPage: unbuilt,
  ZelvoNumberListPage: unbuilt,
  MyZelvoIndexPage: unbuilt,
  PublishNewsPage: unbuilt,
  PublishPreviewPage: unbuilt,
  UnreadMessagePage: unbuilt,
});
