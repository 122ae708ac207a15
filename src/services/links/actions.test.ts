import { HttpUtils } from '@/services/http/HttpUtils';
import * as session from '@/services/http/session';
import { storage } from '@/services/storage/storage';
import { events } from '@/base/events';
import { globals } from '@/base/globals';
import { isScreen } from '@/base/navigation';

import { ActionUtils } from './ActionUtils';
import { AuctionUtils } from './AuctionUtils';
import { openItem } from './openItem';
import { type OpenedScreen, openedScreens } from './openedScreens.fixture';

let opened: OpenedScreen[];
const shown = () => opened.map(({ route, data }) => [route, data]);

beforeEach(() => {
  opened = openedScreens();
  globals.userInfo = { corpID: 5 };
});

test('link codes open their screens, and all else that is no address outside a web page', () => {
  const codes = [
    'equipment', 'futuresAnalysis', 'ZelvoVideo', 'treasure', 'project', 'yard', 'disposal', 'quan',
    'futures', 'auctionpay', 'mobilepay', 'onlinepay', 'onlinepay2', '/quan/guarantee2.do',
  ];
  for (const code of codes) ActionUtils.intentAction(null, code);
  expect(opened.filter((screen) => !isScreen(screen.route))).toEqual([]);
  expect(opened.filter((screen) => screen.route === 'QuanPage')).toEqual([]);
  expect(shown().slice(-2)).toEqual([
    ['OnlinePayPage', { type: 'onlinepay2' }],
    ['SteelScrapListPage', { title: '废不锈钢', type: 2 }],
  ]);

  opened.length = 0;
  ActionUtils.intentAction(null, 'https://h/listIndexShort.do?a=1');
  ActionUtils.intentAction(null, 'https://h/?topBar=true');
  ActionUtils.intentAction(null, '/zvduvavav_standard_map.jsp', true);
  ActionUtils.intentAction(null, '');
  expect(shown()).toEqual([
    ['YsGridDataPage', undefined],
    ['QuanPage', { url: 'https://h/?topBar=true', showWebViewTitleBar: true, isDuvavav: false }],
    ['QuanPage', { url: '/zvduvavav_standard_map.jsp', showWebViewTitleBar: true, isDuvavav: true }],
  ]);
});

test('codes wait for a login, web pages do not', () => {
  globals.userInfo = null;
  ActionUtils.intentAction({ props: {} }, 'treasure');
  AuctionUtils.intentAction(null, 'zc_sell', false, '供应信息');
  ActionUtils.intentAction(null, 'https://h/');
  expect(opened.map(({ route, transition }) => [route, transition])).toEqual([
    ['UserLoginPage', 'forVertical'],
    ['UserLoginPage', 'forVertical'],
    ['QuanPage', 'forHorizontal'],
  ]);
  for (const login of opened.splice(0, 2)) login.data.callback();
  expect(shown().slice(1)).toEqual([
    ['TreasureIndexPage', undefined],
    ['AuctionNewsPages', { title: '供应信息', type: '供应' }],
  ]);
});

test('the self-media list tells the screen below that its messages were read', () => {
  const read: unknown[] = [];
  const screen = { zelvoCallback: (entry: unknown) => read.push(entry) };
  ActionUtils.intentAction(screen, 'zelvo', false, 3, 8);
  expect(opened[0].data.tipCount).toBe(3);
  opened[0].data.zelvoCallback();
  expect(read).toEqual([8]);
});

test('a tile of the disposal area without the right only offers the membership', async () => {
  jest.spyOn(session, 'isUserKnown').mockResolvedValue(true);
  const alerts: any[] = [];
  const remove = events.on('showAlert', (alert) => alerts.push(alert));
  AuctionUtils.intentAction(null, 'https://h/', false, null, null);
  await Promise.resolve();
  remove();
  expect(opened).toEqual([]);
  expect(alerts[0].message).toBe('本功能仅供正式会员使用！是否升级正式会员？');
  alerts[0].buttons[0].onPress();
  expect(shown()).toEqual([['AuctionVipPage', undefined]]);
});

