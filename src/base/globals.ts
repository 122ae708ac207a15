import { device, windowSize } from '@/native/device/device';
import { settings } from '@/settings';

const TALL_IPHONE_HEIGHTS = [2868, 2796, 2778, 2622, 2556];

type Metrics = Pick<
  Globals,
  | 'isIphone14promax'
  | '__SYS_STATE_BAR_HEIGHT__'
  | '__SYS_NAV_TITLE_BAR_HEIGHT__'
  | '__SYS_NAV_BAR_HEIGHT__'
  | '__SYS_TAB_BAR_HEIGHT__'
>;

/** Bar heights from the phone's make and its window height. */
export function layoutMetrics(
  phone: Pick<typeof device, 'os' | 'apiLevel' | 'statusBarHeight'>,
  windowHeight: number,
  showExra: boolean,
): Metrics {
  const ios = phone.os === 'ios';
  const tall = ios && TALL_IPHONE_HEIGHTS.includes(Math.round(3 * windowHeight));
  const statusBar = ios ? 20 : phone.apiLevel > 19 ? phone.statusBarHeight : 0;
  const titleBar = ios ? (tall && showExra ? 74 : 44) : 50;
  return {
    isIphone14promax: tall,
    __SYS_STATE_BAR_HEIGHT__: statusBar,
    __SYS_NAV_TITLE_BAR_HEIGHT__: titleBar,
    __SYS_NAV_BAR_HEIGHT__: statusBar + titleBar,
    __SYS_TAB_BAR_HEIGHT__: 50,
  };
}

/** The size of the window and of its bars. */
export function windowMetrics(): Metrics & Pick<Globals, '__ScreenWidth__' | '__ScreenHeight__'> {
  const { width, height } = windowSize();
  return { __ScreenWidth__: width, __ScreenHeight__: height, ...layoutMetrics(device, height, true) };
}

/** The logged-in user, as the database keeps it. The password is not part of it. */
export type UserRecord = {
  corpID: number;
  name?: string | null;
  tel?: string | null;
  username?: string | null;
  adUrl?: string | null;
  quanUrl?: string | null;
  uploadUrl?: string | null;
  roleID?: number | null;
  isYard?: number | null;
  isTest?: number | null;
  extra?: string | null;
};

export type SystemInfo = {
  version: string;
  buildNumber: string;
  systemVersion: string;
  brand: string;
  model: string;
};

/** A place with the number of what is there, which replies call its id. */
export type CountedPlace = { text: string; id?: number | string | null; values?: CountedPlace[] | null };

export type Region = { name: string; list?: Region[] };

