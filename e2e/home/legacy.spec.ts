import { expect, test } from '../app';

test.use({ as: 'member' });

test('the older home page keeps its messages on the phone', async ({ app, page }) => {
  await app.openGallery('旧版首页');
  const messages = page.getByTestId('inbox-message');
  await expect(messages).toHaveCount(15);
  await messages.last().scrollIntoViewIfNeeded();
  await expect(messages).toHaveCount(24);
  await messages.first().click();
  await app.screen('NewsContentPage2');
  await app.back();
  await messages.first().getByRole('button', { name: '更多操作' }).click();
  await expect(page.getByText('不喜欢的原因')).toBeVisible();
});
