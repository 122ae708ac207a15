import { defineRoutes } from '@/base/defineRoutes';

export const accountRoutes = defineRoutes({
  UserChangePwdPage: () => import('./UserChangePwdPage'),
  UserForgetPage: () => import('./UserForgetPage'),
  InterestedPage: () => import('./InterestedPage'),
  UserLoginPage: () => import('./UserLoginPage'),
  UserRegPage: () => import('./UserRegPage'),
  AccountCancelPage: () => import('./AccountCancelPage'),
  FontSizeSettingPage: () => import('./FontSizeSettingPage'),
  SettingPage: () => import('./SettingPage'),
  AppraisePage: () => import('./AppraisePage'),
  DeveloperPage: () => import('./DeveloperPage'),
  PushSettingsPage: () => import('./PushSettingsPage'),
  SendMailPage: () => import('./SendMailPage'),
  QuanFavoritePage: () => import('./QuanFavoritePage'),
  QuanHistoryPag: () => import('./QuanHistoryPag'),
  InboxPage: () => import('./InboxPage'),
  RealNamePage: () => import('./RealNamePage'),
});
