/*
 * Hands a place to an installed map app through URL schemes, and keeps the address of a map page
 * in storage. To show a place, candidate addresses are built, probed in order, and the first one
 * the phone accepts is opened. The page address is picked out of a reply's subscription lists,
 * saved under one key and later read back through a callback.
 */
import { canOpenExternalUrl } from '@/native/externalUrl';
import { AlertUtils } from '@/services/AlertUtils';
import { GPS } from '@/services/GPS';
import { openExternal } from '@/services/openExternal';
import { storage } from '@/services/storage';
import { globals } from '@/shell/globals';

export type MapTarget = { latitude: number | string; longitude: number | string; address?: string };

function mapAppUrls({ latitude, longitude, address = '' }: MapTarget): string[] {
  const android = globals.__IS_ANDROID__;
  // Encoded, since an & or # in the address would otherwise cut the query short.
  const place = encodeURIComponent(address);
  const app = encodeURIComponent(globals.__SYS_APP_NAME__);
  return [
    `${android ? 'amapuri' : 'iosamap'}://viewMap?sourceApplication=${app}&poiname=${place}` +
      `&lat=${latitude}&lon=${longitude}&dev=0`,
    `${android ? 'bdapp' : 'baidumap'}://map/marker?location=${latitude},${longitude}` +
      `&title=${place}&content=${place}&coord_type=gcj02`,
  ];
}

/** Shows the place in the first map app that the phone has. */
export async function mapNaviGo(target: MapTarget): Promise<void> {
  for (const url of mapAppUrls(target)) {
    if (await canOpenExternalUrl(url)) return openExternal(url);
  }
  // Reached only when neither address can be opened, as the loop returns on the first that can.
  AlertUtils.alertWithMsg('请先安装百度或者高德地图!');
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
  // The first list that yields an address wins; within one list a later match replaces an earlier
  // one.
  for (const list of [lists.subscription, lists.mySubscribeids, lists.otherSubscribeids]) {
    if (url || !Array.isArray(list)) continue;
    for (const item of list) {
      if (item.quanID === MAP_SUBSCRIPTION) url = item.url ?? '';
      if (item.url === 'ZelvoVideo') globals.hasZVVideo = true;
    }
  }
  // Without a match, the address saved earlier stays.
  if (url) storage.save({ key: MAP_PAGE, data: { url } }).catch(() => undefined);
}

/**
 * Null stands both for no saved address and for a failed load.
 */
export function getDuvavavUrl(callback: (url: string | null) => void): void {
  storage.load<{ url?: string }>({ key: MAP_PAGE }).then(
    (record) => callback(record?.url ?? null),
    () => callback(null),
  );
}
