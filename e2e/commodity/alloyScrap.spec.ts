/*
 * Covers the trade in alloy scrap: finding goods, calling a seller, estimating a price and listing
 * prices by region. Many checks read the bodies of requests that a listener collects in an array,
 * which has to be set up before the screen is shown. Calls and shares are read from a log of what
 * the app asked of the phone. The steps of a test share the filters chosen so far, so later
 * expectations include earlier choices.
 */
import { expect, test } from '../app';
import { requestsOf } from '../requests';

const GOODS = 'goodsSource/alloyPrice.do';
const RIGHT = 'business/saveSalesNoteCorpSMSHits.do';
const OFFER = { id: 670001 };

test.describe('a member', () => {
  test.use({ as: 'member' });

  test('finds goods by region, kind and word, on either side of the market', async ({ app, page }) => {
    await app.open();
    const asked = requestsOf(page, GOODS);
    // The request as it stands before anything is chosen. Later expectations spread it and replace
    // only what a step has changed.
    const first = { type: 'sell', search: '', province: '全国', city: '', productID: 0, page: 1, pageSize: 20 };
    await app.show('SteelScrapAlloyGoodsPage');
    const goods = page.getByTestId('alloy-goods').filter({ visible: true });
    await expect(goods.first()).toBeVisible();
    // splice(0) empties the array while reading it, so that the next check sees only what was
    // asked since.
    expect(asked.splice(0)).toEqual([first]);

    await page.getByRole('tab', { name: '模具钢' }).click();
    await expect.poll(() => asked.splice(0)).toEqual([{ ...first, productID: 2 }]);
    await page.getByTestId('search-bar-filter').click();
    await page.getByRole('button', { name: '江苏', exact: true }).click();
    await page.getByRole('button', { name: '全部', exact: true }).click();
    await expect.poll(() => asked.splice(0)).toEqual([{ ...first, productID: 2, province: '江苏' }]);

    await page.getByRole('tab', { name: '求购' }).click();
    // The other side of the market keeps the province but starts with its own kinds, so productID
    // is back at 0.
    await expect.poll(() => asked.splice(0)).toEqual([{ ...first, type: 'buy', province: '江苏' }]);
    await expect(goods.first()).toContainText(/收购|求购/);
    await page.getByPlaceholder('请输入关键词搜索').fill('H13');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('tab', { name: '供应' })).toHaveAttribute('aria-selected', 'true');
    // A search asks for both sides. The array is left unemptied so that two requests arriving
    // apart can add up, and it is sorted because their order is not fixed.
    await expect.poll(() => asked.map(({ type, search }) => `${type} ${search}`).sort()).toEqual(['buy H13', 'sell H13']);
    await goods.first().click();
    await app.screen('SteelAlloyGoodsDetailPage');
  });

  test('calls a seller, even when the right to do so comes late or has to be asked for again', async ({ app, page }) => {
    await app.open();
    const letGo = await app.holdBack(RIGHT);
    await app.show('SteelAlloyGoodsDetailPage', OFFER);
    await page.getByText('拨打联系电话').click();
    await expect(page.getByTestId('loading-view')).toBeVisible();
    letGo();
    await expect(page.getByText('是否拨打电话 (若对方要求支付定金，请谨慎支付!)')).toBeVisible();
    await page.getByText('拨打', { exact: true }).click();
    // String() flattens the logged calls into one text. A second call would be joined on with a
    // comma and break the pattern, so this also proves that there was just one.
    await expect.poll(async () => String(await app.callsOf('openURL'))).toMatch(/^tel:137\d{8}$/);
    await app.back();

    // The answer about the right to call gets lost this time; the question must still appear after
    // a single tap.
    await app.nextAnswer(RIGHT, { drop: true });
    await app.show('SteelAlloyGoodsDetailPage', OFFER);
    await page.getByText('拨打联系电话').click();
    await page.getByText('拨打', { exact: true }).click();
    // The log still holds the first call, so two entries mean one new call.
    await expect.poll(() => app.callsOf('openURL')).toHaveLength(2);

    await page.getByLabel('照片1').click();
    await app.screen('ImageGalleryPage', { index: 0 });
  });
});

