import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { answerPayment } from '../phone';

const WEEKLY = 300301;
const GUIDE = 300501;

const tapButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const covered = (page: Page) => page.getByTestId('loading-view');

async function openAs(app: App, like: 'trial' | 'member', route: string, data?: unknown): Promise<void> {
  await app.open();
  await app.logIn(like);
  await app.push(route, data);
}

test('closed prices open where they stand once they are paid for', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await page.getByText('行情', { exact: true }).last().click();
  const closed = page.getByText('****').first();
  await closed.click();
  await tapButton(page, '立即购买');
  await expect(page.getByTestId('chosen-rights')).toHaveText('废钢全部');
  await tapButton(page, '立即购买');
  await answerPayment(page, '立即支付');
  await expect.poll(() => app.routeNames()).toEqual(['Tab']);
  await expect(page.getByText('江苏废钢价格')).toBeVisible();
  await expect(closed).toHaveCount(0);
  await page.getByText('我的', { exact: true }).last().click();
  await expect(page.getByLabel('会员', { exact: true })).toBeVisible();
});

test('a channel is bought from the prompt for it, after a payment that was cancelled', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await page.evaluate(() => (window as any).__app.tools.showNoPermissionConfirm(21));
  await tapButton(page, '立即购买');
  await expect(page.getByRole('checkbox', { name: '废钢', exact: true })).toBeChecked();
  await page.getByRole('radio', { name: /2年/ }).click();
  await expect(page.getByText('省196')).toBeVisible();

  await tapButton(page, '结算');
  await page.getByTestId('agreement-popup').getByRole('button', { name: '同意并继续' }).click();
  await answerPayment(page, '取消支付', '废钢全部 会员2年');
  await expect(covered(page)).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab', 'PurchasePage']);

  await tapButton(page, '结算');
  await answerPayment(page, '立即支付', '¥1764');
  await expect(page.getByText('支付成功！')).toBeVisible();
  await expect(covered(page)).toContainText('处理中');
  await expect.poll(() => app.routeNames()).toEqual(['Tab']);
  // The next reply knows the buyer: the channel needn't be offered again.
  const { result } = await app.post('mobile/zelvoPayNav.do');
  expect(result.nav[0].children[0]).toMatchObject({ id: 21, selected: false });
});

test('a reader buys a membership from an article and reads on', async ({ app, page }) => {
  await openAs(app, 'trial', 'NewsContentPage2', { data: { id: GUIDE } });
  await app.push('NewsContentPage2', { data: { id: WEEKLY } });
  const article = page.frameLocator('iframe').last();
  await article.locator('.banner').click();
  await expect(page.getByText('开通会员', { exact: true })).toBeVisible();

  const strip = page.getByTestId('chosen-rights');
  await expect(strip).toHaveText('废钢全部');
  await strip.getByRole('button', { name: '移除废钢全部' }).click();
  await expect(page.getByText('请至少选择一个频道！')).toBeVisible();
  await tapButton(page, '确定');
  await tapButton(page, /有色金属/);
  await page.getByRole('checkbox', { name: /基本金属/ }).click();
  await expect(page.getByText('¥  2260').last()).toBeVisible();

  await tapButton(page, '立即购买');
  await answerPayment(page, '立即支付', '¥2260');
  await expect.poll(() => app.routeNames()).toEqual(['Tab', 'NewsContentPage2']);
  await expect(article.getByText('文章语音播报')).toBeVisible();
  await expect(article.locator('.banner')).toHaveCount(0);
});

test('prices that fail to come are not paid by, and can be had again', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await app.nextAnswer('corp/queryZelvoPayMoney.do', { drop: true });
  await app.push('PurchasePage');
  await expect(page.getByRole('checkbox', { name: '基本金属' })).toBeChecked();
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await tapButton(page, '结算');
  await expect(page.getByText('支付金额未获取到，请重新获取')).toBeVisible();
  await tapButton(page, '获取');
  await expect(page.getByRole('radio', { name: /1年/ })).toBeVisible();

  // A choice whose price is not known yet can't be charged the price of the one before.
  await app.nextAnswer('corp/queryZelvoPayMoney.do', { drop: true });
  await page.getByRole('checkbox', { name: '废钢', exact: true }).click();
  await expect(covered(page)).toHaveCount(0);
  await tapButton(page, '结算');
  await expect(page.getByText('支付金额未获取到，请重新获取')).toBeVisible();
  await tapButton(page, '取消');
  expect((await app.nativeCalls()).filter(({ operation }) => operation === 'wxPay')).toEqual([]);
});

test('a full member renews all channels in the member centre', async ({ app, page }) => {
  await openAs(app, 'member', 'MemberUserPage');
  await tapButton(page, '点击续费');
  await page.getByTestId('agreement-popup').getByRole('button', { name: '取消' }).click();
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await tapButton(page, '立即购买');
  const sheet = page.getByTestId('purchase-sheet');
  const channels = sheet.getByRole('checkbox');
  await channels.first().click();
  for (const channel of await channels.all()) await expect(channel).toBeChecked();
  await sheet.getByRole('button', { name: /立即开通/ }).click();
  await answerPayment(page, '立即支付');
  await expect.poll(() => app.routeNames()).toEqual(['Tab']);
});

test('the promotion gives two channels and leaves after its notice', async ({ app, page }) => {
  await openAs(app, 'trial', 'GalleryPage');
  await app.nextAnswer('index/navigation.do', { drop: true });
  await app.push('BottlePayPage');
  await page.getByText('点击重新加载').click();
  await expect(page.getByRole('checkbox')).not.toHaveCount(0);
  await tapButton(page, '结算');
  await expect(page.getByText('请至少选择一个频道！')).toBeVisible();
  for (const name of ['废钢', '煤焦', '铁矿石']) await page.getByRole('checkbox', { name, exact: true }).click();
  await expect(page.getByText('仅限两个频道！')).toBeVisible();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await tapButton(page, '结算');
  await answerPayment(page, '立即支付', '¥199');
  await expect(page.getByText(/您已购买成功/)).toBeVisible();
  expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage', 'BottlePayPage']);
  await tapButton(page, '好的');
  await expect.poll(() => app.routeNames()).toEqual(['Tab']);
});

test('forecasts are bought by groups and one by one', async ({ app, page }) => {
  await openAs(app, 'trial', 'PriceForcastPurchasePage');
  await page.getByRole('checkbox', { name: /焦炭/ }).click();
  await expect(page.getByTestId('chosen-rights')).toHaveText('江苏重废焦炭');
  await tapButton(page, '联系客服');
  await expect(page.getByText(/是否需要联系您的客服专员/)).toBeVisible();
  await tapButton(page, '取消');
  await tapButton(page, '立即购买');
  await answerPayment(page, '模拟支付失败', '¥1100');
  await expect(covered(page)).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab', 'PriceForcastPurchasePage']);
});
