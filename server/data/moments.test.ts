/*
 * Loads the server's data anew for several starting moments and checks that the parts agree with
 * each other. Each moment gets its own set of modules from `serverAt`, and the tests under it
 * share that set along with the list of its texts. They compare the titles of news, notices and
 * bulletins with the quotes, histories and replies that should tell the same. One more test moves
 * a fake clock to watch a trading day begin.
 */
import type { MillReply } from '../../src/pages/steel/mills/mill';
import type { DaySummary } from '../../src/pages/steel/adjustments/summary';

// Nothing is drawn here, and the module that draws takes long to load.
jest.mock('sharp', () => ({}));

/** All that a server knows that starts at that moment. */
function serverAt(time: string) {
  const own = process.env.START_TIME;
  process.env.START_TIME = time;
  // The `!` is needed because the compiler can't tell that `isolateModules` runs its callback at
  // once, before the `return`.
  let modules!: ReturnType<typeof load>;
  // Modules required in here get a registry of their own. Without it, the second moment would be
  // handed the modules already loaded for the first.
  jest.isolateModules(() => {
    modules = load();
  });
  process.env.START_TIME = own;
  return modules;
}

/**
 * These are calls, not imports at the top, because imports would run once, before `serverAt` has
 * set the time. All exports land in one object, so if two modules export the same name, the later
 * one wins; `actions` is therefore picked out by itself.
 */
const load = () => ({
  ...jest.requireActual<typeof import('./articles')>('./articles'),
  ...jest.requireActual<typeof import('./baseNotices')>('./baseNotices'),
  ...jest.requireActual<typeof import('./calendar')>('./calendar'),
  ...jest.requireActual<typeof import('./commodities')>('./commodities'),
  ...jest.requireActual<typeof import('./disposalNotices')>('./disposalNotices'),
  ...jest.requireActual<typeof import('./futures/contracts')>('./futures/contracts'),
  ...jest.requireActual<typeof import('./futures/market')>('./futures/market'),
  ...jest.requireActual<typeof import('./goodsSources')>('./goodsSources'),
  ...jest.requireActual<typeof import('./lots')>('./lots'),
  ...jest.requireActual<typeof import('./millNotices')>('./millNotices'),
  ...jest.requireActual<typeof import('./millPrices')>('./millPrices'),
  ...jest.requireActual<typeof import('./mills')>('./mills'),
  ...jest.requireActual<typeof import('./policies')>('./policies'),
  ...jest.requireActual<typeof import('./prices')>('./prices'),
  ...jest.requireActual<typeof import('./reports')>('./reports'),
  ...jest.requireActual<typeof import('./selfMedia')>('./selfMedia'),
  ...jest.requireActual<typeof import('../users/accounts')>('../users/accounts'),
  ...jest.requireActual<typeof import('../users/savedItems')>('../users/savedItems'),
  actions: jest.requireActual<typeof import('../actions')>('../actions').actions,
});

/**
 * Each time carries its offset, so the moments are the same on a machine in another time zone.
 * They cover a morning before trade, a weekend, the first minutes of a day and a weekday without
 * trade.
 */
const MOMENTS = {
  'on a Wednesday morning': '2026-12-16T08:50+08:00',
  'on a Saturday evening': '2026-12-19T20:00+08:00',
  'on a Monday after midnight': '2026-12-14T00:30+08:00',
  'on a holiday': '2026-10-05T15:30+08:00',
};

/**
 * The first sign found in a text decides: 偏强 has 强 and gives 1. A text with none of them gives
 * undefined, which is not 0, so an unknown mood fails a comparison instead of passing as steady.
 */
const CLAIMS = { 上: 1, 涨: 1, 高: 1, 强: 1, 下: -1, 跌: -1, 落: -1, 弱: -1, 稳: 0, 平: 0, 整: 0 };
/** Whether a text speaks of a rise (1), a fall (-1) or neither. */
const claimOf = (word: string) => CLAIMS[[...word].find((sign) => sign in CLAIMS) as keyof typeof CLAIMS];

