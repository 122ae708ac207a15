import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { comeBack } from '../phone';
import { openedWith } from '../screens';

const AWAY_MS = 360_000;
const NIGHT_MS = 20 * 3_600_000;
const FEED = 'index/indexByProduct_v2.do';

/** Comes back after so long while the answers of one action get lost, and waits until the screen has dealt with it. */
async function comeBackInVain(app: App, page: Page, action: string, awayMs: number): Promise<void> {
  await page.route(`**/${action}`, (route) => route.abort());
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith(action));
  await comeBack(page, awayMs);
  await failed;
  await app.post('index/giveService.do');
  await page.unroute(`**/${action}`);
}

test('after a while away the figures of now come without a cover over those before', async ({ app, page }) => {
  await app.open();
  const subsidies = await app.show('PaperSubsidyPage', openedWith.PaperSubsidyPage);
  await expect(subsidies.getByText('暂无补贴').first()).toBeVisible();
  const now = [{ name: '山鹰', list: [{ diffName: '马鞍山', lpriceStr: '每吨补贴25元' }] }];
  const asked = page.waitForRequest('**/index/paperSubsidy.do');
  const letGo = await app.holdBack('index/paperSubsidy.do', { ok: true, returnValue: now });
  await comeBack(page, AWAY_MS);
  await asked;
  await expect(subsidies.getByText('暂无补贴').first()).toBeVisible();
  await expect(page.getByTestId('loading-view')).toHaveCount(0);
  letGo();
  await expect(subsidies.getByText('每吨补贴25元')).toBeVisible();
});

test('a closed market that is the first by now leads no visitor to the login', async ({ app, page }) => {
  await app.open();
  const quotes = await app.showTab('SpotPage');
  await quotes.getByRole('tab', { name: '铁合金' }).click();
  const first = quotes.getByTestId('quote-market').filter({ visible: true }).first();
  await expect(first).toContainText(/锰|铁/);
  await page.route('**/quote/queryQuote.do', async (route) => {
    const reply = await (await route.fetch()).json();
    const closed = { ...reply.returnValue[0], id: 1, title: '今早的行情', hasRight: false };
    await route.fulfill({ json: { ...reply, returnValue: [closed, ...reply.returnValue] } });
  });
  await comeBack(page, AWAY_MS);
  await expect(first).toContainText('今早的行情');
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('what fails to load again after a while away stays for the day, and no longer', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  const market = await app.show('SpotDetailPage', openedWith.SpotDetailPage);
  await expect(market.getByText(/^\d{4}$/).first()).toBeVisible();
  for (const [awayMs, reloads] of [
    [AWAY_MS, 0],
    [NIGHT_MS, 1],
  ]) {
    await comeBackInVain(app, page, 'quote/queryProductData.do', awayMs);
    await expect(market.getByText('点击重新加载')).toHaveCount(reloads);
  }
});

test('a market that was loaded again by hand stays when only others are of an earlier day', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  const quotes = await app.showTab('SpotPage');
  const row = quotes.getByTestId('quote-market').filter({ visible: true }).first();
  for (const name of ['铁合金', '煤焦']) {
    await quotes.getByRole('tab', { name }).click();
    await expect(row).toBeVisible();
  }
  await comeBackInVain(app, page, 'quote/queryQuote.do', NIGHT_MS);
  await quotes.getByText('点击重新加载').filter({ visible: true }).click();
  await expect(row).toBeVisible();
  await comeBackInVain(app, page, 'quote/queryQuote.do', AWAY_MS);
  await expect(row).toBeVisible();
});

test.describe('with the usual channels', () => {
  test.use({ home: 'usual', as: 'member' });

  test('the home tab shows none of yesterday when it fails to load in the morning', async ({ app, page }) => {
    await app.open();
    const home = await app.screen('HomePage');
    const rows = home.getByTestId('feed-row').filter({ visible: true });
    await expect(rows).not.toHaveCount(0);
    await comeBackInVain(app, page, FEED, AWAY_MS);
    await expect(rows).not.toHaveCount(0);
    await comeBackInVain(app, page, FEED, NIGHT_MS);
    await expect(rows).toHaveCount(0);
    await home.getByText('点击重新加载').filter({ visible: true }).click();
    await expect(rows).not.toHaveCount(0);
    await comeBackInVain(app, page, FEED, AWAY_MS);
    await expect(rows).not.toHaveCount(0);
  });
});

test("a mill's history that failed to load in the morning comes with the prices", async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  const mill = await app.show('SteelFactoryDetailPageNews', openedWith.SteelFactoryDetailPageNews);
  const history = mill.getByRole('tab', { name: '历史调价' });
  await expect(history).toBeVisible();
  await page.route('**/index/queryFactoryLastData.do', (route) => route.abort());
  await comeBackInVain(app, page, 'news/queryNewsBySteelMill.do', NIGHT_MS);
  await expect(history).toHaveCount(0);
  await page.unroute('**/index/queryFactoryLastData.do');
  await mill.getByText('点击重新加载').click();
  await expect(history).toBeVisible();
});
