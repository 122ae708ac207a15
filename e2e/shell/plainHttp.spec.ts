import { findBrowser } from '../../scripts/lib/chromium';
import { expect, test } from '../app';
import { button } from '../controls';
import { answerPayment, comeBack, passLogin } from '../phone';

// A browser trusts this machine by its usual names alone. Under any other it is what it is to a phone on the network.
const HOST = 'desk.test';
test.use({ launchOptions: { executablePath: findBrowser(), args: [`--host-resolver-rules=MAP ${HOST} 127.0.0.1`] } });

test('over plain HTTP the user stays for as long as the session, and no password is stored', async ({
  app,
  page,
  context,
  baseURL,
}) => {
  const restart = () => app.open(baseURL!.replace('localhost', HOST));
  const shownUser = () => page.evaluate(() => (window as any).__app.globals.userInfo?.username ?? null);
  await restart();
  expect(await page.evaluate(() => isSecureContext)).toBe(false);
  const { sms, key } = await app.logIn('member');

  await restart();
  expect(await shownUser()).toBe(sms);
  expect(await app.post('index/giveService.do')).toMatchObject({ error: null });
  expect(JSON.stringify(await context.storageState({ indexedDB: true }))).not.toContain(key);

  await context.clearCookies();
  await restart();
  await app.screen('UserLoginPage');

  await page.evaluate(() => (window as any).__app.tools.logout());
  await restart();
  expect(await shownUser()).toBeNull();
});

test('over plain HTTP a membership bought after a reload opens with a login', async ({ app, page, baseURL }) => {
  const restart = () => app.open(baseURL!.replace('localhost', HOST));
  await restart();
  const account = await app.logIn('newcomer');
  await restart();
  const shop = await app.show('PurchasePage');
  await shop.getByRole('checkbox', { name: '废钢', exact: true }).click();
  await shop.getByRole('checkbox', { name: /^我已阅读并同意/ }).click();
  await button(shop, '结算').click();
  await answerPayment(page, '立即支付');
  await passLogin(app, account);
  await expect(shop).toHaveCount(0);
  expect(await page.evaluate(() => (window as any).__app.globals.userInfo.roleID)).toBe(1);
});

test('over plain HTTP only a payment that a reload broke off asks for a login, and once', async ({ app, page, baseURL }) => {
  const restart = () => app.open(baseURL!.replace('localhost', HOST));
  const order = async () => {
    await button(await app.show('NewPurchasePage'), '立即购买').click();
    await expect(page.getByRole('dialog', { name: '微信支付' })).toBeVisible();
  };
  /** The login page would have come by the time that others are answered. */
  const expectNoLoginPage = async () => {
    await app.post('index/giveService.do');
    await app.screen('HomePage');
  };
  await restart();
  await app.logIn('trial');
  await restart();
  await order();
  await answerPayment(page, '取消支付');
  await comeBack(page);
  await restart();
  await expectNoLoginPage();

  await order();
  await restart();
  await app.screen('UserLoginPage');
  await restart();
  await expectNoLoginPage();
});

test('over plain HTTP web pages show', async ({ app, baseURL }) => {
  await app.open(baseURL!.replace('localhost', HOST));
  const screen = await app.show('QuanPage', { url: '/agreement.jsp' });
  await expect(screen.frameLocator('iframe').getByText('用户服务协议').first()).toBeVisible();
});
