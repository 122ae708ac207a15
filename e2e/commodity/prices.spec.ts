/*
 * Checks the price screens for areas, buyers, movers, resources and cast iron: how filters
 * combine, what each kind of user may open, and how a failed load is repeated. Tests that log in
 * do so after app.open, and one changes the login halfway to see a closed price open. requestsOf
 * gives a growing array of bodies, compared as a whole at the end, so a needless request fails as
 * surely as a wrong one.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { requestsOf } from '../requests';

/**
 * Counts and first() would otherwise take in elements with the same id that are in the page but
 * out of sight, such as those of another tab.
 */
const seen = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

test('an area shows a table for each variety, and gives way to another area', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  await app.show('FysCityPage', { id: 5600, pid: 20, pName: '广东', pURL: 'factoryYardByFys' });
  const rows = seen(page, 'market-row');
  await expect(rows.first()).toContainText('佛山 光亮铜');
  await page.getByRole('tab', { name: '废铝' }).click();
  await page.getByRole('button', { name: '品名' }).click();
  await page.getByRole('button', { name: '轮毂', exact: true }).click();
  // The count waits for the filter to work, and leaves a single row for the plain click that
  // follows.
  await expect(rows).toHaveCount(1);
  await rows.click();
  await app.screen('SpotHistoryTrendPage');
  await app.back();

  const title = page.getByTestId('area-title');
  await title.click();
  await page.keyboard.press('Escape');
  // Escape must close only the choice of areas, not the screen beneath it.
  await app.screen('FysCityPage');
  // A failure leaves the prices in sight under their own name.
  await app.nextAnswer('index/fysQuoteNav.do', { code: 0, message: '系统繁忙' });
  await title.click();
  await page.getByRole('button', { name: '浙江', exact: true }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(title).toHaveText('广东');

  // The same choice once more, now with the ordinary answer: the title changes only when the new
  // area's prices can be shown.
  await title.click();
  await page.getByRole('button', { name: '浙江', exact: true }).click();
  await expect(title).toHaveText('浙江');
  await expect(rows.first()).toContainText('台州 光亮铜');
});

test('a table of an area that fails to come can be asked for again', async ({ app, page }) => {
  await app.open();
  await app.nextAnswer('quote/queryProductData.do', { drop: true });
  await app.show('FysCityPage', { pName: '浙江' });
  await page.getByText('加载失败,点击重新加载').click();
  await expect(seen(page, 'market-row').first()).toBeVisible();
  await app.back();
  // Nobody has logged in here, so a visitor sees the table of 浙江 but is refused that of 广东.
  await app.show('FysCityPage', { pName: '广东' });
  await expect(page.getByText('您暂无权限查看此内容')).toBeVisible();
});

test('buyers are found by what they buy and by name, and called', async ({ app, page }) => {
  await app.open();
  // Started before the screen is shown, so the first, unfiltered request is the first element.
  const bodies = requestsOf(page, 'index/queryFysQuote.do');
  await app.show('FysPurchasePricePage', { pName: '采购价格' });
  const rows = seen(page, 'purchase-price');
  await expect(rows.first()).toBeVisible();
  await page.getByRole('button', { name: '全部品种' }).click();
  await page.getByRole('button', { name: '废铜', exact: true }).click();
  const field = page.getByPlaceholder('请输入想搜索的内容');
  await field.fill('佛山');
  await field.press('Enter');
  await expect(rows.first()).toContainText('佛山');
  const all = { variety: '全部品种', factory: '全部采购商', keyword: '' };
  // Three bodies for three steps: the opening, the variety, the keyword. The variety stays when
  // the keyword is added, and filling the field sends nothing before Enter, or there would be
  // more.
  expect(bodies).toEqual([all, { ...all, variety: '废铜' }, { ...all, variety: '废铜', keyword: '佛山' }]);
  await rows.first().getByLabel('拨打电话').click();
  // As one string the calls can be searched without knowing where in them the number stands.
  expect(JSON.stringify(await app.nativeCalls())).toContain('tel:137');
});

