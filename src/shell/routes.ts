import { accountRoutes } from '@/pages/account/routes';
import { auctionRoutes } from '@/pages/auction/routes';
import { commodityRoutes } from '@/pages/commodity/routes';
import { dataRoutes } from '@/pages/data/routes';
import { disposalRoutes } from '@/pages/disposal/routes';
import { futuresRoutes } from '@/pages/futures/routes';
import { genericRoutes } from '@/pages/generic/routes';
import { homeRoutes } from '@/pages/home/routes';
import { marketRoutes } from '@/pages/market/routes';
import { mediaRoutes } from '@/pages/media/routes';
import { newsRoutes } from '@/pages/news/routes';
import { purchaseRoutes } from '@/pages/purchase/routes';
import { spotRoutes } from '@/pages/spot/routes';
import { steelRoutes } from '@/pages/steel/routes';
import { webRoutes } from '@/pages/web/routes';

import { mergeRoutes, type ScreenLoader } from '@/base/defineRoutes';
import type { TabName } from '@/base/navigationTypes';

/**
 * Every screen of the stack by its route name. `Tab`, the lowest route, is the tab bar and belongs
 * to the navigator itself.
 */
export const stackScreens = mergeRoutes(
  genericRoutes,
  webRoutes,
  accountRoutes,
  newsRoutes,
  spotRoutes,
  steelRoutes,
  homeRoutes,
  commodityRoutes,
  futuresRoutes,
  dataRoutes,
  auctionRoutes,
  disposalRoutes,
  purchaseRoutes,
  marketRoutes,
  mediaRoutes,
);

type DevelopmentScreens = Record<'GalleryPage' | 'ModelListPage' | 'BlankPage', ScreenLoader>;
type BuiltScreens = typeof stackScreens & DevelopmentScreens;

declare module '@/base/navigationTypes' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface StackScreens extends BuiltScreens {}
}

/** The screens of the five tabs. Some are stack screens too: pushed, they open a second copy. */
export const tabScreens: Record<TabName, ScreenLoader> = {
  HomePage: stackScreens.IndexPage,
  SpotPage: stackScreens.SpotPage,
  VipPage: stackScreens.VipPage,
  AuctionIndexPage: stackScreens.AuctionIndexPages,
  MyPage: () => import('@/pages/account/MyPage'),
};

/** Screens for developers, left out of builds that are not made for demonstration. */
export const developmentScreens: Partial<DevelopmentScreens> =
  process.env.EXPO_PUBLIC_GALLERY === '1'
    ? {
        GalleryPage: () => import('@/pages/gallery/GalleryPage'),
        ModelListPage: () => import('@/pages/gallery/ModelListPage'),
        BlankPage: () => import('@/pages/gallery/BlankPage'),
      }
    : {};
