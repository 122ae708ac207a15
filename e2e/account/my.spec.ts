import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const alert = (page: Page) => page.getByRole('alertdialog');

/** The last screen, with the data that it was opened with. */
const top = (page: Page) =>
  page.evaluate(() => {
    const { name, params } = (window as any).__app.routes().at(-1);
    return { name, data: JSON.parse(JSON.stringify(params?.data ?? null)) };
  });

const globals = (page: Page) => page.evaluate(() => JSON.parse(JSON.stringify((window as any).__app.globals)));
const callsOf = async (app: App, operation: string) =>
  (await app.nativeCalls()).filter((call) => call.operation === operation).map(({ args }) => args);

async function openTab(app: App, like?: 'member' | 'trial', address = '/'): Promise<void> {
  await app.open(address);
  if (like) await app.logIn(like);
  await app.page.getByRole('tab', { name: '我的' }).last().click();
}

async function openSettings(app: App, like?: 'member'): Promise<void> {
  await openTab(app, like);
  await button(app.page, '设置').click();
  await expect(button(app.page, '用户协议')).toBeVisible();
}

/** Logs in on the login page with an account of the test's own. */
async function passLogin(page: Page): Promise<number> {
  const account = await (await page.request.post('/__test/account', { data: { like: 'member' } })).json();
  await page.getByPlaceholder('请输入您的账号').fill(account.sms);
  await page.getByPlaceholder('请输入您的密码').fill(account.password);
  await page.getByRole('checkbox').last().click();
  await button(page, '登录').click();
  await expect(page.getByPlaceholder('请输入您的账号')).toHaveCount(0);
  return (await globals(page)).userInfo.corpID;
}

test('every entry leads a member to its screen', async ({ app, page }) => {
  await openTab(app, 'member');
  const { corpID } = (await globals(page)).userInfo;
  const screens: [entry: string, name: string, data: unknown][] = [
    ['消息通知', 'InboxPage', null],
    ['我的收藏', 'QuanFavoritePage', null],
    ['浏览历史', 'QuanHistoryPag', { id: corpID }],
    ['好友列表', 'invitationPage2', null],
    ['查看详情', 'PriceForcastDetailPage', null],
    ['在线支付', 'OnlinePayPage', null],
    ['发布货源', 'QuanNewPublishPage', null],
    ['我的已购', 'VipNewsListPage', { pid: -1, title: '我的已购' }],
    ['我的发布', 'QuanMyPublishPage', null],
    ['资产信息', 'QuanMyRelease', null],
    ['服务评价', 'AppraisePage', null],
    ['隐私政策', 'QuanPage', { url: '/privacy.html' }],
    ['点击进入', 'MemberUserPage', null],
  ];
  for (const [entry, name, data] of screens) {
    await button(page, entry).click();
    await expect.poll(() => top(page), entry).toEqual({ name, data });
    await app.back();
    await app.screen('HomePage');
  }
  await button(page, '我的客服专员 周晓燕 13800008888').click();
  await expect(alert(page)).toContainText('是否需要联系您的客服专员: 周晓燕');
  await button(page, '确定').click();
  expect(await callsOf(app, 'openURL')).toEqual([['tel:13800008888']]);
});

test('a visitor logs in and is led on to what was tapped', async ({ app, page }) => {
  await openTab(app);
  await expect(page.getByText('在线支付')).toHaveCount(0);
  await expect(page.getByText('400-000-0000')).toBeVisible();
  await button(page, '隐私政策').click();
  await app.screen('QuanPage');
  await app.back();

  await button(page, '浏览历史').click();
  await page.getByTestId('navigator-back').click();
  await app.screen('HomePage');
  await button(page, '浏览历史').click();
  const id = await passLogin(page);
  await expect.poll(() => top(page)).toEqual({ name: 'QuanHistoryPag', data: { id } });
  await app.back();
  await expect(page.getByLabel('会员', { exact: true })).toBeVisible();
  await expect(button(page, '在线支付')).toBeVisible();
});

test('those without a membership are offered one in place of the evaluation', async ({ app, page }) => {
  await openTab(app, 'trial');
  await expect(button(page, '点击进入')).toBeVisible();
  await button(page, '服务评价').click();
  await expect(alert(page)).toContainText('对不起，此功能只向泽沃正式会员开放');
  await button(page, '确定').click();
  await expect.poll(() => top(page)).toEqual({ name: 'PurchasePage', data: null });
});

test('iPhones send the invitation straight to a chat', async ({ app, page }) => {
  await openTab(app, 'member', '/?os=ios');
  await button(page, '好友邀请').click();
  await expect
    .poll(() => callsOf(app, 'shareWithTitleAndPlatformType'))
    .toEqual([
      ['WEIXIN', expect.stringContaining('30天'), '', expect.stringMatching(/\/data2\/whistling\.html$/), expect.any(String)],
    ]);
});

