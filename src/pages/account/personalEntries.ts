import assets from '@imgs/user/assets.png';
import appraise from '@imgs/user/appraise.png';
import browse from '@imgs/user/browse.png';
import collection from '@imgs/user/Collection.png';
import myRelease from '@imgs/user/myrelease.png';
import news from '@imgs/user/news.png';
import order from '@imgs/user/order.png';
import pay from '@imgs/user/pay.png';
import privacy from '@imgs/user/Privacy.png';
import release from '@imgs/user/release.png';
import selfMedia from '@imgs/user/selfMedia.png';
import share from '@imgs/user/share.png';
import statement from '@imgs/user/statement.png';
import type { CategoryEntry } from '@/components/grid/CategoryGridView';
import type { BasePage } from '@/components/screen/BasePage';
import { UMengShare } from '@/native/otherApps/UMengShare';
import { whenAllowed } from '@/services/account/whenAllowed';
import { NO_MEMBER, ON_TRIAL } from '@/services/account/roles';
import { settings } from '@/settings';
import { globals, type UserRecord } from '@/base/globals';
import type { RouteName } from '@/base/navigationTypes';

export type PersonalEntry = CategoryEntry & {
  open(page: BasePage): void;
  /** Opens for visitors too. */
  isPublic?: boolean;
  /** Not for visitors and app-store reviewers. */
  isForCustomers?: boolean;
};

const screen =
  (route: RouteName, data?: (user: UserRecord | null) => object) =>
  (page: BasePage): void =>
    page.navigateWithHorizontal(route, data?.(page.getUser()));

/** Android has a screen for invitations, iPhones send one straight away. */
function inviteFriends(page: BasePage): void {
  if (globals.__IS_ANDROID__) {
    page.navigateWithHorizontal('invitationPage2');
    return;
  }
  UMengShare.shareWithTitleAndPlatformType(
    'WEIXIN',
    '好友赠送您30天泽沃资讯会员，点击立即领取',
    '',
    `${globals.__SYS_BASE_HTTP_URL__}/whistling.html`,
    settings.invitationCard,
  ).catch(() => undefined);
}

function rateService(page: BasePage): void {
  const level = page.getUser()?.roleID;
  whenAllowed({ right: level !== ON_TRIAL && level !== NO_MEMBER, offer: { reason: 'closedFunction' } }, () =>
    page.navigateWithHorizontal('AppraisePage'),
  );
}

export const received: readonly PersonalEntry[] = [
  { pName: '消息通知', pLogo: news, open: screen('InboxPage') },
  { pName: '我的收藏', pLogo: collection, open: screen('QuanFavoritePage') },
  { pName: '浏览历史', pLogo: browse, open: screen('QuanHistoryPag', (user) => ({ id: user?.corpID })) },
  { pName: '好友列表', pLogo: share, open: inviteFriends },
];

export const myAssets: readonly PersonalEntry[] = [
  { pName: '在线支付', pLogo: pay, open: screen('OnlinePayPage'), isForCustomers: true },
  { pName: '发布货源', pLogo: release, open: screen('QuanNewPublishPage') },
  { pName: '我的已购', pLogo: order, open: screen('VipNewsListPage', () => ({ pid: -1, title: '我的已购' })) },
  { pName: '我的发布', pLogo: myRelease, open: screen('QuanMyPublishPage') },
  { pName: '管理泽沃号', pLogo: selfMedia, open: screen('MyZelvoIndexPage') },
  { pName: '我的结算单', pLogo: statement, open: screen('ScrapTradingListPage', () => ({ title: '我的结算单' })) },
];

export const myServices: readonly PersonalEntry[] = [
  { pName: '资产信息', pLogo: assets, open: screen('QuanMyRelease') },
  { pName: '服务评价', pLogo: appraise, open: rateService },
  {
    pName: '隐私政策',
    pLogo: privacy,
    open: screen('QuanPage', () => ({ url: '/privacy.html' })),
    isPublic: true,
  },
];
