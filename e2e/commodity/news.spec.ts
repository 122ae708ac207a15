/*
 * Drives the news lists and nearby screens as a reader would: opens an entry, filters or searches,
 * then compares the request sent with the titles shown. lastRequestOf is started before the screen
 * opens, so that the very first request is recorded too. openEntry goes through the section's
 * menu, while app.show is used where a test hands the screen its parameters itself. A check that
 * something is absent comes after a wait for what should be present, because an empty page would
 * satisfy it too.
 */
import type { Locator } from '@playwright/test';

import { type App, expect, test } from '../app';
import { knownPlace } from '../phoneOptions';
import { frame } from '../controls';
import { lastRequestOf } from '../requests';

// These options hold for every test of the file. knownPlace is spread last, so a key it shared
// with the two before it would win.
test.use({ home: 'usual', as: 'member', ...knownPlace });

/** Opens an entry of a section's menu as its reader does. */
async function openEntry(app: App, channel: number, name: string, route: string): Promise<Locator> {
  // The event of the next line can only be heard by an app that is already running.
  await app.open();
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', channel);
  // The same words may stand in the page more than once or out of sight. A click on a locator that
  // matches several elements is an error in Playwright, hence the filter and first().
  await app.page.getByText(name, { exact: true }).filter({ visible: true }).first().click();
  // A route alone would not tell entries apart: 分析预测 and 价格表 both lead to BxgNewsListPage. The
  // name goes along to ask for the screen of this very entry.
  return app.screen(route, { pName: name });
}

/**
 * Looks for the field inside the given screen, so fields elsewhere in the page don't matter, and
 * by the start of its placeholder, since the rest differs between screens. fill replaces the old
 * text, so a second search doesn't add to the first; Enter then submits it.
 */
async function search(screen: Locator, text: string): Promise<void> {
  const field = screen.getByPlaceholder(/^请输入/);
  await field.fill(text);
  await field.press('Enter');
}

test('news of waste paper come by category and keyword, and what was read is grey', async ({ app, page }) => {
  const request = lastRequestOf(page, 'index/news.do');
  const news = await openEntry(app, 98, '分析预测', 'BxgNewsListPage');
  // A locator is resolved anew at each use, so this one serves before and after the filter. With
  // first() its count is 0 or 1, and 0 means that no title matches at all.
  const title = page.getByText(/废黄板纸一周评述/).first();
  await expect(title).toBeVisible();
  // The title in sight proves that the request is out, so no polling is needed. toEqual takes the
  // body as a whole: an extra or missing field with a value fails here.
  expect(request()).toEqual({ id: 291, pid: 0, keyword: '', page: 1, pageSize: 20 });

  await page.getByTestId('search-bar-filter').click();
  await page.getByText('书报纸', { exact: true }).click();
  // Waits until the category has taken effect before the search is added. The next request must
  // then carry both, pid 982 and the keyword, and start at page 1 again.
  await expect(title).toHaveCount(0);
  await search(news, '后市');
  await expect.poll(request).toMatchObject({ pid: 982, keyword: '后市', page: 1 });

  const row = page.getByText(/书报纸一周评述/).first();
  await row.click();
  await expect(frame(await app.screen('NewsContentPage2')).locator('.title')).toContainText('书报纸一周评述');
  await app.back();
  // The same locator finds the row again after the return. Computed colours are given in rgb form,
  // so the expected value is written that way.
  await expect(row).toHaveCSS('color', 'rgb(157, 161, 162)');
});

test('a menu of categories that failed can be asked for again', async ({ app, page }) => {
  await app.open();
  // Set before the screen is shown, because the menu is asked for as it opens. An empty list
  // counts as a failure here although the reply says ok; the reload then gets a full menu without
  // anything being undone.
  await app.nextAnswer('index/newsNavigation.do', { body: { ok: true, returnValue: [] } });
  await app.show('BxgNewsListPage', { id: 249, pid: 98, pName: '市场快讯' });
  await page.getByText('点击重新加载').click();
  await expect(page.getByText('全部', { exact: true }).filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/纸市场价格/).first()).toBeVisible();
});

