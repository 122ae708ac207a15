/*
 * Checks the two futures reports, positions by member and warehouse receipts, from the choice of
 * day, contract, area and product down to the figures shown. Much of it concerns order: a failed
 * or late answer must not leave figures under a heading they don't belong to. To get there,
 * answers are dropped, held back or aborted before the tap that asks for them. Choices made early
 * in a test are checked again after later ones, so the steps can't be reordered freely.
 */
import { expect, test } from '../app';
import { passLogin } from '../phone';

test('who holds a contract on a day, long and short', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('AnalysisModule', { isBar: true });
  const members = screen.getByTestId('member');
  await expect(members).toHaveCount(20);
  const legend = screen.getByTestId('position-legend');
  await expect(legend).toHaveText(/多单持仓 \d+空单持仓 \d+多空比 \d/);
  // Kept to compare with later: another day has to bring other figures, not just another date.
  const today = await legend.textContent();
  await screen.getByRole('tab', { name: '多单持仓' }).click();
  await expect(screen.getByText('多单持仓/增减')).toBeVisible();

  const days = screen.getByTestId('trade-dates').getByRole('button');
  // A day whose report fails leaves the way to others.
  await app.nextAnswer('warehouse/analysis.do', { drop: true });
  await days.first().click();
  await expect(screen.getByText('点击重新加载')).toBeVisible();
  await expect(screen.getByRole('button', { name: '今日 未更新' })).toBeDisabled();
  await screen.getByRole('button', { name: '选择日期' }).click();
  const calendar = screen.getByTestId('calendar');
  await calendar.getByRole('button', { name: '2026-12-11' }).click();
  await expect(screen.getByText('数据日期：2026-12-11')).toBeVisible();
  await expect(legend).not.toHaveText(today!);

  // A report that is slow doesn't cover the one of the day chosen after it.
  const letGoOn = await app.holdBack('warehouse/analysis.do');
  await days.nth(0).click();
  await days.nth(1).click();
  await expect(legend).toHaveText(/多单持仓 \d/);
  await expect(screen.getByTestId('loading-view')).toHaveCount(0);
  // By now the legend already shows the second day and nothing is loading, so the first day's
  // answer comes in last.
  letGoOn();

  await screen.getByRole('button', { name: /^rb\d+/ }).click();
  // Left without await until the tap below is done: waitForRequest sees only requests made after
  // it is called.
  const asked = page.waitForRequest('**/warehouse/analysis.do');
  await screen.getByTestId('options').getByRole('button').last().click();
  // A change of contract has to keep the exchange and the day.
  expect((await asked).postDataJSON()).toMatchObject({ exchange: '上期所', code: expect.stringMatching(/^rb/), dateTime: '2026-12-11' });

  await screen.getByRole('button', { name: '更多' }).click();
  const grid = await app.screen('reportMorePage', { type: 'analysis' });
  await grid.getByRole('button', { name: '铁矿石' }).click();
  await expect(screen.getByRole('tab', { name: '铁矿石', selected: true })).toBeVisible();
  await expect(screen.getByRole('button', { name: /^i\d+/ })).toBeVisible();
  await expect(screen.getByText('多单持仓/增减'), 'the ranking keeps its tab').toBeVisible();
});

test('the calendar of a tab covers the whole screen', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('FuturePage1');
  await screen.getByRole('tab', { name: '持仓分析' }).click();
  await screen.getByRole('button', { name: '选择日期' }).last().click();
  const calendar = screen.getByTestId('calendar');
  // The calendar is opened from inside a tab, yet its box must start at 0, 0 and have the width
  // and height of the viewport, not those of the tab.
  expect(await calendar.boundingBox()).toEqual({ x: 0, y: 0, ...page.viewportSize() });
  await calendar.getByRole('button', { name: '2026-12-01' }).click();
  await expect(screen.getByText('数据日期：2026-12-01').last()).toBeVisible();
});

test('where receipts lie and fall, and what is said of it', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('ReportModule', { isBar: true });
  await expect(screen.getByTestId('receipt-areas')).toContainText(/天津.*%/);
  const rows = screen.getByTestId('warehouse');
  await expect(rows, 'the sum and the first five').toHaveCount(6);
  await screen.getByRole('button', { name: '显示全部' }).click();
  // The sum and seven warehouses, two more than in the folded list.
  await expect(rows).toHaveCount(8);

  await screen.getByRole('button', { name: '天津地区' }).click();
  await screen.getByTestId('options').getByRole('button', { name: '唐山' }).click();
  await expect(rows.first()).toContainText('唐山合计');

  // A product whose report is lost never stands under the figures of the one before.
  let isLost = false;
  await page.route('**/warehouse/dailyPaper.do', (route) => {
    // Requests to this address that name a page are not the report; they go on to the handlers set
    // earlier and don't use up the one failure.
    const isReport = !route.request().postDataJSON().page;
    if (isLost || !isReport) return route.fallback();
    isLost = true;
    return route.abort();
  });
  await screen.getByRole('tab', { name: '热卷' }).click();
  await screen.getByText('点击重新加载').click();
  // 唐山 was chosen for the product before; the new one starts from 天津 again.
  await expect(rows.first()).toContainText('天津合计');
  const comment = screen.getByTestId('daily-comment').first();
  await expect(comment).toContainText('热卷');
  await comment.click();
  await passLogin(app);
  await app.screen('NewsContentPage2');
  await app.back();
  // The share button lies within the comment, whose own tap opens the article.
  await comment.getByText('分享').click();
  await expect.poll(async () => (await app.callsOf('shareWithTitle')).length).toBe(1);
});
