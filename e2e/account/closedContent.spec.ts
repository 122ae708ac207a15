import { expect, test } from '../app';
import { button } from '../controls';
import { openedWith } from '../screens';

test.use({ as: 'member' });

const CLOSED = {
  SpotDetailPage: 'quote/queryProductData.do',
  SpotHistoryTrendPage: 'quote/queryQuoteData.do',
  NewsContentPage2: 'applets/getNews2.do',
  PriceForcastPage: 'priceModel/navigation.do',
  SteelScrapBaseDetailPage: 'business/getCorpInfo.do',
} as const;

for (const [route, action] of Object.entries(CLOSED)) {
  test(`${route} covers what an account could see when nothing else comes after it`, async ({ app, page }) => {
    await app.open();
    const loaded = page.waitForResponse(`**/${action}`);
    const screen = await app.show(route, openedWith[route]);
    const reload = screen.getByText('点击重新加载');
    await (await loaded).finished();
    await expect(reload).toHaveCount(0);
    await page.route(`**/${action}`, (request) => request.abort());
    await app.logIn('trial');
    await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
    await expect(reload).toBeVisible();
    await page.unroute(`**/${action}`);
    await reload.click();
    await expect(reload).toHaveCount(0);
  });
}

test('what an account monitors and owns leaves the heads of its lists with it', async ({ app, page }) => {
  await app.open();
  for (const [route, action, own] of [
    ['CompanyMonitorPages', 'disposalNew/getSubCompanies.do', '30家'],
    ['MyZelvoIndexPage', 'business/ZelvoSign.do', '发文章'],
  ]) {
    await app.logIn('author');
    const screen = await app.show(route);
    await expect(screen.getByText(own)).toBeVisible();
    await page.route(`**/${action}`, (request) => request.abort());
    await app.logIn('trial');
    await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
    await expect(screen.getByText(own)).toHaveCount(0);
    await app.back();
  }
});

test.describe('a login', () => {
  test.use({ as: 'trial' });

  test('opens the prices of a table and the channels that the account has bought', async ({ app }) => {
    await app.open();
    const manager = await app.show('NavMorePage', openedWith.NavMorePage);
    await expect(button(manager, '点击购买')).toBeVisible();
    const table = await app.show('PriceTablePage', openedWith.PriceTablePage);
    const closed = table.getByText('****');
    await expect(closed.first()).toBeVisible();
    await app.logIn('member');
    await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
    await expect(closed).toHaveCount(0);
    await app.back();
    await expect(button(manager, '点击续费')).toBeVisible();
  });
});
