/*
 * Exercises the price history screen: its grouping by period, its date search, and the star with
 * which a user follows a price. The tests open the screen with differently shaped parameters, and
 * the recorded requests or the star's aria-pressed show what it made of them. Server refusals are
 * queued just before the step that meets them, because nextAnswer changes the answer of a coming
 * request.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { requestsOf } from '../requests';

const HISTORY = 'quote/queryQuoteData.do';
const HEAVY_SCRAP = { data: { id: 1716000, item: ['张家港', '重废≥6mm'], price: '2210', uad: '涨10' }, id: 171610, pid: 21 };

const groups = (page: Page) => page.getByTestId('price-group');

async function pickDay(page: Page, field: string, day: string): Promise<void> {
  await page.getByRole('button', { name: field }).click();
  const picker = page.getByTestId('date-picker');
  await picker.getByText(day, { exact: true }).click();
  await picker.getByText('确定', { exact: true }).click();
  await expect(picker).toHaveCount(0);
}

test('shows two years of a price by weeks, months and any range', async ({ app, page }) => {
  await app.open();
  const requests = requestsOf(page, HISTORY);
  await app.show('SpotHistoryTrendPage', HEAVY_SCRAP);
  await expect(page.getByText('张家港重废≥6mm')).toBeVisible();
  await expect(groups(page).first()).toContainText('平均：');
  await expect(page.getByTestId('trend-chart')).toBeVisible();

  await page.getByRole('tab', { name: '时段统计' }).click();
  await expect(groups(page)).toHaveCount(1);
  const [, start, end] = /(\S+) 至 (\d+-\d+-\d+)/.exec((await groups(page).textContent())!)!;
  // 86,400,000 is a day in milliseconds. 725 days are five fewer than two ordinary years, which
  // leaves the range a little slack.
  expect(new Date(end).getTime() - new Date(start).getTime()).toBeGreaterThan(725 * 86_400_000);

  await page.getByText('搜索', { exact: true }).click();
  await page.getByText('确定', { exact: true }).click();
  await pickDay(page, '开始时间', '1日');
  await pickDay(page, '结束时间', '1日');
  await page.getByRole('tab', { name: '月统计' }).click();
  await page.getByText('搜索', { exact: true }).click();
  await expect(page.getByRole('tab', { name: '时段统计' })).toHaveAttribute('aria-selected', 'true');
  // Exactly two requests: the opening one without limits, and the search with both days picked.
  // The first tap on search, made before a day was picked, sent none, and neither did changing
  // tabs. Both picks are the same first of a month, so end must equal begin.
  expect(requests).toEqual([
    { begin: null, end: null, productID: 1716000 },
    { begin: expect.stringMatching(/-01$/), end: requests[1].begin, productID: 1716000 },
  ]);
});

test('a star that the server refuses goes back, and a failed search keeps the history', async ({ app, page }) => {
  await app.open();
  await app.logIn('newcomer');
  await app.show('SpotHistoryTrendPage', HEAVY_SCRAP);
  const star = page.getByTestId('quote-star');
  await expect(star).toHaveAttribute('aria-pressed', 'false');
  await app.nextAnswer('quote/saveCorpMobilePushAndConfig.do', { code: 0, message: '系统繁忙' });
  await star.click();
  await page.getByText('确定', { exact: true }).click();
  await expect(star).toHaveAttribute('aria-pressed', 'false');
  await star.click();
  await expect(star).toHaveAttribute('aria-pressed', 'true');

  await app.nextAnswer(HISTORY, { code: 0, message: '暂时无法查询' });
  // The event makes the open screen ask again; that answer fails, and the groups loaded before
  // must remain.
  await app.emit('PAY_REFRESH_DATA');
  await page.getByText('确定', { exact: true }).click();
  await expect(groups(page).first()).toBeVisible();
});

test('the star tells what the user follows, though the row that led here may not', async ({ app, page }) => {
  await app.open();
  const star = page.getByTestId('quote-star');
  await app.show('SpotHistoryTrendPage', { data: { ...HEAVY_SCRAP.data, isConfig: false } });
  await expect(star).toHaveAttribute('aria-pressed', 'false');
  await app.logIn('member');
  // The post changes the server alone, behind the screen's back; the event then makes the star
  // catch up.
  await app.post('quote/saveCorpMobilePushAndConfig.do', { pid: HEAVY_SCRAP.data.id, isConfig: true, isPush: true });
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  await expect(star).toHaveAttribute('aria-pressed', 'true');

  await app.back();
  await app.show('SpotHistoryTrendPage', HEAVY_SCRAP);
  // This row says nothing of isConfig. The tap ends at false, so the star must have started from
  // the followed state saved above.
  await star.click();
  await expect(star).toHaveAttribute('aria-pressed', 'false');
});

test('a mill has a history without a star, and a web page names a product alone', async ({ app, page }) => {
  await app.open();
  await app.show('SpotHistoryTrendPage', { data: { factoryID: 1001, name: '重废', price: 2450, uad: '涨10' } });
  await expect(groups(page).first()).toBeVisible();
  await expect(page.getByTestId('quote-star')).toHaveCount(0);
  await app.back();

  await app.show('SpotHistoryTrendPage', { id: 1716000, item: ['江苏'] });
  await expect(page.getByText('江苏', { exact: true })).toBeVisible();
  await expect(page.getByTestId('quote-star').locator('..')).toContainText('2210');
});
