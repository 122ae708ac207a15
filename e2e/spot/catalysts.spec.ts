/*
 * Follows a member through the converter list: narrowing it, meeting the paywall, paying, and
 * reading the entry that was refused before. The brand leaves four rows and the search one, and
 * both later taps rely on this single row, since a Playwright click fails when its locator matches
 * several elements.
 */
import { expect, test } from '../app';
import { answerPayment } from '../phone';

test.use({ home: 'usual' });

test('the catalogue of converters is searched, bought and read', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  await page.getByText('三元催化', { exact: true }).click();
  const rows = page.getByTestId('catalyst-row');
  await expect(rows.first()).toContainText('奥迪A4L');

  await page.getByText('全部', { exact: true }).first().click();
  await page.getByRole('button', { name: '丰田' }).click();
  await expect(rows).toHaveCount(4);
  const field = page.getByPlaceholder('请输入想搜索的内容');
  await field.fill('汉兰达');
  await field.press('Enter');
  await expect(rows).toHaveCount(1);

  await rows.click();
  await expect(page.getByText('您的试用期已过，加入泽沃尊贵会员，随时随地看数据。')).toBeVisible();
  await page.getByRole('button', { name: '立即购买' }).click();
  await page.getByRole('radio', { name: /12月/ }).click();
  await expect(page.getByText('省169')).toBeVisible();
  await page.getByRole('button', { name: '结算' }).click();
  await answerPayment(page, '立即支付');
  const again = page.waitForRequest('**/mia/getProductList.do');
  await app.screen('wayCatalysisListPage');
  // The reload after the payment starts at page 1 and keeps the search text, so the row tapped
  // next is the same one.
  expect((await again).postDataJSON()).toMatchObject({ page: 1, search: '汉兰达' });

  await rows.click();
  const converter = await app.screen('wayCatalysisPage');
  await expect(converter.getByText('当前含量组成价')).toBeVisible();
  await expect(converter.getByText(/丰田汉兰达 .*三元催化器/).last()).toBeVisible();
  await expect(converter.frameLocator('iframe').getByText('适用车型：丰田 汉兰达')).toBeVisible();
});
