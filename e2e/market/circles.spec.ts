/*
 * Exercises the trade circles: filtering posts, following and leaving circles, publishing an offer
 * and finding it again, and the trade page of a channel. Much of it turns on the panel of circles,
 * where changes are a draft until they are saved with 完成. Closing the panel with the arrow keeps
 * the draft on the tab bar, while Escape or a tap outside drops it. The posts below have to follow
 * the selected tab in each case. The tests run as a member, but for a visitor whose login brings
 * in circles saved elsewhere.
 */
import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { pickPhotos } from '../media';
import { passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';

test.use({ ...knownPlace, as: 'member' });

test('a trader narrows down the posts of a circle, and another circle begins without filters', async ({ app }) => {
  await app.open();
  const screen = await app.show('QuanDetailListPage');
  const offers = screen.getByTestId('offer');
  // Offers to sell show a price, which tells them apart from the requests further down.
  await expect(offers.first()).toContainText('¥');

  await button(screen, '供货地').click();
  await button(screen, '江苏').click();
  await button(screen, '无锡').click();
  await button(screen, '全无锡').click();
  // The button takes the chosen place as its caption, so from here on it is found as 无锡 and no
  // longer as 供货地.
  await expect(button(screen, '无锡')).toBeVisible();
  // Counts the offers that lack the place: none may be left.
  await expect(offers.filter({ hasNotText: '江苏,无锡' })).toHaveCount(0);

  // It opens where it was left.
  await button(screen, '无锡').click();
  await expect(button(screen, '全无锡')).toBeInViewport();
  // Choosing the whole country clears the filter, and the button gets its first caption back.
  await button(screen, '全国').click();
  await expect(button(screen, '供货地')).toBeVisible();

  await button(screen, '类别').click();
  await button(screen, '重废').click();
  await button(screen, '钢筋头').click();
  await expect(offers.first()).toContainText('钢筋头');
  await button(screen, '价格').click();
  // The arrow in the caption is the visible sign that the posts are now sorted by price.
  await expect(button(screen, '价格↓')).toBeVisible();
  await button(screen, '供应').click();
  await screen.getByTestId('column-menu').getByText('求购').click();
  await expect(offers.first()).toContainText('求购钢筋头');
  // Requests carry no price, so the missing sign confirms that the kind of post has changed while
  // the category has stayed.
  await expect(offers.first()).not.toContainText('¥');

  await screen.getByRole('tab', { name: '有色金属' }).click();
  // The captions are back at their defaults, which shows that neither place, category, order nor
  // kind was carried over to the other circle.
  for (const caption of ['供应', '供货地', '类别', '价格']) await expect(button(screen, caption)).toBeVisible();
  await expect(offers.first()).toContainText('¥');
});

test('circles are followed and left on the panel, and a failed save loses nothing', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('QuanDetailListPage');
  const arrow = button(screen, '全部商圈');
  const panel = screen.getByTestId('circle-panel');
  await arrow.click();
  await button(panel, '废纸').click();
  await expect(button(panel, '完成')).toBeVisible();
  // Escape drops the draft: the panel closes and no tab for 废纸 appears.
  await page.keyboard.press('Escape');
  await expect(panel).toHaveCount(0);
  await expect(screen.getByRole('tab', { name: '废纸' })).toHaveCount(0);

  await arrow.click();
  await button(panel, '废纸').click();
  await button(panel, '废钢').click();
  // The first save is refused. The panel must stay open with its choices, as the second press of
  // 完成 sends them without anything being picked again.
  await app.nextAnswer('business/saveQuan.do', { code: 500, message: '服务繁忙' });
  await button(panel, '完成').click();
  await confirm(page, '服务繁忙');
  await button(panel, '完成').click();
  await expect(panel).toHaveCount(0);
  // With 废钢 left, the selection has moved to 有色金属, and the posts must have moved with it. The
  // newly followed circle is added at the end.
  await expect(screen.getByRole('tab', { selected: true })).toHaveText('有色金属');
  await expect(screen.getByTestId('offer').first()).toContainText(/铜|铝|锌|铅/);
  await expect(screen.getByRole('tab').last()).toHaveText('废纸');

  // Changes that wait on the bar: the posts follow the tab that is marked.
  await arrow.click();
  await button(panel, '编辑').click();
  await button(panel, '有色金属').click();
  await arrow.click();
  // Nothing was saved this time, yet the bar already shows the draft, so the posts have to match
  // 不锈钢 as well.
  await expect(screen.getByRole('tab', { selected: true })).toHaveText('不锈钢');
  await expect(screen.getByTestId('offer').first()).toContainText(/304|316|201|430/);
});

