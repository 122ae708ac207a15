/*
 * Covers what can be reached from a regional market: its prices, news and companies, the booking
 * of a company, and the building-project quotes with their area menu and map. Screens are mostly
 * opened directly with route data, then left and returned to, to see that the earlier one kept its
 * state. Failures are queued with nextAnswer before the step that meets them, and recorded
 * requests prove what the server was asked.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { confirm } from '../controls';
import { passLogin } from '../phone';
import { requestsOf } from '../requests';

const PRICES = 'quote/queryProductData.do';
const SCRAP = { id: 171610, title: '江苏废钢价格', pid: 21, isDuvavav: true, isFeizhi: false };
const SHANGHAI_SCRAP = { ...SCRAP, id: 171609, title: '上海废钢价格' };
const RARE_EARTHS = { id: 220205, title: '内蒙古稀土价格', pid: 9 };

/**
 * A screen beneath the top one can stay in the page, so only visible rows count.
 */
const rows = (page: Page) => page.getByTestId('market-row').filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('a scrap-steel market leads to its prices, its news and its companies', async ({ app, page }) => {
  await app.open();
  await app.logIn('member');
  const asked = requestsOf(page, PRICES);
  await app.show('SpotDetailPage', { data: { ...SCRAP, varietyId: 1716 } });
  await expect(rows(page).first()).toContainText('张家港 重废≥6mm');
  await expect(page.getByTestId('market-ad')).toBeVisible();
  // The pattern takes a number after 钢厂调价; once that tab has been opened, the exact text below
  // shows that the number is gone.
  await expect(page.getByRole('tab')).toHaveText([/行情报价/, /钢厂调价\d+/, /基地调价/]);
  // One request only: the market's id goes out as mvid and varietyId as variety.
  expect(asked).toEqual([{ mvid: 171610, variety: 1716 }]);

  await page.getByRole('button', { name: '品名' }).click();
  await page.getByRole('button', { name: '剪切料', exact: true }).click();
  await expect(rows(page)).toHaveCount(5);
  await rows(page).first().click();
  const history = await app.screen('SpotHistoryTrendPage');
  await history.getByTestId('price-group').first().waitFor();
  const star = history.getByTestId('quote-star');
  await star.click();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
  await app.back();
  // The star was set on the history screen; the list beneath must show it without losing the
  // filter.
  await expect(rows(page).first().getByLabel('取消订阅')).toBeVisible();
  await expect(rows(page), 'the filter stays').toHaveCount(5);

  await tab(page, '钢厂调价').click();
  await expect(tab(page, '钢厂调价')).toHaveText('钢厂调价');
  await page.getByTestId('market-news').filter({ visible: true }).first().click();
  await app.screen('NewsContentPage2');
  await app.back();

  await page.getByTestId('market-companies').click();
  await app.screen('OpenShowCompany');
});

test('other markets have their companies on a tab and lead to their channel', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await app.show('SpotDetailPage', { data: { ...SCRAP, pid: 52, isDuvavav: false } });
  await tab(page, '厂商优选').click();
  await page.getByTestId('preferred-company').nth(5).getByText('电话联系').click();
  await confirm(page, '暂无电话');
  await app.back();

  await app.show('OldSpotDetailPage', { data: SHANGHAI_SCRAP });
  await expect(page.getByText('您暂无权限查看此内容')).toBeVisible();
  await tab(page, '基地调价').click();
  await expect(page.getByTestId('market-news').filter({ visible: true }).first()).toBeVisible();
  await app.back();

  await app.show('SpotDetailPage', { data: RARE_EARTHS });
  await page.getByText('小金属&稀土', { exact: true }).click();
  await app.screen('HomePage');
});

test('prices that fail to come can be asked for again, and stay when newer ones fail', async ({ app, page }) => {
  await app.open();
  // With no prices loaded yet, the failure leaves a text to tap for another try. Further down it
  // comes when prices are already there: then it is just a message, and 2210 must remain.
  await app.nextAnswer(PRICES, { drop: true });
  await app.show('SpotDetailPage', { data: SCRAP });
  await page.getByText('点击重新加载').click();
  await expect(rows(page).first()).toContainText('2210');
  await app.nextAnswer(PRICES, { code: 0, message: '系统繁忙' });
  await app.emit('SPOT_DETAIL_REFRESH_DATA');
  await page.getByText('确定', { exact: true }).click();
  await expect(rows(page).first()).toContainText('2210');
});

