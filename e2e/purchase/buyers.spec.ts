import type { Locator, Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button } from '../controls';
import { answerPayment, logInElsewhere } from '../phone';
import { knownPlace } from '../phoneOptions';

/** Logs in with a new account on the login page, which is open. */
async function logInAnother(app: App): Promise<string> {
  const { sms, password } = await app.openAccount('newcomer');
  const login = await app.screen('UserLoginPage');
  await button(login, '账号密码').click();
  await login.getByPlaceholder('请输入您的账号').fill(sms);
  await login.getByPlaceholder('请输入您的密码').fill(password);
  await login.getByRole('checkbox').last().click();
  await button(login, '登录').click();
  return sms;
}

/** The orders that are asked for from now on. */
function ordersOf(page: Page): URL[] {
  const orders: URL[] = [];
  page.on('request', (request) => {
    if (/apppay|appMealOrder/.test(request.url())) orders.push(new URL(request.url()));
  });
  return orders;
}

async function openFromMine(app: App, entry: string, route: string) {
  await (await app.showTab('MyPage')).getByText(entry, { exact: true }).click();
  return app.screen(route);
}

test.use({ as: 'newcomer', ...knownPlace });

test('an order does not go on for another account, which is named and can order for itself', async ({ app, page, request }) => {
  await app.open();
  await (await app.showTab('AuctionIndexPage')).getByText('处置会员', { exact: true }).click();
  const levels = await app.screen('AuctionVipPage');
  await levels.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await logInElsewhere(request, app.account!.sms);
  const orders = ordersOf(page);
  await button(levels, '立即开通').click();
  const other = await logInAnother(app);
  await app.screen('AuctionVipPage');
  await expect(levels.getByText(other)).toBeVisible();
  expect([orders.length, await app.callsOf('wxPay')]).toEqual([1, []]);

  await button(levels, '立即开通').click();
  await answerPayment(page, '取消支付');
  expect(orders).toHaveLength(2);
});

test('a package stays chosen over a silent login, and is not ordered for another account', async ({ app, page, request }) => {
  await app.open();
  await app.logIn('member');
  const offer = await openFromMine(app, '在线支付', 'OnlinePayPage');
  const chosen = offer.getByRole('radio', { name: '24个月需8960元' });
  await chosen.click();
  await page.request.post('/data2/mobile/signOut.do');
  await page.clock.runFor(120_000);
  const reloaded = page.waitForResponse('**/getPayInfo.do');
  await button(offer, '提交支付').click();
  await reloaded;
  await answerPayment(page, '取消支付');
  await expect(chosen).toBeChecked();

  await logInElsewhere(request, app.account!.sms);
  await button(offer, '提交支付').click();
  await app.screen('UserLoginPage');
  const orders = ordersOf(page);
  await logInAnother(app);
  await app.screen('OnlinePayPage');
  await expect(offer.getByRole('radio').first()).toBeChecked();
  await button(offer, '提交支付').click();
  await answerPayment(page, '取消支付');
  const buyer = await page.evaluate(() => String((window as any).__app.globals.userInfo.corpID));
  expect(orders.map(({ searchParams }) => searchParams.get('corpID'))).toEqual([buyer]);
});

test('someone on trial is offered the channel he came for, though it is none of his own', async ({ app }) => {
  await app.open();
  const base = await app.show('SteelScrapBaseDetailPageNew', { pid: 11 });
  await base.getByText('电话咨询').first().click();
  const shop = await app.screen('PurchasePage');
  await expect(shop.getByRole('checkbox', { checked: true })).toHaveText(['建筑钢材']);
});

