import { HttpUtils } from '@/services/http/HttpUtils';
import { __VERARODA_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import { isScreen } from '@/base/navigation';

import { LinkRouteMap } from './LinkRouteMap';
import { navigateLink } from './navigateLink';
import { type OpenedScreen, openedScreens } from './openedScreens.fixture';

let opened: OpenedScreen[];
const entry = { id: 7, pid: 3, pName: '入口', pLogo: 'a.png' };

beforeEach(() => {
  opened = openedScreens();
  globals.userInfo = null;
});

test('each of the 161 keys leads to a screen that exists', () => {
  const keys = Object.keys(LinkRouteMap);
  expect(keys).toHaveLength(161);
  expect(new Set(Object.values(LinkRouteMap)).size).toBe(52);
  expect(Object.values(LinkRouteMap).filter((route) => !isScreen(route))).toEqual([]);
  expect(keys.filter(isScreen)).toEqual([]);
});

const catalogue = Object.keys(LinkRouteMap).find((key) => key.startsWith('http'))!;
const web = 'https://h.example';

test.each<[string, object, string, object | undefined]>([
  ['tiekuangshiBySource', { pid: 36 }, 'SteelSourcePage', { ...entry, pid: 36 }],
  ['tiekuangshiBySource', { pid: '22' }, 'SteelSourcePage', { ...entry, pid: 22 }],
  ['tiekuangshiBySource', {}, 'BxgNewsListPage', entry],
  ['marketInformation', { pid: 36 }, 'MarketInformationPage', { ...entry, pid: 36 }],
  ['duvavavtiaojiaByDuvavav', { pid: 21 }, 'OtherSteelAdjustPricePage', { ...entry, pid: 21 }],
  ['duvavavtiaojiaByDuvavav', {}, 'SteelAdjustPricePage', entry],
  ['touyanshujuByDuvavav', { pid: 0 }, 'ReferralsDataPages', { ...entry, pid: 0 }],
  ['touyanshujuByDuvavav', { pid: null }, 'SteelResearchPage', { ...entry, pid: null }],
  ['indexziyuan', {}, 'FuturePage1', { id: 7 }],
  ['dailyPaperPage', {}, 'ReportModule', { isBar: true }],
  ['analysisPage', {}, 'AnalysisModule', { isBar: true }],
  ['basisDiff', {}, 'BasisDiffPage', {}],
  ['pelkoByDuvavav', {}, 'SteelScrapListPage', entry],
  ['SpotPage', {}, 'SpotPage', entry],
  ['constructor', {}, 'BxgNewsListPage', entry],
  [catalogue, {}, 'wayCatalysisListPage', entry],
  ['shipinkanhuo', {}, 'VideoIndexPage', { title: '视频看货' }],
  ['zelvohao', {}, 'ZelvoNumberListPage', { type: 'news' }],
  ['priceModel', {}, 'PriceForcastPage', undefined],
  ['duvavavtiaojiaBybanpi', {}, 'OldSpotPage', { id: 320, pid: 22, pName: '板坯行情' }],
  ['priceByDuvavav', {}, 'OldSpotPage', { variety: 1716, pid: 21, pName: '废钢' }],
  [`${web}/corpManageCertification`, {}, 'ResourcePage', entry],
  [`${web}/a?topBar=true`, {}, 'QuanPage', { url: `${web}/a?topBar=true`, showWebViewTitleBar: true }],
  [`${web}/meet`, {}, 'VideoHomePage', { url: `${web}/meet` }],
  [`${web}/generalManager?corpID=5`, {}, 'QuanPage', { url: `${web}/generalManager?corpID=5` }],
])('%s %p opens %s', (key, fields, route, data) => {
  navigateLink(key, { ...entry, ...fields });
  expect(opened).toEqual([{ route, transition: 'forHorizontal', ...(data && { data }) }]);
});

test('channel keys switch the home tab and open nothing', () => {
  const channels: number[] = [];
  const remove = events.on(__VERARODA_MODULES_RELOAD_NOTIFICATION__, (id) => channels.push(id));
  for (const key of ['feiyouseziyuan', 'bxgziyuan', 'bxghuoyuan']) navigateLink(key, entry);
  remove();
  expect(channels).toEqual([1000, 2000, 2000]);
  expect(opened).toEqual([]);
});

test('a choice on the price map opens the prices once the map has closed', () => {
  jest.useFakeTimers();
  navigateLink(`${web}/zvduvavav_map.jsp`, entry);
  const { mapCallback, ...page } = opened.pop()!.data;
  expect(page).toEqual({
    url: `${web}/zvduvavav_map.jsp`,
    startInLoadingState: false,
    swipeEnable: false,
  });
  mapCallback('河北');
  expect(opened).toEqual([]);
  jest.runAllTimers();
  expect(opened).toMatchObject([{ route: 'SpotPage', data: { ...entry, pName: '废钢行情 ' } }]);
  jest.useRealTimers();
});

describe('links that need a login', () => {
  const mailbox = () => navigateLink('any', { ...entry, pName: '总经理信箱' });
  const login = jest.spyOn(HttpUtils, 'quickLogin');

  test('the mailbox opens at once for a user', () => {
    globals.userInfo = { corpID: 5 };
    mailbox();
    expect(opened).toEqual([{ route: 'SendMailPage', transition: 'forHorizontal' }]);
    expect(login).not.toHaveBeenCalled();
  });

  test('they open after a silent login', () => {
    login.mockImplementation(async (success) => success());
    mailbox();
    for (const query of ['corpID=', 'a=1&corpID']) navigateLink(`${web}/generalManager?${query}`, entry);
    expect(login).toHaveBeenCalledTimes(3);
    expect(opened.map((screen) => screen.route)).toEqual(['SendMailPage', 'QuanPage', 'QuanPage']);
  });

  test.each([
    ['在别处登录', -2, [-2]],
    ['13800000000', -5, []],
    ['cancel', undefined, []],
    ['密码错误', undefined, [-1]],
  ])('a login that fails with %s %p leads to the login page: %p', (message, code, codes) => {
    login.mockImplementation((_success: unknown, failure: any) => failure(message, code));
    mailbox();
    expect(opened.map((screen) => [screen.route, screen.data.code])).toEqual(
      codes.map((value) => ['UserLoginPage', value]),
    );
  });
});
