/*
 * Checks the feed where it is a channel of the home tab and not a screen of its own. One test
 * leaves it for an article and comes back, the other takes a visitor's praise through a login that
 * rebuilds the tab.
 */
import { expect, test } from '../app';
import { button } from '../controls';
import { passLogin } from '../phone';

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

test('what a visitor praised in the home tab goes on, though the login begins the tab anew', async ({ app }) => {
  await app.open();
  const home = await app.screen('HomePage');
  const first = home.getByTestId('feed-card').first();
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 100);
  const account = await app.openAccount('author');
  await button(first, '点赞').click();
  // The channels are there before the articles.
  const letGo = await app.holdBack('queryZelvoListArticle.do');
  await passLogin(app, account);
  await expect(home.getByRole('tab', { selected: true }).first()).toHaveText('推荐');
  // Let go only after the channels stand, so the pending praise has to wait for its card and can't
  // count on finding it at once.
  letGo();
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 100);
  await expect(button(first, '取消点赞')).toBeVisible();
});
