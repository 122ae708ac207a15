import { MORE_TEXT, type QuoteItem } from '@/components/quote/PriceCardSwiper';
import { HttpUtils } from '@/services/http/HttpUtils';
import { LinkRouteMap } from '@/services/links/LinkRouteMap';
import { openMiniProgramLink } from '@/services/links/miniProgramLink';
import { navigateLink } from '@/services/links/navigateLink';
import { productAction } from '@/services/links/productAction';
import type { QuoteMarketRow } from '@/services/quotes/markets';
import type { RouteName } from '@/base/navigationTypes';

import type { IconItem } from '../components/CategoryIconGridView';
import type { PriceGroup } from './channelParts';

type Target = { route: RouteName; data?(item: IconItem, channel: number): object };

/** Icons that lead elsewhere on these channels than in other menus. */
const TARGETS: Record<string, Target> = {
  priceEstimation: { route: 'PriceCalculatePage' },
  hejinduvavavByDuvavav: { route: 'SteelScrapAlloyListPage', data: ({ pName }) => ({ pName }) },
  jinkoushangBytiekuangshi: {
    route: 'FactoryBasePage',
    data: ({ pName, id, pid }, superPid) => ({ pName, id, pid, superPid }),
  },
  hjfgSource: { route: 'SteelScrapAlloyGoodsPage' },
};

/** Opens such an icon's screen; answers whether there is one. */
export function openOwnScreen(item: IconItem, channel: number): boolean {
  const { pURL } = item;
  if (!pURL || !Object.hasOwn(TARGETS, pURL)) return false;
  const { route, data } = TARGETS[pURL];
  HttpUtils.navigate(route, data?.(item, channel));
  return true;
}

/** The icon of the market that `market` is about. */
const MARKET_ICON = 423;

export function openIcon(item: IconItem, channel: number, market?: QuoteMarketRow): void {
  const { pURL, id } = item;
  if (openMiniProgramLink(pURL)) return;
  if (Number(id) === MARKET_ICON) {
    if (market) HttpUtils.navigate('OldSpotDetailPage', { data: market });
  } else if (!openOwnScreen(item, channel)) {
    navigateLink(pURL, item);
  }
}

/** Scrap steel and non-ferrous scrap have industry data behind their last card. */
const WITH_INDUSTRY_DATA = [20, 21];

export function openQuoteCard(card: QuoteItem, channel: number, icons: readonly IconItem[]): void {
  if (card.name !== MORE_TEXT || WITH_INDUSTRY_DATA.includes(channel)) {
    productAction(card, channel);
    return;
  }
  const prices = icons.find(({ pName }) => pName?.includes('价格'));
  if (!prices?.pURL || !Object.hasOwn(LinkRouteMap, prices.pURL)) return;
  const { id, pid, pName, pURL } = prices;
  HttpUtils.navigate(LinkRouteMap[pURL!], { id, pid, pName, pURL });
}

/** Billets and iron ore have tables of their own, coal and coke for its second and third card. */
export function hasPriceTable(channel: number, index: number): boolean {
  return [22, 36].includes(channel) || (channel === 38 && [1, 2].includes(index));
}

export function openPriceCard({ mobileVarietyNew, parentID: pid }: PriceGroup, index: number, channel: number): void {
  const route = hasPriceTable(channel, index) ? 'PriceTablePage' : 'OldSpotPage';
  HttpUtils.navigate(route, { id: mobileVarietyNew?.id, pid, pName: mobileVarietyNew?.name });
}
