/*
 * Lists the purchase pages by route name for the app's navigation.
 */
import { defineRoutes } from '@/base/defineRoutes';

/**
 * Each entry is a function around import(), so a page's module is asked for only when that
 * function is called. A key is the route's name and has to match the one used to open the page.
 */
export const purchaseRoutes = defineRoutes({
  PurchasePage: () => import('./PurchasePage'),
  NewPurchasePage: () => import('./NewPurchasePage'),
  PriceForcastPurchasePage: () => import('./PriceForcastPurchasePage'),
  invitationPage: () => import('./invitationPage'),
  invitationPage2: () => import('./invitationPage2'),
  shareQRcode: () => import('./shareQRcode'),
  OnlinePayPage: () => import('./OnlinePayPage'),
  RoulettePayPage: () => import('./RoulettePayPage'),
  BottlePayPage: () => import('./BottlePayPage'),
  FyszyPurchasePage: () => import('./FyszyPurchasePage'),
  MemberUserPage: () => import('./MemberUserPage'),
  couponPage: () => import('./couponPage'),
});
