/*
 * Tests the screen of a single contract: its live quote, its charts under one or two fingers, and
 * its place in the user's own list. Time is moved by page.clock, whose runFor fires the page's
 * timers, and 5000 ms bring one poll of the quote. Where exact figures matter, routes are set
 * before app.open and answer with made-up data, so that dates and prices can be worked out by
 * hand.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../app';
import { passLogin } from '../phone';
import { requestsOf } from '../requests';
import { drawFinger, touchscreen } from '../touch';

/**
 * Both charts are allowed; the candle test overrides minLine so that the screen opens with the
 * candles.
 */
const COPPER = { code: '050101', name: '伦铜', minLine: true, kLine: true };

/** A bar for each of the days of two months, and its day as the price. */
const BARS = Array.from({ length: 60 }, (_, index) => {
  // Index 0 is 1 April, 29 is 30 April, 30 is 1 May and 59 is 30 May, so the last bar is not the
  // end of the month.
  const date = `2026-${index < 30 ? '04' : '05'}-${String((index % 30) + 1).padStart(2, '0')}`;
  return { d: date, o: 100 + index, h: 102 + index, l: 99 + index, c: 101 + index, v: 10, j: 100 };
});

/**
 * Turns a distance from the chart's left edge into a place on the page, which is what touches are
 * given in. The height is fixed at 60 below the top.
 */
async function touchPlace(chart: Locator, x: number) {
  const box = (await chart.boundingBox())!;
  return { x: box.x + x, y: box.y + 60 };
}

/** The first move only tells that there are two of them. */
async function twoFingers(page: Page, chart: Locator, places: [one: number, other: number][]): Promise<void> {
  const touch = await touchscreen(page);
  const points = await Promise.all(places.map((pair) => Promise.all(pair.map((x) => touchPlace(chart, x)))));
  await touch('touchStart', ...points[0]);
  // One after the other, since a gesture depends on the order of its moves.
  for (const point of points.slice(1)) await touch('touchMove', ...point);
  await touch('touchEnd');
}

test('a finger reads the minutes, and the charts stay while the quote goes on', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('FuturesDetailPage', { data: COPPER });
  await expect(screen.getByTestId('quote-header')).toContainText(/9\d{3}(\.5)?/);
  const chart = screen.getByTestId('time-share');
  const touch = await touchscreen(page);
  // A finger has nothing to read until the chart is drawn.
  await expect(screen.getByText('努力绘制中···')).toHaveCount(0);
  await touch('touchStart', await touchPlace(chart, 20));
  await expect(screen.getByTestId('readout').first()).toHaveText(/^最新9\d+(\.5)?.*%成交.*08:5\d$/);
  await expect(screen.getByTestId('cross')).toHaveCount(2);
  await touch('touchEnd');
  await expect(screen.getByTestId('cross')).toHaveCount(0);

  await screen.getByRole('tab', { name: '历史数据' }).click();
  const days = screen.getByTestId('history-day');
  await expect(days.first()).toContainText(/周.9\d+/);
  const before = await screen.getByTestId('quote-header').textContent();
  // A new quote may happen to equal the old one. toPass repeats the whole block, and so moves the
  // clock on by another five seconds, until the header differs.
  await expect(async () => {
    await page.clock.runFor(5000);
    expect(await screen.getByTestId('quote-header').textContent()).not.toBe(before);
  }).toPass();
  // The polls must not throw the reader out of the history.
  await expect(days.first()).toBeInViewport();
});

test('another day of trade has minutes of its own', async ({ app, page }) => {
  // The replies read this variable at each request, so assigning it later changes what the next
  // poll brings.
  let today = { tradedate: '2026-12-15', trade: 3000 };
  const answer = (action: string, reply: () => object) =>
    page.route(`**/futures/${action}.do`, (route) => route.fulfill({ json: { ok: true, returnValue: reply() } }));
  await answer('getRealTimeData', () => [{ ...today, open: today.trade }]);
  await answer('getMinLine', () => ({ time: [['09:00', '11:30']], data: [['09:00', today.trade, 5]] }));
  const asked = requestsOf(page, 'futures/getMinLine.do');
  await app.open();
  const screen = await app.show('FuturesDetailPage', { data: COPPER });
  // The chart's top label lies a thousandth above the only price: 3000 gives 3003, and 4000 later
  // gives 4004.
  const highest = screen.getByText('3003');
  await expect(highest).toBeVisible();
  today = { tradedate: '2026-12-16', trade: 4000 };
  await page.clock.runFor(5000);
  await expect(screen.getByText('4004')).toBeVisible();
  await expect(highest).toHaveCount(0);
  await page.clock.runFor(10000);
  // Two more polls on the same day ask for no minutes. That leaves one request for each day of
  // trade.
  expect(asked).toHaveLength(2);
});

