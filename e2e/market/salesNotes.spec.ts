/*
 * Follows scrap offers from the list to the phone call, for three kinds of user: a member, a trial
 * user and someone who has not logged in yet. Each test ends by reading the `openURL` calls the
 * app made, where a `tel:` address stands for the call. No user is set for the whole file, because
 * the moment of the login is part of what is tested.
 */
import { expect, test } from '../app';
import { passLogin } from '../phone';
import { requestsOf } from '../requests';

const CONTACT = '联系方式：点击联系卖家';

test('a member finds an offer by a word and calls its seller', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  const asked = requestsOf(page, 'business/querySalesNote.do');
  const list = await app.show('SteelScrapListPage', { pid: 21, pName: '现货' });
  const notes = list.getByTestId('sales-note');
  await expect(list.getByText('废钢现货', { exact: true })).toBeVisible();
  await expect(notes.first()).toBeVisible();
  // Opening the list must cost exactly one request, for the first page and without a word.
  expect(asked.splice(0)).toEqual([{ content: '', typeID: 1, page: 1, pageSize: 20 }]);

  await app.nextAnswer('business/querySalesNote.do', { drop: true });
  const field = list.getByPlaceholder('请输入想搜索的内容');
  await field.fill('压块');
  await field.press('Enter');
  // The reload must repeat the failed search with its word, not fetch the plain list.
  await list.getByText(/重新加载/).click();
  await expect(notes.first()).toContainText('压块');

  await notes.first().click();
  const detail = await app.screen('SteelScrapDetailPage');
  await detail.getByText(CONTACT).click();
  await expect.poll(async () => String(await app.callsOf('openURL'))).toMatch(/^tel:137\d{8}$/);
});

test('who may not call is offered the membership, and can call with it', async ({ app }) => {
  await app.open();
  await app.logIn('trial');
  const detail = await app.show('SteelScrapDetailPage', { id: 660001 });
  await detail.getByText(CONTACT).click();
  const shop = await app.screen('PurchasePage');
  await expect(shop.getByRole('checkbox', { name: '基本金属' })).not.toBeChecked();
  await app.logIn('member');
  // The detail screen stays open beneath the shop, so it has to learn of the new membership from
  // this event before the next tap.
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  await app.back();
  await detail.getByText(CONTACT).click();
  await expect.poll(async () => String(await app.callsOf('openURL'))).toMatch(/^tel:137\d{8}$/);
});

test('a member who is not logged in yet calls after the login, without being offered a membership', async ({ app }) => {
  await app.open();
  const detail = await app.show('SteelScrapDetailPage', { id: 660001 });
  await detail.getByText(CONTACT).click();
  await passLogin(app);
  await expect.poll(async () => String(await app.callsOf('openURL'))).toMatch(/^tel:137\d{8}$/);
});
