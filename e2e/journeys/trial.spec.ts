/*
 * Buys access to one channel from a masked price and checks that it counts everywhere. The
 * purchase starts on the subscribed prices, and afterwards that screen, the markets and the own
 * page must all reflect it without a new login.
 */
import { expect, test } from '../app';
import { button } from '../controls';
import { answerPayment } from '../phone';

test.use({ home: 'usual', as: 'trial' });

test('whoever is at the end of a trial buys prices in one place and sees them in all', async ({ app, page }) => {
  await app.open();
  const home = await app.screen('HomePage');
  await button(home, '泽沃').click();
  const quotes = await app.screen('SubscribeSpot');
  await quotes.getByText('****').first().click();
  await button(page, '立即购买').click();
  const shop = await app.screen('PurchasePage');
  // Given a list, the check wants exactly one ticked box: the channel of the clicked price, chosen
  // in advance.
  await expect(shop.getByRole('checkbox', { checked: true })).toHaveText(['废钢']);
  await shop.getByRole('checkbox', { name: /^我已阅读并同意/ }).click();
  await button(shop, '结算').click();
  await answerPayment(page, '立即支付', '废钢');

  await app.screen('SubscribeSpot');
  // A real price row is awaited first, because a list still loading would hold no masked prices
  // either.
  await expect(quotes.getByText('上海废钢价格')).toBeVisible();
  await expect(quotes.getByText('****')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await app.screen('HomePage');
  const markets = await app.showTab('SpotPage');
  await expect(markets.getByText('上海废钢价格')).toBeVisible();
  await expect(markets.getByText('****')).toHaveCount(0);
  await expect((await app.showTab('MyPage')).getByLabel('会员', { exact: true })).toBeVisible();
});
