/*
 * Checks the price forecast screens for members, trial accounts and visitors. openForecasts brings
 * each kind of reader to the same starting point, and the tests then compare what that reader
 * sees: a chart with values, a greeting, or masked figures with an offer to buy. Late, lost and
 * empty answers are queued before the tap or screen that asks for them.
 */
import type { Page } from '@playwright/test';

import { type AccountKind, type App, expect, test } from '../app';
import { button } from '../controls';
import { passLogin } from '../phone';

const tapTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

/**
 * Waits for a heading that members, trial accounts and visitors all get to see, so it tells that
 * the screen is ready but not what the reader may view.
 */
async function openForecasts(app: App, like?: AccountKind): Promise<void> {
  await app.open();
  if (like) await app.logIn(like);
  await app.show('PriceForcastPage');
  await expect(app.page.getByText('本期影响因素')).toBeVisible();
}

test('a member sees real values or the forecast, its factors and the comments', async ({ app, page }) => {
  await openForecasts(app, 'member');
  await expect(page.getByText('立即购买')).toHaveCount(0);
  const chart = page.getByTestId('chart');
  const { width } = (await chart.boundingBox())!;
  const tooltip = page.getByTestId('chart-tooltip');
  // The middle of the chart lies among the real values and the right end among the forecasts. The
  // distances follow from the measured width, so they hold for other screen sizes.
  await chart.click({ position: { x: width / 2, y: 80 } });
  await expect(tooltip).toContainText('真实值:');
  await expect(tooltip).not.toContainText('AI预测:');
  await chart.click({ position: { x: width - 20, y: 80 } });
  await expect(tooltip).toContainText('AI预测:');
  await expect(tooltip).not.toContainText('真实值:');

  await expect(page.getByText('+31.00%')).toBeVisible();
  await tapTab(page, '行情评述');
  await expect(page.getByText(/^近一周废钢市场/)).toBeVisible();
  await tapTab(page, '周度预测');
  await expect(page.getByText('其他影响因素')).toBeVisible();
  await button(page, '数据说明').click();
  await expect(page.getByText('统计周期：每周')).toBeVisible();
  await button(page, '关闭').click();
  await button(page, '分享').click();
  await expect(page.getByText('分享成功')).toBeVisible();
});

test('the last chosen frequency counts, and one that does not come can be asked for again', async ({ app, page }) => {
  await openForecasts(app, 'member');
  const period = page.getByText(/^预测周期:/);
  // Holds back the monthly answer, the first one asked for, so that the weekly one chosen after it
  // overtakes it.
  await app.nextAnswer('priceModel/info.do', { delay: 1500 });
  const late = page.waitForResponse((response) => response.request().postDataJSON()?.frequency === 'month');
  await tapTab(page, '月度预测');
  await tapTab(page, '周度预测');
  // Checks only after the late answer has arrived in full; before that the weekly period would be
  // there in any case.
  await (await late).finished();
  // A weekly period starts with three numbers joined by dashes, a monthly one with two, and the
  // anchored patterns tell them apart.
  await expect(period).toHaveText(/^预测周期:\d+-\d+-\d+至/);

  await app.nextAnswer('priceModel/info.do', { drop: true });
  await tapTab(page, '月度预测');
  await page.getByText('点击重新加载').click();
  await expect(period).toHaveText(/^预测周期:\d+-\d+至/);
});

test('those on trial are greeted once and offered the purchase', async ({ app, page }) => {
  await openForecasts(app, 'newcomer');
  await button(page, '立即体验').click();
  await expect(page.getByText('立即体验')).toHaveCount(0);
  await expect(page.getByTestId('chart')).toBeVisible();
  // Leaves and opens the screen anew. The chart is awaited first, since the greeting could
  // otherwise be missing only because nothing has loaded.
  await app.back();
  await app.show('PriceForcastPage');
  await expect(page.getByTestId('chart')).toBeVisible();
  await expect(page.getByText('立即体验')).toHaveCount(0);
  await button(page, '立即购买').click();
  await app.screen('PriceForcastPurchasePage');
});

test('those without the right see no values, and visitors log in before they buy', async ({ app, page }) => {
  await openForecasts(app);
  await expect(page.getByTestId('chart')).toHaveCount(0);
  await expect(page.getByText('****').first()).toBeVisible();
  await button(page, '立即购买').click();
  await app.screen('PriceForcastPurchasePage');
  await app.back();
  await app.show('PriceForcastDetailPage');
  await button(page, '立即购买').click();
  await passLogin(app);
  // The login was reached from the detail screen, yet the forecasts underneath must show their
  // values as well, without being opened again.
  await app.back('PriceForcastPage');
  await expect((await app.screen('PriceForcastPage')).getByTestId('chart')).toBeVisible();
  await expect(page.getByText('****')).toHaveCount(0);
});

test('without forecasts for what was bought there is only the way back', async ({ app, page }) => {
  await app.open();
  // An empty list of products is a valid answer and not a failure, so a message with one button is
  // expected here, not a retry.
  await app.nextAnswer('priceModel/navigation.do', { body: { ok: true, returnValue: { navigation: [], roleId: 1 } } });
  await app.show('PriceForcastPage');
  await expect(page.getByText('当前订阅的品种暂无预测模型!')).toBeVisible();
  await button(page, '确定').click();
  await app.screen('HomePage');
});
