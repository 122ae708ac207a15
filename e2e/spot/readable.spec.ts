/*
 * Opens five price screens in turn, 320 pixels wide with the stored font size at 6, and fails on
 * any for which cutFigures, run inside the page, returns a non-empty list.
 */
import { expect, test } from '../app';
import { cutFigures } from '../cutFigures';

test.use({ as: 'member', viewport: { width: 320, height: 844 } });

const MARKET = { id: 171610, title: '江苏废钢价格', pid: 21 };

test('no price is cut on the narrowest phone with the largest letters', async ({ app, page }) => {
  // Init scripts run before the page's own scripts, so the size is stored by the time the app
  // starts; registered after app.open() it would miss that load.
  await page.addInitScript(() => localStorage.setItem('fontSize', JSON.stringify({ size: 6 })));
  await app.open();
  const screens: [name: string, data: object, price: string][] = [
    ['SpotDetailPage', { data: MARKET }, 'market-row'],
    ['RelationPricePage', { modelName: '重废', pid: 21 }, 'mill-offer'],
    ['SteelFactoryDetailPageNews', { id: 1002 }, 'mill-price'],
    ['IronProductPricePage', { id: 371, pid: 37 }, 'table-row'],
    ['GalleryPage', { title: '行情卡片' }, 'quote-card'],
  ];
  for (const [name, data, price] of screens) {
    const screen = await app.show(name, data);
    // Without this wait, a screen that has no prices yet could yield an empty list and pass.
    await expect(screen.getByTestId(price).first()).toBeVisible();
    expect(await screen.evaluate(cutFigures), name).toEqual([]);
  }
});
