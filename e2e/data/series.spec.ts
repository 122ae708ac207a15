/*
 * Collects two series for comparison, draws them in one chart and removes one again. The selection
 * is shared by the three screens: it is filled among the models, ticked in the list, and a
 * deletion there shows in the count on the first screen.
 */
import { expect, test } from '../app';

test.use({ as: 'member' });

test('series are filtered, put together and compared in one chart', async ({ app, page }) => {
  await app.open();
  const models = await app.show('DataModelPage');
  // Nothing has been chosen yet, so the button only brings up an alert, which must be closed to go
  // on.
  await models.getByRole('button', { name: 'PK', exact: true }).click();
  await page.getByText('确定', { exact: true }).click();

  const choose = async (name: string) => {
    const row = models.getByTestId('data-model').filter({ hasText: name });
    await row.getByText('+PK').click();
    // The mark disappears once the series is taken, so the next step can't overtake the choice.
    await expect(row.getByText('+PK')).toHaveCount(0);
  };
  await choose('张家港重废');
  await models.getByRole('button', { name: '全部品种' }).click();
  await models.getByRole('button', { name: '钢材价格' }).click();
  await expect(models.getByTestId('data-model')).toHaveCount(5);
  await choose('上海螺纹钢');

  await models.getByRole('button', { name: 'PK', exact: true }).click();
  const list = await app.screen('DataCompareListPage');
  for (const name of ['张家港重废', '上海螺纹钢']) await list.getByRole('checkbox', { name }).click();
  await list.getByRole('button', { name: '开始对比' }).click();

  const chart = await app.screen('DataChartPage');
  // Two years of days are less than a point apart, so a finger at the edge means the last but one.
  const day = chart.getByTestId('series-day').nth(1);
  // The lines of a day are its date and then the values in the order the series were chosen. The
  // cross shows the two values run together, the readout adds the date at the end.
  const [date, scrap, rebar] = (await day.innerText()).split('\n');
  const plot = chart.getByTestId('trend-chart');
  const { width } = (await plot.boundingBox())!;
  // The last point still inside the plot; at the full width the click would fall beside it.
  await plot.click({ position: { x: width - 1, y: 50 } });
  await expect(chart.getByTestId('trend-cross')).toHaveText(`${scrap}${rebar}`);
  await expect(chart.getByTestId('series-readout')).toHaveText(`${scrap}${rebar}${date}`);

  await app.back();
  await list.getByText('编辑').click();
  await list.getByRole('checkbox', { name: '张家港重废' }).click();
  await list.getByRole('button', { name: '删除' }).click();
  // The button in the list bears the same word as the confirmation, which comes later in the page.
  await page.getByText('删除', { exact: true }).last().click();
  await expect(list.getByRole('checkbox')).toHaveCount(1);
  await app.back();
  await expect(models.getByRole('button', { name: 'PK', exact: true })).toContainText('1');
});
