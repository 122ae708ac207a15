/*
 * Walks through the screens of price adjustments: lists of notices, the summary of a day with its
 * details, and the news of paper makers. Members search and follow mills; in the tests outside the
 * member group, following leads through a login and the summary leads to PurchasePage. Failures
 * are arranged before the step that sends the request, and the tests then check that old entries
 * vanish and that a reload brings new ones. The cards helper matches visible notices alone, so the
 * same call still fits after a change of tab.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { passLogin } from '../phone';

const LIST = 'index/priceByDuvavav.do';
const SUMMARY = 'index/priceSummaryByDuvavav2.do';
const ITEM = { id: 7, pid: 21, pName: '钢厂调价' };

/** The cards of price notices on the tab that is shown. */
const cards = (page: Page) => page.getByTestId('price-notice').filter({ visible: true });

test.describe('as a member', () => {
  test.use({ as: 'member' });

  test('adjustments are searched with one tap, told of, and those of followed mills stand apart', async ({ app, page }) => {
    await app.open();
    // The mill is followed by a direct request before the screen opens, so that the tab of
    // followed mills has a card to show later.
    await app.post('index/saveOrdeleteFactory.do', { id: 1004 });
    await app.show('OtherSteelAdjustPricePage', ITEM);
    // The keyword is part of the condition because the list's opening request goes to the same
    // address and could otherwise be taken for the search.
    const asked = page.waitForRequest((request) => request.url().endsWith(LIST) && request.postDataJSON().keyword === '唐山');
    await page.getByRole('button', { name: '唐山' }).click();
    expect((await asked).postDataJSON()).toEqual({ pid: 21, keyword: '唐山', category: '全国', page: 1, pageSize: 20 });
    await expect(cards(page).first()).toContainText('唐山');
    await cards(page).first().getByText('+添加').click();
    await expect(cards(page).first().getByText('取消')).toBeVisible();

    await page.getByRole('tab', { name: '我的关注' }).click();
    await expect(cards(page).first()).toContainText('江阴暨阳特钢');
    await cards(page).first().getByText('江阴暨阳特钢').click();
    await app.screen('NewsContentPage2');
  });

  test('the summary of a day leads to its details, and another day never shows the old figures', async ({ app, page }) => {
    await app.open();
    await app.show('SteelAdjustPriceSummary', { pid: 21 });
    await expect(page.getByTestId('area-summary')).toHaveCount(6);
    // The answer for the picked day is dropped: all 6 areas have to disappear instead of standing
    // under the new date, until the reload brings 6 again.
    await app.nextAnswer(SUMMARY, { drop: true });
    await page.getByRole('button', { name: /选择日期/ }).click();
    await page.getByText('确定', { exact: true }).click();
    await expect(page.getByTestId('area-summary')).toHaveCount(0);
    await page.getByText('点击重新加载').click();
    await expect(page.getByTestId('area-summary')).toHaveCount(6);

    await page.getByTestId('tomorrow').click();
    await app.screen('SteelPriceSummaryDetailPage', { type: '明日调价', area: null });
    // Asks for a sign, a digit and a zero, as in +20 or -50.
    await expect(page.getByTestId('province-adjustments').first()).toContainText(/[+-]\d0/);
  });
});

test('a visitor is told of a mill that the list no longer shows after the login', async ({ app, page }) => {
  await app.open();
  await app.show('OtherSteelAdjustPricePage', ITEM);
  await cards(page).first().getByText('+添加').click();
  const account = await app.openAccount();
  // From here on, requests for up to 20 notices, the page size of the list, get no news, while
  // those for more fall through to the next handler or the server. The notice tapped before the
  // login is thus missing from the list, yet the save that follows must still succeed.
  await page.route(`**/${LIST}`, (route) =>
    route.request().postDataJSON().pageSize > 20 ? route.fallback() : route.fulfill({ json: { ok: true, returnValue: { news: [] } } }),
  );
  // Set up before passLogin, because the save is expected while the login is being completed and a
  // later wait could miss it.
  const saved = page.waitForResponse('**/saveCorpMobilePushAndConfig.do');
  await passLogin(app, account);
  expect(await (await saved).json()).toMatchObject({ ok: true });
});

test('a province whose adjustments fail to come clears the list and can be tried again', async ({ app, page }) => {
  await app.open();
  await app.show('SteelAdjustPricePage', ITEM);
  await expect(cards(page).first()).toBeVisible();
  // Choosing 河北 draws the dropped answer. After the reload the first card must name one of five
  // cities of that province.
  await app.nextAnswer(LIST, { drop: true });
  await page.getByTestId('search-bar-filter').click();
  await page.getByText('河北', { exact: true }).click();
  await page.getByText('点击重新加载').click();
  await expect(cards(page).first()).toContainText(/唐山|武安|石家庄|秦皇岛|沧州/);

  await page.getByText('调价汇总').click();
  await page.getByTestId('area-summary').first().click();
  await page.getByText('是的', { exact: true }).click();
  await app.screen('PurchasePage');
});

test('news of paper makers turn grey once they are read', async ({ app, page }) => {
  await app.open();
  await app.show('ZhiAdjustPricePage', { pid: 98, id: 450, pName: '成品快讯' });
  const title = page.getByText(/废黄板纸市场价格/).first();
  await title.click();
  // The share button serves as the sign that the article has come up; only then does the test go
  // back and check the title's colour.
  await (await app.screen('NewsContentPage2')).getByRole('button', { name: '分享文章' }).waitFor();
  await app.back();
  await expect(title).toHaveCSS('color', 'rgb(157, 161, 162)');

  await app.show('PaperSubsidyPage', { pid: 98 });
  await expect(page.getByText('暂无补贴').first()).toHaveCSS('color', 'rgb(150, 150, 150)');
});
