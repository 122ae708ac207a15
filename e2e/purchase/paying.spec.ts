import type { Locator, Page } from '@playwright/test';

import { type AccountKind, App, expect, test } from '../app';
import { button, frame } from '../controls';
import { answerPayment, passLogin } from '../phone';

const WEEKLY = 300301;
const GUIDE = 300501;

const covered = (page: Page) => page.getByTestId('loading-view');

async function openAs(app: App, like: AccountKind, route: string, data?: object): Promise<Locator> {
  await app.open();
  await app.logIn(like);
  return app.show(route, data);
}

test('closed prices open where they stand once they are paid for', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  const markets = await app.showTab('SpotPage');
  await markets.getByRole('tab', { name: '铁矿石' }).click();
  const closed = markets.getByText('****').filter({ visible: true }).first();
  await closed.click();
  await button(page, '立即购买').click();
  await expect(page.getByTestId('chosen-rights')).toHaveText('铁矿石');
  await button(page, '立即购买').click();
  const letLoginGoOn = await app.holdBack('mobile/login.do');
  await answerPayment(page, '立即支付');
  await app.screen('SpotPage');
  await expect(markets.getByText('河北进口矿价格')).toBeVisible();
  await expect(closed).toHaveCount(0);
  const mine = await app.showTab('MyPage');
  letLoginGoOn();
  await expect(mine.getByLabel('会员', { exact: true })).toBeVisible();
});

test('a channel is bought from the prompt for it, after a payment that was cancelled', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await page.evaluate(() => (window as any).__app.tools.showNoPermissionConfirm(21));
  await button(page, '立即购买').click();
  await expect(page.getByRole('checkbox', { name: '废钢', exact: true })).toBeChecked();
  await page.getByRole('radio', { name: /2年/ }).click();
  await expect(page.getByText('省196')).toBeVisible();

  await button(page, '结算').click();
  await page.getByTestId('agreement-popup').getByRole('button', { name: '同意并继续' }).click();
  await expect(page.getByRole('dialog', { name: '微信支付' })).toContainText('废钢全部 会员2年');
  await page.keyboard.press('Escape');
  await expect(covered(page)).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab', 'PurchasePage']);

  // The pay server doesn't say that it has forgotten the buyer.
  await page.request.post('/data2/mobile/signOut.do');
  await button(page, '结算').click();
  await answerPayment(page, '立即支付', '¥1764');
  await expect(page.getByText('支付成功！')).toBeVisible();
  await expect(covered(page)).toContainText('处理中');
  await app.screen('HomePage');
  // The next reply knows the buyer: the channel needn't be offered again.
  const { result } = await app.post('mobile/zelvoPayNav.do');
  expect(result.nav[0].children[0]).toMatchObject({ id: 21, selected: false });
});

test('shops that stay open begin anew once something was bought, in another shop or in another tab', async ({ app, page, context }) => {
  const rights = await openAs(app, 'trial', 'NewPurchasePage');
  const chosen = rights.getByTestId('chosen-rights');
  await expect(chosen).toHaveText('废钢全部');
  const buy = async ({ page: tab }: App, id: number, title: string) => {
    const shop = await new App(tab).show('PurchasePage', { guessVid: { id } });
    await shop.getByRole('checkbox', { name: '我已阅读并同意' }).click();
    await button(shop, '结算').click();
    await answerPayment(tab, '立即支付', title);
  };
  await buy(app, 21, '废钢全部');
  await app.screen('NewPurchasePage');
  await expect(chosen).toHaveText('铁矿石');

  const otherTab = new App(await context.newPage());
  await otherTab.open();
  await buy(otherTab, 36, '铁矿石');
  await expect(chosen).toHaveText('煤焦');

  // One that was opened for a closed price begins again with what that needs.
  const shop = await app.show('NewPurchasePage', { guessVid: { id: 52 } });
  const tapped = shop.getByTestId('chosen-rights');
  await expect(tapped).toHaveText('铁合金');
  await shop.getByRole('checkbox', { name: /^生铁/ }).click();
  await expect(tapped).toHaveText('铁合金生铁');
  await buy(otherTab, 38, '煤焦');
  await expect(tapped).toHaveText('铁合金');
});

for (const [from, offer, shop] of [
  ['IndexOnSalePage', '99元立即抢购'],
  ['PriceForcastDetailPage', '立即购买', 'PriceForcastPurchasePage'],
]) {
  test(`whoever logs in to buy on ${from} is not asked to renew`, async ({ app, page }) => {
    await app.open();
    await button(await app.show(from), offer).click();
    await passLogin(app, await app.openAccount('trial'));
    if (shop) await button(await app.screen(shop), '立即购买').click();
    await answerPayment(page, '立即支付');
    await expect(page.getByText(/支付成功|已购买成功/)).toBeVisible();
    await expect(page.getByText('您的试用期已过')).toHaveCount(0);
  });
}