test('a visitor is offered the membership in place of a call, and can share', async ({ app, page }) => {
  await app.open();
  await app.show('SteelAlloyGoodsDetailPage', OFFER);
  await page.getByText('分享', { exact: true }).click();
  // The link is the third argument of the first share. Until that call is logged the value reads
  // 'undefined', which does not match, and the poll goes on.
  await expect.poll(async () => String((await app.callsOf('shareWithTitle'))[0]?.[2])).toMatch(/\/data\/hjfg\/share\.do\?id=670001$/);
  await page.getByText('拨打联系电话').click();
  await page.getByText('立即购买').click();
  await app.screen('PurchasePage');

  // Whoever comes back as a member can call at once.
  await app.logIn('member');
  // The login alone happens outside the screen; this event is what tells the app about it, so it
  // has to come before the return.
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  await app.back();
  await page.getByText('拨打联系电话').click();
  await page.getByText('拨打', { exact: true }).click();
  await expect.poll(async () => String(await app.callsOf('openURL'))).toMatch(/^tel:137\d{8}$/);
});

test('the estimate says what is missing, and counts with decimals', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'index/alloyPriceClac.do');
  await app.show('PriceCalculatePage');
  const [nickel, chrome, copper] = ['镍(Ni)', '铬(Cr)', '铜(Cu)'].map((name) => page.getByLabel(name));
  await expect(nickel).toBeEditable();
  const confirm = () => page.getByRole('button', { name: '确定' }).click();
  await page.getByText('测算价格', { exact: true }).click();
  await expect(page.getByText('请填写含量')).toBeVisible();
  await confirm();

  // 60 and 50 make 110, so the entry made last is refused and emptied.
  await nickel.fill('60');
  await chrome.fill('50');
  await expect(page.getByText('总数不能大于100%！')).toBeVisible();
  await confirm();
  await expect(chrome).toHaveValue('');
  // These make exactly 100, but added as floating-point numbers in this order they give
  // 100.00000000000001. A plain comparison with 100 would refuse them.
  await nickel.fill('24.6');
  await chrome.fill('39.7');
  await copper.fill('35.7');
  await page.getByText('测算价格', { exact: true }).click();
  await expect(page.getByTestId('estimate')).toContainText(/块料：\d+刨花：\d+/);
  // The alloys travel as a JSON text with one entry for each field, in the order of the form.
  // Fields left blank are sent as empty strings, and copper is the seventh of eight.
  expect(JSON.parse(String(asked[0].alloyList)).map(({ content }: { content: string }) => content)).toEqual(
    ['24.6', '39.7', '', '', '', '', '35.7', ''],
  );
  // The fields stay locked while an estimate is shown, until 重新测算 clears them.
  await expect(nickel).not.toBeEditable();
  await page.getByText('重新测算').click();
  await expect(nickel).toHaveValue('');
  await expect(nickel).toBeEditable();
});

test('prices of alloy scrap come by region and grade', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'index/queryAlloyData.do');
  await app.show('SteelScrapAlloyListPage', { pName: '合金废钢', subscription: '无锡' });
  const prices = page.getByTestId('alloy-price');
  await expect(prices.first()).toBeVisible();
  const wanted = { title: '', province: '江苏', city: '无锡', page: 1, pageSize: 20 };
  // Only the city was handed to the screen; the province 江苏 is worked out from it.
  expect(asked.splice(0)).toEqual([wanted]);
  await page.getByText('42CrMo', { exact: true }).click();
  await expect.poll(() => asked.splice(0)).toEqual([{ ...wanted, title: '42CrMo' }]);
  await expect(prices.first()).toContainText('42CrMo料头');
  await page.getByTestId('search-bar-filter').click();
  await page.getByRole('button', { name: '全国', exact: true }).click();
  await page.getByRole('button', { name: '全部', exact: true }).click();
  // Choosing a region drops the grade, so title is empty again. The city is sent here as the word
  // 全部, whereas the goods search above sends an empty string.
  await expect.poll(() => asked.splice(0)).toEqual([{ ...wanted, province: '全国', city: '全部' }]);
  await prices.first().click();
  await app.screen('SpotHistoryTrendPage', { data: { item: '铬钼钢边角' } });
});
