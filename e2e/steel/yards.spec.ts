/*
 * Walks through the scrap yard hub, the dismantlers, the importers and the company directory as a
 * member. The tests filter and search the lists, then follow a row to the screen or the phone call
 * it leads to. Expected counts of rows do double duty: they show that a filter has worked, and
 * they make sure that a click on the whole locator meets a single row.
 */
import { expect, test } from '../app';

test.use({ as: 'member' });

test('the hub takes up the own place with the first change of tab, and searches by kind of scrap', async ({ app, page }) => {
  await app.open();
  await app.show('SteelYardPageNew', { id: 9, pid: 21, pName: '废钢基地', subscription: '江苏' });
  const filter = page.getByTestId('search-bar-filter');
  const bases = page.getByTestId('scrap-base').filter({ visible: true });
  await expect(bases.first()).toBeVisible();
  // The subscription names 江苏, yet the filter starts with the whole country and takes the province
  // at the change of tab below.
  await expect(filter).toHaveText('全国');

  await page.getByRole('tab', { name: '附近基地' }).click();
  await expect(filter).toHaveText('江苏');
  await expect(bases).toHaveCount(6);
  const field = page.getByPlaceholder('请输入基地名称');
  await field.fill('火车轮');
  // Leaving the field is what starts the search here; no Enter is pressed.
  await field.blur();
  await expect(bases).toHaveCount(1);

  // A click needs exactly one match, which the count of 1 before it guarantees.
  await bases.click();
  const base = await app.screen('SteelScrapBaseDetailPageNew');
  // The step to the parent element takes in the text beside the label, where the kind of scrap
  // searched for has to appear.
  await expect(base.getByText(/采购信息/).locator('..')).toContainText('火车轮');
  await app.back();

  await page.getByRole('button', { name: '清除' }).click();
  await page.getByRole('tab', { name: '基地调价' }).click();
  await page.getByTestId('adjustment').first().click();
  await app.screen('NewsContentPage2');
});

test('prices of old cars lead to their market, dismantlers to their own page', async ({ app, page }) => {
  await app.open();
  await app.show('SteelYardPageNew', { id: 10, pid: 2706, pName: '拆解基地' });
  await expect(page.getByTestId('quote-market').first()).toContainText('报废汽车');
  await page.getByTestId('quote-market').first().click();
  await app.screen('OldSpotDetailPage', { data: { pid: 2706 } });
  await app.back();
  await page.getByRole('tab', { name: '拆解企业' }).click();
  await page.getByTestId('scrap-base').first().click();
  await app.screen('SteelScrapBaseDetailPage');
});

test('importers are called from the list, whoever of their people is chosen', async ({ app, page }) => {
  await app.open();
  await app.show('SteelYardPage', { id: 5, pid: 36, pName: '进口商' });
  await page.getByRole('button', { name: /^拨打日照/ }).click();
  const people = page.getByRole('dialog').getByRole('button');
  await expect(people).toHaveCount(3);
  await people.nth(1).click();
  // The native calls are read by polling, since the call may come a moment after the tap. The
  // pattern checks the beginning of the number alone.
  await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/^tel:1370000/)]]);
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByRole('button', { name: /^拨打青岛/ }).click();
  // 青岛 is called without anyone being chosen in a dialog, unlike 日照 with its three buttons.
  await expect.poll(() => app.callsOf('openURL')).toHaveLength(2);
});

test('the directory searches once asked to, and within the chosen city', async ({ app, page }) => {
  await app.open();
  await app.show('FactoryBasePage', { id: 5, pid: 36, pName: '进口商', superPid: 36 });
  const rows = page.getByTestId('scrap-base');
  // At least four companies stand in the list at first, so the single row further down is an
  // effect of the filter.
  await expect(rows.nth(3)).toBeVisible();
  const field = page.getByPlaceholder('请输入企业名称');
  await field.fill('青岛');
  await page.getByTestId('search-bar-filter').click();
  // A tap beside the panel closes it without a choice; the position is counted from the corner of
  // the backdrop.
  await page.getByTestId('filter-backdrop').click({ position: { x: 195, y: 700 } });
  await expect(page.getByTestId('filter-panel')).toHaveCount(0);
  await page.getByTestId('search-bar-filter').click();
  await page.getByRole('button', { name: '山东' }).click();
  // The wait begins before the click and is awaited after it, or the request could pass unseen.
  const request = page.waitForRequest('**/index/queryNearYardByJiancai2.do');
  await page.getByRole('button', { name: '青岛' }).click();
  // The keyword typed earlier was not sent by itself; it goes along with the choice of city, from
  // page 1.
  expect((await request).postDataJSON()).toMatchObject({ province: '山东', city: '青岛', keyword: '青岛', page: 1 });
  await expect(rows).toHaveCount(1);
  // Typing alone leaves the list as it is, and Enter empties it.
  await field.fill('没有这家');
  await expect(rows).toHaveCount(1);
  await field.press('Enter');
  await expect(rows).toHaveCount(0);
  await page.getByRole('button', { name: '清除' }).click();
  // Clearing the field drops the keyword but not the city, so one row comes back and the click is
  // unambiguous.
  await rows.click();
  await app.screen('SteelScrapBaseDetailPageNew', { pid: 36 });
});
