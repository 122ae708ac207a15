/*
 * Filters the yards by province, gets over one lost reply and opens a yard from the result.
 */
import { expect, test } from '../app';

test('yards are chosen by province, and one opens', async ({ app }) => {
  await app.open();
  const screen = await app.show('ModelListPage');
  const yards = screen.getByTestId('yard');
  await expect(yards.first()).toBeVisible();

  // Set before the province is chosen, so that the filtered request is lost and the retry text
  // appears.
  await app.nextAnswer('gallery/yards.do', { drop: true });
  await screen.getByRole('button', { name: '全国' }).click();
  await screen.getByRole('button', { name: '江苏' }).click();
  await screen.getByText(/重新加载/).click();
  await expect(yards.first()).toContainText('江苏');

  await yards.first().click();
  await app.screen('SteelScrapBaseDetailPage');
});
