/*
 * Checks the table that sets market prices against futures: its groups, a group that fails to
 * load, and the history behind a row with its chart.
 */
import { expect, test } from '../app';

test('market prices stand beside their futures, group by group, with their history', async ({ app }) => {
  await app.open();
  const screen = await app.show('BasisDiffPage');
  const rows = screen.getByTestId('quote-row');
  await expect(rows.first()).toContainText('上海螺纹钢');

  // The first group is already in sight, so the lost answer hits the one for 合金.
  await app.nextAnswer('futures/basisDiffNav.do', { drop: true });
  await screen.getByRole('tab', { name: '合金' }).click();
  await screen.getByText('点击重新加载').click();
  await expect(rows.first()).toContainText('银川硅铁');

  await rows.first().click();
  const history = await app.screen('JichaDetailPage', { name: '银川硅铁' });
  // allTextContents doesn't wait for anything, so the count has to be settled first.
  await expect(history.getByTestId('basis-day')).toHaveCount(20);
  const [newest, older] = await history.getByTestId('basis-day').allTextContents();
  // Compares the dates as text, which follows time when the year comes first. The newest day
  // stands on top.
  expect(newest.slice(0, 10) > older.slice(0, 10)).toBe(true);
  await history.getByTestId('chart').click({ position: { x: 200, y: 100 } });
  await expect(history.getByTestId('chart-tooltip')).toContainText(/现货价.*期货价.*基差/);
});
