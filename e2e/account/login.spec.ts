import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, confirm } from '../controls';
import { drop, logInElsewhere, passLogin, sentCode } from '../phone';

const PASSED_PUZZLE = '验证通过！';
const CODE_SENT = '验证码已发送到您的手机,请注意查收';

const agree = (page: Page) => page.getByRole('checkbox').last().click();
const loginPage = (page: Page) => page.getByPlaceholder('请输入您的账号');
const userState = (page: Page) => page.frameLocator('iframe').locator('#user');
const alert = (page: Page) => page.getByRole('alertdialog');

/** A number that nobody has registered. */
const newNumber = () => `15${String(Math.random()).slice(2, 11)}`;

/** A web page that knows who has logged in; its button leads a visitor to the login page. */
async function openGatedPage(app: App, address = '/'): Promise<void> {
  await app.open(address);
  await app.show('QuanPage', { url: '/common/appMessages.do', showWebViewTitleBar: true });
  await expect(userState(app.page)).toHaveText('未登录');
  await app.page.frameLocator('iframe').getByRole('button', { name: '登录' }).click();
  await app.screen('UserLoginPage');
}

async function expectLoggedIn(app: App, sms: string): Promise<void> {
  await app.screen('QuanPage');
  await expect(userState(app.page)).toHaveText('已登录');
  expect(await user(app.page)).toMatchObject({ username: sms, name: '周晓燕' });
}

const user = (page: Page) => page.evaluate(() => (window as any).__app.globals.userInfo);

async function typePassword(page: Page, sms: string, password: string): Promise<void> {
  await loginPage(page).fill(sms);
  await page.getByPlaceholder('请输入您的密码').fill(password);
}

/** Leaves the login page before the server has answered; returns what lets the answer come. */
async function leaveSlowLogin(app: App, { sms, password }: { sms: string; password: string }): Promise<() => void> {
  await typePassword(app.page, sms, password);
  await agree(app.page);
  const letGoOn = await app.holdBack('mobile/login.do');
  const sent = app.page.waitForRequest('**/mobile/login.do');
  await button(app.page, '登录').click();
  await sent;
  await app.back();
  return letGoOn;
}

/** Has a code sent to the number in the form, and types it. */
async function typeCode(page: Page, sms: string, field = '请输入验证码'): Promise<void> {
  await button(page, '获取验证码').last().click();
  await expect(page.getByText('向右滑动左侧箭头填充拼图')).toBeVisible();
  await drop(page);
  await confirm(page, PASSED_PUZZLE);
  await confirm(page, CODE_SENT);
  await expect(page.getByText(/^重新获取 (60|5\d)S$/)).toBeVisible();
  await page.getByPlaceholder(field).fill(await sentCode(page.request, sms));
}

test('a password leads on to what asked for the login, and the user stays logged in', async ({
  app,
  page,
}) => {
  const { sms, password } = await app.openAccount();
  await openGatedPage(app);
  await typePassword(page, `+86 ${sms.slice(0, 3)}-${sms.slice(3)}`, 'wrong');
  await page.keyboard.press('Enter');
  await confirm(page, '请先同意用户协议和隐私政策！');
  await agree(page);
  await button(page, '登录').click();
  await confirm(page, '账号或密码错误');
  await expect(alert(page)).toHaveCount(0);
  await expect(loginPage(page)).toHaveValue(sms);

  await page.getByPlaceholder('请输入您的密码').fill(password);
  await page.keyboard.press('Enter');
  await expectLoggedIn(app, sms);

  await app.open();
  await expect.poll(() => user(page)).toMatchObject({ username: sms });
  await app.show('QuanPage', { url: '/common/appMessages.do' });
  await expect(userState(page)).toHaveText('已登录');
});

test('a slow login serves also the login page that was opened since', async ({ app, page }) => {
  const account = await app.openAccount();
  await openGatedPage(app);
  const letGoOn = await leaveSlowLogin(app, account);
  await app.screen('QuanPage');
  await page.frameLocator('iframe').getByRole('button', { name: '登录' }).click();
  await app.screen('UserLoginPage');
  letGoOn();
  await expectLoggedIn(app, account.sms);
  expect(await app.routeNames()).toEqual(['Tab', 'QuanPage']);
});

