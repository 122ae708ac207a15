/*
 * Follows one article through its whole life: written and published, found and read in the feed,
 * then deleted and gone from it. The locators for the own page, the account screen and the card
 * are made once and used again after other screens have come and gone, which works because a
 * locator searches the page anew at each use.
 */
import { expect, test } from '../app';
import { button, confirm, frame } from '../controls';
import { pickPhotos } from '../media';

test.use({ home: 'usual', as: 'author' });

test('an author writes an article, which readers find in the feed at once and no more when it is deleted', async ({ app, page }) => {
  await app.open();
  const mine = await app.showTab('MyPage');
  await button(mine, '管理泽沃号').click();
  const account = await app.screen('MyZelvoIndexPage');
  await button(account, '发文章').click();
  const composer = await app.screen('PublishNewsPage');
  // The `sms` of the account sets this title apart from those of other accounts.
  const title = `今天的到货 ${app.account!.sms}`;
  await pickPhotos(page, button(composer, '添加封面'));
  await composer.getByPlaceholder('请输入一个标题').fill(title);
  await composer.getByText('请选择一个类别').click();
  await page.getByText('钢厂动态').last().click();
  await button(composer, '文字').click();
  await composer.getByPlaceholder('请输入文字').fill('到货少了三成');
  await composer.getByText('文章', { exact: true }).click();
  // Each picture must be in the article before the next is picked, so the additions can't overlap.
  for (const count of [1, 2, 3]) {
    await pickPhotos(page, button(composer, '图片'));
    await expect(composer.getByTestId('article-picture')).toHaveCount(count);
  }
  await composer.getByText('发布', { exact: true }).click();
  await button(page, '是的').click();
  await confirm(page, '发布成功!');
  // The account screen lies beneath the composer and has to list the new article without being
  // opened again.
  await expect(account.getByText(title)).toBeVisible();
  await page.keyboard.press('Escape');

  await app.showTab('HomePage');
  const home = await app.screen('HomePage');
  await home.getByRole('tab', { name: '泽沃号', exact: true }).click();
  const card = home.getByTestId('feed-article').filter({ hasText: title });
  await card.click();
  const article = await app.screen('NewsContentPage');
  await expect(frame(article).getByText('到货少了三成')).toBeVisible();
  await page.keyboard.press('Escape');
  await app.screen('HomePage');

  await app.showTab('MyPage');
  await button(mine, '管理泽沃号').click();
  // Takes the topmost delete button, so the test relies on the new article standing first.
  await button(await app.screen('MyZelvoIndexPage'), '删除').first().click();
  await confirm(page, '确定需要删除吗?');
  await confirm(page, '操作成功');
  await page.keyboard.press('Escape');
  await app.showTab('HomePage');
  await expect(card).toHaveCount(0);
});
