/*
 * Walks through the channels of the home page and checks where their parts lead and what they ask
 * of the server. `show` switches the channel by emitting an event with its number, and each test
 * calls it after `app.open()`. `expectOpened` checks a screen and returns to the home page, so
 * that clicks can follow one another. The news come from the path in `FEED`, whose requests the
 * tests read, drop or answer themselves.
 */
import { type App, expect, test } from '../app';
import { knownPlace } from '../phoneOptions';
import { lastRequestOf } from '../requests';
import { hold } from '../touch';

test.use({ home: 'usual', as: 'member', ...knownPlace });

const FEED = 'index/indexByProduct_v2.do';

const show = (app: App, channel: number) => app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', channel);

/**
 * Ends where it began. Without the wait for the home page, the next click could come while the
 * opened screen still lies on top.
 */
async function expectOpened(app: App, name: string, data?: object): Promise<void> {
  await app.screen(name, data);
  await app.back();
  await app.screen('HomePage');
}

test('every part over the news of scrap steel leads to its screen', async ({ app, page }) => {
  await app.open();
  await show(app, 21);
  await page.getByTestId('quote-card').first().click();
  await expectOpened(app, 'SpotHistoryTrendPage', { data: { item: '重废≥6mm' } });
  await page.getByText('钢厂价格', { exact: true }).last().click();
  await expectOpened(app, 'SteelFactoryPricePage', { subscription: '钢厂调价', pid: 21 });
  await page.getByTestId('flash-news').click();
  await expectOpened(app, 'FlashNewsListPage', { pid: 21 });
  await page.getByTestId('futures-box').first().click();
  await expectOpened(app, 'FuturePage1');
  await page.getByText('调价汇总').click();
  await expectOpened(app, 'SteelAdjustPriceSummary', { pid: 21 });
  // The number of mills changes with the data, so just the shape of the text is matched.
  await page.getByText(/^下跌 \d+ 家/).click();
  await expectOpened(app, 'SteelPriceSummaryDetailPage', { type: '下跌' });
  // `nth` counts from zero, so this is the second card, and the expected id and name belong to it.
  await page.getByTestId('price-card').nth(1).click();
  await expectOpened(app, 'OldSpotPage', { id: 1717, pid: 21, pName: '生铁废料' });

  await page.getByTestId('price-map').first().click();
  // The map is a document of its own inside an iframe, so its buttons are reached through the
  // frame. This step stands last because it ends on the markets and does not return to the home
  // page.
  await page.frameLocator('iframe').getByRole('button', { name: '江苏' }).click();
  await app.screen('SpotPage');
});

test('news come by category', async ({ app, page }) => {
  const request = lastRequestOf(page, FEED);
  await app.open();
  await show(app, 21);
  await page.getByRole('tab', { name: '钢厂', exact: true }).click();
  await expect.poll(request).toMatchObject({ pid: 21, page: 1, type: '钢厂' });
  // The mark at the end of the list is awaited here because its absence later shows that the news
  // of this category are gone.
  await expect(page.getByText('数据加载完毕')).toBeAttached();

  // The next category neither shows the news of this one nor moves the reader.
  const tab = page.getByRole('tab', { name: '政策', exact: true });
  // The height of the tab is noted before the switch and compared exactly after it: if the page
  // scrolled or the parts above changed their size, `y` would differ.
  const { y } = (await tab.boundingBox())!;
  // The dropped answer has to be arranged before the click that sends the request.
  await app.nextAnswer(FEED, { drop: true });
  await tab.click();
  const retry = page.getByText('加载失败,点击重新加载');
  await expect(retry).toBeVisible();
  await expect(page.getByText('数据加载完毕')).toHaveCount(0);
  expect((await tab.boundingBox())!.y).toBe(y);
  await retry.click();
  await expect(page.getByText('数据加载完毕')).toBeAttached();
});