test('a company is booked', async ({ app, page }) => {
  await app.open();
  await app.show('OpenShowCompany', { id: 171610 });
  const cards = page.getByTestId('company-card');
  await cards.nth(0).click({ position: { x: 30, y: 30 } });
  await cards.nth(1).getByText('预约合作').click();
  const dialog = page.getByTestId('booking-dialog');
  const book = dialog.getByText('立即预约合作');
  const phone = dialog.getByPlaceholder('请输入手机号码');
  const name = dialog.getByPlaceholder('请输入公司名称');
  // Each round stops at a different check. 23800000001 has eleven digits but starts with 2; +86
  // 138 0000 0001 passes as a phone number, so the complaint moves on to the empty name.
  for (const [typed, fault] of [['', '手机号码不能为空'], ['23800000001', '请输入正确的手机号码'], ['+86 138 0000 0001', '请输入开户名称']]) {
    await phone.fill(typed);
    await book.click();
    await page.getByText(fault, { exact: true }).waitFor();
    await page.getByText('确定', { exact: true }).click();
  }
  await name.fill('江阴恒通');
  // A refused booking must leave the dialog open with its input, so that the same tap can be
  // repeated.
  await app.nextAnswer('futures/futuresAccount.do', { code: 0, message: '名额已满' });
  await book.click();
  await page.getByText('确定', { exact: true }).click();
  await expect(name).toHaveValue('江阴恒通');
  await book.click();
  await page.getByText('预约成功').waitFor();
  await expect(dialog).toHaveCount(0);
  await expect(page.locator('[aria-selected=true]').filter({ has: page.getByText('预约合作') })).toHaveCount(1);

  await cards.nth(1).getByText('预约合作').click();
  // The number is kept for the next booking without +86 and spaces, while the name starts empty
  // again.
  await expect(phone).toHaveValue('13800000001');
  await expect(name).toHaveValue('');
  await dialog.getByText('详情了解').click();
  await app.screen('QuanPage');
});

test('the quotes of building projects are found by area, in a menu and on a map', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  const market = (title: string) => page.getByTestId('quote-market').filter({ hasText: title });
  await app.show('EngineeringQuotePage');
  await expect(page.getByTestId('list-ad')).toHaveCount(2);
  await expect(market('江苏')).toContainText('****');
  await market('江苏').click();
  await page.getByText('您的试用期已过').waitFor();
  // An expired trial gets the notice alone here, with no offer to buy.
  await expect(page.getByText('立即购买')).toHaveCount(0);
  await page.getByText('确定', { exact: true }).click();

  await app.nextAnswer('quote/queryArea.do', { drop: true });
  await page.getByText('地区', { exact: true }).click();
  await page.getByText('地区数据加载失败！请重试').waitFor();
  // A second tap on the same label asks for the areas again after the failure.
  await page.getByText('地区', { exact: true }).click();
  const menu = page.getByTestId('area-menu');
  await menu.waitFor();
  // Escape must close just the menu; the screen check proves that it did not also go back.
  await page.keyboard.press('Escape');
  await expect(menu).toHaveCount(0);
  await app.screen('EngineeringQuotePage');

  // A late answer for one area never shows under another.
  await app.nextAnswer('quote/queryQuote.do', { delay: 2500 });
  // The label shows the current choice, so the second round has to look for 江苏. The answer for 江苏,
  // held back by 2500, is overtaken by the one for 上海.
  for (const [label, area] of [['地区', '江苏'], ['江苏', '上海']]) {
    await page.getByText(label, { exact: true }).click();
    await menu.getByText(area, { exact: true }).click();
  }
  await expect(market('上海')).toBeVisible();
  // 上海 is already on show, so the response still to come is the late one; looking for 江苏 before it
  // arrived would prove nothing.
  await page.waitForResponse((response) => response.url().endsWith('quote/queryQuote.do'));
  await expect(market('江苏')).toHaveCount(0);
  const again = page.waitForRequest('**/quote/queryQuote.do');
  await page.getByText('上海', { exact: true }).click();
  await menu.getByText('上海', { exact: true }).click();
  await again;

  await page.getByTestId('price-map').click();
  await page.frameLocator('iframe').getByText('浙江').click();
  await expect(market('浙江')).toBeVisible();
  await page.getByText('浙江', { exact: true }).click();
  await menu.getByText('全部地区').click();
  await market('上海').click();
  await app.screen('OldSpotDetailPage');
});

test.describe('a visitor', () => {
  test.use({ as: 'visitor' });

  test('logs in for a closed price, sees it, and comes back to its channel', async ({ app, page }) => {
    await app.open();
    const markets = await app.showTab('SpotPage');
    await markets.getByRole('tab', { name: '铁合金' }).click();
    await markets.getByText('内蒙古硅锰价格').click();
    await passLogin(app);
    await expect((await app.screen('SpotDetailPage')).getByText(/^呼和浩特/)).toBeVisible();
    await page.keyboard.press('Escape');
    await app.screen('SpotPage');
    // Being in the viewport asks for more than being in the page: the channel that the visitor
    // left must be the one on screen.
    await expect(markets.getByText('内蒙古硅锰价格')).toBeInViewport();
  });
});
