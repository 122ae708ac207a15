/*
 * Follows one filter on the notices from its choice through saving and pushing to its deletion,
 * then checks that a notice turns grey once it has been read. The name suggested on saving is
 * built from the chosen region and type, and it then labels the button that opens the saved
 * categories, so the later steps rely on it.
 */
import { expect, test } from '../app';
import { button, confirm, frame, type View } from '../controls';

const notices = (view: View) => view.getByTestId('notice').filter({ visible: true });
const chip = (view: View, name: string) => view.getByRole('checkbox', { name, exact: true });
const categories = (view: View) => view.getByTestId('saved-category');
const right = (view: View, name: string) => view.getByText(name, { exact: true }).first();

test.use({ as: 'member' });

test('notices are filtered, and the filter is saved, pushed and deleted', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('BiddingPage');
  await expect(button(screen, '江苏浙江废旧物资')).toBeVisible();
  await expect(notices(screen).first()).toBeVisible();

  await right(screen, '筛选').click();
  await screen.getByRole('tab', { name: '地区' }).click();
  await chip(screen, '江苏').click();
  await screen.getByRole('tab', { name: '类型' }).click();
  await chip(screen, '拍卖公告').click();
  await button(screen, '筛选').click();
  await expect(screen.getByText('江苏/拍卖公告', { exact: true })).toBeVisible();
  await expect(notices(screen).first()).toContainText('拍卖公告');

  await button(screen, '保存').click();
  await expect(page.getByRole('dialog').getByRole('textbox')).toHaveValue('江苏拍卖公告');
  await button(page, '提交').click();
  await button(screen, '江苏拍卖公告').click();
  await expect(categories(screen)).toHaveCount(4);

  // The category just saved stands last. The locator is evaluated at each use, so it relies on
  // that order until the deletion.
  const own = categories(screen).last();
  await button(screen, '管理').click();
  // A refused push must leave the label at 加为推送; the next press, answered normally, turns it into
  // 取消推送.
  await app.nextAnswer('business/pushCorpDisposa.do', { code: 0, message: '服务繁忙' });
  await button(own, '加为推送').click();
  await confirm(page, '服务繁忙');
  await expect(button(own, '加为推送')).toBeVisible();
  await button(own, '加为推送').click();
  await expect(button(own, '取消推送')).toBeVisible();
  // Switching the push on also puts a matching notice into the inbox, where it comes first.
  const told = await app.post('index/inboxQueryData.do', { page: 1 });
  expect(told.result[0]).toMatchObject({ channelName: '资产处置', text: expect.stringContaining('拍卖公告') });

  await button(own, '删除').click();
  await button(page.getByRole('alertdialog'), '删除').click();
  // With its filter deleted, the button returns to the name it showed at the start, and the list
  // of categories closes.
  await expect(button(screen, '江苏浙江废旧物资')).toBeVisible();
  await expect(categories(screen)).toHaveCount(0);

  const first = notices(screen).first();
  await first.click();
  const article = await app.screen('NewsContentPage2');
  await expect(frame(article).getByText(/公告$/).first()).toBeVisible();
  await app.back();
  await expect(first.getByText(/公告$/)).toHaveCSS('color', 'rgb(211, 211, 211)');
});