test('a part that is broken leaves the others alone, and a closed row is gone', async ({ app, page }) => {
  // Nearly every part gets something it can't show: objects in place of text, numbers in place of
  // lists, and a `null` among the news. One future and one news row are whole, and these two must
  // still appear.
  const returnValue = {
    ad: {},
    products: [{ name: { broken: true }, avg: 1 }],
    futures: [{ name: '螺纹主力', new_: 3125, uad: '-12' }],
    marketSentiment: 7,
    topData: [{ mobileVarietyNew: 5, data: 5 }],
    topData2: [{ mobileVarietyNew: { name: { broken: true } } }],
    news: [null, { id: 1, type: 'news', text: '完好的一条', time: '10:00' }],
  };
  // Just the requests for channel 52 get this reply. The others fall through to the next handler
  // or to the server, so the rest of the home page loads as usual.
  await page.route(`**/${FEED}`, (route) =>
    route.request().postDataJSON().pid === 52 ? route.fulfill({ json: { ok: true, returnValue } }) : route.fallback(),
  );
  await app.open();
  await show(app, 52);
  await expect(page.getByText('完好的一条')).toBeVisible();
  // The text joins `new_` and `uad` of the one whole future: 3125 and -12.
  await expect(page.getByTestId('futures-box')).toContainText('3125 -12');
  // Waiting starts before the click, which sends the request. The body is then compared in full,
  // so the id of the closed row must be all it holds.
  const closed = page.waitForRequest('**/index/deletePushMessageIOS.do');
  await page.getByLabel('不再显示').click();
  expect((await closed).postDataJSON()).toEqual({ id: 1 });
  await expect(page.getByText('完好的一条')).toHaveCount(0);
});

test('news around the clock follow their category, chosen here or in the picker', async ({ app, page }) => {
  const request = lastRequestOf(page, FEED);
  await app.open();
  await show(app, 4000);
  await page.getByRole('tab', { name: '炉料' }).last().click();
  // `request` is passed as a function, so each poll reads the latest request anew instead of one
  // kept from before the click.
  await expect.poll(request).toMatchObject({ pid: 4000, page: 1, channel: '炉料' });

  await page.getByRole('tab', { name: '财经日历' }).click();
  await expect(page.frameLocator('iframe').getByText('前值')).toBeVisible();
  await page.getByRole('tab', { name: '全部' }).last().click();
  // The tab for everything sends `null` as its channel, not its own caption.
  await expect.poll(request).toMatchObject({ page: 1, channel: null });

  await page.getByText('分享', { exact: true }).first().click();
  await expect.poll(() => app.callsOf('shareWithTitle')).toHaveLength(1);

  // The picker is a separate screen, yet its choice has to reach the feed: the request carries the
  // chosen category, and the home page is shown again without a step back.
  await app.show('SelectDataPage');
  await page.getByRole('tab', { name: '有色' }).click();
  await page.getByRole('button', { name: '废有色' }).click();
  await expect.poll(request).toMatchObject({ page: 1, channel: '废有色' });
  await app.screen('HomePage');
});

test.describe('an author', () => {
  test.use({ as: 'author' });

  test('takes an article back after a question', async ({ app, page }) => {
    await app.open();
    await show(app, 4000);
    // Finds the topmost visible date, such as 12月5日, where the pattern fits from the 2 onwards.
    // Lists that are in the page but hidden are left out.
    const newest = page.getByText(/\d月\d+日/).filter({ visible: true }).first();
    // The row is looked up by the text it had at this moment. `newest` itself would slide on to
    // the next row after the deletion, and the count could not fall to zero.
    const row = page.getByText((await newest.textContent())!).filter({ visible: true });
    await hold(row);
    // The article stays on the server, for other tests.
    await page.route('**/corp/delArt.do', (route) => route.fulfill({ json: { ok: true, returnValue: true } }));
    const deleted = page.waitForRequest('**/corp/delArt.do');
    await page.getByText('是的').click();
    expect((await deleted).postDataJSON()).toMatchObject({ type: 'news' });
    await expect(row).toHaveCount(0);
  });
});
