/*
 * Drives the search through a browser page, from the typed word to the screen that answers it.
 * `searchFor` is the shared step: it fills the field and presses the button. The tests then check
 * which screen opened, which tab is selected, or which pages of results were requested. They start
 * the search from different places, such as the home page, the markets or a route with parameters,
 * because that decides where it lands. All run as a member except the last group, which uses a
 * trial account and pays.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { answerPayment } from '../phone';
import { requestsOf } from '../requests';

/**
 * A function rather than a fixed locator, since each test has its own page. The placeholder finds
 * the field on every search screen used here.
 */
const field = (page: Page) => page.getByPlaceholder('请输入想搜索的内容');
const searched = (page: Page) => page.getByTestId('searched-text');

/**
 * The button's name must match exactly. By default a name also matches as part of a longer one, so
 * another button with 搜索 in its caption would make the click ambiguous.
 */
async function searchFor(page: Page, text: string): Promise<void> {
  await field(page).fill(text);
  await page.getByRole('button', { name: '搜索', exact: true }).click();
}

test.use({ as: 'member' });

test('one word finds articles, prices and goods', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('home-search').click();
  await expect(field(page)).toBeFocused();
  await searchFor(page, '废钢');
  await expect(page.getByRole('button', { name: /废钢市场价格/ }).first()).toBeVisible();
  // The whole list is compared, so a search screen left between the tabs and the results would
  // fail here.
  expect(await app.routeNames()).toEqual(['Tab', 'SearchResultTabPage']);

  await page.getByRole('tab', { name: '价格' }).click();
  await page.getByTestId('quote-market').filter({ hasText: '江苏废钢价格' }).click();
  await app.screen('SpotDetailPage');
  await app.back();
  // The tab that was left is still the shown one.
  await expect(page.getByRole('tab', { name: '价格' })).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('tab', { name: '货源' }).click();
  await page.getByTestId('goods-source').first().getByRole('button', { name: '拨打电话' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  // The native call may come after the click has returned, so the newest entry is read again until
  // it fits. Checking just the start of the number lets any row with such a number stand first.
  await expect.poll(async () => (await app.nativeCalls()).at(-1)?.args[0]).toMatch(/^tel:1370000/);
});

test('the two ways back lead to the search and to where it was opened', async ({ app, page }) => {
  await app.open();
  const markets = await app.showTab('SpotPage');
  await markets.getByTestId('spot-search').click();
  await searchFor(page, '光亮铜');
  // No tab was clicked: a search opened from the markets starts on the prices by itself.
  await expect(page.getByRole('tab', { name: '价格' })).toHaveAttribute('aria-selected', 'true');
  // A click on the searched words returns to the field with the words kept, while the back arrow
  // further down returns to an empty field.
  await searched(page).click();
  await expect(field(page)).toHaveValue('光亮铜');
  await page.getByRole('button', { name: '搜索', exact: true }).click();
  await (await app.screen('SearchResultTabPage')).getByTestId('navigator-back').click();
  await expect(field(page)).toHaveValue('');
  // The words are remembered once.
  await expect(page.getByTestId('search-history').getByText('光亮铜')).toHaveCount(1);
  await page.getByTestId('search-history').getByText('光亮铜').click();
  await app.screen('SearchResultTabPage');
  // Escape skips the search field and lands on the markets, where the search was opened.
  await page.keyboard.press('Escape');
  await app.screen('SpotPage');
});

test('a search finds nothing, one thing that opens by itself, or several pages', async ({ app, page }) => {
  await app.open();
  await app.show('AuctionSearchPage', { type: 1 });
  await searchFor(page, '火星');
  await expect(page.getByText('暂无数据')).toBeVisible();

  await searched(page).click();
  await page.getByTestId('hot-articles').getByRole('button').first().click();
  await app.screen('NewsContentPage2');
  // Whoever logs in there finds the results anew, and can go back to them.
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__', 'login');
  // The wait is set up before the step back, as that step triggers the request and a later wait
  // could miss the answer.
  const anew = page.waitForResponse('**/applets/indexByProduct_v2.do');
  await app.back();
  // `finished()` holds until the whole body is in. Checked earlier, the results screen would be
  // seen before the new answer could change anything.
  await (await anew).finished();
  await app.screen('NewSearchPage');

  await searched(page).click();
  const asked = requestsOf(page, 'applets/indexByProduct_v2.do');
  // Each try scrolls to the last row found at that moment, which moves further down as pages are
  // added, until a request for the wanted page is listed. The list must be emptied before a second
  // run, or the old entry for page 3 would let it pass at once.
  const readOnTo = (number: number) =>
    expect(async () => {
      await page.getByRole('button', { name: /废钢/ }).last().scrollIntoViewIfNeeded();
      expect(asked).toContainEqual(expect.objectContaining({ page: number }));
    }).toPass();
  await searchFor(page, '废钢');
  await readOnTo(3);
  // Whoever logs in far down the results still finds all that follow.
  asked.length = 0;
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__', 'login');
  await readOnTo(3);
});

test('a search that a link opens without a kind finds everything', async ({ app, page }) => {
  await app.open();
  await app.show('AuctionSearchPage');
  await searchFor(page, '重废');
  await app.screen('SearchResultTabPage');
});

test.describe('without the right to a price', () => {
  test.use({ as: 'trial' });

  test('its single result leads to the membership, whose channel the buyer chooses', async ({ app, page }) => {
    await app.open();
    // The word comes with the route, so nothing is typed and the single result is there at once.
    await app.show('SpotSearchPage', { keyword: '河北进口矿', type: 2 });
    await expect(page.getByText('您的试用期已过，加入泽沃尊贵会员，随时随地看数据。')).toBeVisible();
    await expect(page.getByText('****').first()).toBeVisible();
    await page.getByRole('button', { name: '立即购买' }).click();
    const shop = await app.screen('PurchasePage');
    const ore = shop.getByRole('checkbox', { name: '铁矿石' });
    await expect(ore).not.toBeChecked();
    await shop.getByRole('checkbox', { name: '我已阅读并同意' }).click();
    // The one checked box is the agreement just clicked, which proves that no channel was chosen
    // in advance.
    await expect(shop.getByRole('checkbox', { checked: true })).toHaveCount(1);
    await shop.getByRole('button', { name: '结算' }).click();
    await expect(page.getByText('至少选择一个品种！')).toBeVisible();
    await ore.click();
    await shop.getByRole('button', { name: '结算' }).click();
    await answerPayment(page, '立即支付', '铁矿石');
    await app.screen('SpotSearchPage');
    // The same screen that showed masked prices must show them openly after the payment, without a
    // new search.
    await expect(page.getByText('****')).toHaveCount(0);
  });
});
