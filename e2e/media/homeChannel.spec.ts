import { expect, test } from '../app';

test.use({ home: 'usual' });

test('the home tab has the feed as a channel, which it finds again as it was', async ({ app }) => {
  await app.open();
  const home = await app.screen('HomePage');
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 100);
  const feed = home.getByTestId('feed-card');
  await feed.first().getByTestId('feed-article').click();
  await app.screen('NewsContentPage');
  await app.back();
  await home.getByRole('tab', { name: '不锈钢', exact: true }).last().click();
  await expect(feed.first()).toContainText('不锈钢');
});