test('of two users who log in, the later one counts, whose login ever ends last', async ({ app, page }) => {
  const [first, later] = [await app.openAccount(), await app.openAccount()];
  await app.open();
  await app.show('UserLoginPage');
  const letGoOn = await leaveSlowLogin(app, first);
  await app.screen('HomePage');
  await app.show('UserLoginPage');
  await passLogin(app, later);
  // The server takes the app now for the first one, until it is told.
  const renewed = page.waitForRequest((request) => request.postDataJSON()?.loginType === 'auto');
  letGoOn();
  expect((await renewed).postDataJSON()).toMatchObject({ sms: later.sms });
  expect(await user(page)).toMatchObject({ username: later.sms });
});

test('the back key closes the notice of a membership that ran out before it asks about leaving', async ({ app, page }) => {
  await app.open();
  await app.show('UserLoginPage');
  await passLogin(app, await app.openAccount('trial'));
  const notice = page.getByRole('dialog').filter({ hasText: '您的试用期已过' });
  await app.screen('HomePage');
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toHaveCount(0);
  await expect(page.getByText('再按一次退出应用')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(page.getByText('再按一次退出应用')).toBeVisible();
});

test('a member whom the server has forgotten finds the prices open after a start', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  // Waits until the user is stored.
  await page.evaluate(() => (window as any).__app.database.queryUserInfo());
  await page.context().clearCookies();
  await app.open();
  const markets = await app.showTab('SpotPage');
  await expect(markets.getByText('江苏废钢价格')).toBeVisible();
  await expect(markets.getByText('****')).toHaveCount(0);
});

test.describe('on a slow connection', () => {
  test.use({ home: 'usual' });

  test('closed figures of the home tab open once the forgotten member is logged in', async ({ app, page }) => {
    await app.open();
    await app.logIn('member');
    await page.evaluate(() => (window as any).__app.database.queryUserInfo());
    await page.context().clearCookies();
    const letLoginGoOn = await app.holdBack('mobile/login.do');
    await app.open();
    const home = await app.screen('HomePage');
    await home.getByRole('tab', { name: '汽车' }).click();
    await expect(home.getByText('****').first()).toBeVisible();
    letLoginGoOn();
    await expect(home.getByText('****')).toHaveCount(0);
    await expect(home.getByText('查看更多 >').first()).toBeVisible();
  });
});

test('an SMS code lets a new number in, which then chooses its interests', async ({ app, page }) => {
  const sms = newNumber();
  await app.open();
  await app.show('GalleryPage', { title: '链接' });
  await page.getByText('广告 数据宝').click();
  await button(page, '验证码登录').click();
  await loginPage(page).fill(sms);
  await agree(page);
  await typeCode(page, sms);
  await button(page, '登录/注册').click();
  const interests = await app.screen('InterestedPage');
  await button(interests, '跳过').click();
  await app.screen('TreasureIndexPage');
  expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage', 'TreasureIndexPage']);
  expect(await user(page)).toMatchObject({ username: sms });
});

test('a registered number logs in, and what asked for the login goes on', async ({ app, page }) => {
  const sms = newNumber();
  await openGatedPage(app);
  await page.getByText('注册', { exact: true }).click();
  await page.getByPlaceholder('请输入您的手机号').fill(sms.slice(0, 10));
  await button(page, '注册').click();
  await confirm(page, '请输入正确的手机号码');
  await page.getByPlaceholder('请输入您的手机号').fill(sms);
  await agree(page);
  await typeCode(page, sms, '请输入您的验证码');
  await button(page, '注册').click();
  await confirm(page, '注册成功');

  await expect(page.getByPlaceholder('请输入您的手机号')).toHaveCount(0);
  await button(page, '验证码登录').click();
  await loginPage(page).fill(sms);
  await agree(page);
  await typeCode(page, sms);
  await page.keyboard.press('Enter');
  await button(await app.screen('InterestedPage'), '跳过').click();
  await expect(userState(page)).toHaveText('已登录');
});

