import { expect, test } from '../app';
import type { View } from '../controls';
import { passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';

const tab = (view: View, name: string) => view.getByRole('tab', { name, exact: true });
const isChosen = (view: View, name: string) => expect(tab(view, name)).toHaveAttribute('aria-selected', 'true');

test.use(knownPlace);

const SCREENS: [route: string, data: object, tab: string, reloads: string][] = [
  ['JcTabModulePage', { id: 5, pid: 21, pName: '分析预测' }, '周评', 'index/forecastByDuvavav.do'],
  ['SearchResultTabPage', { keyword: '废钢' }, '货源', 'goodsSource/sourceData.do'],
  ['FysCityPage', { id: 5600, pid: 20, pName: '广东' }, '废锌', 'quote/queryProductData.do'],
  ['IronProductPricePage', { id: 305, pid: 37, pName: '铸铁汇总' }, '铸造生铁', 'index/getCastIronSummary.do'],
  ['PriceForcastPage', {}, '山东重废', 'priceModel/navigation.do'],
];

for (const [route, data, name, reloads] of SCREENS) {
  test(`a login leaves the chosen tab in front: ${route}`, async ({ app, page }) => {
    await app.open();
    const screen = await app.show(route, data);
    await tab(screen, name).click();
    await app.show('UserLoginPage');
    const reloaded = page.waitForResponse(`**/${reloads}`);
    await passLogin(app);
    await app.screen(route);
    await reloaded;
    await page.clock.runFor(1000);
    await isChosen(screen, name);
  });
}
