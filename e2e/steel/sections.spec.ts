/*
 * Drives the steel and resource sections in a browser as a member and checks what they show, what
 * they ask the server for and where a tap leads. A test opens the app, shows a screen by its route
 * name with the parameters it needs, then works through test ids, roles and visible texts. Where
 * requests matter, recording starts before the screen is shown, and a failing answer is arranged
 * before the step that asks for it. The tests share the constants and the two locators below,
 * while the steps within a test build on one another, so their order counts.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { requestsOf } from '../requests';
import { touchscreen } from '../touch';

/**
 * Route parameters of the city section. The first list request is expected to carry id and pName
 * from here, but not pid.
 */
const CITY = { id: 5622, pid: 21, pName: '各地行情' };
const LIST = 'index/queryByDuvavavCity.do';
const NAVIGATION = 'index/queryByDuvavavCityNavigation.do';

/**
 * Hidden rows can be in the document as well, so the filter makes first(), nth() and toHaveCount()
 * speak of the rows in sight.
 */
const rows = (page: Page) => page.getByTestId('section-row').filter({ visible: true });
/**
 * Without exact, a name matches as a part of longer ones, so a short name such as 基地 could find
 * more than one tab.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test.use({ as: 'member' });

test('a section changes its city with all that it shows, and remembers the cities', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, LIST);
  await app.show('SteelCityPage', CITY);
  await expect(rows(page).first()).toContainText('张家港');
  // Comparing the whole array also counts: one request of 20 rows for page 1, and a second one by
  // this time would fail the test.
  expect(asked).toEqual([{ id: 5622, pName: '各地行情', category: '市场价', page: 1, pageSize: 20 }]);

  await page.getByTestId('city-title').click();
  await page.getByTestId('city').first().waitFor();
  const search = page.getByPlaceholder('请输入城市名、拼音或首字母查询');
  await search.fill('安阳');
  await search.press('Enter');
  await expect(page.getByText('找到 1 个城市')).toBeVisible();
  // Nothing of the old city stays in sight, even when the new one can't be loaded.
  await app.nextAnswer(LIST, { drop: true });
  await page.getByTestId('city-results').getByText('安阳').click();
  // The title changes although the list was dropped. The retry then brings rows and mills of 安阳,
  // which shows that it asks for the new city and not for the old one.
  await expect(page.getByTestId('city-title')).toHaveText('安阳');
  await page.getByText('点击重新加载').click();
  await expect(rows(page).first()).toContainText('安阳');
  await expect(page.getByTestId('mill').first()).toContainText('殷墟岭');

  // This time the list gets through and the navigation fails. The two load apart: 安庆 has its rows
  // while the mills are at zero, and the retry fills in the mills.
  await app.nextAnswer(NAVIGATION, { drop: true });
  await page.getByTestId('city-title').click();
  // The chips hold the starting section and then the city chosen, in that order.
  await expect(page.getByTestId('city-chip')).toHaveText(['各地行情', '安阳']);
  await page.getByTestId('city').getByText('安庆', { exact: true }).click();
  await expect(rows(page).first()).toContainText('马鞍山');
  await expect(page.getByTestId('mill')).toHaveCount(0);
  await page.getByText('点击重新加载').click();
  await expect(page.getByTestId('mill').first()).toContainText('采石矶');

  // The way back to the beginning is there even without the list of cities.
  await app.nextAnswer('index/queryCity.do', { drop: true });
  await page.getByTestId('city-title').click();
  await page.getByTestId('city-chip').getByText('各地行情').click();
  await expect(page.getByTestId('city-title')).toHaveText('各地行情');
  await expect(rows(page).first()).toContainText('张家港');
});

test('the letters of the city list lead to their cities', async ({ app, page }) => {
  await app.open();
  await app.show('SelectCityView', { currentCity: '上海' });
  const index = page.getByTestId('letter-index');
  // The box is measured once, and both the mouse and the finger below aim by it: 5 pixels in from
  // the left, 2 down from the top.
  const { x, y, height } = (await index.boundingBox())!;
  await page.mouse.move(x + 5, y + 2);
  await page.mouse.down();
  // Ends 40 pixels below the last letter with the button still down. The choice stays at Z instead
  // of being lost, and the tip has to be read before the button goes up, since that removes it.
  await page.mouse.move(x + 5, y + height + 40);
  await expect(page.getByTestId('letter-tip')).toHaveText('Z');
  await page.mouse.up();
  await expect(page.getByTestId('letter-tip')).toHaveCount(0);
  // 枣庄 (Zaozhuang) is a city under Z, so the list has followed the letter.
  await expect(page.getByTestId('city').getByText('枣庄')).toBeInViewport();
  // A finger at the edge of the letters stays theirs, too.
  const touch = await touchscreen(page);
  await touch('touchStart', { x: x + 5, y: y + 2 });
  await touch('touchEnd');
  await expect(page.getByText('您所在的地区')).toBeInViewport();
  await expect(page.getByTestId('letter-tip')).toHaveCount(0);
});

test('each kind of row opens what it is about', async ({ app, page }) => {
  await app.open();
  await app.show('SteelCityPage', CITY);
  // Pairs of a tab and the screen that its first row opens. Going back at the end of a round
  // brings the section into sight again, which the next tab needs.
  for (const [name, route] of [
    ['市场价', 'SpotHistoryTrendPage'],
    ['钢厂调价', 'NewsContentPage2'],
    ['基地', 'SteelScrapBaseDetailPageNew'],
    ['供应', 'SteelScrapDetailPage'],
    ['本地资讯', 'NewsContentPage2'],
  ]) {
    await tab(page, name).click();
    await rows(page).first().click();
    await app.screen(route);
    await app.back();
  }
});

test('a choice of channel and a search go to every tab', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'index/newsByVeraroda.do');
  await app.show('ResourcesModulePage', { id: 6243, pid: 52, pName: '资源' });
  await tab(page, '市场价').click();
  await expect(rows(page).first()).toContainText('硅锰');
  await page.getByRole('radio', { name: '硅铁' }).click();
  // Choosing a channel also moves the section to its first tab, so 市场价 has to be opened again
  // after the search.
  await expect(tab(page, '钢招资讯')).toHaveAttribute('aria-selected', 'true');
  const search = page.getByPlaceholder('请输入想搜索的内容');
  await search.fill('银川');
  await search.press('Enter');
  await tab(page, '市场价').click();
  await expect(rows(page)).toHaveCount(2);
  await expect(rows(page).first()).toContainText('银川 FeSi72');
  // The array is read once, without waiting. That works because the rows for 银川 are already on
  // show, so the request that brought them has been recorded.
  expect(asked.at(-1)).toMatchObject({ channel: '硅铁', keyword: '银川' });
});

test('after a reload that failed, a section keeps its channel, and a search leads to its first tab', async ({ app, page }) => {
  await app.open();
  await app.show('ResourcesModulePage', { id: 6243, pid: 52, pName: '资源' });
  await page.getByRole('radio', { name: '硅铁' }).click();
  // A tab other than the first, so that a reset by the reload would show in the checks below.
  await tab(page, '市场价').click();
  await app.logIn('member');
  // Has to be arranged before the event, because the event is what sets off the reload.
  await app.nextAnswer('index/queryByThjjgNavigation.do', { drop: true });
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  const retry = page.getByText('点击重新加载');
  await expect(retry).toBeVisible();
  await expect(tab(page, '市场价')).toHaveAttribute('aria-selected', 'true');
  const search = page.getByPlaceholder('请输入想搜索的内容');
  // The search is typed while the section is still in its failed state. The retry then has to
  // bring back channel, tab and keyword together: 硅铁, 市场价 and 银川.
  await search.fill('银川');
  await search.press('Enter');
  await expect(tab(page, '钢招资讯')).toHaveAttribute('aria-selected', 'true');
  await tab(page, '市场价').click();
  await retry.click();
  await expect(page.getByRole('radio', { name: '硅铁' })).toBeChecked();
  await expect(tab(page, '市场价')).toHaveAttribute('aria-selected', 'true');
  await expect(rows(page).first()).toContainText('银川 FeSi72');
});

test('steel products have their prices at the head, in tiles or a table', async ({ app, page }) => {
  await app.open();
  await app.show('GcTabModulePage', { id: 103, pid: 2, pName: '扁平材指数' });
  await expect(page.getByTestId('price-tile')).toHaveCount(6);
  await app.back();
  // The same screen with another id: 103 gives six tiles, 5241 a table whose rows open the price
  // history.
  await app.show('GcTabModulePage', { id: 5241, pid: 2, pName: '扁平材数据' });
  await page.getByTestId('section-prices').getByTestId('table-row').first().click();
  await app.screen('SpotHistoryTrendPage');
});

test('a bulletin keeps its stars, and the scrap index can be shared', async ({ app, page }) => {
  await app.open();
  await app.show('SteelBulletinPage', { pid: 21, pName: '废钢快讯' });
  await expect(page.getByTestId('bulletin-tips')).toContainText('废钢市场');
  // The locator is looked up anew at each use, so after the click it reads the star of whatever
  // row stands second then.
  const star = rows(page).nth(1).getByTestId('quote-star');
  await star.click();
  await expect(page.getByText('订阅成功')).toBeVisible();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
  await tab(page, '破碎压块').click();
  await expect(page.getByText('参考价').filter({ visible: true }).last()).toBeVisible();
  await tab(page, '轻薄料').click();
  await rows(page).first().click();
  await app.screen('SpotHistoryTrendPage');

  await app.show('SteelDataIndexPage', { pid: -1, pName: '废钢指数' });
  await tab(page, '河北指数').click();
  await page.getByRole('button', { name: '分享' }).click();
  // The shared address ends with the corpID of the current user, so the value is read from the
  // running app. With an ID of 7 the third argument of the share call would have to end in f=7.
  const corpID = await page.evaluate(() => (window as any).__app.globals.userInfo.corpID);
  const [shared] = await app.callsOf('shareWithTitle');
  expect(shared[2]).toMatch(new RegExp(`/data2/common/fgzsByDuvavav\\.do\\?f=${corpID}$`));
});

test('research figures lead members to their history', async ({ app, page }) => {
  await app.open();
  await app.show('SteelResearchPage3', { id: 1, pid: 36, pName: '数据' });
  await page.getByTestId('indicator-tile').first().click();
  // Waits for the history to show before going back, so that the tile is known to have led there.
  await expect(page.getByTestId('price-group').first()).toBeVisible();
  await app.back();

  await app.show('SteelResearchPage', { id: 1, pid: 20, pName: '投研' });
  await expect(page.getByTestId('call-bar')).toBeVisible();
  await expect(page.getByText('当期')).toBeVisible();
});
