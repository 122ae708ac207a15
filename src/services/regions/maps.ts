import { canOpenExternalUrl } from '@/native/otherApps/externalUrl';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { listOf } from '@/services/http/paging';
import { GPS } from './GPS';
import { openExternal } from '@/services/links/openExternal';
import { storage } from '@/services/storage/storage';
import { globals } from '@/base/globals';

type MapTarget = { latitude: number | string; longitude: number | string; address?: string };

export type MapApp = { name: string; urlOf(target: MapTarget): string };

/** The map apps that can show a place, in the order in which they are offered. */
const MAP_APPS: readonly MapApp[] = [
  {
    name: '百度地图',
    urlOf: ({ latitude, longitude, address = '' }) => {
      const place = encodeURIComponent(address);
      return (
        `${globals.__IS_ANDROID__ ? 'bdapp' : 'baidumap'}://map/marker?location=${latitude},${longitude}` +
        `&title=${place}&content=${place}&coord_type=gcj02`
      );
    },
  },
  {
    name: '高德地图',
    urlOf: ({ latitude, longitude, address = '' }) =>
      `${globals.__IS_ANDROID__ ? 'amapuri' : 'iosamap'}://viewMap` +
      `?sourceApplication=${encodeURIComponent(globals.__SYS_APP_NAME__)}` +
      `&poiname=${encodeURIComponent(address)}&lat=${latitude}&lon=${longitude}&dev=0`,
  },
];

const SOMEWHERE: MapTarget = { latitude: 0, longitude: 0 };

/** Those of the map apps that the phone has. */
export async function findMapApps(): Promise<MapApp[]> {
  const found = await Promise.all(
    MAP_APPS.map(({ urlOf }) => canOpenExternalUrl(urlOf(SOMEWHERE)).catch(() => false)),
  );
  return MAP_APPS.filter((_, index) => found[index]);
}

export function tellNoMapApp(): void {
  AlertUtils.alertWithMsg('请先安装百度或者高德地图!');
}

/** Shows the place in AMap, or in Baidu's map on a phone without it. */
export async function mapNaviGo(target: MapTarget): Promise<void> {
  const app = (await findMapApps()).at(-1);
  if (app) openExternal(app.urlOf(target));
  else tellNoMapApp();
}

/** From the datum of AMap to that of Baidu Maps. */
export function bd_encrypt(latitude: number, longitude: number): { lat: number; lon: number } {
  return GPS.bd_encrypt(latitude, longitude);
}

const MAP_PAGE = 'duvavavjizhunjia';
const MAP_SUBSCRIPTION = 21;

type Subscription = { quanID?: number; url?: string };
type SubscriptionLists = Partial<
  Record<'subscription' | 'mySubscribeids' | 'otherSubscribeids', Subscription[] | null>
>;

/** Keeps the address of the base-price map that the user's subscriptions name. */
export function saveDuvavavUrl(lists?: SubscriptionLists | null): void {
  if (!lists) return;
  let url = '';
  for (const list of [lists.subscription, lists.mySubscribeids, lists.otherSubscribeids]) {
    if (url) continue;
    for (const item of listOf<Subscription>(list)) {
      if (item.quanID === MAP_SUBSCRIPTION) url = item.url ?? '';
      if (item.url === 'ZelvoVideo') globals.hasZVVideo = true;
    }
  }
  if (url) storage.save({ key: MAP_PAGE, data: { url } }).catch(() => undefined);
}

export function getDuvavavUrl(callback: (url: string | null) => void): void {
  storage.load<{ url?: string }>({ key: MAP_PAGE }).then(
    (record) => callback(record?.url ?? null),
    () => callback(null),
  );
}
