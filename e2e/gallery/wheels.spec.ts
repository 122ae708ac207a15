/*
 * Turns the wheels of a place picker by tap and by finger, and taps a slice of a pie chart.
 */
import { expect, test } from '../app';
import { drawFinger, middleOf } from '../touch';

test('wheels choose a path, which the next opening begins with', async ({ app, page }) => {
  await app.openGallery('滚轮');
  const picker = page.getByTestId('wheel-picker');
  const chosen = (name: string) => picker.getByRole('radio', { name, exact: true, checked: true });
  await page.getByText('所在地').click();
  await expect(chosen('江阴市')).toBeVisible();
  await picker.getByRole('radio', { name: '浙江省' }).click();
  // A new province also changes the wheels below it, so a district of that province is now
  // checked.
  await expect(chosen('萧山区')).toBeVisible();

  const from = await middleOf(picker.getByRole('radiogroup', { name: '第3级' }));
  // Drawing 40 pixels upwards moves the third wheel on to another district.
  const lift = await drawFinger(page, from, { ...from, y: from.y - 40 });
  await lift();
  await expect(chosen('余杭区')).toBeVisible();
  await picker.getByText('确定').click();
  // The host gets the path as positions counted from 0, one for each wheel.
  await expect(page.getByText('1 0 1')).toBeVisible();

  await page.getByText('所在地').click();
  await expect(chosen('余杭区')).toBeVisible();
  // A province chosen before cancelling must not change the path the host holds.
  await picker.getByRole('radio', { name: '江苏省' }).click();
  await picker.getByText('取消').click();
  await expect(page.getByText('1 0 1')).toBeVisible();
});

test('a tap on a slice tells its share', async ({ app, page }) => {
  await app.openGallery('占比图');
  const pie = page.getByTestId('饼图').getByTestId('pie-chart');
  const { x, y } = await middleOf(pie);
  // The tap is a little off the middle, to the left and upwards, so that it falls within one
  // slice.
  await page.touchscreen.tap(x - 20, y - 10);
  await expect(pie.getByTestId('pie-tooltip')).toHaveText('其他: 95000 (38.15%)');
});
