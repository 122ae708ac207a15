/*
 * Tests the tab that lists market quotes by channel, area and variety: what it asks for, what it
 * lets an account open, and how it recovers from failures, logins and changes of channel. `market`
 * and `choose` look for visible rows and buttons, because lists out of sight may stay in the page.
 * A tap on a market leads to prices, the login or an offer, depending on the account. The last
 * group crosses between this tab and the home tab, where a reload may arrive after the user has
 * already chosen something.
 */
import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, confirm, type View } from '../controls';
import { passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';
import { requestsOf } from '../requests';

const MARKETS = 'quote/queryQuote.do';

const market = (view: View, title: string) =>
  view.getByTestId('quote-market').filter({ hasText: title }).filter({ visible: true });

/**
 * Waiting for a known market means that the first list has loaded, so an answer queued afterwards
 * goes to the next choice and not to this list.
 */
async function openQuotes(app: App): Promise<void> {
  await market(await app.showTab('SpotPage'), '江苏废钢价格').waitFor();
}

/**
 * `column` is the text that the button shows now, which changes with the choice: once 上海 is
 * picked, the next call has to ask for 上海 instead of 全部地区.
 */
async function choose(page: Page, column: string, entry: string): Promise<void> {
  await page.getByRole('button', { name: column, exact: true }).filter({ visible: true }).click();
  await page.getByTestId('filter-panel').getByText(entry, { exact: true }).click();
}

test('a member finds prices by channel, area and variety, and on the map', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  const requests = requestsOf(page, MARKETS);
  await openQuotes(app);
  await expect(market(page, '上海废钢价格')).toContainText('2180');
  await expect(page.getByTestId('list-ad').first()).toBeVisible();

  // A late answer for one area never shows under another.
  await app.nextAnswer(MARKETS, { delay: 2000 });
  await choose(page, '全部地区', '上海');
  await choose(page, '上海', '河北');
  await expect(market(page, '河北废钢价格')).toBeVisible();
  await expect(market(page, '上海')).toHaveCount(0);
  // 河北 is already shown, so this waits for the delayed answer for 上海. Only the check after it can
  // tell that the late list was thrown away.
  await page.waitForResponse((response) => response.url().endsWith(MARKETS));
  await expect(market(page, '上海')).toHaveCount(0);

  await page.getByTestId('price-map').click();
  await page.frameLocator('iframe').getByText('山东').click();
  await expect(market(page, '山东废钢价格')).toBeVisible();
  await expect(page.getByRole('button', { name: '山东', exact: true })).toBeVisible();

  // The only market of a choice opens by itself.
  await choose(page, '全部品种', '生铁废料');
  await app.screen('SpotDetailPage');
  await app.back();
  await expect(market(page, '山东生铁废料价格')).toBeVisible();

  await page.getByRole('tab', { name: '废纸', exact: true }).click();
  await expect(market(page, '上海废黄板纸价格')).toBeVisible();
  expect(requests[0]).toEqual({ id: 21 });
  // The variety goes out within channel 21. Changing to channel 98 sends no filter at all, so
  // neither area nor variety follows the user there.
  expect(requests.slice(-2)).toEqual([{ id: 21, filter: expect.objectContaining({ variety: 1717 }) }, { id: 98 }]);
});

test('visitors log in, and others buy what they may not see', async ({ app, page }) => {
  await app.open();
  await openQuotes(app);
  await expect(market(page, '江苏废钢价格')).toContainText('2210');
  await expect(market(page, '上海废钢价格')).toContainText('****');
  await market(page, '上海废钢价格').click();
  await app.screen('UserLoginPage');
  await app.back();

  await app.logIn('trial');
  await market(page, '江苏废钢价格').click();
  await app.screen('SpotDetailPage');
  await app.back();
  await market(page, '上海废钢价格').click();
  await page.getByText('立即购买', { exact: true }).click();
  await app.screen('NewPurchasePage');
  await app.back();
  // When all that was asked for is closed, the offer comes by itself.
  await choose(page, '全部地区', '浙江');
  await page.getByText('下次再说', { exact: true }).click();
  await expect(market(page, '浙江废钢价格')).toContainText('****');
});

