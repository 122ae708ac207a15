/*
 * Checks the price screens of the gallery: filtering and following prices in a table, the login
 * that visitors need for it, reading a trend chart and searching by a range of days. Each test
 * opens its own screen and works through what a user would see, with one failing reply put in to
 * test the star.
 */
import { expect, test } from '../app';

test('a market is filtered, its prices followed and opened', async ({ app, page }) => {
  await app.openGallery('行情表');
  await app.logIn();
  await page.getByRole('button', { name: '料型' }).click();
  await page.getByRole('button', { name: '剪切料', exact: true }).click();
  const first = page.getByTestId('market-row').first();
  await expect(first).toContainText('马鞍山 剪切料');

  // The first attempt to follow is refused, and the star must then stay unset. The second attempt
  // gets the usual answer and sets it.
  await app.nextAnswer('quote/saveCorpMobilePushAndConfig.do', { code: 1, message: '稍后再试' });
  await first.getByRole('button', { name: '订阅' }).click();
  await page.getByText('确定').click();
  await expect(first.getByRole('button', { name: '取消订阅' })).toHaveCount(0);
  await first.getByRole('button', { name: '订阅' }).click();
  await expect(page.getByText('订阅成功')).toBeVisible();
  await expect(first.getByRole('button', { name: '取消订阅' })).toBeVisible();
  // The star lies inside a row that opens the trend when tapped, so its click must not count as a
  // tap on the row.
  expect(await app.routeNames(), 'a star opens nothing').not.toContain('SpotHistoryTrendPage');

  await first.getByText('马鞍山').click();
  await app.screen('SpotHistoryTrendPage');
});

test('visitors log in before they follow a price', async ({ app, page }) => {
  await app.openGallery('星标行情');
  await page.getByTestId('quote-star').first().click();
  await app.screen('UserLoginPage');
});

test('a finger on a trend reads its price', async ({ app, page }) => {
  await app.openGallery('价格走势');
  const chart = page.getByTestId('trend-chart').first();
  const { x, y, width } = (await chart.boundingBox())!;
  // The first press lands at a quarter of the width and reads a date without any movement.
  await page.mouse.move(x + width * 0.25, y + 50);
  await page.mouse.down();
  await expect(page.getByText('2024-11-27')).toBeVisible();
  // One pixel short of the right edge keeps the pointer on the chart, where the last date is read.
  await page.mouse.move(x + width - 1, y + 90, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByText('2026-05-27', { exact: true })).toBeVisible();
  // The cross stays after the pointer has let go.
  await expect(chart.getByTestId('trend-cross')).toBeVisible();
});

test('a range of days is chosen and searched', async ({ app, page }) => {
  await app.openGallery('价格走势');
  const picker = page.getByTestId('date-picker');
  const choose = async (field: string, parts: string[]) => {
    await page.getByRole('button', { name: field }).click();
    // Names are matched exactly because 1月 is also part of 11月, and 5日 of 15日 and 25日.
    for (const name of parts) await picker.getByRole('button', { name, exact: true }).click();
    await picker.getByRole('button', { name: '确定' }).click();
    // The picker must be gone before the next field is opened.
    await expect(picker).toHaveCount(0);
  };
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByText('开始时间或者结束时间不能为空!').waitFor();
  await page.getByText('确定').click();
  await choose('开始时间', ['2026年', '1月', '5日']);
  await choose('结束时间', ['2026年', '2月', '3日']);
  await page.getByRole('button', { name: '搜索' }).click();
  // The parts chosen come back padded with zeros: 1月 and 5日 become 01-05.
  await expect(page.getByText(/^2026-01-05 至 2026-02-03 /)).toBeVisible();
});
