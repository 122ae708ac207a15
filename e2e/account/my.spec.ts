import type { Locator, Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, confirm } from '../controls';
import { passLogin } from '../phone';

const alert = (page: Page) => page.getByRole('alertdialog');
const globals = (page: Page) => page.evaluate(() => JSON.parse(JSON.stringify((window as any).__app.globals)));

async function openTab(app: App, like?: 'member' | 'trial', address = '/'): Promise<Locator> {
  await app.open(address);
  if (like) await app.logIn(like);
  return app.showTab('MyPage');
}

async function openSettings(app: App, like?: 'member'): Promise<Locator> {
  await button(await openTab(app, like), '设置').click();
  return app.screen('SettingPage');
}

test('every entry leads a member to its screen', async ({ app, page }) => {
  const mine = await openTab(app, 'member');
  const { corpID } = (await globals(page)).userInfo;
  const screens: [entry: string, name: string, data?: object][] = [
    ['消息通知', 'InboxPage'],
    ['我的收藏', 'QuanFavoritePage'],
    ['浏览历史', 'QuanHistoryPag', { id: corpID }],
    ['好友列表', 'invitationPage2'],
    ['查看详情', 'PriceForcastDetailPage'],
    ['在线支付', 'OnlinePayPage'],
    ['发布货源', 'QuanNewPublishPage'],
    ['我的已购', 'VipNewsListPage', { pid: -1, title: '我的已购' }],
    ['我的发布', 'QuanMyPublishPage'],
    ['管理泽沃号', 'MyZelvoIndexPage'],
    ['我的结算单', 'ScrapTradingListPage', { title: '我的结算单' }],
    ['资产信息', 'QuanMyRelease'],
    ['服务评价', 'AppraisePage'],
    ['隐私政策', 'QuanPage', { url: '/privacy.html' }],
    ['点击进入', 'MemberUserPage'],
  ];
  for (const [entry, name, data] of screens) {
    await button(mine, entry).click();
    await app.screen(name, data);
    await app.back();
    await app.screen('MyPage');
  }
  await button(mine, '我的客服专员 周晓燕 13800008888').click();
  await confirm(page, '是否需要联系您的客服专员: 周晓燕');
  expect(await app.callsOf('openURL')).toEqual([['tel:13800008888']]);
});

test('a visitor logs in and is led on to what was tapped', async ({ app, page }) => {
  const mine = await openTab(app);
  await expect(mine.getByText('在线支付')).toHaveCount(0);
  await expect(mine.getByText('400-000-0000')).toBeVisible();
  await button(mine, '隐私政策').click();
  await app.screen('QuanPage');
  await app.back();

  await button(mine, '浏览历史').click();
  await (await app.screen('UserLoginPage')).getByTestId('navigator-back').click();
  await app.screen('MyPage');
  await button(mine, '浏览历史').click();
  await passLogin(app);
  await app.screen('QuanHistoryPag', { id: (await globals(page)).userInfo.corpID });
  await app.back();
  await expect(mine.getByLabel('会员', { exact: true })).toBeVisible();
  await expect(button(mine, '在线支付')).toBeVisible();
});

test('those without a membership are offered one in place of the evaluation', async ({ app, page }) => {
  const mine = await openTab(app, 'trial');
  await expect(button(mine, '点击进入')).toBeVisible();
  await button(mine, '服务评价').click();
  await confirm(page, '对不起，此功能只向泽沃正式会员开放');
  await app.screen('PurchasePage');
});

test('iPhones send the invitation straight to a chat', async ({ app, page }) => {
  const mine = await openTab(app, 'member', '/?os=ios');
  await button(mine, '好友邀请').click();
  await expect
    .poll(() => app.callsOf('shareWithTitleAndPlatformType'))
    .toEqual([
      ['WEIXIN', expect.stringContaining('30天'), '', expect.stringMatching(/\/data2\/whistling\.html$/), expect.any(String)],
    ]);
});

test('settings: rows follow the user, a login leads on, a logout back', async ({ app, page }) => {
  const settings = await openSettings(app);
  const rows = () =>
    settings.getByRole('button').filter({ hasText: /^(关于|意见|修改|字体|清除|检测|推送|账号|用户|经营)/ }).allInnerTexts();
  const common = ['用户协议', '经营证照公示'];
  const android = ['字体设置', '清除缓存', '检测更新', '推送通知【开】', '推送设置'];
  await expect.poll(rows).toEqual(['关于软件', '意见反馈', ...android, ...common]);
  await button(settings, '意见反馈').click();
  await passLogin(app);
  await app.screen('QuanPage', { url: '/common/feedback.do' });
  await app.back();
  await expect.poll(rows).toEqual(['关于软件', '修改密码', ...android, '账号注销', ...common]);

  await app.nextAnswer('mobile/signOut.do', { drop: true });
  await button(settings, '退出登录').click();
  await button(page, '退出').click();
  const mine = await app.screen('MyPage');
  await expect(mine.getByText('登录/注册')).toBeVisible();
  expect((await globals(page)).userInfo).toBeNull();
  expect(await app.callsOf('clearCookies')).toHaveLength(1);
  await expect(mine.getByText('在线支付')).toHaveCount(0);
});

