/*
 * Exercises the reports tab: choosing channels, products and periods, searching, buying a series
 * and reading what was bought. openReports brings a visitor or an account to the tab and waits for
 * the first row; rows and tapTab then work on whatever is on top. Answers that are slow, lost or
 * changed are queued before the tap that asks for them.
 */
import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button } from '../controls';
import { answerPayment } from '../phone';
import { requestsOf } from '../requests';

/**
 * Lists of other channels and screens may stay in the document while hidden, so only visible rows
 * count.
 */
const rows = (page: Page) => page.getByTestId('report-row').filter({ visible: true });
const tapTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

async function openReports(app: App, like?: 'trial' | 'member'): Promise<void> {
  await app.open();
  if (like) await app.logIn(like);
  await app.showTab('VipPage');
  await expect(rows(app.page).first()).toBeVisible();
}

async function search(page: Page, text: string): Promise<void> {
  const field = page.getByPlaceholder('请输入搜索的内容');
  await field.fill(text);
  await field.press('Enter');
}

test('every channel lists the reports of each product and period', async ({ app, page }) => {
  await openReports(app);
  // Ends with 废钢, as the steps after the loop look for periods and products of that channel.
  for (const channel of ['废不锈钢', '废有色', '铁合金', '矿煤焦', '专题', '废钢']) {
    await tapTab(page, channel);
    await expect(rows(page).first()).toBeVisible();
  }
  await tapTab(page, '月报');
  await expect(rows(page).first()).toContainText('废钢市场月报');
  // A product begins with its first period, and a slow reply for another one changes nothing.
  await app.nextAnswer('report/index.do', { delay: 1500 });
  // Recognises the answer by the product in its request. Listening starts before the tap, so that
  // the answer can't slip by.
  const late = page.waitForResponse((response) => response.request().postDataJSON()?.productName === '电炉成本');
  await tapTab(page, '电炉成本');
  await tapTab(page, '钢厂采购');
  await expect(rows(page).first()).toContainText('钢厂采购周报');
  await (await late).finished();
  // The same check as before, now that the slow answer is in: it belongs to a product no longer
  // chosen and must not replace the rows.
  await expect(rows(page).first()).toContainText('钢厂采购周报');

  for (const name of ['钢厂采购', '周报']) {
    // Set up anew in each round and before the tap, so that an earlier request can't satisfy the
    // check. Tapping a tab that is already selected has to ask for its first page again.
    const asked = requestsOf(page, 'report/index.do');
    await page.getByRole('tab', { name, exact: true, selected: true }).click();
    await expect.poll(() => asked).toContainEqual(expect.objectContaining({ productName: '钢厂采购', page: 1 }));
  }
});

test('a bought series opens at once and stands among what was bought', async ({ app, page }) => {
  await openReports(app, 'trial');
  await tapTab(page, '周报');
  await expect(rows(page).first()).toContainText('废钢市场周报');
  await rows(page).first().click();
  await expect(page.getByText('过往目录')).toBeVisible();
  await button(page, '订阅').click();
  // Cancelling leaves the series unbought and the button in place, so the order can be started a
  // second time.
  await answerPayment(page, '取消支付', '废钢市场周报 1年');
  await button(page, '订阅').click();
  await answerPayment(page, '立即支付', '¥980');
  await expect(page.getByText('支付成功！')).toBeVisible();
  await app.screen('VipPage');

  await tapTab(page, '周报');
  await expect(rows(page).first()).toContainText('废钢市场周报');
  // The same row led to a list of past issues before the payment; now it opens the report itself.
  await rows(page).first().click();
  await expect(page.locator('iframe[title=PDF]')).toBeVisible();
  await button(page, '分享报告').click();
  await expect
    .poll(() => app.callsOf('shareToWeixinNewName'))
    .toEqual([[expect.stringMatching(/^blob:/), expect.stringMatching(/废钢市场周报.*\.pdf$/)]]);

  await app.show('VipNewsListPage', { pid: -1, title: '我的已购' });
  await expect(rows(page).first()).toContainText('废钢市场周报');
  await expect(page.getByPlaceholder('请输入搜索的内容')).toHaveCount(0);
  // Counts the rows that belong to any other series. The wait for the first row above keeps an
  // empty list from passing.
  expect(await rows(page).filter({ hasNotText: '废钢市场周报' }).count()).toBe(0);
});

test('a search finds nothing, one report and many', async ({ app, page }) => {
  await openReports(app, 'member');
  await page.getByTestId('report-search').click();
  await expect(page.getByPlaceholder('请输入搜索的内容')).toBeFocused();
  await search(page, '碳边境税');
  await expect(rows(page)).toHaveCount(1);
  await search(page, '没有这样的报告');
  await expect(page.getByText('暂无数据')).toBeVisible();
  await search(page, '废铜');
  // The sixth row is checked, so the search must have found many reports and not just one.
  await expect(rows(page).nth(5)).toContainText('废铜');
  await page.getByRole('button', { name: '清除' }).click();
  // Clearing the field brings back the usual list, and the search stays open until it is
  // cancelled.
  await expect(rows(page).first()).not.toContainText('废铜');
  await button(page, '取消').click();
  await app.screen('VipPage');
});

test('visitors are asked to log in, and annual reports are sold by phone', async ({ app, page }) => {
  await openReports(app);
  await rows(page).first().click();
  await button(page, '订阅').click();
  await expect(page.getByText('请先登录后再进行此操作！')).toBeVisible();
  await app.back();
  await app.logIn('member');
  await tapTab(page, '废钢年鉴');
  // Annual reports have no order button that leads to a payment; the buyer is told to call, and
  // the number is dialled only after a second question.
  await rows(page).filter({ hasText: '年鉴' }).first().click();
  await expect(page.getByText('年报暂不线上售卖请联系业务专员订购')).toBeVisible();
  await button(page, '拨打电话').click();
  await expect(page.getByText('是否需要联系您的客服专员: 周晓燕')).toBeVisible();
  await button(page, '确定').click();
  await expect.poll(async () => (await app.callsOf('openURL')).flat()).toEqual(['tel:13800008888']);
});

test('the channels can be asked for again, and come anew after a purchase elsewhere', async ({ app, page }) => {
  await app.open();
  await app.nextAnswer('report/navigation.do', { drop: true });
  await app.showTab('VipPage');
  await page.getByText('点击重新加载').click();
  await expect(rows(page).first()).toBeVisible();

  await app.showTab('HomePage');
  // Set while another tab is in front, as a purchase elsewhere would do it, so that the channels
  // are asked for again on return.
  await page.evaluate(() => ((window as any).__app.globals.vipDidUpdateNavigationData = true));
  // The second channel's product must show up as a tab, while the entry 推荐 in front of it must
  // not.
  const channels = [{ id: 1, text: '推荐' }, { id: 2, text: '新频道', value: 'x', values: [{ text: '新品种', value: 'y' }] }];
  await app.nextAnswer('report/navigation.do', { body: { ok: true, returnValue: channels } });
  await app.showTab('VipPage');
  await expect(page.getByRole('tab', { name: '新品种' })).toBeVisible();
  await expect(page.getByRole('tab', { name: '推荐' })).toHaveCount(0);
});
