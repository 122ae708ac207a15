/*
 * Follows subscriptions to spot prices through the interface: two are made in the first group and
 * one in the full list, then one is removed, and the number of subscribed rows tells what was
 * kept. A second test narrows the list by kind, area and text and reads each choice from the body
 * of the request it causes. Both set a refusal with app.nextAnswer before the action that draws
 * it, then try again.
 */
import { expect, test } from '../app';

const SAVE = 'quote/saveCorpMobilePushAndConfig.do';

test('prices are subscribed to, found again and removed', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  await app.show('SubscribeSpot');
  const groups = page.getByTestId('subscription-group');
  const first = groups.first();
  await expect(first).toContainText('查看全部');

  await app.nextAnswer(SAVE, { code: 1, message: '稍后再试' });
  await first.getByRole('button', { name: '订阅' }).first().click();
  await page.getByText('确定').click();
  await expect(page.getByText('订阅成功')).toHaveCount(0);
  for (const index of [0, 1]) {
    // The wait starts before the click, since a response that came earlier would be missed. The
    // loading view must be gone before the next button is pressed.
    const saved = page.waitForResponse(`**/${SAVE}`);
    await first.getByRole('button', { name: '订阅' }).nth(index).click();
    expect((await saved).request().postDataJSON()).toMatchObject({ isConfig: true, isPush: true });
    await expect(page.getByTestId('loading-view')).toHaveCount(0);
  }

  await first.getByText('查看全部').click();
  const row = page.getByTestId('market-row').nth(2);
  await row.getByRole('button', { name: '订阅' }).click();
  await expect(row.getByRole('button', { name: '取消订阅' })).toBeVisible();
  await expect(page.getByTestId('loading-view')).toHaveCount(0);
  await app.back();

  // Whoever has subscriptions sees them first.
  await app.back();
  await app.show('SubscribeSpot');
  const own = page.getByTestId('subscribed-row');
  // Two from the first group and the third row of the full list make 3; the refused first attempt
  // adds none.
  await expect(own).toHaveCount(3);

  await app.nextAnswer(SAVE, { code: 1, message: '稍后再试' });
  await own.first().getByRole('button', { name: '取消订阅' }).click();
  await page.getByText('确定').click();
  // A refused removal leaves all 3 rows; the next click is answered normally and leaves 2.
  await expect(own).toHaveCount(3);
  await own.first().getByRole('button', { name: '取消订阅' }).click();
  await expect(own).toHaveCount(2);
  await own.first().click({ position: { x: 200, y: 20 } });
  await app.screen('SpotHistoryTrendPage');
});

test('a list is filtered by kind, area and text; each kind has filters of its own', async ({ app, page }) => {
  await app.open();
  await app.show('SubscribeSpot');
  const groups = page.getByTestId('subscription-group');
  const asked = () => page.waitForRequest('**/applets/queryQuote.do');
  // Starts listening, opens the column by its present label, picks the value and returns the body
  // that was sent. The label follows the choice: once 江苏 is picked, the column has to be addressed
  // as 江苏, no longer as 所有地区.
  const choose = async (column: string, value: string) => {
    const request = asked();
    await page.getByRole('button', { name: column, exact: true }).click();
    await page.getByRole('button', { name: value, exact: true }).last().click();
    return (await request).postDataJSON();
  };
  await expect(groups.first()).toBeVisible();

  const field = page.getByPlaceholder('输入关键词汇搜索');
  await field.fill('江苏');
  // The text was filled in without Enter, so the request caused by the area has to carry it along.
  expect(await choose('所有地区', '江苏')).toMatchObject({ page: 1, id: 21, filter: { search: '江苏' } });
  await expect(groups.first()).toContainText('江苏');
  expect((await choose('江苏', '所有地区')).filter.area).toBeNull();
  // An area left over from the former kind, even as null, would fail toEqual here, while the
  // search text has to survive the change.
  expect((await choose('废钢', '废纸')).filter).toEqual({ search: '江苏', id: 98 });
  await expect(page.getByRole('button', { name: '所有地区', exact: true })).toBeVisible();

  await app.nextAnswer('applets/queryQuote.do', { code: 1, message: '稍后再试' });
  await field.fill('');
  await field.press('Enter');
  await page.getByText('确定').click();
  await expect(groups).toHaveCount(0);
  await page.getByText('点击重新加载').click();
  await expect(groups.first()).toBeVisible();
});
