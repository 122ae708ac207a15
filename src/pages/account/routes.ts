import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const accountRoutes = defineRoutes({
  UserChangePwdPage: unbuilt,
  UserForgetPage: unbuilt,
  InterestedPage: unbuilt,
  UserLoginPage: () => import('./UserLoginPage'),
  UserRegPage: () => import('./UserRegPage'),
  AccountCancelPage: unbuilt,
  FontSizeSettingPage: () => import('./FontSizeSettingPage'),
  SettingPage: () => import('./SettingPage'),
  AppraisePage: unbuilt,
  DeveloperPage: () => import('./DeveloperPage'),
  PushSettingsPage: () => import('./PushSettingsPage'),
  SendMailPage: unbuilt,
  QuanFavoritePage: () => import('./QuanFavoritePage'),
  QuanHistoryPag: () => import('./QuanHistoryPag'),
  InboxPage: unbuilt,
  RealNamePage: unbuilt,
});
