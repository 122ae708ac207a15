import { askToCall, callPhone } from '@/services/device/phone';
import {
  type AuctionIndex,
  auctionIndex,
  auctionSearch,
  clearAuctionDataCaches,
} from '@/services/storage/cachedReplies';
import { HttpUtils } from '@/services/http/HttpUtils';
import { whenAllowed } from '@/services/account/whenAllowed';
import { returnOnlyNumber } from '@/services/values/texts';
import { globals } from '@/base/globals';

import { formatStrToArr, getTimeColor2, isToday, replaceContent } from './auctionTexts';
import { afterLogin, type LinkSource, type LinkTarget, openOutside, openWebPage } from './serverLinks';

/** Link codes of the disposal area; each needs a login. */
const LINK_CODES: Record<string, LinkTarget> = {
  zc_qiye: { route: 'AuctionNewsPages', data: { type: '企业处置' } },
  zc_paimai: { route: 'AuctionNewsPages', data: { type: '拍卖招标' } },
  zc_sell: { route: 'AuctionNewsPages', data: { type: '供应' } },
  zc_buy: { route: 'AuctionNewsPages', data: { type: '求购' } },
  zc_subscribe: { route: 'BookingPage' },
  zc_history: { route: 'MyHistoryPages' },
  zc_xinxi: { route: 'AuctionCompanyPages2' },
  zc_huiyuan: { route: 'AuctionVipPage' },
  favorite: { route: 'AuctionFavoritePage' },
};

export const AuctionUtils = {
  /**
   * Opens what a link of the disposal area names. `allowed` is the user's right to the tile tapped; where
   * that can change with a login, `afterVisit` takes the place of opening it for those who log in first.
   */
  intentAction(
    source: LinkSource,
    link?: string | null,
    showTitleBar = false,
    title: string | null = null,
    allowed: unknown = true,
    afterVisit?: () => void,
  ): void {
    whenAllowed({ right: allowed, offer: { reason: 'membersOnly', route: 'AuctionVipPage' } }, () => {
      if (!link || link === 'other' || openOutside(link)) return;
      if (Object.hasOwn(LINK_CODES, link)) {
        const { route, data } = LINK_CODES[link];
        const open = () => HttpUtils.navigate(route, { title, ...data });
        afterLogin(source, (!globals.userInfo && afterVisit) || open);
      } else {
        openWebPage(link, showTitleBar);
      }
    });
  },

  saveAuctionIndex(data: AuctionIndex): void {
    if (data.keyword) globals.zcKeyword = data.keyword;
    globals.zcRole = data.role ?? null;
    auctionIndex.store(data);
  },
  loadAuctionIndex: auctionIndex.load,
  saveAuctionSearch: auctionSearch.save,
  loadAuctionSearch: auctionSearch.load,
  preLoadHomeData: async (): Promise<void> => {
    await Promise.all([auctionIndex.preload(), auctionSearch.preload()]);
  },
  clearAuctionDataCaches,

  callPhone(text = '拨打电话或加微信发布', phone?: string | number | null, accept?: string): void {
    askToCall(text, phone, accept);
  },
  /** Calls someone who sells or buys, with a word on deposits first. */
  callWithWarning(phone?: string | number | null, accept?: string): void {
    AuctionUtils.callPhone('是否拨打电话 (若对方要求支付定金，请谨慎支付!)', phone, accept);
  },
  toCall: callPhone,

  replaceContent,
  getTimeColor2,
  isToday,
  returnOnlyNumber,
  returnOnlyNumber1: returnOnlyNumber,
  formatStrToArr,
};
