/*
 * Covers the scrap bases: finding them by distance or place, opening, calling and following one,
 * and asking it for a price. The tests run as a member at a fixed position near 江阴, except for one
 * group that uses a trial account to see where calls are refused. Lists are checked after changes
 * made on another screen as well as after failed requests. Waits for a new browser page and
 * prepared answers come before the action that needs them.
 */
import { expect, test } from '../app';

const JIANGYIN = { latitude: 31.92, longitude: 120.28 };

// The position decides which base is the nearest; with these coordinates the first card has to be
// one in 江阴.
test.use({ as: 'member', permissions: ['geolocation'], geolocation: JIANGYIN });

test('the nearest base is found, read, called, followed and shown on the map', async ({ app, page, context }) => {
  await app.open();
  await app.show('SteelScrapBaseIndexPage');
  const bases = page.getByTestId('scrap-base').filter({ visible: true });
  await expect(bases.first()).toContainText('江阴');

  // The map opens in a new browser page, so the wait for it must exist before the button that
  // opens it is clicked.
  const map = context.waitForEvent('page');
  await bases.first().getByRole('button').last().click();
  await page.getByRole('button', { name: '高德地图' }).click();
  await expect((await map).getByText(/江苏江阴/)).toBeVisible();

  await bases.first().click();
  const base = await app.screen('SteelScrapBaseDetailPage');
  await expect(base.getByText(/重废≥6mm：\d+/)).toBeVisible();
  await base.getByTestId('contact').first().click();
  // Only the latest recorded call is compared, so earlier ones do not matter. It must be a tel:
  // address with exactly four digits after 1370000.
  expect((await app.callsOf('openURL')).at(-1)).toEqual([expect.stringMatching(/^tel:1370000\d{4}$/)]);
  await base.getByText('关注', { exact: true }).click();
  await expect(base.getByText('取消关注')).toBeVisible();
  await app.back();

  await page.getByRole('tab', { name: '我的关注' }).click();
  await expect(bases).toHaveCount(1);
  await bases.getByText('取消关注').click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByText('无此数据').filter({ visible: true })).toBeVisible();
});

test('the bases of a place are chosen first, and back leads to that choice', async ({ app, page }) => {
  await app.open();
  await app.show('SteelScrapBaseIndexPage');
  await page.getByRole('tab', { name: '全部基地 ▼' }).click();
  const panel = page.getByTestId('place-panel');
  await panel.getByRole('button', { name: /^浙江/ }).click();
  await panel.getByRole('button', { name: /^全部/ }).click();
  await expect(page.getByRole('tab', { name: '浙江 ▼' })).toBeVisible();
  const bases = page.getByTestId('scrap-base').filter({ visible: true });
  await expect(bases.first()).toContainText('浙江');

  await bases.first().click();
  await app.screen('SteelScrapBaseDetailPage');
  // Escape acts as the way back, one step at a time: from the base to the list with the panel
  // closed, from the list to the open panel, and from the panel to HomePage. The checks between
  // the presses make sure that no step is skipped.
  await page.keyboard.press('Escape');
  await app.screen('SteelScrapBaseIndexPage');
  await expect(panel).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(panel).toBeVisible();
  await page.keyboard.press('Escape');
  await app.screen('HomePage');
});

test.describe('without a membership', () => {
  test.use({ as: 'trial' });

  test('calls lead to the membership, and a failed follow changes nothing', async ({ app, page }) => {
    await app.open();
    await app.show('SteelScrapBaseDetailPage', { corpID: 40003 });
    await page.getByTestId('contact').first().click();
    await page.getByText('您没有此权限！请联系业务员').waitFor();
    await page.getByRole('button', { name: '确定' }).click();
    // The refused follow produces two messages in a row, the server's own and then 操作失败. Both have
    // to be confirmed before the button is looked at, and it must still offer to follow.
    await app.nextAnswer('business/saveYardFollow.do', { code: 500, message: '服务器繁忙' });
    await page.getByText('关注', { exact: true }).click();
    await page.getByText('服务器繁忙').waitFor();
    await page.getByRole('button', { name: '确定' }).click();
    await page.getByText('操作失败').waitFor();
    await page.getByRole('button', { name: '确定' }).click();
    await expect(page.getByText('关注', { exact: true })).toBeVisible();

    const other = await app.show('SteelScrapBaseDetailPageNew', { corpID: 40003, pid: 52 });
    await other.getByRole('button', { name: '电话咨询' }).first().click();
    // The pid given to the base's page, 52, must be handed on to the purchase screen as its
    // guessVid.
    await app.screen('PurchasePage', { guessVid: { id: 52 } });
  });
});

test('a list that failed can be tried again, and a base is asked for its price', async ({ app, page }) => {
  await app.open();
  // Set before the screen is shown, because the list sends its request on opening.
  await app.nextAnswer('business/myFollowYard.do', { code: 500, message: '服务器繁忙' });
  await app.show('SteelScrapBaseCommonList');
  await page.getByRole('button', { name: '确定' }).click();
  await page.getByText('点击重新加载').click();
  await expect(page.getByText('无此数据')).toBeVisible();

  await app.show('SteelScrapBaseDetailPage', { corpID: 40001 });
  await page.getByTestId('ask-price').click();
  await app.screen('SteelScrapBasePublishPage2', { corpID: 40001, city: '苏州', count: 1 });
});

test('the next page leaves out no base after one that is followed no longer', async ({ app, page }) => {
  await app.open();
  const { result: bases } = await app.post('business/queryNearYard.do', { page: 1, pageSize: 23 });
  // Followed one after another, each request finished before the next. The list read afterwards
  // gives the order in which the screen is expected to show them.
  for (const { corpID } of bases) await app.post('business/saveYardFollow.do', { corpID });
  const { result: followed } = await app.post('business/myFollowYard.do', { page: 1, pageSize: 23 });
  await app.show('SteelScrapBaseCommonList');
  await page.getByText('取消关注').first().click();
  await page.getByRole('button', { name: '确定' }).click();
  // The first base has to be gone before scrolling begins, so that later pages are requested from
  // the shortened list. With pages of 20, for example, the entry at index 20 would move to 19, and
  // a second page starting at 20 would leave it out.
  await expect(page.getByText(followed[0].corpName)).toBeHidden();
  for (const { corpName } of followed.slice(17)) {
    // Scrolling to the last card can make the list load more, which takes time. The block repeats
    // scroll and check together, with a short timeout of 500 ms so that a miss leads quickly to
    // the next scroll.
    await expect(async () => {
      await page.getByTestId('scrap-base').last().scrollIntoViewIfNeeded();
      await expect(page.getByText(corpName)).toBeVisible({ timeout: 500 });
    }).toPass();
  }
});