test('filters that failed can be asked for again from under their bar', async ({ app, page }) => {
  await app.open();
  await app.nextAnswer('index/queryByNewFysZiyuanNavigation.do', { drop: true });
  await app.show('FyszyNewsPage', { id: 5608, pid: 20, pName: '资源' });
  // Only the filters are lost: their bar must still stand, with the reload below it.
  await expect(page.getByText('品种筛选')).toBeVisible();
  await page.getByText('点击重新加载').click();
  await expect(page.getByText('全部品种')).toBeVisible();
  await expect(page.getByText(/^台州/).first()).toBeVisible();
});

test('regions without a name are left out', async ({ app, page }) => {
  await app.open();
  // An entry without the key, one whose keyword is an object and one proper name: only the last
  // may become a tab.
  const returnValue = { keyword: [{}, { keyword: {} }, { keyword: '西北' }], list: [] };
  await app.nextAnswer('index/newsCategorySolr.do', { body: { ok: true, returnValue } });
  await app.show('BxgNewsListPage2', { id: 7166, pid: 98 });
  await expect(page.getByRole('tab', { name: '西北' })).toBeVisible();
  // No entry names 全国, and the screen must not add that tab by itself. Asked after 西北 is in sight,
  // when the tabs are known to be built.
  await expect(page.getByRole('tab', { name: '全国' })).toHaveCount(0);
});

test('titles are searched all over the country, and a region starts with an empty field', async ({ app, page }) => {
  const request = lastRequestOf(page, 'index/newsCategorySolr.do');
  const news = await openEntry(app, 98, '各地纸价', 'BxgNewsListPage2');
  await page.getByRole('tab', { name: '华南' }).click();
  // Polled, because the request may follow the tap a moment later; the one recorded until then
  // belongs to the region shown before.
  await expect.poll(request).toMatchObject({ title: '', keyword: '华南', page: 1 });
  await expect(page.getByText(/^广州废黄板纸价格/).first()).toBeVisible();
  await expect(page.getByText(/^上海废黄板纸价格/)).toHaveCount(0);
  await search(news, '上海');
  await expect(page.getByText(/^上海废黄板纸价格/).first()).toBeVisible();
  // The search was typed under 华南 but goes out with 全国, so it leaves the region. Choosing 华北
  // afterwards does the reverse and drops the title.
  expect(request()).toMatchObject({ title: '上海', keyword: '全国' });
  await page.getByRole('tab', { name: '华北' }).click();
  await expect.poll(request).toMatchObject({ title: '', keyword: '华北' });
  await expect(page.getByPlaceholder('请输入想搜索的内容')).toHaveValue('');
});

test('resources of non-ferrous scrap are narrowed by kind and place', async ({ app, page }) => {
  const request = lastRequestOf(page, 'index/newsByFys.do');
  await openEntry(app, 20, '资源', 'FyszyNewsPage');
  await page.getByText('全部品种').click();
  await page.getByRole('button', { name: '废铝', exact: true }).click();
  // The kinds have two levels: 废铝 opens the way to 轮毂, and only the inner one is sent as variety.
  await page.getByRole('button', { name: '轮毂', exact: true }).click();
  await page.getByText('全部地区').click();
  await page.getByRole('button', { name: '山东', exact: true }).click();
  // Both filters in one body show that choosing a place has kept the kind.
  await expect.poll(request).toMatchObject({ variety: '轮毂', province: '山东', page: 1 });
  await expect(page.getByText(/^佛山/).filter({ visible: true })).toHaveCount(0);
  await page.getByText('临沂：汽车轮毂45吨').click();
  await app.screen('AuctionDetailPage', { id: 650_003, type: 'fyszy' });
});

