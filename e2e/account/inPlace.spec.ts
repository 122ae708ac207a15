import { type App, expect, test } from '../app';
import { button, frame, type View } from '../controls';
import { answerPayment, passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';

const tab = (view: View, name: string) => view.getByRole('tab', { name, exact: true });
const isChosen = (view: View, name: string) => expect(tab(view, name)).toHaveAttribute('aria-selected', 'true');
const market = (view: View, title: string) =>
  view.getByTestId('quote-market').filter({ hasText: title }).filter({ visible: true });

test.use(knownPlace);

const SCREENS: [route: string, data: object, tab: string, reloads: string][] = [
  ['JcTabModulePage', { id: 5, pid: 21, pName: '分析预测' }, '周评', 'index/forecastByDuvavav.do'],
  ['SearchResultTabPage', { keyword: '废钢' }, '货源', 'goodsSource/sourceData.do'],
  ['FysCityPage', { id: 5600, pid: 20, pName: '广东' }, '废锌', 'quote/queryProductData.do'],
  ['IronProductPricePage', { id: 305, pid: 37, pName: '铸铁汇总' }, '铸造生铁', 'index/getCastIronSummary.do'],
  ['PriceForcastPage', {}, '山东重废', 'priceModel/navigation.do'],
];

for (const [route, data, name, reloads] of SCREENS) {
  test(`a login leaves the chosen tab in front: ${route}`, async ({ app, page }) => {
    await app.open();
    const screen = await app.show(route, data);
    await tab(screen, name).click();
    await app.show('UserLoginPage');
    const reloaded = page.waitForResponse(`**/${reloads}`);
    await passLogin(app);
    await app.screen(route);
    await reloaded;
    await page.clock.runFor(1000);
    await isChosen(screen, name);
  });
}

async function openClosedQuotes(app: App) {
  await app.open();
  const quotes = await app.showTab('SpotPage');
  await tab(quotes, '废纸').click();
  await expect(market(quotes, '江苏废黄板纸价格')).toContainText('****');
  await tab(quotes, '废钢').click();
  await button(quotes, '全部地区').filter({ visible: true }).click();
  await quotes.getByTestId('filter-panel').getByText('上海', { exact: true }).click();
  return quotes;
}

test('the quotes of an area open in place after the login that they ask for, and so do other channels', async ({ app }) => {
  const quotes = await openClosedQuotes(app);
  await passLogin(app);
  await expect(market(quotes, '上海废钢价格')).toContainText('2180');
  await expect(button(quotes, '上海').filter({ visible: true })).toBeVisible();
  await tab(quotes, '废纸').click();
  await expect(market(quotes, '江苏废黄板纸价格')).not.toContainText('****');
});

test.describe('after a purchase', () => {
  test.use({ as: 'trial' });

  test('the quotes of an area open in place', async ({ app, page }) => {
    const quotes = await openClosedQuotes(app);
    await button(page, '立即购买').click();
    await button(await app.screen('NewPurchasePage'), '立即购买').click();
    await answerPayment(page, '立即支付');
    await app.screen('SpotPage');
    await expect(market(quotes, '上海废钢价格')).toContainText('2180');
    await expect(button(quotes, '上海').filter({ visible: true })).toBeVisible();
  });
});

test('a visitor calls a seller of a later channel and logs in on trial, with fewer channels', async ({ app, page }) => {
  await app.open();
  const goods = await app.show('ResourcePage');
  await tab(goods, '铁矿石').click();
  const channels = await goods.getByRole('tab').count();
  await button(goods, '拨打电话').filter({ visible: true }).first().click();
  await passLogin(app, await app.openAccount('newcomer'));
  await expect(page.getByRole('alertdialog')).toContainText('是否拨打电话');
  await expect.poll(() => goods.getByRole('tab').count()).toBeLessThan(channels);
  await isChosen(goods, '铁矿石');
});

test.describe('while the server has forgotten the session', () => {
  test.use({ as: 'member' });

  test('a filter of notices outlasts the silent login', async ({ app, page }) => {
    await app.open();
    const notices = await app.show('BiddingPage');
    await notices.getByText('筛选', { exact: true }).click();
    await tab(notices, '地区').click();
    await notices.getByRole('checkbox', { name: '江苏', exact: true }).click();
    await button(notices, '筛选').click();
    await notices.getByTestId('notice').first().click();
    const article = await app.screen('NewsContentPage2');
    await expect(frame(article).getByText(/公告$/).first()).toBeVisible();
    await page.context().clearCookies();
    await button(article, '收藏').click();
    await expect(button(article, '取消收藏')).toBeVisible();
    const renewed = page.waitForResponse('**/business/queryCorpDisposa.do');
    await app.back();
    await renewed;
    await page.clock.runFor(1000);
    await expect(notices.getByText('江苏', { exact: true }).first()).toBeVisible();
  });

  test('subscriptions stay open for changes', async ({ app, page }) => {
    await app.open();
    const notices = await app.show('MySubscribePage');
    await notices.getByText('管理', { exact: true }).click();
    const rows = notices.getByTestId('older-subscription');
    await page.context().clearCookies();
    const renewed = page.waitForResponse('**/mobile/login.do');
    await rows.first().getByText('【订阅】').click();
    await app.screen('SubscribeListPage');
    await renewed;
    await app.back();
    await expect(notices.getByTestId('older-notice').first()).toBeAttached();
    await page.clock.runFor(1000);
    await expect(rows.first()).toBeVisible();
  });
});
