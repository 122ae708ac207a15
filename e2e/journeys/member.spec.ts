/*
 * Strings three errands of a member into one session: a price that is subscribed to in the markets
 * and found in the own list, a call to the seller of a video clip, and a saved lot. Each errand
 * steps back to its starting screen before the next begins, since the next clicks need that screen
 * on top.
 */
import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { knownPlace } from '../phoneOptions';

test.use({ ...knownPlace, home: 'usual', as: 'member' });

test('a member follows a price, calls the seller of a clip and saves a lot', async ({ app, page }) => {
  await app.open();
  const markets = await app.showTab('SpotPage');
  await markets.getByText('江苏废钢价格').click();
  const market = await app.screen('SpotDetailPage');
  await button(market, '订阅').first().click();
  // The changed caption shows that the subscription has taken effect, so the screen can be left.
  await expect(button(market, '取消订阅').first()).toBeVisible();
  await page.keyboard.press('Escape');
  await app.screen('SpotPage');
  await app.showTab('HomePage');
  await button(page, '泽沃').first().click();
  const own = await app.screen('SubscribeSpot');
  await own.getByTestId('subscribed-row').getByText('张家港').click();
  await app.screen('SpotHistoryTrendPage');
  // Escape closes one screen at a time, and the loop names the screens in the order in which they
  // come to light.
  for (const beneath of ['SubscribeSpot', 'HomePage']) {
    await page.keyboard.press('Escape');
    await app.screen(beneath);
  }

  const home = await app.screen('HomePage');
  await home.getByTestId('source-videos').getByText(/^唐山/).click();
  const clips = await app.screen('VideoIndexPage');
  await expect(clips.getByTestId('video-0')).toContainText('唐山');
  await button(clips.getByTestId('video-0'), '电话').click();
  await button(page.getByRole('alertdialog'), '拨打').click();
  // The whole list of calls is compared: exactly one, with a single argument made of `tel:` and
  // digits.
  await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/^tel:\d+$/)]]);
  await page.keyboard.press('Escape');
  await app.screen('HomePage');

  const board = await app.showTab('AuctionIndexPage');
  const lots = board.getByTestId('listing').filter({ visible: true });
  // The title is read before the lot is opened, to recognise the same lot among the saved ones.
  const title = await lots.first().getByText(/无锡/).first().innerText();
  await lots.first().click();
  const lot = await app.screen('AuctionDetailPages');
  await button(lot, '收藏').click();
  await confirm(page);
  await page.keyboard.press('Escape');
  await app.screen('AuctionIndexPage');
  await button(board, '我的收藏').click();
  const saved = await app.screen('AuctionFavoritePage');
  await expect(saved.getByTestId('listing').first()).toContainText(title);
});