test('news of alloys come by channel, the hidden ones included', async ({ app, page }) => {
  const request = lastRequestOf(page, 'index/newsByVeraroda.do');
  await openEntry(app, 52, '合金价格', 'FerroalloyPricePage');
  await expect(page.getByText(/硅锰价格一览表/).first()).toBeVisible();
  // No channel is sent as null, while an empty search is sent as an empty string.
  expect(request()).toMatchObject({ channel: null, keyword: '' });
  // Gives the upper edge of a radio by its index from 0. Equal edges for the first and the fourth
  // mean that they share one row before the list is unfolded.
  const topOf = async (index: number) => (await page.getByRole('radio').nth(index).boundingBox())?.y;
  expect(await topOf(3)).toBe(await topOf(0));
  await page.getByRole('button', { name: '展开' }).click();
  await page.getByRole('radio', { name: '钛铁' }).click();
  await expect.poll(request).toMatchObject({ channel: '钛铁', page: 1 });
  await expect(page.getByText(/硅锰价格一览表/)).toHaveCount(0);
  await expect(page.getByText(/钛铁价格一览表/).first()).toBeVisible();
});

test('news of mills and mines come by province', async ({ app, page }) => {
  const request = lastRequestOf(page, 'index/news.do');
  await openEntry(app, 36, '矿石资讯', 'IronNewsListPage');
  await page.getByTestId('search-bar-filter').click();
  await page.getByText('安徽', { exact: true }).click();
  // Here the category goes out by its name, unlike the waste paper test above, where it goes as a
  // number in pid.
  await expect.poll(request).toMatchObject({ category: '安徽', keyword: '', page: 1 });
  await expect(page.getByText(/^【马鞍山/).first()).toBeVisible();
  await expect(page.getByText(/^【唐山/)).toHaveCount(0);
});

test('goods are found by keyword, shared, and open as lots', async ({ app, page }) => {
  await search(await openEntry(app, 36, '现货资源', 'SteelSourcePage'), '硫酸渣');
  await expect(page.getByText(/原矿/)).toHaveCount(0);
  await page.getByText('分享', { exact: true }).first().click();
  // Reads the first argument of the first call. Until the share has reached the native side there
  // is no call, and the optional chaining gives undefined, so that polling goes on.
  await expect.poll(async () => (await app.callsOf('shareWithTitle'))[0]?.[0]).toContain('硫酸渣');
  await page.getByText(/日照：硫酸渣，铁含量/).click();
  await app.screen('AuctionDetailPage', { type: 'fyszy' });
});

test('a word over the flash news is a search, and each note is shared as a picture', async ({ app, page }) => {
  const request = lastRequestOf(page, 'index/newsFlash.do');
  await app.open();
  await app.show('FlashNewsListPage', { pid: 21 });
  // An untouched search is null, whereas a cleared one, further down, is an empty string.
  await expect.poll(request).toEqual({ keyword: null, page: 1, pageSize: 20 });
  const word = page.getByRole('button', { name: '剪切料' });
  const field = page.getByPlaceholder('请输入您想搜索的内容');
  // The second tap sends the same body as the first, so the last recorded request could not show
  // that anything was sent again. Waiting for a new request does. The wait begins before the
  // click, or a quick request could be missed.
  const tapWord = async () => {
    const asked = page.waitForRequest('**/index/newsFlash.do');
    await word.click();
    expect((await asked).postDataJSON()).toMatchObject({ keyword: '剪切料', page: 1 });
    await expect(field).toHaveValue('剪切料');
  };
  await tapWord();
  await tapWord();
  await page.getByRole('button', { name: '清除' }).click();
  await expect.poll(request).toMatchObject({ keyword: '' });
  await page.getByRole('button', { name: '分享' }).first().click();
  await expect.poll(() => app.callsOf('sharePureImage')).toHaveLength(1);
});

test('an entry of stainless steel has an ad over its news, another its news in groups', async ({ app, page }) => {
  await openEntry(app, 484, '价格表', 'BxgNewsListPage');
  await expect(page.getByText(/冷轧不锈钢价格一览表/).first()).toBeVisible();
  await page.getByTestId('slot-ad').click();
  await app.screen('PurchasePage');
  // Two steps: from the purchase page to the list, and from the list to the home screen, whose
  // menu the next part uses.
  await app.back(2);
  await app.screen('HomePage');

  await page.getByText('专栏', { exact: true }).filter({ visible: true }).click();
  await page.getByText(/冷轧不锈钢周度数据/).first().click();
  await expect(frame(await app.screen('NewsContentPage2')).locator('.title')).toContainText('冷轧不锈钢周度数据');
});
