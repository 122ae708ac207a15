/*
 * Follows a member from the auction tab into its sections and into the list of favourites. The
 * first test narrows a section down by region and status and checks the rows that remain; the
 * other two remove favourites, one from within an opened listing and the rest from the list
 * itself. The expected numbers depend on the favourites that the account starts with and on the
 * list loading them in pages.
 */
import { expect, test } from '../app';
import { button, confirm, type View } from '../controls';
import { knownPlace } from '../phoneOptions';

/**
 * Hidden rows are left out, so that first(), nth() and the counts refer to what the reader has in
 * front of him.
 */
const listings = (view: View) => view.getByTestId('listing').filter({ visible: true });
const text = (view: View, words: string) => view.getByText(words, { exact: true }).last();
/**
 * toHaveCSS compares computed values, which browsers report in this rgb form.
 */
const GREY = 'rgb(167, 167, 167)';

test.use({ ...knownPlace, as: 'member' });

test('an icon of the tab opens its section, which menus narrow down', async ({ app }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await button(board, '拍卖招标').click();
  const section = await app.screen('AuctionNewsPages');
  await expect(listings(section).first()).toContainText(/公告|邀请/);

  await button(section, '全国').click();
  await text(section, '江苏').click();
  await text(section, '全部').click();
  await expect(button(section, '江苏')).toBeVisible();
  await expect(listings(section).first()).toContainText('江苏');
  // The button carries the current choice as its label, so the region menu is now reached through
  // 江苏 and no longer through 全国.
  await button(section, '江苏').click();
  await text(section, '全国').click();
  await expect(listings(section).filter({ hasNotText: '江苏' }).first()).toBeVisible();
  await button(section, '项目状态').click();
  await text(section, '已结束').click();
  await expect(listings(section).first()).toContainText('已结束');

  const title = listings(section).first().getByText(/(公告|邀请)$/).first();
  await title.click();
  await expect(button(await app.screen('AuctionDetailPages2'), '收藏')).toBeVisible();
  await app.back();
  // A locator is looked up anew at each use, so this reads the first row as it stands after the
  // return. Its title has to be grey once the listing was opened.
  await expect(title).toHaveCSS('color', GREY);

  await text(section, '搜索').click();
  await app.screen('AssetSearchPages', { type: '拍卖招标' });
});

test('a favourite that is taken back in what it opened leaves the reader where he is', async ({ app, page }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await button(board, '我的收藏').click();
  const rows = listings(await app.screen('AuctionFavoritePage'));
  // Scrolling to the last row makes the list load more, and the block is repeated until over 22
  // rows are there. Row index 21 then lies beyond the first twenty.
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    expect(await rows.count()).toBeGreaterThan(22);
  }).toPass();
  const count = await rows.count();
  await rows.nth(21).click();
  await button(await app.screen('AuctionDetailPages'), '收藏').click();
  await button(page.getByRole('alertdialog'), '是的').click();
  await confirm(page, '操作成功');
  await app.back();
  // With 23 rows before, 22 must remain. A list that started over with its first twenty would fail
  // here.
  await expect(rows).toHaveCount(count - 1);
});

test('favourites are opened, selected and deleted, and those of later pages follow', async ({ app, page }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await button(board, '我的收藏').click();
  const favourites = await app.screen('AuctionFavoritePage');
  await listings(favourites).first().click();
  await app.screen('AuctionDetailPages');
  await app.back();

  await text(favourites, '编辑').click();
  await listings(favourites).first().click();
  await expect(favourites.getByRole('checkbox').first()).toBeChecked();
  await text(favourites, '全选').click();
  await text(favourites, '删除').click();
  const alert = page.getByRole('alertdialog');
  // One row was already ticked before 全选, yet the question speaks of 20 and not 21 or 19. Deleting
  // them brings up the 7 rows that follow.
  await expect(alert).toContainText('确定要删除这『20条』收藏记录吗？');
  await text(alert, '删除').click();
  await expect(listings(favourites)).toHaveCount(7);
  await text(favourites, '全选').click();
  await text(favourites, '删除').click();
  await text(alert, '删除').click();
  await expect(listings(favourites)).toHaveCount(0);
  // Once the list is empty, the button that ends editing has to be gone too.
  await expect(favourites.getByText('完成', { exact: true })).toHaveCount(0);
});
