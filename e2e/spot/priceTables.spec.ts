/*
 * Checks the screens that show prices as tables or series: which table is asked for, what a row
 * tap leads to, and how a lost answer is made good. Each screen is opened directly, and the
 * recorded requests tell when and with which ids the server was called. A row tap may end in the
 * history, an offer to buy, a login or nowhere, depending on the row and the account.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { passLogin } from '../phone';
import { requestsOf } from '../requests';

const TABLE = 'index/priceBygangpi.do';

const rows = (page: Page) => page.getByTestId('table-row').filter({ visible: true });

test('the price tables of a channel load as they are shown, and open what the user may see', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  const asked = requestsOf(page, TABLE);
  const data = [
    [9601, '唐山钢坯'],
    [9602, '下游表现'],
    [9606, '成本利润'],
  ].map(([id, name]) => ({ parentID: 22, mobileVarietyNew: { id, name } }));
  await app.show('PriceTableSteelPage', { data, index: 2 });
  await expect(rows(page).first()).toContainText('普方坯成本');
  await page.getByRole('tab', { name: '唐山钢坯' }).click();
  await expect(rows(page).first()).toContainText('迁安普方坯');
  // A table is fetched when its tab is shown: index 2 starts with 9606, the tap adds 9601, and
  // 9602, which was not shown, is not asked for.
  expect(asked).toEqual([{ id: 9606 }, { id: 9601 }]);

  await rows(page).nth(1).click();
  await page.getByText('立即购买', { exact: true }).click();
  await app.screen('PurchasePage');
  await app.back();
  await rows(page).first().click();
  await app.screen('SpotHistoryTrendPage');
  await expect(page.getByTestId('price-group').first()).toBeVisible();
});

test('a table that fails to come can be asked for again; coke adjustments lead nowhere', async ({ app, page }) => {
  await app.open();
  await app.nextAnswer(TABLE, { drop: true });
  await app.show('PriceTablePage', { id: 9612, pid: 36, pName: '海运费/美金' });
  await page.getByText('点击重新加载').click();
  await expect(rows(page)).toHaveCount(3);
  await app.back();

  await app.show('OtherTablePage');
  await page.getByText('焦炭调价').waitFor();
  await expect(rows(page).first().getByText('20').first()).toHaveCSS('color', 'rgb(0, 128, 0)');
  // force skips Playwright's checks that the row can take a tap; the screen check after it shows
  // that nothing opened.
  await rows(page).first().click({ force: true });
  await app.screen('OtherTablePage');
});

test('the latest prices of a series are found by province', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'priceSummaryDetaile.do');
  await app.show('PriceSummaryPage', { pName: '价格汇总' });
  await page.getByRole('tab', { name: '废纸' }).click();
  await page.getByRole('tab', { name: '废钢' }).click();
  await page.getByTestId('price-series').filter({ hasText: '重废' }).click();
  const prices = page.getByTestId('summary-price');
  await expect(prices.first()).toContainText('张家港');
  await prices.nth(1).click();
  await passLogin(app);
  await expect((await app.screen('SpotHistoryTrendPage')).getByText('2230').first()).toBeVisible();
  await app.back();
  // After the login the list beneath has the price too, without being opened again.
  await expect(prices.nth(1)).toContainText('2230');

  await page.getByText('全国', { exact: true }).click();
  await page.getByRole('button', { name: '河北', exact: true }).click();
  await expect(prices.first()).toContainText('唐山');
  expect(asked[0]).toEqual({ cid: 21, vid: 1716, title: '重废≥6mm', provice: '', city: '', page: 1, pageSize: 20 });
  // A province picked by the user travels in city, and provice stays empty; the page starts over
  // at 1.
  expect(asked.at(-1)).toMatchObject({ provice: '', city: '河北', page: 1 });
  await prices.first().click();
  await app.screen('SpotHistoryTrendPage');
});

test('the spot grid shows the columns that the server chooses', async ({ app, page }) => {
  await app.open();
  // The cells follow head in its order, so uad comes before shortName. priceStr is not named
  // there, and 78540 is therefore absent from the row.
  await app.nextAnswer('index/xianHuo.do', {
    body: {
      ok: true,
      returnValue: {
        head: [{ name: '涨跌', value: 'uad' }, { name: '品种', value: 'shortName', flex: 1 }],
        data: [{ pid: 71000, shortName: '电解铜', priceStr: '78540', uad: '跌20' }],
      },
    },
  });
  await app.show('YsGridDataPage');
  await expect(rows(page)).toHaveText(['跌20电解铜']);
  await rows(page).click();
  await app.screen('SpotHistoryTrendPage');
});
