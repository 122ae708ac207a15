/*
 * Takes a visitor through reading, login and logout in one session. Saving an article asks for the
 * login and must then be completed without a second click. The article is later found and removed
 * among the favourites, and after the logout the same button leads to the login screen again.
 */
import { expect, test } from '../app';
import { button, frame } from '../controls';
import { passLogin } from '../phone';

/**
 * The colour of a title that has been read, written as the browser reports computed styles.
 */
const READ = 'rgb(157, 161, 162)';

test.use({ home: 'usual' });

test('a visitor reads the news, saves one, logs in for it, finds it again, and logs out', async ({ app, page }) => {
  await app.open();
  const home = await app.screen('HomePage');
  const title = home.getByTestId('feed-row').getByText('江苏沿江某钢厂废钢采购价格');
  await title.click();
  const article = await app.screen('NewsContentPage2');
  await expect(frame(article).locator('.title')).toContainText('江苏沿江某钢厂');
  await button(article, '收藏').click();
  await passLogin(app);
  await expect(button(article, '取消收藏')).toBeVisible();
  await page.keyboard.press('Escape');
  await app.screen('HomePage');
  // The same locator as at the start, now resolved to the title in its new state.
  await expect(title).toHaveCSS('color', READ);

  const mine = await app.showTab('MyPage');
  await button(mine, '我的收藏').click();
  const saved = await app.screen('QuanFavoritePage');
  await saved.getByText(/江苏沿江某钢厂/).first().click();
  const again = await app.screen('NewsContentPage2');
  // More than one saved row may match, so the number is taken before the removal and must fall by
  // exactly one. The list lies beneath the article and can be counted from here.
  const count = await saved.getByText(/江苏沿江某钢厂/).count();
  await button(again, '取消收藏').click();
  await button(page, '是的').click();
  await expect(button(again, '收藏')).toBeVisible();
  await page.keyboard.press('Escape');
  await app.screen('QuanFavoritePage');
  await expect(saved.getByText(/江苏沿江某钢厂/)).toHaveCount(count - 1);
  await page.keyboard.press('Escape');
  await app.screen('MyPage');

  await button(mine, '设置').click();
  await button(await app.screen('SettingPage'), '退出登录').click();
  await button(page, '退出').click();
  await expect((await app.showTab('MyPage')).getByText('登录/注册')).toBeVisible();
  // Asking for the favourites again proves that the session has ended, not just that the caption
  // has changed.
  await button(mine, '我的收藏').click();
  await app.screen('UserLoginPage');
});