test('caches are cleared; a search for updates then asks for the consent anew', async ({ app, page }) => {
  const settings = await openSettings(app, 'member');
  await button(settings, '清除缓存').click();
  await confirm(page, '缓存清除成功');
  expect(await globals(page)).toMatchObject({ userPrivacyAgree: null, userInfo: { name: '周晓燕' } });
  await button(settings, '检测更新').click();
  await button(page, '同意').click();
  await expect(page.getByText('目前是最新版本!')).toBeVisible();
  await expect(page.getByText('v1.0.0(build 1)')).toBeVisible();
  await app.nextAnswer('mobile/getUpdateInfo.do', { code: 500, message: '服务器繁忙' });
  await button(settings, '检测更新').click();
  await confirm(page, '服务器繁忙');
  await button(settings, '推送通知【开】').click();
  await button(await app.screen('MyPage'), '设置').click();
  await expect(button(await app.screen('SettingPage'), '推送通知【关】')).toBeVisible();
});

test('another font size shows at once on every screen, and after a start', async ({ app, page }) => {
  const settings = await openSettings(app);
  await button(settings, '字体设置').click();
  const fonts = await app.screen('FontSizeSettingPage');
  const slider = fonts.getByRole('slider', { name: '字体大小' });
  // Once the screen has slid in, the slider stands where it is drawn.
  await expect(slider).toBeInViewport({ ratio: 1 });
  const box = (await slider.boundingBox())!;
  await page.mouse.move(box.x + 32, box.y + 28);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width - 20, box.y + 28, { steps: 8 });
  await page.mouse.up();
  await expect(fonts.getByText('字体大小设置')).toHaveCSS('font-size', '22px');
  await app.back();
  await expect(settings.getByText('推送设置')).toHaveCSS('font-size', '22px');
  await app.back();
  await expect(page.getByText('价格预测系统')).toHaveCSS('font-size', '22px');
  await app.open();
  await expect((await app.showTab('MyPage')).getByText('价格预测系统')).toHaveCSS('font-size', '22px');
});

test('a push category that the server did not switch stays as it was', async ({ app, page }) => {
  const settings = await openSettings(app, 'member');
  await button(settings, '推送设置').click();
  const news = page.getByRole('switch', { name: '市场快讯' });
  await expect(news).toBeChecked();
  await app.nextAnswer('mobile/push.do', { code: 500, message: '服务器繁忙' });
  await news.click();
  await confirm(page, '服务器繁忙');
  await confirm(page, '操作失败，请稍后再试');
  await expect(news).toBeChecked();
  await news.click();
  await expect(news).not.toBeChecked();
  await app.back();
  await button(settings, '推送设置').click();
  await expect(news).not.toBeChecked();
});

test('developer mode opens with its code and sends requests elsewhere', async ({ app, page }) => {
  const settings = await openSettings(app, 'member');
  const tap = async (times: number) => {
    for (let i = 0; i < times; i++) await settings.getByText('设置', { exact: true }).dispatchEvent('click');
  };
  await tap(15);
  await expect(page.getByText(/步开启开发者模式/)).toHaveCount(0);
  await tap(5);
  const dialog = page.getByRole('dialog').filter({ hasText: '请输入密码' });
  await button(dialog, '确定').click();
  await expect(dialog).toHaveCount(0);
  await tap(20);
  await dialog.getByRole('textbox').fill('qjx');
  await button(dialog, '确定').click();
  await button(settings, '开发者模式').click();
  await page.getByRole('checkbox', { name: '显示请求的参数' }).click();
  await button(page, '设置服务器地址').click();
  await page.getByText(/test2\/data2$/).click();
  await expect(page.getByRole('button', { name: /^设置服务器地址.*test2/ })).toBeVisible();
  void app.post('mobile/updatePassword.do', { oldPass: 'top', newPass: 'secret' });
  await expect(alert(page)).toContainText('/test2/data2/mobile/updatePassword.do');
  await expect(alert(page)).not.toContainText(/top|secret/);
});