test.each([
  [{ pid: -1, name: '指数' }, [['SteelDataIndexPage', { pName: '指数', pid: -1 }]]],
  [{ pid: -2, name: '期货' }, [['FuturePage1', { pName: '期货' }]]],
  [{ pid: '', name: '更多数据' }, [['IndustryDataPage', { pid: 21 }]]],
  [{ pid: '', name: '重废' }, []],
  [
    { pid: 9, name: '重废', avg: 2500, uad: 10 },
    [['SpotHistoryTrendPage', { data: { id: 9, item: '重废', price: 2500, uad: 10 } }]],
  ],
  [
    { pid: 40126, name: '终端' },
    [
      [
        'QuanPage',
        {
          url: HttpUtils.getUrlWithAction('duvavav/dataTerminal.do?corpID=5'),
          showWebViewTitleBar: true,
        },
      ],
    ],
  ],
])('the quote card %p opens %j', (card, screens) => {
  ActionUtils.productAction(card, 21);
  expect(shown()).toEqual(screens);
});

test('each source of items knows its own words', () => {
  const types = [
    'news', 'zvhNew', 'zichan', 'fyszy', 'sell', 'dis_news', 'dis_auction', 'dis_disposal',
    'dis_dispose', 'dis_sell', 'toString',
  ];
  const known = (source: 'push' | 'jump' | 'feed') =>
    types.filter((type) => openItem(type, 1, source));
  expect(known('push')).toEqual([
    'news', 'zvhNew', 'zichan', 'sell', 'dis_news', 'dis_disposal', 'dis_sell',
  ]);
  expect(shown()).toEqual([
    ['NewsContentPage2', { data: { id: 1 } }],
    ['NewsContentPage', { data: { id: 1 }, isFromBusiness: 'zelvo' }],
    ['AuctionDetailPage', { id: 1 }],
    ['ResourceDetailPage', { id: 1 }],
    ['AuctionDetailPages2', { id: 1, type: 'auction' }],
    ['AuctionDetailPages', { id: 1, type: 'dispose' }],
    ['AuctionDetailPages', { id: 1, type: 'sell' }],
  ]);
  expect(known('jump')).toEqual([
    'news', 'zvhNew', 'zichan', 'sell', 'dis_auction', 'dis_dispose', 'dis_sell',
  ]);
  expect(known('feed')).toEqual(['news', 'zvhNew', 'zichan', 'fyszy']);
});

test('cached replies come back at the next start and go with the caches', async () => {
  AuctionUtils.saveAuctionIndex({ adTop: [1], keyword: '废钢', role: 2 });
  AuctionUtils.saveAuctionSearch(['铜']);
  ActionUtils.saveFirstPageData({ result: { box: [] } });
  expect([globals.zcKeyword, globals.zcRole, globals.zcSearchData]).toEqual(['废钢', 2, ['铜']]);
  expect(globals.zcAdTop).toBeUndefined();

  Object.assign(globals, { zcSearchData: undefined });
  await Promise.all([AuctionUtils.preLoadHomeData(), ActionUtils.preLoadFirstPageData()]);
  expect([globals.zcAdTop, globals.zcSearchData]).toEqual([[1], ['铜']]);
  expect(globals.firstPageData).toEqual({ box: [] });

  await AuctionUtils.clearAuctionDataCaches();
  expect([globals.zcAdTop, globals.zcSearchData, globals.zcKeyword]).toEqual([null, null, '废钢']);
  expect(await AuctionUtils.loadAuctionIndex()).toBeNull();
  await expect(storage.load({ key: 'auctionSearchDataCache' })).rejects.toThrow();
});

test('times of today are red', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 6, 12) });
  const times = ['10:35', '05-06', '2026-05-06 08:00:00', '2026-05-06', '05-05', '2025-05-06', ''];
  const red = times.filter((time) => AuctionUtils.getTimeColor2(time) === 'red');
  expect(red).toEqual(times.slice(0, 4));
  jest.useRealTimers();
});