describe.each(Object.entries(MOMENTS))('%s', (_name, time) => {
  const server = serverAt(time);
  const { now, daysAgo, tradingDays, quoteOf } = server;
  const texts = [
    ...server.allArticles,
    ...(['cities', 'tables', 'outlooks', 'figures', 'months', 'makers', 'offers'] as const).flatMap((kind) =>
      server.channels.flatMap(({ id }) => server.reportsOf(id, kind)),
    ),
    ...server.millNotices,
    ...server.baseNotices,
    ...server.policies,
    ...server.reports,
    ...server.selfMediaArticles,
  ];

  test('nothing is told before it has happened, nor of trade on a day without any', () => {
    const others = [...server.lots, ...server.goodsSources, ...server.disposalNotices].map(({ updateTime }) => updateTime);
    // Times are compared as text, which works because they begin with year, month and day; the
    // last after sorting is the latest.
    expect([...texts.map(({ updateTime }) => updateTime), ...others].sort().at(-1)! <= now()).toBe(true);

    const ofTrade = texts.filter(({ title }) => /[涨跌]|[上下]调|收平|市场价格|期货点评|[日周月]报/.test(title));
    // Guards the next check, which an empty list would pass if the titles no longer matched the
    // pattern.
    expect(ofTrade.length).toBeGreaterThan(1000);
    expect(ofTrade.filter(({ updateTime }) => !tradingDays.includes(updateTime.slice(0, 10))).map(({ title }) => title)).toEqual([]);
  });

  test('nothing was read or saved before it appeared', () => {
    // Keyed by text, since the lists may hold ids as numbers or as strings.
    const appeared = new Map([...server.allArticles, ...server.selfMediaArticles, ...server.lots, ...server.goodsSources].map(({ id, updateTime }) => [String(id), updateTime]));
    const account = server.sampleAccounts.member;
    const saved = [server.favourites, server.visits, server.favouriteLots].flatMap((list) => list.of(account));
    expect(saved.filter(({ id }) => appeared.has(String(id))).length).toBeGreaterThan(50);
    for (const { id, title, time: marked } of saved) {
      // The title stands on both sides so that a failure names the item.
      expect([title, marked >= (appeared.get(String(id)) ?? ''), marked <= now()]).toEqual([title, true, true]);
    }
  });

  test('the news of a market say what most of its prices have done that day', () => {
    const bulletins = texts.flatMap((text) => {
      // A title such as 12月16日重废市场价格偏强运行 gives the date, 重废 and 偏强. Other titles give no name,
      // thus no variety, and `flatMap` drops them.
      const [, date, name, mood] = /^(\d+月\d+日)(.+)市场价格(..)运?行?$/.exec(text.title) ?? [];
      const variety = server.channels.flatMap(({ varieties }) => varieties).find((one) => one.name === name);
      return variety && 'day' in text ? [{ date, mood, variety, day: text.day! }] : [];
    });
    expect(bulletins.length).toBeGreaterThan(500);
    for (const { date, mood, variety, day } of bulletins) {
      const products = server.productsBy({ varietyId: variety.id });
      // The share of the variety's products whose price moved that way on that day. Without
      // products it is NaN, which is not above 0.5 and so counts as no direction.
      const moved = (sign: number) => products.filter((product) => Math.sign(quoteOf(product, day).change) === sign).length / products.length;
      // More than half must agree: 6 of 10 rising gives 1, while 5 rising and 3 falling gives 0.
      // Both shares can't exceed half, so the order of the signs doesn't matter.
      const direction = [1, -1].find((sign) => moved(sign) > 0.5) ?? 0;
      expect([date, variety.name, claimOf(mood)]).toEqual([date, variety.name, direction]);
    }
  });

  test('the news of the futures agree with their quotes', () => {
    const close = server.findArticle(300_310)!;
    const bars = server.barsOf(server.mainContract('rb'));
    const day = bars.findIndex(({ d }) => close.updateTime.startsWith(d));
    // Measured from `j` of the bar before, not from its close. With 3000 there and a close of 3045
    // the change is 1.5, and the title must contain 收涨1.50%.
    const change = ((bars[day].c - bars[day - 1].j) / bars[day - 1].j) * 100;
    expect(close.title).toContain(`${change > 0 ? '收涨' : '收跌'}${Math.abs(change).toFixed(2)}%`);
    // While the exchange is closed, the quote stays that of the news.
    const { trade, prevsettlement } = server.quoteNow(server.mainContract('rb'));
    expect([trade, prevsettlement]).toEqual([bars[day].c, bars[day - 1].j]);
    const analysis = texts.find(({ title, updateTime }) => /^螺纹钢.*点评/.test(title) && updateTime.startsWith(bars[day].d))!;
    expect(claimOf(analysis.title.slice(3))).toBe(Math.sign(change));
  });

  test('a mill’s notice, table, page and summary tell the same', () => {
    const session = { id: 'moments', accountId: server.sampleAccounts.member.id };
    // Calls the handler directly, without a request over the network. The reply's type is only
    // asserted, and an unknown action throws.
    const ask = <Reply>(action: string, body: object) => server.actions.get(action)!(body, session) as Reply;
    for (const { id, mill, change, from } of server.millNotices) {
      const kinds = server.pricesOfMill(mill.id);
      // Today's quote does not yet hold a change that starts tomorrow, so it is added here: 2300
      // today with a change of 20 must read 2320 in the notice.
      const ahead = from === server.TOMORROW ? change : 0;
      const cells = kinds.map((kind) => `<td>${kind.name}</td><td>${quoteOf(kind, Math.max(0, from)).price + ahead}</td><td>${server.changeText(change)}</td>`);
      // Collects the rows that the notice lacks, so a failure shows them.
      expect(cells.filter((row) => !server.findMillNotice(id)!.body.includes(row))).toEqual([]);
    }
    for (const { id, isClosed } of server.mills) {
      // `millPrices` has rows for closed mills too, so they must be left out here.
      if (isClosed) continue;
      const { topText } = ask<MillReply>('index/queryFactoryLastData.do', { id });
      // The first entry with a change other than 0 is taken as the kind's last move, which relies
      // on `historyOf` putting the newest day first.
      const changed = server.pricesOfMill(id).map((kind) => server.historyOf(kind).find(({ change }) => change)!.date);
      expect([id, topText!.dateTime!.slice(0, 10)]).toEqual([id, changed.sort().at(-1)]);
    }
    const { rise, down, nextFactorySummary: next } = ask<DaySummary>('index/priceSummaryByDuvavav2.do', { dateTime: daysAgo(0) });
    const told = server.millNotices.filter(({ from }) => from === 0).map(({ change }) => Math.sign(change));
    // Changes of 20, 30 and -10 that start today must be summed up as 2 rises and 1 fall.
    expect([rise, down]).toEqual([1, -1].map((sign) => told.filter((one) => one === sign).length));
    expect(Boolean(next)).toBe(server.millNotices.some(({ from }) => from === server.TOMORROW));
  });
});

test('futures are traded once the exchanges open, however early the server was started', () => {
  // Has to come before `serverAt`, so that the modules already meet the fake clock while they
  // load.
  jest.useFakeTimers();
  const server = serverAt('2026-12-16T08:15+08:00');
  const contract = server.mainContract('rb');
  const HOUR = 3_600_000;
  // The steps add up: the quotes are taken at 08:15, 09:15 and 10:15, the first of them before the
  // exchanges open.
  const [closed, opened, later] = [0, 1, 1].map((hours) => {
    jest.advanceTimersByTime(hours * HOUR);
    return server.quoteNow(contract);
  });
  expect([closed, opened, later].map(({ tradedate }) => tradedate)).toEqual(['2026-12-15', '2026-12-16', '2026-12-16']);
  expect(later.volume).toBeGreaterThan(Number(opened.volume));
  // What was seen of the day before stays as it was.
  expect(server.barsOf(contract).at(-2)).toMatchObject({ d: closed.tradedate, c: closed.trade, h: closed.high, v: closed.volume, j: opened.prevsettlement });
  jest.useRealTimers();
});
