/*
 * Covers the directory of mills, the page of a single mill and the board of best prices. Members
 * follow mills, read their adjustments and compare materials; visitors are led to the login or the
 * purchase screen, and what was closed must open after logging in. Several tests go back to
 * screens opened earlier and expect them to have caught up with changes made since. Prepared
 * answers and waits for requests are set before the click or the step back that triggers them.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';

const NEWS = 'news/queryNewsBySteelMill.do';
const DIRECTORY = { id: 6, pid: 21, pName: '钢厂价格' };

/**
 * Counts visible mills alone, so that entries of a hidden screen do not disturb the exact counts
 * below.
 */
const mills = (page: Page) => page.getByTestId('mill').filter({ visible: true });

test.describe('as a member', () => {
  test.use({ as: 'member' });

  test('a yard owner finds a mill, compares its prices by thickness, follows it and reads its adjustments', async ({ app, page }) => {
    await app.open();
    await app.show('SteelFactoryPricePage', DIRECTORY);
    await page.getByRole('radio', { name: '河北' }).click();
    await expect(mills(page).first()).toContainText('河北');
    // The letters are the pinyin initials of 陡河钢, so the search must match more than the written
    // name. The list given to toHaveText also demands that exactly one mill is left.
    await page.getByPlaceholder('请输入钢厂名称').fill('dhg');
    await page.keyboard.press('Enter');
    await expect(mills(page)).toHaveText([/唐山陡河钢铁/]);
    await mills(page).getByText('关注').click();
    await expect(mills(page).getByText('已关注')).toBeVisible();

    // One entry carries a time of day and the other a date. Only one of the two is counted on the
    // tab, which therefore reads 历史调价1.
    const news = [{ id: 300203, text: '今日上调', time: '09:16' }, { id: 300205, text: '昨日下调', time: '05-06' }];
    const answerNews = () => app.nextAnswer(NEWS, { body: { ok: true, code: 0, message: '', returnValue: news } });
    await answerNews();
    await mills(page).getByText('唐山陡河钢铁').click();
    await expect(page.getByText('免责声明')).toBeVisible();
    const heavy = page.getByTestId('mill-price').filter({ hasText: '重废' }).first();
    await heavy.getByText('工字钢').click();
    const detail = page.getByTestId('size-detail');
    // The details are those of the variety tapped, 工字钢, within the first 重废 row.
    await expect(detail).toContainText('厚度（mm）:≥8');
    await expect(detail).toContainText('尺寸（mm）:≤1000×600');
    await detail.getByText('确定').click();
    await expect(detail).toBeHidden();

    const history = page.getByRole('tab', { name: '历史调价' });
    await expect(history).toHaveText('历史调价1');
    await history.click();
    await page.getByText('今日上调').click();
    await (await app.screen('NewsContentPage2')).getByRole('button', { name: '分享文章' }).waitFor();
    // The same news is prepared again, since the mill's page is expected to ask anew on return.
    // With the entry now read, the number must be gone although the answer is unchanged;
    // toHaveText with a string compares the whole text, so a remaining 1 would fail.
    await answerNews();
    await app.back();
    await expect(history).toHaveText('历史调价');

    await page.getByTestId('mill-contact').first().click();
    // Polls because the call may be recorded a moment after the click; the nested list requires
    // that it is the only one.
    await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/tel:1370000\d{4}/)]]);
  });

  test('unfollowed on its page, a mill is gone from the followed ones', async ({ app, page }) => {
    await app.open();
    await app.post('index/saveOrdeleteFactory.do', { id: 1001 });
    await app.show('SteelFactoryPricePage', { id: 6, pid: 21 });
    await page.getByRole('radio', { name: '我的关注' }).click();
    await expect(mills(page)).toHaveCount(1);
    await mills(page).getByText('张家港香山钢铁').click();
    const mill = await app.screen('SteelFactoryDetailPageNews');
    await mill.getByText('免责声明').waitFor();
    await mill.getByText('已关注').click();
    await page.getByText('是的', { exact: true }).click();
    await expect(mill.getByText('已关注')).toHaveCount(0);
    await app.back();
    // With its only mill unfollowed, the tab of followed mills offers this button, which must
    // switch the choice to 全国 and show mills again.
    await page.getByRole('button', { name: '添加关注' }).click();
    await expect(mills(page).first()).toBeVisible();
    await expect(page.getByRole('radio', { name: '全国' })).toBeChecked();
  });

  test('of two prices with one name, each opens its own', async ({ app, page }) => {
    await app.open();
    // Both rows share mill and name and differ only in price, so a lookup by name would open the
    // first. Tapping 2150 has to pass on 2150, not 2310.
    const data = ['2310', '2150'].map((priceStr) => ({ factoryID: 1001, name: '重废', priceStr, uad: '平' }));
    await app.nextAnswer('index/queryFactoryLastData.do', { body: { ok: true, code: 0, message: '', returnValue: { data } } });
    const mill = await app.show('SteelFactoryDetailPageNews', { id: 1001 });
    await mill.getByText('2150').click();
    await app.screen('SpotHistoryTrendPage', { data: { name: '重废', price: '2150' } });
  });

  test('the board of the best prices leads to the mills of a material, nearest first', async ({ app, page }) => {
    await app.open();
    await app.show('LonghuPricePage', { pid: 21, pName: '龙虎榜' });
    await page.getByTestId('ranked-material').filter({ hasText: '破碎料' }).click();
    const offers = page.getByTestId('mill-offer');
    await expect(offers.first()).toContainText('≥1mm，1.0t/m³');
    const asked = page.waitForRequest(/getProductLastData/);
    await page.getByText('按距离排序').click();
    // A change of order keeps the material but starts again at page 1, as pages of the former
    // order would not fit the new one.
    expect((await asked).postDataJSON()).toMatchObject({ sortType: 'distance', keyword: '破碎料', province: '', page: 1 });
    await page.getByPlaceholder('请输入想要搜索的料型名称').fill('重废');
    const typed = page.waitForRequest(/getProductLastData/);
    // The new text was only filled in, not submitted; the change of order has to pick it up.
    await page.getByText('按价格排序').click();
    expect((await typed).postDataJSON()).toMatchObject({ sortType: 'price', keyword: '重废', page: 1 });
    await page.getByPlaceholder('请输入想要搜索的料型名称').fill('破碎料');
    await page.getByText('按距离排序').click();
    await offers.first().click();
    // The mill's page marks the material the user came from by its background colour.
    await expect(page.getByTestId('mill-price').filter({ hasText: '破碎料' }).first()).toHaveCSS('background-color', 'rgb(192, 213, 240)');
  });
});

