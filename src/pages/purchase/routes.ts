import { defineRoutes, unbuilt } from '@/shell/defineRoutes';

export const purchaseRoutes = defineRoutes({
  PurchasePage: unbuilt,
  NewPurchasePage: unbuilt,
  PriceForcastPurchasePage: unbuilt,
  invitationPage: unbuilt,
  invitationPage2: unbuilt,
  shareQRcode: unbuilt,
  OnlinePayPage: unbuilt,
  RoulettePayPage: unbuilt,
  BottlePayPage: unbuilt,
  FyszyPurchasePage: unbuilt,
  MemberUserPage: unbuilt,
  couponPage: unbuilt,
});