/** Taps what calls a seller. No channel is known to open that, and nobody pays for one that he didn't choose. */
async function expectNoChoice(app: App, call: Locator) {
  await call.click();
  await button(app.page, '立即购买').click();
  const shop = await app.screen('PurchasePage');
  await expect(shop.getByRole('checkbox', { name: '基本金属' })).not.toBeChecked();
  await expect(shop.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await app.back();
}

test('someone on trial chooses himself what to buy for a call to a seller', async ({ app }) => {
  await app.open();
  await expectNoChoice(app, (await app.show('SteelAlloyGoodsDetailPage', { id: 670001 })).getByText('拨打联系电话'));
});

test.describe('after the trial', () => {
  test.use({ as: 'trial', home: 'usual' });

  test('whoever wants to call a seller chooses the channel himself', async ({ app }) => {
    await app.open();
    await expectNoChoice(app, button(await app.show('ResourceSearchPage', { keyword: '废钢', type: 3 }), '拨打电话').first());
    await expectNoChoice(app, button(await app.show('VideoIndexPage'), '电话').first());
  });

  test('the shop offers the channel that opens it', async ({ app, page }) => {
    const expectOffer = async (prices: Locator, channel: string) => {
      await prices.getByText('****').filter({ visible: true }).first().click();
      await button(page, '立即购买').click();
      const shop = await app.screen('PurchasePage');
      await expect(shop.getByRole('checkbox', { checked: true })).toHaveText([channel]);
      await app.back();
    };
    await app.open();
    await expectOffer(await app.show('PriceSummaryDetailPage', { name: '光亮铜', cid: 20, vid: 201 }), '废有色');
    const yards = await app.show('SteelYardPageNew', { id: 10, pid: 2706, pName: '拆解基地' });
    await yards.getByRole('tab', { name: '价格行情' }).click();
    await expectOffer(yards, '汽车');
    await expectOffer(await app.show('SteelFactoryDetailPage', { id: 1003 }), '废钢');
    await expectOffer(await app.show('SteelFactoryDetailPage', { id: 1502, pid: 37, type: '铁厂报价' }), '生铁');
  });

  async function openRights(app: App) {
    await app.open();
    await (await app.showTab('SpotPage')).getByText('****').first().click();
    await button(app.page, '立即购买').click();
    const rights = await app.screen('NewPurchasePage');
    await expect(rights.getByTestId('plan-sum')).toHaveText('¥ 980');
    return rights;
  }

  test('a choice whose price fails to come has no sum, and another account gets its own offer', async ({ app, page, request }) => {
    const rights = await openRights(app);
    await app.nextAnswer('corp/queryZelvoPayMoney.do', { drop: true });
    await button(rights, /有色金属/).click();
    await rights.getByRole('checkbox', { name: /基本金属/ }).click();
    await expect(rights.getByTestId('plan-sum')).toHaveText('¥ --');
    await button(rights, '立即购买').click();
    await expect(rights.getByTestId('plan-sum')).toHaveText('¥ 2260');

    await logInElsewhere(request, app.account!.sms);
    const orders = ordersOf(page);
    await button(rights, '立即购买').click();
    await logInAnother(app);
    await app.screen('NewPurchasePage');
    await expect(rights.getByTestId('chosen-rights')).toHaveText('废钢全部');
    expect([orders.length, await app.callsOf('wxPay')]).toEqual([1, []]);
  });

  for (const from of ['search', '汽车']) {
    test(`who has bought one channel can buy another from the home tab's ${from}`, async ({ app, page }) => {
      await button(await openRights(app), '立即购买').click();
      await answerPayment(page, '立即支付');
      await app.screen('SpotPage');
      const home = await app.showTab('HomePage');
      if (from === 'search') {
        await home.getByTestId('home-search').click();
        await page.getByPlaceholder('请输入想搜索的内容').fill('光亮铜');
        await button(page, '搜索').click();
        await page.getByRole('tab', { name: '价格' }).click();
        await (await app.screen('SearchResultTabPage')).getByText('****').first().click();
      } else {
        await home.getByRole('tab', { name: from }).click();
        await home.getByText('****').filter({ visible: true }).first().click();
      }
      await button(page, '立即购买').click();
      const purchase = await app.screen('PurchasePage');
      await expect(purchase.getByText('购买页面')).toBeVisible();
      await expect(purchase.getByRole('checkbox', { name: /短信|7x24|泽沃号|视频/ })).toHaveCount(0);
      // Search results don't tell their channel.
      if (from === 'search') await purchase.getByRole('checkbox', { name: '汽车' }).click();
      else await expect(purchase.getByRole('checkbox', { checked: true })).toHaveText(['汽车']);
      await button(purchase, '结算').click();
      await button(page, '同意并继续').click();
      await answerPayment(page, '取消支付', '汽车');
    });
  }
});
