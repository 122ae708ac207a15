import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, frame } from '../controls';
import { answerPayment, comeBack, passLogin } from '../phone';

test.use({ as: 'trial' });

/** Returns what pays in WeChat, which is open, without telling the app. */
async function payer(app: App, page: Page): Promise<() => Promise<void>> {
  await expect(page.getByRole('dialog', { name: '微信支付' })).toBeVisible();
  const [{ prepayid }] = (await app.callsOf('wxPay')).at(-1) as [{ prepayid: string }];
  return async () => {
    const reply = await page.request.post('/__dev/payment', { data: { id: prepayid } });
    expect(await reply.json()).toBe(true);
  };
}

/** Leaves WeChat by the phone's list of apps. */
const leaveWeChat = (page: Page) => page.getByRole('dialog', { name: '微信支付' }).evaluate((dialog) => dialog.remove());

/** Opens WeChat for a membership, of one channel if it is given; returns what pays for it there. */
async function order(app: App, page: Page, id?: number, name = '废钢全部'): Promise<() => Promise<void>> {
  const shop = await app.show('NewPurchasePage', id ? { guessVid: { id } } : undefined);
  await expect(shop.getByTestId('chosen-rights')).toHaveText(name);
  await button(shop, '立即购买').click();
  await expect(page.getByRole('dialog', { name: '微信支付' })).toContainText(name);
  return payer(app, page);
}

/** Does what makes the app log in again, and waits for the answer. */
async function duringLogin(page: Page, act: () => Promise<unknown>): Promise<void> {
  const answered = page.waitForResponse('**/mobile/login.do');
  await act();
  await (await answered).finished();
}

async function expectRole(app: App, label: '会员' | '非会员'): Promise<void> {
  await expect((await app.showTab('MyPage')).getByLabel(label, { exact: true })).toBeVisible();
}

/** Neither a return to the app nor a restart logs in any more. */
async function expectNoLogin(app: App, page: Page): Promise<void> {
  const logins: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/mobile/login.do')) logins.push(request.url());
  });
  await comeBack(page);
  const greeted = page.waitForResponse('**/index/giveService.do');
  await app.open();
  await greeted;
  await app.post('index/giveService.do');
  expect(logins).toEqual([]);
}

test('whoever pays while the app is closed is a member at the next start', async ({ app, page }) => {
  await app.open();
  const payInWeChat = await order(app, page);
  await payInWeChat();
  await duringLogin(page, () => app.open());
  await expectRole(app, '会员');
  await expectNoLogin(app, page);
});

test('whoever pays after a restart is a member on the way back from WeChat', async ({ app, page }) => {
  await app.open();
  const payInWeChat = await order(app, page);
  await duringLogin(page, () => app.open());
  await expectRole(app, '非会员');
  await payInWeChat();
  await duringLogin(page, () => comeBack(page));
  await expectRole(app, '会员');
  await expectNoLogin(app, page);
});

test('whoever comes back from WeChat without a result is not sold the same again', async ({ app, page }) => {
  const comeBackWithoutResult = async () => {
    await leaveWeChat(page);
    await duringLogin(page, () => comeBack(page));
  };
  await app.open();
  // Who has paid for something else in this run is no exception.
  await (await app.show('OutPriceNoAuthPage')).getByText('尝鲜体验').click();
  await answerPayment(page, '立即支付');
  await app.screen('HomePage');
  // Who has yet to pay goes on with what he chose.
  const payForFirst = await order(app, page);
  await comeBackWithoutResult();
  await page.clock.runFor(2000);
  await expect((await app.screen('NewPurchasePage')).getByTestId('chosen-rights')).toHaveText('废钢全部');
  await payForFirst();
  await duringLogin(page, () => comeBack(page));
  await expectRole(app, '会员');

  // A member's role tells nothing of a further channel.
  const payForSecond = await order(app, page, 36, '铁矿石');
  await payForSecond();
  await comeBackWithoutResult();
  const shop = await app.screen('NewPurchasePage');
  await expect(shop.getByTestId('chosen-rights')).toHaveCount(0);
  await button(shop, '立即购买').click();
  await expect(page.getByRole('alertdialog')).toContainText('请至少选择一个频道！');
});

for (const [route, pay, thanks] of [
  ['IndexOnSalePage', '99元立即抢购', /您已购买成功/],
  ['OnlinePayPage', '提交支付', '支付成功！'],
] as const) {
  test(`${route} sells nothing twice to whoever has paid without a result`, async ({ app, page }) => {
    await app.open();
    await button(await app.show(route), pay).click();
    await (await payer(app, page))();
    await leaveWeChat(page);
    await duringLogin(page, () => comeBack(page));
    await expect(page.getByText(thanks)).toBeVisible();
    if (route === 'IndexOnSalePage') await button(page, '好的').click();
    await app.screen('HomePage');
  });
}

