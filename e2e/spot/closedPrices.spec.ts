/*
 * Checks that masked prices, shown as ****, open after a login. The looped tests put the login on
 * top of a screen themselves and look at that screen again; the last one reaches the login by
 * tapping a masked row and must end on the row's history.
 */
import { expect, test } from '../app';
import { passLogin } from '../phone';

for (const [name, data] of [
  ['MeiJiaoDataPage', { pName: '煤焦数据' }],
  ['BasisDiffPage', {}],
  ['GcTabModulePage', { id: 103, pid: 2, pName: '扁平材指数' }],
  ['SteelResearchPage3', { id: 1, pid: 36, pName: '数据' }],
] as const) {
  test(`prices that were closed to a visitor open with the login on ${name}`, async ({ app }) => {
    await app.open();
    const screen = await app.show(name, data);
    await expect(screen.getByText('****').first()).toBeVisible();
    await app.push('UserLoginPage');
    await passLogin(app);
    // Nothing here asks for a reload, so the screen itself has to replace the masks once the login
    // is done.
    await expect(screen.getByText('****')).toHaveCount(0);
  });
}

test('a closed price that led a visitor to the login stands over its history afterwards', async ({ app }) => {
  await app.open();
  const board = await app.show('LonghuPage', { pName: '龙虎榜' });
  await board.getByTestId('mover').filter({ hasText: '****' }).first().click();
  await passLogin(app);
  const history = await app.screen('SpotHistoryTrendPage');
  await expect(history.getByTestId('price-group').first()).toBeVisible();
  await expect(history.getByText('****')).toHaveCount(0);
});
