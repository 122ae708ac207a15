import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const accountRoutes = defineRoutes({
  UserChangePwdPage: unbuilt,
  UserForgetPage: unbuilt,
  InterestedPage: unbuilt,
  UserLoginPage: () => import('./UserLoginPage'),
  UserRegPage: () => import('./UserRegPage'),
  AccountCancelPage: unbuilt,
  FontSizeSettingPage: unbuilt,
  SettingPage: unbuilt,
  AppraisePage: unbuilt,
  DeveloperPage: unbuilt,
  PushSettingsPage: unbuilt,
  SendMailPage: unbuilt,
  QuanFavoritePage: unbuilt,
  QuanHistoryPag: unbuilt,
  InboxPage: unbuilt,
  RealNamePage: unbuilt,
});