/** Configuration and session state that the whole app reads. Values marked "changes" are read while drawing. */
export type Globals = {
  /** What the app keeps between starts; set once its code has loaded. */
  storage?: object;
  hasZVVideo: boolean;
  /** Font-size offset in points; changes. */
  font: number;
  /** The device id; changes. */
  uuid: string | null;
  /** Provinces, cities and districts of mainland China; empty until `loadArea` has filled it. */
  area: Region[];
  AmapKey: string;
  WXAppid: string;
  __IS_HUAWEI__: boolean;
  /** Changes with `__SYS_WIDTH_UPDATE__`. */
  __ScreenWidth__: number;
  __ScreenHeight__: number;
  __SYS_APP_NAME__: string;
  __SYS_PAGE_SIZE__: number;
  __SYS_DB_VERSION__: number;
  __SYS_BASE_HTTP_URL__: string;
  __SYS_OSS_URL__: string;
  showExra: boolean;
  __NAV_BAR_BG_COLOR__: string;
  __NAV_TWO_BG_COLOR__: string;
  __ZELVO_NUMBER_NAV_NAR_BG_COLOR__: string;
  __AUCTION_NAV_NAR_BG_COLOR__: string;
  __REFRESHABLE_COLORS__: string[];
  __IS_ANDROID__: boolean;
  isIphone14promax: boolean;
  __SYS_STATE_BAR_HEIGHT__: number;
  __SYS_NAV_TITLE_BAR_HEIGHT__: number;
  __SYS_NAV_BAR_HEIGHT__: number;
  __SYS_TAB_BAR_HEIGHT__: number;
  __DEFAULT_DUVAVAV_URL__: string;
  __IMG_COMPRESS__SUF: string;
  __SHARE_WEIXIN_NAME__: string;

  /** The route table, for link dispatchers that ask whether a name is a screen. */
  routes: Record<string, unknown>;
  userInfo: UserRecord | null;
  /** Absent until known, true with consent, false after a refusal, null after a logout. */
  userPrivacyAgree?: boolean | null;
  __SYSTEM_INFO__?: SystemInfo | null;
  latitude?: number | null;
  longitude?: number | null;
  locationAddress?: string;
  locationProvince?: string;
  locationCity?: string;
  locationArea?: string;

  /** The ads of all screens, by slot. */
  adConfig?: Record<string, Record<string, any[]>> | null;
  /** The provinces and cities that have scrap bases, once they were loaded. */
  DuvavavYardFiterData?: CountedPlace[] | null;
  /** The colour of each category of news, by its name. */
  categoryNewsColors: Record<string, string>;
  /** Last replies and histories, kept between starts; null or absent when there are none. */
  firstPageData?: any;
  ads?: any;
  quanData?: any;
  inboxLastTime?: string | null;
  zcAdTop?: any;
  zcAdCenter?: any;
  zcModuleData?: any;
  zcKeyword?: any;
  zcRole?: any;
  zcSearchData?: string[] | null;
  indexNavigationData?: any;
  shownChannels?: any;
  /** Set to true by whoever changes the data; screens learn of it by a `ReloadFlag` when shown next. */
  indexDidUpdateNavigationData?: boolean;
  newsDidUpdateNavigationData?: boolean;
  spotDidUpdateNavigationData?: boolean;
  vipDidUpdateNavigationData?: boolean;
  auctionDidUpdateData?: boolean;
  auctionSubscribeDidUpdateData?: boolean;
  favouritesDidUpdateData?: boolean;
  steelSearchCity?: string[] | null;
  /** Whether the settings list developer mode; everything about it lasts until the app ends. */
  has_develop_mode_opened?: boolean;
  /** Set by developer mode: another data server, and whether requests and replies are shown. */
  setting_server_address?: string;
  /** The data servers that developer mode offers. */
  server_array?: string[];
  setting_10086_phone?: boolean;
  setting_showHttpParams?: boolean;
  setting_showHttpResult?: boolean;
};

const BLUE = '#3675FC';

export const globals: Globals = {
  categoryNewsColors: {},
  hasZVVideo: false,
  font: 0,
  uuid: null,
  area: [],
  AmapKey: settings.amapKey,
  WXAppid: settings.wxAppId,
  __IS_HUAWEI__: false,
  __SYS_APP_NAME__: '泽沃资讯',
  __SYS_PAGE_SIZE__: 20,
  __SYS_DB_VERSION__: 7,
  __SYS_BASE_HTTP_URL__: `${settings.dataHost}/data2`,
  __SYS_OSS_URL__: `${settings.imageHost}/`,
  showExra: true,
  __NAV_BAR_BG_COLOR__: BLUE,
  __NAV_TWO_BG_COLOR__: BLUE,
  __ZELVO_NUMBER_NAV_NAR_BG_COLOR__: BLUE,
  __AUCTION_NAV_NAR_BG_COLOR__: BLUE,
  __REFRESHABLE_COLORS__: ['#2799F1', '#FFBB33', '#FF4444', '#AA66CC'],
  __IS_ANDROID__: device.os === 'android',
  ...windowMetrics(),
  __DEFAULT_DUVAVAV_URL__: `${settings.mapHost}/map/zvduvavav_standard_map.jsp?topBar=true&startInLoadingState=false`,
  __IMG_COMPRESS__SUF: '?x-oss-process=image/resize,m_fixed,h_149,w_203',
  __SHARE_WEIXIN_NAME__: '',
  routes: {},
  userInfo: null,
};
