/*
 * Casts a vote on the market's mood and follows it back to the hub, whose share must change. The
 * share is read before the vote, and the hub stays open under the voting screen until the end. A
 * second test opens the history of a stock.
 */
import { expect, test } from '../app';

test.use({ as: 'member' });

test('a vote counts once, and one that failed can be given again', async ({ app, page }) => {
  await app.open();
  const hub = await app.show('TreasureIndexPage');
  const share = await hub.getByText(/^上涨\d/).innerText();
  const screen = await app.show('FeelingMartPage', { index: 1 });
  const rise = screen.getByTestId('vote-item').filter({ hasText: '上涨' });
  // Both attempts go through the same question and the same closing alert; only the outcome in the
  // alert differs, so the caller names it.
  const vote = async (outcome: string) => {
    await rise.getByRole('button').click();
    await expect(page.getByText('是否需要投 上涨 一票?')).toBeVisible();
    await page.getByText('是的', { exact: true }).click();
    await expect(page.getByText(outcome)).toBeVisible();
    await page.getByText('确定', { exact: true }).click();
  };
  await app.nextAnswer('treasure/saveVote.do', { drop: true });
  await vote('操作失败');
  // After the failure the choice must still offer a vote, or the second attempt would have nothing
  // to press.
  await expect(rise).toContainText('投票');
  await vote('操作成功');
  // One vote settles the whole question: all three choices are marked, not just the one chosen.
  // The other tab keeps its own three open.
  await expect(screen.getByText('已投票')).toHaveCount(3);

  await screen.getByRole('tab', { name: '钢厂运行' }).click();
  await expect(screen.getByText('投票', { exact: true })).toHaveCount(3);
  await page.keyboard.press('Escape');
  await app.screen('TreasureIndexPage');
  // The check retries, which gives the hub time to fetch the new share after it is in front again.
  await expect(hub.getByText(/^上涨\d/)).not.toHaveText(share);
});

test('a stock leads to its history', async ({ app }) => {
  await app.open();
  const stocks = await app.show('InventoryChartPage');
  await expect(stocks.getByTestId('area-figure')).toHaveCount(4);
  await stocks.getByTestId('figure-cell').first().click();
  const chart = await app.screen('DataChartPage', { titleName: '华东钢厂' });
  await expect(chart.getByTestId('series-day').first()).toBeVisible();
});
