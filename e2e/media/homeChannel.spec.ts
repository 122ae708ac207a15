import { expect, test } from '../app';
import { button } from '../controls';

test.use({ home: 'usual' });

test('the home tab has the feed as a channel, and a visitor who follows goes on after the login', async ({ app, page }) => {
  await app.open();
  const home = await app.screen('HomePage');
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 100);
  const card = home.getByTestId('feed-card').first();
  await button(card, '关注').click();
  await app.screen('UserLoginPage');
  await app.back();
  await expect(button(card, '关注')).toBeVisible();
  await card.getByTestId('feed-article').click();
  await app.screen('NewsContentPage');
  await expect(page.getByText('part-failed')).toHaveCount(0);
});