test('a visitor whose account lacks the tapped market is offered its channel', async ({ app, page }) => {
  await app.open();
  const quotes = await app.showTab('SpotPage');
  await quotes.getByRole('tab', { name: '铁矿石', exact: true }).click();
  await market(quotes, '河北进口矿价格').click();
  await passLogin(app, await app.openAccount('trial'));
  await expect(button(page, '立即购买')).toBeVisible();
  // The account is offered a purchase and not a renewal, and the channel of the tapped market is
  // already chosen on the purchase screen.
  await expect(button(page, '去续费')).toHaveCount(0);
  await button(page, '立即购买').click();
  await expect((await app.screen('NewPurchasePage')).getByTestId('chosen-rights')).toHaveText('铁矿石');
});

test('a list that fails can be tried again, and one out of sight opens nothing', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await openQuotes(app);
  // The route stays in force until it is lifted, so the retry text is tapped only after that.
  await page.route(`**/${MARKETS}`, (route) => route.abort());
  await choose(page, '全部地区', '江苏');
  await expect(market(page, '江苏')).toHaveCount(0);
  await page.unroute(`**/${MARKETS}`);
  await page.getByText('点击重新加载').click();
  await expect(market(page, '江苏废钢价格')).toBeVisible();

  // The lists load anew when the app comes back after a while.
  await app.show('SubscribeSpot');
  const answered = page.waitForResponse((response) => response.url().endsWith(MARKETS));
  // A single market without the right to it: in sight, it would open or bring up the offer by
  // itself. Here another screen covers the list, so neither may happen.
  const returnValue = [{ id: 1, title: '唯一市场', hasRight: false, items: [] }];
  await app.nextAnswer(MARKETS, { body: { ok: true, returnValue } });
  await app.emit('__DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__');
  await answered;
  // It stands beneath the other screen.
  await expect(page.getByTestId('quote-market').filter({ hasText: '唯一市场' })).toHaveCount(1);
  await expect(page.getByText('立即购买', { exact: true })).toHaveCount(0);
});

test('the channels load anew after a login, and stay when that fails', async ({ app, page }) => {
  await app.open();
  await page.route('**/quote/navigation.do', (route) => route.abort());
  await app.showTab('SpotPage');
  const again = page.getByText('点击重新加载').filter({ visible: true });
  await again.waitFor();
  await page.unroute('**/quote/navigation.do');
  await again.click();
  await expect(market(page, '上海废钢价格')).toContainText('****');

  await page.getByLabel('频道管理').filter({ visible: true }).click();
  await app.screen('UserLoginPage');
  await app.logIn('member');
  // The event brings the news of the login; the masked price must turn into 2180 without a tap on
  // the retry text.
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  await app.back();
  await expect(market(page, '上海废钢价格')).toContainText('2180');

  await app.nextAnswer('quote/navigation.do', { code: 0, message: '系统繁忙' });
  await app.emit('NavSpotDataHasChange');
  await page.getByText('确定', { exact: true }).click();
  await expect(market(page, '上海废钢价格')).toBeVisible();
});

test('menus open the quotes of one variety', async ({ app, page }) => {
  await app.open();
  const requests = requestsOf(page, MARKETS);
  await app.show('OldSpotPage', { id: 35, pid: 22, pName: '方坯行情' });
  await expect(page.getByText('方坯行情')).toBeVisible();
  await market(page, '湖北方坯价格').click();
  await page.getByText('下次再说', { exact: true }).click();
  await page.getByRole('button', { name: '全部品种' }).click();
  // With the variety fixed by the menu, the filter has a single entry left.
  await expect(page.getByTestId('filter-panel').getByRole('button')).toHaveCount(1);
  // This menu gives the variety as id and the channel as pid, so 35 and 22 go out as id 22 with
  // variety 35 in the filter. The next menu names the variety outright, and its request has the
  // same form.
  expect(requests).toEqual([{ id: 22, filter: { variety: 35 } }]);
  await app.back();

  await app.show('OldSpotPage', { variety: 1716, pid: 21, pName: '废钢' });
  await expect(page.getByRole('button', { name: '废钢', exact: true })).toBeVisible();
  await expect(market(page, '上海废钢价格')).toBeVisible();
  expect(requests.at(-1)).toEqual({ id: 21, filter: { variety: 1716 } });
  await app.back();

  await app.show('OldSpotPage');
  await page.getByRole('tab', { name: '废纸', exact: true }).click();
  await expect(market(page, '上海废黄板纸价格')).toBeVisible();
});

