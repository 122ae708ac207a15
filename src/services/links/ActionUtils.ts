import {
  clearHomeDataCaches,
  clearInboxLastTime,
  firstPage,
  homeData,
  inboxTime,
} from '@/services/storage/cachedReplies';
import { HttpUtils } from '@/services/http/HttpUtils';
import { openURL, toDownloadPelkoApp } from '@/services/sharing/handOffs';
import { settings } from '@/settings';

import { needUserLogin } from '@/services/account/needUserLogin';
import { productAction, toZelvoData } from './productAction';
import { afterLogin, type LinkSource, type LinkTarget, openOutside, openWebPage } from './serverLinks';

/** Link codes of ads, banners and tiles; each needs a login. */
const LINK_CODES: Record<string, LinkTarget> = {
  equipment: { route: 'BrandPage' },
  futuresAnalysis: { route: 'FuturesAnalyzeNewsPage' },
  ZelvoVideo: { route: 'VideoHomePage' },
  treasure: { route: 'TreasureIndexPage' },
  project: { route: 'EngineeringQuotePage' },
  '/quan/guarantee.do': { route: 'SteelScrapListPage', data: { title: '废钢现货', type: 1 } },
  '/quan/guarantee2.do': { route: 'SteelScrapListPage', data: { title: '废不锈钢', type: 2 } },
  '/quan/guarantee3.do': { route: 'SteelScrapListPage', data: { title: '废旧有色', type: 3 } },
  yard: { route: 'SteelScrapBaseIndexPage' },
  quan: { route: 'QuanDetailListPage' },
  futures: { route: 'FuturePage1' },
  onlinepay: { route: 'OnlinePayPage' },
  auctionpay: { route: 'AuctionPurchasePage' },
  mobilepay: { route: 'PurchasePage' },
  onlinepay2: { route: 'OnlinePayPage', data: { type: 'onlinepay2' } },
};

export const ActionUtils = {
  /** Opens what a server link names: a screen, a mini program, another app or a web page. */
  intentAction(
    source: LinkSource,
    link?: string | null,
    showTitleBar = false,
    tipCount = 0,
    callbackArgument?: unknown,
  ): void {
    if (!link) return;
    if (link === settings.pelkoShortLink) {
      openURL(link, () => toDownloadPelkoApp());
    } else if (openOutside(link)) {
      return;
    } else if (link.includes('listIndexShort.do')) {
      afterLogin(source, () => HttpUtils.navigate('YsGridDataPage'));
    } else if (link === 'zelvo') {
      const zelvoCallback = () => source?.zelvoCallback?.(callbackArgument);
      afterLogin(source, () =>
        HttpUtils.navigate('ZelvoNumberListPage', { tipCount, zelvoCallback }),
      );
    } else if (link === 'disposal') {
      afterLogin(source, () => HttpUtils.navigateWithTabName('BiddingPage'));
    } else if (Object.hasOwn(LINK_CODES, link)) {
      const { route, data } = LINK_CODES[link];
      afterLogin(source, () => HttpUtils.navigate(route, data));
    } else {
      openWebPage(link, showTitleBar, { isDuvavav: link.includes('zvduvavav_standard_map') });
    }
  },

  productAction,
  toZelvoData,
  needUserLogin,

  saveFirstPageData: firstPage.store,
  loadFirstPageData: async (): Promise<unknown> => (await firstPage.load())?.result ?? null,
  preLoadFirstPageData: firstPage.preload,

  loadQuanNav: homeData.load,
  loadInboxLastTime: inboxTime.preload,
  preLoadHomeData: async (): Promise<void> => {
    await inboxTime.preload();
    await homeData.preload();
  },
  clearHomeDataCaches,
  clearInboxLastTime,
};
