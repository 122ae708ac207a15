import type { Locator } from '@playwright/test';

import { expect, test } from '../app';
import { button, frame } from '../controls';
import { answerPayment, passLogin } from '../phone';

const MILL = 1002;
const PAID_ARTICLE = 380001;

const FOLLOWS: [name: string, route: string, data: object, follow: (screen: Locator) => Locator][] = [
  ['on its page', 'SteelFactoryDetailPageNews', { id: MILL }, (screen) => screen],
  ['in a list', 'SteelFactoryPricePage', { pid: 21 }, (screen) => screen.getByTestId('mill').nth(1)],
];

for (const [place, route, data, partOf] of FOLLOWS) {
  test(`a visitor who taps the follow of a mill ${place} and logs in still follows it`, async ({ app, playwright, baseURL }) => {
    await app.open();
    const account = await app.openAccount();
    const phone = await playwright.request.newContext({ baseURL });
    await phone.post('/data2/mobile/login.do', { data: account });
    await phone.post('/data2/index/saveOrdeleteFactory.do', { data: { id: MILL } });

    const screen = await app.show(route, data);
    await partOf(screen).getByText('关注').click();
    await passLogin(app, account);
    await expect(partOf(screen).getByText('已关注')).toBeVisible();
    const mill = await phone.post('/data2/index/queryFactoryLastData.do', { data: { id: MILL } });
    expect((await mill.json()).returnValue.topText.isFollow).toBe(true);
  });
}

test('a visitor who owns a paid article reads it after the login, without an order', async ({ app, page }) => {
  await app.open();
  const account = await app.logIn('trial');
  const buy = async () => {
    const article = await app.show('VipNewsContentPage', { data: { id: PAID_ARTICLE } });
    await frame(article).getByRole('link', { name: '购买本文' }).click();
    return article;
  };
  const bought = await buy();
  await answerPayment(page, '立即支付');
  await button(bought, '我知道了').click();
  await page.evaluate(() => (window as any).__app.database.clearUsers());
  await page.context().clearCookies();

  await app.open();
  const article = await buy();
  await passLogin(app, account);
  await expect(frame(article).getByText('第一家企业把合同量')).toBeVisible();
  await expect(page.getByRole('dialog', { name: '微信支付' })).toHaveCount(0);
});

test('a visitor taps in an article that a link has opened over the login page', async ({ app, page }) => {
  await app.open();
  await app.show('SettingPage');
  await page.getByText('关于软件').click();
  await (await app.screen('UserLoginPage')).getByText('注册', { exact: true }).click();
  await app.screen('UserRegPage');
  await app.emit('openedURL', 'zelvo200300400://zelvo200300400/news/300501');
  const article = await app.screen('NewsContentPage2');
  await button(article, '收藏').click();
  await passLogin(app, await app.openAccount());
  await expect(button(article, '取消收藏')).toBeVisible();
});
