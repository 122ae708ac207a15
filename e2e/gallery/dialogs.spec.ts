/*
 * Walks through the dialog that asks why an article is disliked. Phoning support closes it without
 * sending a reason, while choosing a reason sends the article along and removes it.
 */
import { expect, test } from '../app';

test('whoever dislikes an article gives a reason, and loses sight of it', async ({ app, page }) => {
  await app.openGallery('不喜欢的原因');
  const ask = page.getByRole('button', { name: '不喜欢', exact: true });
  await ask.click();
  await page.getByText('联系客服专员').click();
  expect(await app.nativeCalls()).toContainEqual({ module: 'Linking', operation: 'openURL', args: ['tel:13800008888'] });
  await expect(page.getByText('推送过多：')).toHaveCount(0);

  await ask.click();
  // Listening starts before the tap, or the request could be missed.
  const sent = page.waitForRequest('**/corp/saveZelvoDisLikeLog.do');
  await page.getByRole('button', { name: '标题夸张' }).click();
  expect((await sent).postDataJSON()).toEqual({ type: 'news', text: '资讯功能使用指南', id: 300501, link: '', remark: 1 });
  await expect(page.getByText('已移除')).toBeVisible();
  await expect(page.getByText('推送过多：')).toHaveCount(0);
});