test('a yard posts an offer with photos, and a buyer finds it, saves it, calls and opens the shop', async ({ app, page }) => {
  await app.open();
  const list = await app.show('QuanDetailListPage');
  await button(list, '发布').click();
  const categories = await app.screen('QuanPublishCategoryPage');
  await button(categories, '商圈：废钢').click();
  await button(categories, '不锈钢').click();
  await button(categories, '304').click();
  const form = await app.screen('QuanPublishPage', { pName: '不锈钢', type: 'sell' });

  // Each row of the form is edited on a screen of its own, and the back arrow hands the text over.
  // The row is matched by the start of its name, since more text may follow the label. The label
  // goes into the pattern as it is, so it must hold no characters with a meaning there.
  const write = async (row: string, text: string) => {
    await button(form, new RegExp(`^${row}`)).click();
    const input = await app.screen('InputTextPage');
    await input.getByRole('textbox').fill(text);
    await input.getByTestId('navigator-back').click();
    await app.screen('QuanPublishPage');
  };
  await write('标题', '自家304边角料');
  // Publishing without a description is refused, and the form stays open for the rest.
  await button(form, '发布').click();
  await confirm(page, '描述不能为空');
  // The angle brackets are there to show that the text is escaped: read as markup in the detail
  // page, <无锈> would vanish.
  await write('描述', '无油<无锈>');
  await write('单价', '9500');
  await write('总量', '30');
  await pickPhotos(page, button(form, /^添加照片/), 2);
  // Two photos are in and two more may follow, so an offer takes four.
  await expect(form.getByText('还能添加2张')).toBeVisible();
  await button(form, /^交货地/).click();
  const places = await app.screen('AreaPickerPage');
  for (const name of ['江苏', '无锡', '江阴市']) await button(places, name).click();
  // Both waits start before the click. The first catches the offer being sent, the second the list
  // being loaded anew once the form has closed.
  const sent = page.waitForRequest('**/business/saveSell.do');
  const shownAnew = page.waitForRequest('**/business/queryListSell.do');
  await button(form, '发布').click();
  // Province and city are joined by a comma and the district follows after a space. The unit was
  // not entered, so 吨 is the default of the form.
  expect((await sent).postDataJSON()).toMatchObject({ tradeAddress: '江苏,无锡 江阴市', unit: '吨', price: '9500', type: 'sell' });
  await confirm(page, '发布成功');

  await app.screen('QuanDetailListPage');
  await shownAnew;
  await list.getByRole('tab', { name: '不锈钢' }).click();
  await button(list, '搜索').click();
  const search = await app.screen('QuanSearchPage');
  await search.getByRole('textbox').fill('自家304');
  await search.getByRole('textbox').press('Enter');
  const results = await app.screen('QuanSearchListPage');
  await results.getByText('自家304边角料').first().click();

  const detail = await app.screen('QuanDetailPage');
  await expect(detail.frameLocator('iframe').getByText('无油<无锈>')).toBeVisible();
  await button(detail, '收藏').click();
  await confirm(page, '操作成功');
  await expect(button(detail, '取消收藏')).toBeVisible();
  // The button shows the number with four digits masked, but the call has to go to the full number
  // of the account that published the offer.
  await button(detail, /^联系方式：139\*{4}/).click();
  await expect.poll(() => app.callsOf('openURL')).toEqual([[`tel:${app.account!.sms}`]]);
  await button(detail, '进入企业商铺').click();
  const shop = await app.screen('QuanShopPage', { isFromDetail: true });
  await shop.getByTestId('offer').first().click();
  const again = await app.screen('QuanDetailPage', { isFromDetail: true });
  await expect(again.getByText('描述信息')).toBeVisible();
  // A detail opened from the shop has no way into the shop, so the two screens can't be stacked on
  // each other without end. The description is awaited first, so that the button is missed on a
  // loaded page.
  await expect(button(again, '进入企业商铺')).toHaveCount(0);
});