test('a reader buys a membership from an article, which closes, and reads on', async ({ app, page }) => {
  const guide = frame(await openAs(app, 'trial', 'NewsContentPage2', { data: { id: GUIDE } }));
  const article = frame(await app.show('NewsContentPage2', { data: { id: WEEKLY } }));
  await article.locator('.banner').click();
  await expect(page.getByText('开通会员', { exact: true })).toBeVisible();

  const strip = page.getByTestId('chosen-rights');
  await expect(strip).toHaveText('废钢全部');
  await strip.getByRole('button', { name: '移除废钢全部' }).click();
  await expect(page.getByText('请至少选择一个频道！')).toBeVisible();
  await button(page, '确定').click();
  await button(page, /有色金属/).click();
  await page.getByRole('checkbox', { name: /基本金属/ }).click();
  await expect(page.getByText('¥  2260').last()).toBeVisible();

  await button(page, '立即购买').click();
  await answerPayment(page, '立即支付', '¥2260');
  await app.screen('NewsContentPage2', { data: { id: GUIDE } });
  await expect(guide.getByText('文章语音播报')).toBeVisible();
  await expect(guide.locator('.banner')).toHaveCount(0);
});

test('prices that fail to come are not paid by, and can be had again', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await app.show('PurchasePage');
  await app.nextAnswer('corp/queryZelvoPayMoney.do', { drop: true });
  // Nothing has told which channel he wants.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await page.getByRole('checkbox', { name: '基本金属' }).click();
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await button(page, '结算').click();
  await expect(page.getByText('支付金额未获取到，请重新获取')).toBeVisible();
  await button(page, '获取').click();
  await expect(page.getByRole('radio', { name: /1年/ })).toBeVisible();

  // A choice whose price is not known yet can't be charged the price of the one before.
  await app.nextAnswer('corp/queryZelvoPayMoney.do', { drop: true });
  await page.getByRole('checkbox', { name: '废钢', exact: true }).click();
  await expect(covered(page)).toHaveCount(0);
  await button(page, '结算').click();
  await expect(page.getByText('支付金额未获取到，请重新获取')).toBeVisible();
  await button(page, '取消').click();
  expect((await app.nativeCalls()).filter(({ operation }) => operation === 'wxPay')).toEqual([]);
});

test('a full member renews all channels in the member centre', async ({ app, page }) => {
  await openAs(app, 'member', 'MemberUserPage');
  await button(page, '点击续费').click();
  await page.getByTestId('agreement-popup').getByRole('button', { name: '取消' }).click();
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
  await button(page, '立即购买').click();
  const sheet = page.getByTestId('purchase-sheet');
  const channels = sheet.getByRole('checkbox');
  await channels.first().click();
  for (const channel of await channels.all()) await expect(channel).toBeChecked();
  await sheet.getByRole('button', { name: /立即开通/ }).click();
  await answerPayment(page, '立即支付');
  await app.screen('HomePage');
});

test('the promotion gives two channels and leaves after its notice', async ({ app, page }) => {
  await openAs(app, 'trial', 'GalleryPage');
  await app.nextAnswer('index/navigation.do', { drop: true });
  await app.show('BottlePayPage');
  await page.getByText('点击重新加载').click();
  await expect(page.getByRole('checkbox')).not.toHaveCount(0);
  await button(page, '结算').click();
  await expect(page.getByText('请至少选择一个频道！')).toBeVisible();
  for (const name of ['废钢', '煤焦', '铁矿石']) await page.getByRole('checkbox', { name, exact: true }).click();
  await expect(page.getByText('仅限两个频道！')).toBeVisible();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await button(page, '结算').click();
  await answerPayment(page, '立即支付', '¥199');
  await expect(page.getByText(/您已购买成功/)).toBeVisible();
  expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage', 'BottlePayPage']);
  await button(page, '好的').click();
  await app.screen('HomePage');
});

test('forecasts are bought by groups and one by one', async ({ app, page }) => {
  await openAs(app, 'trial', 'PriceForcastPurchasePage');
  await page.getByRole('checkbox', { name: /焦炭/ }).click();
  await expect(page.getByTestId('chosen-rights')).toHaveText('江苏重废焦炭');
  await button(page, '联系客服').click();
  await expect(page.getByText(/是否需要联系您的客服专员/)).toBeVisible();
  await button(page, '取消').click();
  await button(page, '立即购买').click();
  await answerPayment(page, '模拟支付失败', '¥1100');
  await expect(covered(page)).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab', 'PriceForcastPurchasePage']);

  const login = page.waitForResponse('**/mobile/login.do');
  await button(page, '立即购买').click();
  await answerPayment(page, '立即支付');
  await login;
  await app.screen('HomePage');
  await expect(page.getByText('您的试用期已过')).toHaveCount(0);
});
