/*
 * Follows recommended figures and industry reports as far as a user's rights go. A member reaches
 * lists, histories and reports on sale; a trial user gets a message that depends on the screen; a
 * visitor is sent to log in first. The describe blocks set who is logged in, and the last test
 * stands outside them to start without a login.
 */
import { expect, test } from '../app';
import { passLogin } from '../phone';

test.describe('with the membership', () => {
  test.use({ as: 'member' });

  test('figures lead to their full list and to their history', async ({ app }) => {
    await app.open();
    const data = await app.show('ReferralsDataPages', { pid: 98, pName: '产业数据' });
    await expect(data.getByRole('tab', { name: '废纸' })).toHaveAttribute('aria-selected', 'true');
    // The button for more has the same name whatever its group, so it is sought inside the one
    // with this heading.
    const group = data.getByTestId('data-group').filter({ hasText: '书报纸价格' });
    await group.getByRole('button', { name: '查看更多 >' }).click();
    const all = await app.screen('ReferralsListPage', { title: '书报纸价格' });
    await all.getByTestId('data-card').filter({ hasText: '上海报纸' }).click();
    await app.screen('SpotHistoryTrendPage', { data: { item: '上海报纸' } });
  });

  test('an industry report has forecasts and reports on sale', async ({ app }) => {
    await app.open();
    const report = await app.show('IndustryDataPage', { pid: 21 });
    await expect(report.getByTestId('compare-bar')).toHaveCount(2);
    // The answer is held while the reader opens the tab of reports and leaves it again, and
    // arrives when another tab is in front. The reports must still be there on the return.
    const letGo = await app.holdBack('index/industrialData.do');
    await report.getByRole('tab', { name: '在售报告' }).click();
    await report.getByRole('tab', { name: '分析预测' }).click();
    letGo();
    await report.getByRole('tab', { name: '在售报告' }).click();
    await report.getByTestId('sold-report').first().click();
    await app.screen('QuanPage');
  });
});

test.describe('without it', () => {
  test.use({ as: 'trial' });

  test('closed figures tell how to get them', async ({ app, page }) => {
    await app.open();
    const data = await app.show('ReferralsDataPages', { pName: '推荐数据' });
    await data.getByTestId('data-card').filter({ hasText: '***' }).first().click();
    // On this screen a closed figure points to the specialist; in the list below it offers a
    // purchase instead.
    await expect(page.getByText('查看产业数据，请联系您的客服专员开通订阅')).toBeVisible();
    await page.getByText('确定', { exact: true }).click();

    const group = await app.show('ProductDataListPage', { mvnId: 1717, title: '生铁废料价格', roleName: '试用会员' });
    await group.getByTestId('data-card').filter({ hasText: '***' }).first().click();
    // The text of an alert includes its buttons. The end of the pattern fixes their order: later
    // first, buy last.
    await expect(page.getByRole('alertdialog')).toHaveText(/下次再说立即购买$/);
    await page.getByText('立即购买').click();
    await app.screen('PurchasePage', { roleName: '试用会员' });
  });
});

test('a visitor who logs in as a member goes on to the history', async ({ app }) => {
  await app.open();
  const group = await app.show('ProductDataListPage', { mvnId: 1716, title: '废钢价格' });
  await group.getByTestId('data-card').first().click();
  await passLogin(app);
  // No second tap on the figure: the login itself must carry on to where the visitor was going.
  await app.screen('SpotHistoryTrendPage');
});