test('one tap logs in with the number of the phone', async ({ app, page }) => {
  const { sms } = await app.openAccount();
  await openGatedPage(app, `/?sim=${sms}`);
  await button(page, '本机号码一键登录').click();
  await expectLoggedIn(app, sms);
});

test('leaving the login page runs nothing and says so once', async ({ app, page }) => {
  await app.open('/?sim=13800000001');
  await page.evaluate(() => {
    const told: unknown[] = ((window as any).told = []);
    const data = { callback: () => told.push('in'), failCallback: (why: string) => told.push(why) };
    Object.assign(window, { openLogin: () => (window as any).__app.push('UserLoginPage', data) });
  });
  const told = () => page.evaluate(() => (window as any).told);
  const open = async () => {
    await page.evaluate(() => (window as any).openLogin());
    await app.screen('UserLoginPage');
  };
  await open();
  await button(page, '关闭').click();
  await expect.poll(told).toEqual(['cancel']);
  await open();
  await button(page, '其他登录方式').click();
  await page.getByTestId('navigator-back').click();
  await expect.poll(told).toEqual(['cancel', 'cancel']);
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('a login refused for want of a login can be tried again', async ({ app, page }) => {
  const { sms, password } = await app.openAccount();
  await openGatedPage(app);
  await typePassword(page, sms, password);
  await agree(page);
  await app.nextAnswer('mobile/login.do', { code: -1, message: '请先登录' });
  await button(page, '登录').click();
  await confirm(page, '请先登录');
  await button(page, '登录').click();
  await expectLoggedIn(app, sms);
});

test('a locked account is sent to the customer service', async ({ app, page }) => {
  await openGatedPage(app);
  await typePassword(page, '13800000004', 'locked123');
  await agree(page);
  await button(page, '登录').click();
  await expect(alert(page)).toContainText('您的账号登录异常，请联系客服');
  await button(page, '拨打电话').click();
  const calls = await app.nativeCalls();
  expect(calls.at(-1)).toMatchObject({ operation: 'openURL', args: ['tel:13800008888'] });
  expect(await user(page)).toBeNull();
});

test('an account that was taken over needs a code', async ({ app, page, request }) => {
  await app.open();
  const { sms, password } = await app.logIn();
  await logInElsewhere(request, sms);
  await app.show('UserLoginPage', { code: -2 });
  await expect(button(page, '登录/注册')).toBeVisible();
  await button(page, '账号密码').click();
  await typePassword(page, sms, password);
  await agree(page);
  await button(page, '登录').click();
  await expect(alert(page)).toContainText('该账号已在其他设备登录');
  await alert(page).getByRole('button', { name: '验证码登录' }).click();
  await expect(loginPage(page)).toHaveValue(sms);
  await expect(page.getByPlaceholder('请输入验证码')).toHaveValue('');
});

/** Sends the form and sees that it can't be sent twice. */
async function tapWhileSending(app: App): Promise<void> {
  const send = await app.holdBack('mobile/login.do');
  await button(app.page, '登录').click();
  await expect(button(app.page, '登录')).toBeDisabled();
  send();
}

test('after a lost connection or a slide puzzle the form can be sent again', async ({ app, page }) => {
  const { sms, password } = await app.openAccount('trial');
  await openGatedPage(app);
  await typePassword(page, sms, password);
  await agree(page);
  await app.nextAnswer('mobile/login.do', { drop: true });
  await tapWhileSending(app);
  await confirm(page, '操作失败，请检查网络后重试');
  await expect(button(page, '登录')).toBeEnabled();
  await app.nextAnswer('mobile/login.do', { code: -429 });
  await app.nextAnswer('corpVerify/getImage.do', { drop: true });
  await tapWhileSending(app);
  await confirm(page, '操作失败，请检查网络后重试');
  await expect(button(page, '登录')).toBeEnabled();
  await button(page, '登录').click();
  await expect(page.getByText('您的试用期已过')).toBeVisible();
  await expect(userState(page)).toHaveText('已登录');
});