test('a series of reports that was paid for without a result opens in place of a second order', async ({ app, page }) => {
  await app.open();
  await app.showTab('VipPage');
  await page.getByRole('tab', { name: '周报', exact: true }).click();
  await page.getByTestId('report-row').filter({ visible: true, hasText: '废钢市场周报' }).first().click();
  const shop = await app.screen('VipCenterPage');
  await button(shop, '订阅').click();
  await (await payer(app, page))();
  await leaveWeChat(page);
  const renewed = page.waitForResponse('**/report/info.do');
  await comeBack(page);
  await (await renewed).finished();
  await button(shop, '订阅').click();
  await app.screen('VipNewsContentPage2');
  await expect(page.locator('iframe[title=PDF]')).toBeVisible();
});

test('whoever has an order without a result is still offered what is closed, and asked before he orders again', async ({ app, page }) => {
  await app.open();
  await order(app, page);
  await leaveWeChat(page);
  await duringLogin(page, () => comeBack(page));
  await app.back();
  const markets = await app.showTab('SpotPage');
  await markets.getByRole('tab', { name: '铁矿石' }).click();
  await markets.getByText('****').filter({ visible: true }).first().click();
  await button(page, '立即购买').click();
  const shop = await app.screen('NewPurchasePage');
  await expect(shop.getByTestId('chosen-rights')).toHaveText('铁矿石');
  await button(shop, '立即购买').click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('上一笔付款还没有返回结果');
  await button(question, '取消').click();
  expect(await app.callsOf('wxPay')).toHaveLength(1);
  await button(shop, '立即购买').click();
  await button(question, '继续支付').click();
  await expect(page.getByRole('dialog', { name: '微信支付' })).toContainText('铁矿石');
});

test('a campaign page shows a turn of its wheel that was paid for without a result', async ({ app, page }) => {
  await app.open();
  const campaign = await app.show('QuanPage', { url: '/common/appMessages.do', showWebViewTitleBar: true });
  await frame(campaign).getByRole('button', { name: '抽奖一次' }).click();
  await button(await app.screen('RoulettePayPage'), '提交支付').click();
  await (await payer(app, page))();
  await leaveWeChat(page);
  await comeBack(page);
  await app.back();
  await expect(frame(campaign).getByText('您有一次抽奖机会')).toBeVisible();
});

test.describe('on trial', () => {
  test.use({ as: 'newcomer' });

  test('a lot opens that was paid for without a result, and its shop keeps the chosen level', async ({ app, page }) => {
    await app.open();
    const lot = await app.show('AuctionDetailPages2', { id: 670017, type: 'auction' });
    await button(lot, '查看联系方式').click();
    await button(page, '是的').click();
    const levels = await app.screen('AuctionVipPage');
    await button(levels, '普通会员').click();
    await levels.getByTestId('filter-panel').getByText('钻石会员').click();
    await button(levels, '立即开通').click();
    await button(levels, '同意并继续').click();
    await (await payer(app, page))();
    await leaveWeChat(page);
    await comeBack(page);
    await expect(levels.getByText('钻石会员', { exact: true })).toHaveCount(2);
    await expect(levels.getByText('全部29项权益 》')).toBeVisible();
    await app.back();
    await expect(frame(lot).getByText('交易须知')).toBeVisible();
  });
});

test('a busy server puts the new role off for a moment; refused again, the user logs in himself', async ({ app, page }) => {
  await app.open();
  await order(app, page);
  const beBusy = () => app.nextAnswer('mobile/login.do', { code: 500, message: '服务器繁忙，请稍后再试' });
  await beBusy();
  await duringLogin(page, () => answerPayment(page, '立即支付'));
  await app.screen('HomePage');
  await beBusy();
  await duringLogin(page, () => page.clock.runFor(10_000));
  await passLogin(app, app.account);
  await expectRole(app, '会员');
  await expectNoLogin(app, page);
});

test('a payment costs one login, whether it was cancelled or paid', async ({ app, page }) => {
  await app.open();
  await order(app, page);
  await answerPayment(page, '取消支付');
  await duringLogin(page, () => comeBack(page));
  await expectNoLogin(app, page);

  await order(app, page);
  await duringLogin(page, () => answerPayment(page, '立即支付'));
  await app.screen('HomePage');
  await expectNoLogin(app, page);
  await expectRole(app, '会员');
});

test('a slow login after a payment leaves alone what its buyer chooses meanwhile', async ({ app, page }) => {
  await app.open();
  await order(app, page);
  const letGoOn = await app.holdBack('mobile/login.do');
  await answerPayment(page, '立即支付');
  await app.screen('HomePage');
  const shop = await app.show('NewPurchasePage', { guessVid: { id: 36 } });
  await page.clock.runFor(3000);
  await expect(shop.getByTestId('chosen-rights')).toHaveText('铁矿石');
  await button(shop, /有色金属/).click();
  await shop.getByRole('checkbox', { name: /^废有色/ }).click();
  await duringLogin(page, async () => letGoOn());
  await app.post('index/giveService.do');
  await expect(shop.getByTestId('chosen-rights')).toHaveText('铁矿石废有色');
});