test('two fingers move the candles, one reads them', async ({ app, page }) => {
  await page.route('**/futures/getKLine.do', (route) => route.fulfill({ json: { ok: true, returnValue: BARS } }));
  await app.open();
  const screen = await app.show('FuturesDetailPage', { data: { ...COPPER, minLine: false } });
  const chart = screen.getByTestId('k-line');
  const dates = screen.getByText(/^2026\/0/);
  // The labels belong to bars 28, 44 and 59: the first, a middle and the last of the 32 in sight.
  await expect(dates).toHaveText(['2026/04/29', '2026/05/15', '2026/05/30']);

  // The pair keeps its distance of 60, so it moves and doesn't zoom. After the first move it goes
  // from 120 to 144; these 24 pixels are two bars, and each label steps back two days.
  await twoFingers(page, chart, [[100, 160], [120, 180], [132, 192], [144, 204]]);
  await expect(dates).toHaveText(['2026/04/27', '2026/05/13', '2026/05/28']);
  // After the first move this is 45 pixels the other way, more than three bars, but only two are
  // left. The chart stops at the newest bar.
  await twoFingers(page, chart, [[200, 260], [180, 240], [165, 225], [150, 210], [135, 195]]);
  await expect(dates).toHaveText(['2026/04/29', '2026/05/15', '2026/05/30']);

  const lift = await drawFinger(page, await touchPlace(chart, 94), await touchPlace(chart, 54));
  // Bar 28 opens at 100 + 28 = 128 and closes at 129. Against the 100 in j that is a rise of 29,
  // or 29%. The finger stays down until this is read.
  await expect(screen.getByTestId('readout')).toHaveText('开128收12929 ↑ 29%2026-04-29');
  await lift();
  await screen.getByRole('tab', { name: '月线' }).click();
  // Sixty days make only two monthly bars, and a single date is left, the last day of the data.
  await expect(dates).toHaveText(['2026/05/30']);
});

test.describe('members', () => {
  test.use({ as: 'member' });

  test('a contract joins the own list and leaves it', async ({ app, page }) => {
    await app.open();
    const list = await app.show('FuturePage1');
    const rebar = list.getByTestId('quote-row').first();
    await rebar.click();
    const screen = await app.screen('FuturesDetailPage');
    await screen.getByRole('button', { name: '加自选' }).click();
    await page.getByText('是否需要加为自选?').waitFor();
    await page.getByText('确定').click();
    await page.getByText('已加入自选').waitFor();
    await app.back();

    await list.getByRole('button', { name: '频道管理' }).click();
    await (await app.screen('FutureMorePage')).getByRole('button', { name: '自选' }).click();
    const own = list.getByTestId('quote-row').filter({ visible: true });
    await expect(own).toHaveText(/^螺纹钢/);
    await own.click();
    // Even with a reply at hand whose returnValue is false, the button is expected to offer
    // removal five seconds later.
    await app.nextAnswer('futures/isSubscribe.do', { body: { ok: true, returnValue: false, message: '操作成功' } });
    await page.clock.runFor(5000);
    await (await app.screen('FuturesDetailPage')).getByRole('button', { name: '删除自选' }).click();
    await page.getByText('确定').click();
    await app.back();
    // The list was open beneath the contract and must notice the removal on the return.
    await expect(list.getByText('没有自选品种')).toBeVisible();
  });
});

test('a visitor logs in to follow a contract, and then does', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('FuturesDetailPage', { data: COPPER });
  await screen.getByRole('button', { name: '加自选' }).click();
  await page.getByText('确定').click();
  await passLogin(app);
  // The login completes the wish that led to it; the contract is followed without a second tap.
  await expect(screen.getByRole('button', { name: '删除自选' })).toBeVisible();
});

test('the quote goes with the third poll that is missed, and comes back with the next reply', async ({ app, page }) => {
  await app.open();
  const header = (await app.show('FuturesDetailPage', { data: COPPER })).getByTestId('quote-header');
  await expect(header).toContainText(/开盘价：\d/);
  // From here each poll fails. The first miss, after five seconds, leaves the quote; ten more
  // seconds bring the second and third, and the price gives way to dashes.
  await page.route('**/futures/getRealTimeData.do', (route) => route.abort());
  await page.clock.runFor(5000);
  await expect(header).toContainText(/开盘价：\d/);
  await page.clock.runFor(10000);
  await expect(header).toContainText('开盘价：--');
  // Takes the same pattern as the route above, which is how the handler is found and removed.
  await page.unroute('**/futures/getRealTimeData.do');
  await page.clock.runFor(5000);
  await expect(header).toContainText(/开盘价：\d/);
});
