import { defineRoutes, unbuilt } from '@/base/defineRoutes';

export const purchaseRoutes = defineRoutes({
  PurchasePage: () => import('./PurchasePage'),
  NewPurchasePage: () => import('./NewPurchasePage'),
  PriceForcastPurchasePage: () => import('./PriceForcastPurchasePage'),
  invitationPage: unbuilt,
  invitationPage2: unbuilt,
  shareQRcode: unbuilt,
  OnlinePayPage: unbuilt,
  RoulettePayPage: unbuilt,
  BottlePayPage: () => import('./BottlePayPage'),
  FyszyPurchasePage: () => import('./FyszyPurchasePage'),
  MemberUserPage: () => import('./MemberUserPage'),
  couponPage: unbuilt,
});
