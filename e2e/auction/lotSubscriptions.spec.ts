/*
 * Takes subscriptions through adding, changing and deleting on two boards. In the first test the
 * lot to be found is published by the test itself, and the feed is looked at again after each
 * change to see whether it still matches. The second works on the older board, where the
 * subscriptions are managed over the notices they find. The steps build on each other, so a row
 * added early is the one changed and deleted later.
 */
import { expect, test } from '../app';
import { button, confirm, type View } from '../controls';

test.use({ as: 'member' });

const listings = (view: View) => view.getByTestId('listing').filter({ visible: true });
const choice = (view: View, name: string) => view.getByRole('checkbox', { name, exact: true });
const TITLE = '无锡二手连轧机组';

test('a dealer sees in the feed what was published for a subscription, and changes it', async ({ app, page }) => {
  await app.open();
  // The region is sent as a JSON string of province and city, not as an array.
  const region = JSON.stringify(['江苏', '无锡']);
  const lot = { salesType: 'sell', title: TITLE, content: '停产闲置', quantity: '2', region, industryType: '钢铁冶金' };
  // The lot is published before any subscription is made, and the feed still has to find it later:
  // its title contains 连轧机 and its region lies in 江苏.
  expect(await app.post('disposalNew/pubSalesNote.do', lot)).toMatchObject({ error: null });

  const feed = await app.show('BookingPage');
  await expect(feed.getByText('暂无数据')).toBeVisible();
  await button(feed, '订阅管理').click();
  const manager = await app.screen('BookingChargerPage');
  await manager.getByText('添加').click();

  const form = await app.screen('AddSubscribePages');
  await button(form, '提交').click();
  await confirm(page, '请至少选择一个订阅');
  await form.getByPlaceholder('一次只能输入一个关键词').fill('连轧机');
  await button(form, '地区：全部').click();
  const areas = await app.screen('SubscribeAreaPage');
  await choice(areas, '无锡').click();
  // Choosing a province replaces the city chosen within it, so 无锡 loses its tick. 浙江 is another
  // province and is added beside it, which gives 江苏、浙江 in the finished row.
  await choice(areas, '江苏').click();
  await expect(choice(areas, '无锡')).not.toBeChecked();
  await choice(areas, '浙江').click();
  await button(areas, '确定').click();
  await expect(choice(form, '浙江')).toBeVisible();
  // The first submission is refused. The form has to stay open with its entries, since the second
  // press sends them without anything being filled in again.
  await app.nextAnswer('disposalNew/setSub.do', { code: 500, message: '服务繁忙' });
  await button(form, '提交').click();
  await confirm(page, '服务繁忙');
  await button(form, '提交').click();
  await confirm(page, '添加成功');

  const row = manager.getByTestId('subscription');
  await expect(row).toContainText('连轧机、江苏、浙江');
  await app.back();
  await expect(listings(feed).filter({ hasText: TITLE })).toHaveCount(1);
  await expect(feed.getByTestId('feed-count')).toHaveText('1条');
  const inbox = await app.show('InboxPage');
  await inbox.getByText(TITLE).click();
  await app.screen('AuctionDetailPages', { type: 'sell' });
  // One step leaves the lot and the next leaves the inbox, which brings the feed back to the
  // front.
  await app.back();
  await app.back();

  await button(feed, '订阅管理').click();
  await button(await app.screen('BookingChargerPage'), '查看').click();
  const change = await app.screen('AddSubscribePages');
  await expect(choice(change, '江苏')).toBeChecked();
  // The published lot is a sell one, so narrowing the subscription to 求购 has to empty the feed.
  await choice(change, '求购').click();
  await button(change, '提交').click();
  await confirm(page, '添加成功');
  await app.screen('BookingChargerPage');
  await app.back();
  await expect(listings(feed)).toHaveCount(0);

  await button(feed, '订阅管理').click();
  const last = await app.screen('BookingChargerPage');
  await button(last, '删除').click();
  await button(page.getByRole('alertdialog'), '删除').click();
  await expect(last.getByTestId('subscription')).toHaveCount(0);
});

test('a subscription of the older board is added, changed and deleted over the notices that it finds', async ({ app, page }) => {
  await app.open();
  const notices = await app.show('MySubscribePage');
  await expect(notices.getByTestId('older-notice').first()).toBeVisible();
  await notices.getByText('管理').click();
  const rows = notices.getByTestId('older-subscription');
  await expect(rows).toHaveCount(3);

  await button(notices, '添加订阅').click();
  const form = await app.screen('AddSubscribePage');
  await choice(form, '拆迁信息').click();
  await choice(form, '电力能源').click();
  await button(form, '提交').click();
  await confirm(page, '添加成功');
  const added = rows.filter({ hasText: '拆迁信息、电力能源' });
  await button(added, '修改').click();
  const change = await app.screen('AddSubscribePage');
  await expect(choice(change, '拆迁信息')).toBeChecked();
  await choice(change, '电力能源').click();
  const sent = page.waitForRequest('**/disposal/saveCorpDisposa.do');
  await button(change, '提交').click();
  // toEqual allows no further fields. Unticking 电力能源 leaves 拆迁信息 as the whole type, and the id is
  // sent along because an existing subscription is being changed.
  expect((await sent).postDataJSON()).toEqual({ id: expect.anything(), push: true, type: '拆迁信息' });
  await confirm(page, '添加成功');

  await button(rows.filter({ hasText: '【订阅】拆迁信息' }), '删除').click();
  await button(page.getByRole('alertdialog'), '删除').click();
  // Three rows at the start, one added and one deleted make three again. Escape then closes the
  // management, which takes the rows away and leaves the notices standing.
  await expect(rows).toHaveCount(3);
  await page.keyboard.press('Escape');
  await expect(rows).toHaveCount(0);
  await expect(notices.getByTestId('older-notice').first()).toBeVisible();

  const list = await app.show('MySubscribePageNew');
  await expect(list.getByTestId('older-subscription')).toHaveCount(3);
  await list.getByText('管理').click();
  await expect(button(list, '修改')).toHaveCount(3);
});