test('a closed price of a mover tells who may see its history, and opens for them', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  const board = await app.show('LonghuPage', { pName: '龙虎榜' });
  await expect(board.getByTestId('movers-board').first()).toContainText('涨幅榜');
  // Four asterisks stand in place of a price that this user may not see.
  await board.getByTestId('mover').filter({ hasText: '****' }).first().click();
  await expect(page.getByRole('alertdialog')).toContainText('只向会员开放');
  await page.getByText('确定', { exact: true }).click();
  const history = await app.screen('SpotHistoryTrendPage');
  // The login changes while the history stays open. The reload then asks as a member, so the
  // prices come without leaving the screen.
  await app.logIn('member');
  await history.getByText('点击重新加载').click();
  await expect(history.getByTestId('price-group').first()).toBeVisible();
  await expect(history.getByText('****')).toHaveCount(0);
});

test('resource prices are filtered, and closed ones lead to the specialist', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  const bodies = requestsOf(page, 'index/queryFYSData.do');
  await app.show('FyszySpotPage', { pName: '主流采购' });
  const prices = seen(page, 'resource-price');
  await prices.first().click();
  await app.screen('SpotHistoryTrendPage');
  await app.back();

  // The label is what the button reads at the moment, and it changes with the choice: once 废铝 is
  // chosen, the button is found as 废铝, no longer as 全部品种. The entry is sought inside the panel,
  // because the same words may also stand on the buttons or in the list.
  const choose = async (label: string, entry: string) => {
    await page.getByRole('button', { name: label, exact: true }).click();
    await page.getByTestId('filter-panel').getByText(entry, { exact: true }).click();
  };
  await choose('全部品种', '废铝');
  await choose('全部地区', '广东');
  await expect(seen(page, 'resource-group')).toHaveCount(1);
  await choose('废铝', '全部品种');
  await expect(seen(page, 'resource-group')).toHaveCount(3);
  // A filter set back to all is left out of the body instead of being sent under its label. So the
  // steps give nothing, channel, channel with city, and city alone.
  expect(bodies).toEqual([{}, { channel: '废铝' }, { channel: '废铝', city: '广东' }, { city: '广东' }]);

  await expect(prices.first()).toContainText('****');
  // The first price opened its history before the filters; under 广东 the first one is closed, and
  // the same tap leads to a call.
  await prices.first().click();
  await page.getByText('您的试用期已过').waitFor();
  await page.getByText('确定', { exact: true }).click();
  await expect.poll(async () => JSON.stringify(await app.nativeCalls())).toContain('tel:');
});

test('cast iron has a table for each category, whose filters work together', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await app.show('IronProductPricePage', { id: 305, pid: 37, pName: '铸铁汇总' });
  const rows = seen(page, 'table-row');
  await expect(rows).toHaveCount(10);
  await page.getByRole('button', { name: '省份' }).click();
  await page.getByRole('button', { name: '江苏', exact: true }).click();
  await expect(rows).toHaveCount(2);
  await page.getByRole('button', { name: '规格' }).click();
  await page.getByRole('button', { name: 'L10', exact: true }).click();
  // The filters narrow each other: ten rows, two of them for 江苏, one of those with L10.
  await expect(rows).toHaveCount(1);
  await rows.first().click();
  await page.getByText('立即购买', { exact: true }).click();
  await app.screen('PurchasePage');
  await app.back();
  await page.getByRole('tab', { name: '铸造生铁' }).click();
  // For the same user a row of the first table leads to a purchase, one of this table to its
  // history.
  await rows.first().click();
  await app.screen('SpotHistoryTrendPage');
});

test('cast-iron prices that come without their columns and filters can be asked for again', async ({ app, page }) => {
  await app.open();
  // The reply looks successful, with ok and code 200, but lacks the columns and filters the table
  // is built from, so it must count as a failure.
  await app.nextAnswer('index/getCastIronQuotation.do', { body: { ok: true, code: 200, returnValue: {} } });
  await app.show('IronProductPricePage', { id: 371, pid: 37, pName: '炼钢铁报价' });
  await page.getByText('点击重新加载').click();
  await expect(seen(page, 'table-row').first()).toBeVisible();
});
