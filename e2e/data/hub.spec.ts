/*
 * Walks from the hub of data to its articles, figures and maps, and checks that each way ends on a
 * screen with content. Everything runs as a member. The first test also delays one answer, to see
 * that a late reply doesn't disturb what was chosen after it.
 */
import { expect, test } from '../app';

test.use({ as: 'member' });

test('the hub leads to its articles, and remembers which were read', async ({ app }) => {
  await app.open();
  const hub = await app.show('TreasureIndexPage');
  const policy = hub.getByTestId('policy').first();
  // The first line of the entry is its title. It is kept because the entry is looked up by it
  // after the return.
  const title = (await policy.innerText()).split('\n')[0];
  await policy.click();
  await app.screen('NewsContentPage');
  await app.back();
  await expect(hub.getByText(title).first()).toHaveCSS('color', 'rgb(211, 211, 211)');

  await hub.getByRole('tab', { name: '市场报告' }).click();
  // Set before the click, so that the request for the weekly reports is the one held. The monthly
  // ones arrive in the meantime.
  const letGo = await app.holdBack('treasure/getListArticle.do');
  await hub.getByRole('button', { name: '废钢周报' }).click();
  await hub.getByRole('button', { name: '废钢月报' }).click();
  const reports = hub.getByTestId('policy').filter({ visible: true });
  await expect(reports.first()).toContainText('废钢月报');
  // Now the weekly reports come in, after a newer choice. They must not show up among those of 钢材.
  letGo();
  await hub.getByRole('tab', { name: '钢材' }).click();
  await expect(reports.first()).toContainText('钢材日报');
  await expect(reports.filter({ hasText: '废钢' })).toHaveCount(0);
});

test.describe('from the home tab', () => {
  test.use({ home: 'usual' });

  test('icons lead to the data pages', async ({ app, page }) => {
    await app.open();
    // Each row gives an icon on the home screen, the route it opens and the test id of something
    // that appears once data is there.
    for (const [icon, route, content] of [
      ['数据宝', 'TreasureIndexPage', 'price-cell'],
      ['推荐数据', 'ReferralsDataPages', 'data-card'],
      ['数据报告', 'IndustryDataPage', 'compare-bar'],
      ['数据总览', 'ReferralsDataPage', 'data-row'],
      ['数据模型', 'DataModelPage', 'data-model'],
    ]) {
      await page.getByText(icon, { exact: true }).first().click();
      const screen = await app.screen(route);
      await expect(screen.getByTestId(content).first()).toBeVisible();
      await app.back();
      // The next icon is on the home screen, so a round may only end when that is back.
      await app.screen('HomePage');
    }
  });
});

test('the overview of data leads on to all its figures', async ({ app }) => {
  await app.open();
  const overview = await app.show('ReferralsDataPage');
  await overview.getByText('更多', { exact: true }).click();
  const all = await app.screen('ReferralsListPage');
  await expect(all.getByTestId('data-card').first()).toBeVisible();
});

test('an area on the map of arrivals opens its history', async ({ app }) => {
  await app.open();
  const screen = await app.show('SteelScrapMapPage');
  // The map is a web page in a frame of its own, which locators of the screen don't reach into.
  // The figures outside the frame, used further down, open the same kind of chart.
  await screen.getByTestId('arrivals-map').frameLocator('iframe').getByRole('button', { name: '江苏' }).click();
  const chart = await app.screen('DataChartPage', { titleName: '江苏' });
  await expect(chart.getByTestId('series-day').first()).toBeVisible();
  await app.back();
  await screen.getByTestId('area-figure').filter({ hasText: '天津' }).click();
  await app.screen('DataChartPage', { titleName: '天津' });
});
