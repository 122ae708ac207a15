import { expect, test } from '../app';
import { openedWith } from '../screens';

test.use({ as: 'member' });

const CLOSED = {
  SpotDetailPage: 'quote/queryProductData.do',
  SpotHistoryTrendPage: 'quote/queryQuoteData.do',
  NewsContentPage2: 'applets/getNews2.do',
} as const;

for (const [route, action] of Object.entries(CLOSED)) {
  test(`${route} covers what an account could see when nothing else comes after it`, async ({ app, page }) => {
    await app.open();
    const screen = await app.show(route, openedWith[route]);
    const reload = screen.getByText('点击重新加载');
    await page.waitForLoadState('networkidle');
    await expect(reload).toHaveCount(0);
    await page.route(`**/${action}`, (request) => request.abort());
    await app.emit('__SYS_NOTIFICATION_USER_UPDATE__', 'logout');
    await expect(reload).toBeVisible();
    await page.unroute(`**/${action}`);
    await reload.click();
    await expect(reload).toHaveCount(0);
  });
}