test('who logs in on the way finds open what was closed to visitors, and the followed mills marked', async ({ app, page }) => {
  await app.open();
  // This screen and the mill after it are opened before the login and stay beneath the board. The
  // test later steps back through them in reverse order, so the sequence of the app.show calls
  // matters.
  const summary = await app.show('SteelAdjustPriceSummary', { pid: 21 });
  await summary.getByTestId('area-summary').first().waitFor();
  const mill = await app.show('SteelFactoryDetailPageNews', { id: 1002 });
  await mill.getByTestId('mill-price').first().waitFor();
  await app.show('LonghuPricePage', { pid: 21, pName: '龙虎榜' });
  const card = page.getByTestId('ranked-material').first();
  await card.click();
  await app.screen('UserLoginPage');
  await app.logIn('member');
  // Followed while the mill's page lies beneath others, so its mark can only be right if the page
  // brings itself up to date on return.
  await app.post('index/saveOrdeleteFactory.do', { id: 1002 });

  // Waiting for the board's new answer keeps the next click from hitting a card that still has the
  // visitor's state and would lead to the login again.
  const openNow = page.waitForResponse((reply) => reply.url().endsWith('index/duvAvavLongHuList.do'));
  await app.back();
  await openNow;
  await card.click();
  await app.screen('RelationPricePage');

  await app.back();
  await app.back();
  await expect(mill.getByText('已关注').filter({ visible: true })).toBeVisible();
  // The asterisks stand in place of the price while it is withheld; after the login they must be
  // gone.
  await expect(mill.getByTestId('mill-price').first()).not.toContainText('****');

  const allowed = page.waitForResponse((reply) => reply.url().endsWith('index/priceSummaryByDuvavav2.do'));
  await app.back();
  await allowed;
  await summary.getByTestId('area-summary').first().click();
  await app.screen('SteelPriceSummaryDetailPage');
});

test('another province never shows the mills of the one before, and a failed one can be tried again', async ({ app, page }) => {
  await app.open();
  await app.show('SteelFactoryPricePage', DIRECTORY);
  await expect(mills(page).first()).toContainText('江苏');
  // Dropped before 山西 is chosen: the mills of 江苏 have to leave the list even though nothing
  // replaces them, and only the retry brings those of 山西.
  await app.nextAnswer('index/queryPriceFactory.do', { drop: true });
  await page.getByRole('radio', { name: '山西' }).click();
  const retry = page.getByText('点击重新加载');
  await expect(retry).toBeVisible();
  await expect(mills(page)).toHaveCount(0);
  await retry.click();
  await expect(mills(page).first()).toContainText('山西');
});

test('only members call those who take deliveries; the plain page tells its hot lines to all', async ({ app, page }) => {
  await app.open();
  await app.show('SteelFactoryDetailPageNews', { id: 1002, name: '凤凰岭' });
  await page.getByTestId('mill-contact').first().click();
  await page.getByText('是的', { exact: true }).click();
  // No pid was given to the mill's page, yet the purchase screen must receive 21.
  await app.screen('PurchasePage', { guessVid: { id: 21 } });

  const ironMill = await app.show('SteelFactoryDetailPage', { id: 1503, type: '铁厂报价' });
  await expect(ironMill.getByText('规格', { exact: true })).toBeVisible();
  await expect(ironMill.getByText('关注', { exact: true })).toHaveCount(0);
  await ironMill.getByRole('button', { name: '拨打电话' }).first().click();
  // Exactly one call is expected in the whole test, so the refused attempt on the first mill must
  // not have opened a number.
  await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringContaining('tel:')]]);
});
