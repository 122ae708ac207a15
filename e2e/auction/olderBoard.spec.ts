/*
 * Covers the older board in two tests: the way from its home to merchants and search, and the
 * repeated search for offers. Both narrow a list and then widen it again, and the widening is
 * proved by a row that the narrower list could not have held. Requests are counted as well in the
 * second test, since the rows alone don't tell whether the server was asked again.
 */
import { expect, test } from '../app';
import { button, type View } from '../controls';
import { requestsOf } from '../requests';

const notices = (view: View) => view.getByTestId('older-notice').filter({ visible: true });
const offers = (view: View) => view.getByTestId('offer').filter({ visible: true });
const text = (view: View, words: string) => view.getByText(words, { exact: true }).last();

test.use({ as: 'member' });

test('the older home leads to its merchants and its search', async ({ app }) => {
  await app.open();
  const home = await app.show('AuctionIndexPage');
  const first = notices(home).first();
  await first.click();
  await expect(button(await app.screen('AuctionDetailPage'), '拨打联系电话')).toBeVisible();
  await app.back();
  await expect(first.getByText(/公告|信息/)).toHaveCSS('color', 'rgb(211, 211, 211)');

  await text(home, '优质商户推广').click();
  const merchants = await app.screen('AuctionADListPage');
  await merchants.getByTestId('merchant').first().click();
  await app.screen('QuanPage', { url: expect.stringContaining('/company.html') });
  // Two steps are needed here, one out of the merchant's web page and one out of the list of
  // merchants.
  await app.back(2);

  await home.getByTestId('disposal-search').click();
  const search = await app.screen('AssetSearchPage');
  await button(search, '变压器').click();
  const found = await app.screen('SearchListPage', { title: '资产', keyword: '变压器' });
  await expect(notices(found).first()).toContainText('变压器');
  await button(found, '全国').click();
  await text(found, '江苏').click();
  await text(found, '全部').click();
  // The check goes by cities of 江苏 that the rows name, not by the province.
  await expect(notices(found).first()).toContainText(/无锡|南京|苏州|常州|徐州/);
  await button(found, '江苏').click();
  await text(found, '全国').click();
  // Rows from 江苏 belong to the whole country too, so finding one would prove nothing. A row
  // without any of these cities shows that the restriction is gone.
  await expect(notices(found).filter({ hasNotText: /无锡|南京|苏州|常州|徐州/ }).first()).toBeVisible();
});

test('offers are searched again from their list, and everything comes back', async ({ app, page }) => {
  await app.open();
  const search = await app.show('AssetSearchPage');
  await button(search, '资产').click();
  await button(search, '供应').click();
  await search.getByPlaceholder('请输入搜索的内容').fill('电缆');
  await button(search, '搜索').click();
  const list = await app.screen('AuctionBizPage', { type: 'sell' });
  await expect(offers(list).first()).toContainText('电缆');

  // Counting begins after the first search for 电缆, so only the searches in the loop are included.
  const asked = requestsOf(page, 'disposal/queryListSell.do');
  // Both rounds search for the same word. The second must still send its own request although
  // nothing has changed, which takes the count from 1 to 2.
  for (const times of [1, 2]) {
    await text(list, '搜索').click();
    const again = await app.screen('AuctionSearchPage');
    await again.getByPlaceholder('请输入想搜索的内容').fill('轧辊');
    await button(again, '搜索').click();
    await app.screen('AuctionBizPage');
    await expect(offers(list).first()).toContainText('轧辊');
    await expect.poll(() => asked.length).toBe(times);
  }
  await button(list, '清除搜索').click();
  await expect(offers(list).filter({ hasNotText: '轧辊' }).first()).toBeVisible();
  await offers(list).first().click();
  await app.screen('AuctionDetailPage', { type: 'sell' });
});
