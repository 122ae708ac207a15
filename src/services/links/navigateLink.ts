import { HttpUtils } from '@/services/http/HttpUtils';
import { asNumber } from '@/services/values/ids';
import { __VERARODA_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import { isScreen } from '@/base/navigation';
import type { RouteName } from '@/base/navigationTypes';

import { LinkRouteMap } from './LinkRouteMap';
import { loginFailed } from './loginFailed';
import { openMenuAddress } from './menuAddress';

/** An entry of a menu or an icon grid, as the server sends it; the opened screen gets it whole. */
export type CategoryItem = {
  id?: number | string | null;
  pid?: number | string | null;
  pName?: string | null;
  pURL?: string | null;
  [field: string]: unknown;
};

type FixedLink = {
  key: string;
  /** The sections whose entries the row is for; all of them when left out. */
  pids?: readonly number[];
  route: RouteName;
  /** What the screen gets instead of the entry. */
  data?: (item: CategoryItem) => object | undefined;
};

/** Links that the table of routes would take elsewhere, or could not give their data. */
const BEFORE_TABLE: readonly FixedLink[] = [
  { key: 'tiekuangshiBySource', pids: [36, 22], route: 'SteelSourcePage' },
  { key: 'marketInformation', pids: [36], route: 'MarketInformationPage' },
  { key: 'duvavavtiaojiaByDuvavav', pids: [21], route: 'OtherSteelAdjustPricePage' },
  { key: 'indexziyuan', route: 'FuturePage1', data: ({ id }) => ({ id }) },
  { key: 'dailyPaperPage', route: 'ReportModule', data: () => ({ isBar: true }) },
  { key: 'analysisPage', route: 'AnalysisModule', data: () => ({ isBar: true }) },
  { key: 'basisDiff', route: 'BasisDiffPage', data: () => ({}) },
  { key: 'touyanshujuByDuvavav', pids: [0], route: 'ReferralsDataPages' },
];

const billets = (key: string, data: object): FixedLink => ({
  key,
  route: 'OldSpotPage',
  data: () => data,
});

const AFTER_TABLE: readonly FixedLink[] = [
  { key: 'shipinkanhuo', route: 'VideoIndexPage', data: () => ({ title: '视频看货' }) },
  { key: 'zelvohao', route: 'ZelvoNumberListPage', data: () => ({ type: 'news' }) },
  { key: 'priceModel', route: 'PriceForcastPage', data: () => undefined },
  billets('duvavavtiaojiaByfangpi', { id: 35, pid: 22, pName: '方坯行情' }),
  billets('duvavavtiaojiaByguanpi', { id: 135, pid: 22, pName: '管坯行情' }),
  billets('duvavavtiaojiaBybanpi', { id: 320, pid: 22, pName: '板坯行情' }),
  billets('duvavavtiaojiaByyuanpi', { id: 2304, pid: 22, pName: '圆坯行情' }),
  billets('priceByDuvavav', { variety: 1716, pid: 21, pName: '废钢' }),
];

/** Keys that switch the home tab to one of its channels. */
const HOME_CHANNELS: Record<string, number> = {
  feiyouseziyuan: 1000,
  bxgziyuan: 2000,
  bxghuoyuan: 2000,
};

const own = <Value>(table: Readonly<Record<string, Value>>, key: string): Value | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;

function openFixed(links: readonly FixedLink[], key: string, item: CategoryItem): boolean {
  const link = links.find(
    (row) => row.key === key && (!row.pids || row.pids.includes(item.pid as number)),
  );
  if (!link) return false;
  HttpUtils.navigate(link.route, link.data ? link.data(item) : item);
  return true;
}

function openRoute(key: string, item: CategoryItem): boolean {
  const route = own(LinkRouteMap, key) ?? key;
  if (!isScreen(route)) return false;
  HttpUtils.navigate(route, item);
  return true;
}

function switchChannel(key: string): boolean {
  const channel = own(HOME_CHANNELS, key);
  if (channel) events.emit(__VERARODA_MODULES_RELOAD_NOTIFICATION__, channel);
  return Boolean(channel);
}

function openMailbox(): void {
  const open = () => HttpUtils.navigate('SendMailPage');
  if (globals.userInfo?.corpID) open();
  else HttpUtils.quickLogin(open, loginFailed);
}

/** Opens what a menu entry stands for. The first of the steps that knows the key ends the search. */
export function navigateLink(key: string | null | undefined, entry?: CategoryItem | null): void {
  if (!key || !HttpUtils.navigation) return;
  const item = { ...entry, id: asNumber(entry?.id), pid: asNumber(entry?.pid) };
  if (item.pName === '总经理信箱') {
    openMailbox();
    return;
  }
  const opened =
    openFixed(BEFORE_TABLE, key, item) ||
    openRoute(key, item) ||
    switchChannel(key) ||
    openFixed(AFTER_TABLE, key, item) ||
    openMenuAddress(key, item);
  if (!opened) HttpUtils.navigate('BxgNewsListPage', item);
}