test('settings: rows follow the user, a login leads on, a logout back', async ({ app, page }) => {
  await openSettings(app);
  const rows = () =>
    page.getByRole('button').filter({ hasText: /^(关于|意见|修改|字体|清除|检测|推送|账号|用户|经营)/ }).allInnerTexts();
  const common = ['用户协议', '经营证照公示'];
  const android = ['字体设置', '清除缓存', '检测更新', '推送通知【开】', '推送设置'];
  await expect.poll(rows).toEqual(['关于软件', '意见反馈', ...android, ...common]);
  await button(page, '意见反馈').click();
  await passLogin(page);
  await expect.poll(() => top(page)).toMatchObject({ name: 'QuanPage', data: { url: '/common/feedback.do' } });
  await app.back();
  await expect.poll(rows).toEqual(['关于软件', '修改密码', ...android, '账号注销', ...common]);

  await app.nextAnswer('mobile/signOut.do', { drop: true });
  await button(page, '退出登录').click();
  await button(page, '退出').click();
  await expect(page.getByText('登录/注册')).toBeVisible();
  expect((await globals(page)).userInfo).toBeNull();
  expect(await callsOf(app, 'clearCookies')).toHaveLength(1);
  await expect(page.getByText('在线支付')).toHaveCount(0);
});

test('caches are cleared; a search for updates then asks for the consent anew', async ({ app, page }) => {
  await openSettings(app, 'member');
  await button(page, '清除缓存').click();
  await expect(alert(page)).toContainText('缓存清除成功');
  await button(page, '确定').click();
  expect(await globals(page)).toMatchObject({ userPrivacyAgree: null, userInfo: { name: '周晓燕' } });
  await button(page, '检测更新').click();
  await button(page, '同意').click();
  await expect(page.getByText('目前是最新版本!')).toBeVisible();
  await expect(page.getByText('v1.0.0(build 1)')).toBeVisible();
  await app.nextAnswer('mobile/getUpdateInfo.do', { code: 500, message: '服务器繁忙' });
  await button(page, '检测更新').click();
  await expect(alert(page)).toContainText('服务器繁忙');
  await button(page, '确定').click();
  await button(page, '推送通知【开】').click();
  await button(page, '设置').click();
  await expect(button(page, '推送通知【关】')).toBeVisible();
});

test('another font size shows at once on every screen, and after a start', async ({ app, page }) => {
  await openSettings(app);
  await button(page, '字体设置').click();
  const slider = page.getByRole('slider', { name: '字体大小' });
  // Once the screen has slid in, the slider stands where it is drawn.
  await expect(slider).toBeInViewport({ ratio: 1 });
  const box = (await slider.boundingBox())!;
  await page.mouse.move(box.x + 32, box.y + 28);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width - 20, box.y + 28, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByText('字体大小设置')).toHaveCSS('font-size', '22px');
  await app.back();
  await expect(page.getByText('推送设置')).toHaveCSS('font-size', '22px');
  await app.back();
  await expect(page.getByText('价格预测系统')).toHaveCSS('font-size', '22px');
  await app.open();
  await page.getByRole('tab', { name: '我的' }).last().click();
  await expect(page.getByText('价格预测系统')).toHaveCSS('font-size', '22px');
});

test('a push category that the server did not switch stays as it was', async ({ app, page }) => {
  await openSettings(app, 'member');
  await button(page, '推送设置').click();
  const news = page.getByRole('switch', { name: '市场快讯' });
  await expect(news).toBeChecked();
  await app.nextAnswer('mobile/push.do', { code: 500, message: '服务器繁忙' });
  await news.click();
  await button(page, '确定').click();
  await expect(alert(page)).toContainText('操作失败，请稍后再试');
  await button(page, '确定').click();
  await expect(news).toBeChecked();
  await news.click();
  await expect(news).not.toBeChecked();
  await app.back();
  await button(page, '推送设置').click();
  await expect(news).not.toBeChecked();
});

test('developer mode opens with its code and sends requests elsewhere', async ({ app, page }) => {
  await openSettings(app, 'member');
  const tap = async (times: number) => {
    for (let i = 0; i < times; i++) await page.getByText('设置', { exact: true }).last().dispatchEvent('click');
  };
  await tap(15);
  await expect(page.getByText(/步开启开发者模式/)).toHaveCount(0);
  await tap(5);
  const dialog = page.getByRole('dialog').filter({ hasText: '请输入密码' });
  await button(page, '确定').click();
  await expect(dialog).toHaveCount(0);
  await tap(20);
  await dialog.getByRole('textbox').fill('qjx');
  await button(page, '确定').click();
  await button(page, '开发者模式').click();
  await page.getByRole('checkbox', { name: '显示请求的参数' }).click();
  await button(page, '设置服务器地址').click();
  await page.getByText(/test2\/data2$/).click();
  await expect(page.getByRole('button', { name: /^设置服务器地址.*test2/ })).toBeVisible();
  void app.post('mobile/updatePassword.do', { oldPass: 'top', newPass: 'secret' });
  await expect(alert(page)).toContainText('/test2/data2/mobile/updatePassword.do');
  await expect(alert(page)).not.toContainText(/top|secret/);
});