test.describe('between the home tab and this one', () => {
  test.use({ ...knownPlace, home: 'usual' });

  const tab = (view: View, name: string) => view.getByRole('tab', { name, exact: true }).first();

  test("the map's province outlasts a login, and the channel manager still leads elsewhere", async ({ app, page }) => {
    await app.open();
    await openQuotes(app);
    const home = await app.showTab('HomePage');
    await tab(home, '废钢').click();
    await home.getByTestId('price-map').first().click();
    await app.logIn('member');
    // The login happened while the map was open, so the channels reload around the time the
    // province is brought to the list. The wait is set up before that tap, or the response could
    // be missed.
    const reloaded = page.waitForResponse('**/quote/navigation.do');
    await page.frameLocator('iframe').getByRole('button', { name: '山东' }).click();
    const quotes = await app.screen('SpotPage');
    await reloaded;
    // Moving the clock on lets timers started by the reload run, so a province that is reset late
    // would be noticed.
    await page.clock.runFor(1000);
    // A soft expectation records a failure and lets the test go on to the channel manager.
    await expect.soft(button(quotes, '山东')).toBeVisible();

    await button(quotes, '频道管理').click();
    await button(await app.screen('NavMorePage'), '废纸').click();
    await app.screen('SpotPage');
    // The event makes the channels load once more; the one picked in the manager must still be
    // selected afterwards.
    await app.emit('NavSpotDataHasChange');
    await page.clock.runFor(1000);
    await expect(market(page, '上海废黄板纸价格')).toBeInViewport();
    await expect(tab(quotes, '废纸')).toHaveAttribute('aria-selected', 'true');
  });

  test('the channel manager leads back to the first channel after a login whose channels have not come', async ({ app, page }) => {
    await app.open();
    await openQuotes(app);
    // Queued before the login, so the channel request that the login sets off is the one refused;
    // the tabs from before must stay usable.
    await app.nextAnswer('quote/navigation.do', { code: 500, message: '服务器繁忙' });
    await app.show('UserLoginPage');
    await passLogin(app);
    await confirm(page, '服务器繁忙');
    const quotes = await app.screen('SpotPage');
    await tab(quotes, '废纸').click();
    await expect(market(page, '上海废黄板纸价格')).toBeInViewport();
    await button(quotes, '频道管理').click();
    await button(await app.screen('NavMorePage'), '废钢').click();
    await app.screen('SpotPage');
    await expect(tab(quotes, '废钢')).toHaveAttribute('aria-selected', 'true');
  });

  test("after a login here, a price table's bar leads to its channel of the home tab", async ({ app, page }) => {
    await app.open();
    const quotes = await app.showTab('SpotPage');
    await market(page, '上海废钢价格').click();
    await passLogin(app);
    await app.screen('SpotDetailPage');
    await app.back();
    await tab(quotes, '铁合金').click();
    await market(page, '硅').first().click();
    // The selected tab is checked only after this answer and another second of the clock, because
    // a late reload of the home tab could move the selection away from 铁合金.
    const reloaded = page.waitForResponse('**/index/indexNew.do');
    await (await app.screen('SpotDetailPage')).getByText('铁合金', { exact: true }).first().click();
    const home = await app.screen('HomePage');
    await reloaded;
    await page.clock.runFor(1000);
    await expect(tab(home, '铁合金')).toHaveAttribute('aria-selected', 'true');
  });
});