test('the trade page of a channel searches its offers and requests, and leads to the shops', async ({ app }) => {
  await app.open();
  const screen = await app.show('DudBizPage', { id: 6245, pid: 52, pName: '商机' });
  // Lists of other tabs can stay in the page while hidden, so just the visible rows count.
  const rows = screen.getByTestId('offer').filter({ visible: true });
  await expect(rows.first()).toContainText('¥');
  await screen.getByRole('textbox').fill('硅锰');
  await screen.getByRole('textbox').press('Enter');
  await expect(rows.filter({ hasNotText: '硅锰' })).toHaveCount(0);
  await screen.getByRole('tab', { name: '采购' }).click();
  // The word is not typed again: it must still apply after the change from offers to requests.
  await expect(rows.first()).toContainText('求购硅锰');
  await screen.getByRole('tab', { name: '金铺' }).click();
  const shops = await app.screen('QuanPage');
  await expect(shops.frameLocator('iframe').getByText('联系商家').first()).toBeVisible();
});

test.describe('a visitor', () => {
  test.use({ as: 'visitor' });

  test('finds the circles of the account after the login that a save asks for', async ({ app, playwright, baseURL }) => {
    await app.open();
    const account = await app.openAccount();
    // A second client with its own cookies stands in for another phone. It logs in and saves two
    // circles, while the page under test remains a visitor.
    const phone = await playwright.request.newContext({ baseURL });
    await phone.post('/data2/mobile/login.do', { data: account });
    await phone.post('/data2/business/saveQuan.do', { data: { quanIDS: '37,31' } });

    const screen = await app.show('QuanDetailListPage');
    await button(screen, '全部商圈').click();
    const panel = screen.getByTestId('circle-panel');
    await button(panel, '钢材').click();
    await button(panel, '完成').click();
    // The visitor's own pick of 钢材 gives way to what the account has saved elsewhere.
    await passLogin(app, account);
    // The list fixes number and order, so 钢材 must be absent. 废钢 is selected although 废纸 stands
    // first.
    await expect(screen.getByRole('tab')).toHaveText(['废纸', '废钢']);
    await expect(screen.getByRole('tab', { selected: true })).toHaveText('废钢');
    await phone.dispose();
  });
});

test('the posts of a circle that was never saved go with its tab', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('QuanDetailListPage');
  const arrow = button(screen, '全部商圈');
  const first = screen.getByTestId('offer').first();
  await arrow.click();
  await button(screen.getByTestId('circle-panel'), '废纸').click();
  // The arrow closes the panel without saving, and the tab for 废纸 stays on the bar as a draft that
  // can be opened.
  await arrow.click();
  await screen.getByRole('tab', { name: '废纸' }).click();
  await expect(first).toContainText(/纸|箱/);

  await arrow.click();
  // Taps 30 pixels above the lower edge, outside the panel: at a height of 800 that is 770. This
  // closes the panel and drops the draft.
  await page.touchscreen.tap(150, page.viewportSize()!.height - 30);
  await expect(screen.getByRole('tab', { selected: true })).toHaveText('废钢');
  // The tab alone is not enough: posts of the dropped circle must not remain under the tab that is
  // selected now.
  await expect(first).not.toContainText(/纸|箱/);
});
