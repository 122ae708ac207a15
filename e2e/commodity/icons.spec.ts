/*
 * Goes through a table of channels and icons on the home screen and checks that each icon opens
 * its screen with real content. One test handles the rows in a loop and returns home after each,
 * so a row that fails stops those after it.
 */
import { expect, test } from '../app';
import { knownPlace } from '../phoneOptions';

test.use({ home: 'usual', as: 'member', ...knownPlace });

/** The icons of each channel's prices, indicators, companies and goods, and something that their screens show. */
const ICONS: [channel: string, icon: string, route: string, content: string][] = [
  ['废有色', '各地行情', 'FysCityPage', 'market-row'],
  ['废有色', '采购价格', 'FysPurchasePricePage', 'purchase-price'],
  ['废有色', '龙虎榜', 'LonghuPage', 'mover'],
  ['废有色', '主流采购', 'FyszySpotPage', 'resource-price'],
  ['生铁', '铸铁汇总', 'IronProductPricePage', 'table-row'],
  ['生铁', '炼钢铁报价', 'IronProductPricePage', 'table-row'],
  ['铁矿石', '期货掉期', 'IronFuturesPage', 'indicator'],
  ['煤焦', '煤焦数据', 'MeiJiaoDataPage', 'indicator'],
  ['铁矿石', '港口价格', 'IronPrice', 'ore-offer'],
  ['铁合金', '企业名录', 'FerroalloyCompaniesListPage', 'section-company'],
  ['小金属', '企业名录', 'MetalsCompaniesListPage', 'section-company'],
  ['废不锈钢', '设备厂家', 'BxgEquipmentMakerPage', 'equipment-maker'],
  ['钢坯', '铁厂名录', 'IronFactoryPricePage', 'mill'],
];

test('the icons of the channels lead to prices and indicators', async ({ app, page }) => {
  await app.open();
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  for (const [channel, icon, route, content] of ICONS) {
    await page.getByRole('tab', { name: channel, exact: true }).click();
    // Labels such as 企业名录 occur in more than one channel, so only visible ones count.
    await page.getByText(icon, { exact: true }).filter({ visible: true }).last().click();
    // Two rows share IronProductPricePage; the pName, equal to the icon's label, tells them apart.
    const screen = await app.screen(route, { pName: icon });
    await expect(screen.getByTestId(content).filter({ visible: true }).first()).toBeVisible();
    await app.back();
    // The next round needs the channel tabs, so the home screen must be back first.
    await app.screen('HomePage');
  }
});
