/*
 * Exercises the lists of companies, equipment makers, mills and ore offers, for visitors, trial
 * users and members. The tests pick filters or type words and compare the bodies of the requests
 * that follow, or make an answer fail and see whether the list can be recovered. Prepared answers
 * are set before the screen is shown, and collected requests are often emptied as they are read,
 * so each check covers one step.
 */
import { expect, test } from '../app';
import { requestsOf } from '../requests';

/**
 * The whole body of a request while no filter is set. The comparisons are exact, so an unused
 * filter must be left out and not sent as an empty value.
 */
const PAGE = { page: 1, pageSize: 20 };

test('companies are found by what they trade, by province and by name', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'index/corpByVeraroda.do');
  // Only the choices for the filters fail. The list itself must still load once the dialog is
  // closed, with its single plain request.
  await app.nextAnswer('index/queryAttribute.do', { code: 500, message: '系统繁忙' });
  await app.show('FerroalloyCompaniesListPage', { pName: '企业名录', id: 7, pid: 52 });
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('银川长青铁合金有限公司')).toBeVisible();
  expect(asked.splice(0)).toEqual([PAGE]);

  // The choices failed to come; a tap on a filter asks for them again.
  const filter = (name: string) => page.getByRole('button', { name, exact: true });
  const again = page.waitForResponse('**/index/queryAttribute.do');
  await filter('品种').click();
  await again;
  await expect(page.getByTestId('loading-view')).toHaveCount(0);
  await filter('品种').click();
  await filter('类型').click();
  // Going from one filter straight to the next has to swap the panels and not stack them.
  await expect(page.getByTestId('filter-panel')).toHaveCount(1);
  await filter('贸易').click();
  await expect.poll(() => asked.splice(0)).toEqual([{ ...PAGE, categoryID: 2 }]);
  await filter('省份').click();
  await filter('湖北').click();
  await expect.poll(() => asked.splice(0)).toEqual([{ ...PAGE, categoryID: 2, provice: '湖北' }]);
  // A filter button shows its choice as its label, so this opens the province menu again. Picking
  // 全部 restores the label 省份 and takes the province out of the request, while the category stays.
  await filter('湖北').click();
  await filter('全部').click();
  await expect.poll(() => asked.splice(0)).toEqual([{ ...PAGE, categoryID: 2 }]);
  await expect(filter('省份')).toBeVisible();

  await page.getByPlaceholder('请输入想搜索的内容').fill('上海');
  await page.keyboard.press('Enter');
  await expect.poll(() => asked.splice(0)).toEqual([{ ...PAGE, categoryID: 2, keyword: '上海' }]);
  await page.getByText(/^上海.*合金贸易有限公司$/).click();
  await app.screen('QuanShopPage', { type: '贸易' });
});

test('lists that fail to come can be asked for again', async ({ app, page }) => {
  await app.open();
  for (const [screen, action, row] of [
    ['BxgEquipmentMakerPage', 'index/shebeiByFBxg.do', 'equipment-maker'],
    ['MetalsCompaniesListPage', 'index/corpByXjs.do', 'section-company'],
    ['SteelScrapAlloyListPage', 'index/queryAlloyData.do', 'alloy-price'],
  ]) {
    // The lost answer is used up by the first request, so the tap on 点击重新加载 gets a real one.
    await app.nextAnswer(action, { drop: true });
    await app.show(screen);
    await page.getByText('点击重新加载').click();
    await expect(page.getByTestId(row).first()).toBeVisible();
    await app.back();
    await expect(page.getByTestId(row)).toHaveCount(0);
  }
});

test('makers of equipment load once, from the search bar', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'index/shebeiByFBxg.do');
  await app.show('BxgEquipmentMakerPage', { pName: '设备厂家' });
  await page.getByText(/^江阴.*机械制造有限公司$/).click();
  await app.screen('QuanShopPage', { type: 'sell' });
  // The list may fetch its second page ahead.
  expect(asked.filter((body) => body.page === 1)).toEqual([PAGE]);
});

test.describe('on trial', () => {
  test.use({ as: 'trial' });

  test('a mill that the user may not see offers the membership', async ({ app, page }) => {
    await app.open();
    await app.show('IronFactoryPricePage', { pName: '铁厂名录', id: 5, pid: 22 });
    await page.getByTestId('mill').nth(1).click();
    await page.getByText('立即购买').click();
    // The shop is told the channel of the screen: 22 is the pid that was passed on opening it.
    await app.screen('PurchasePage', { guessVid: { id: 22 } });

    await app.logIn('member');
    await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
    // Coming back makes the screen ask for the mills again. The tap has to wait for that answer,
    // since the old rows would still lead to the membership.
    const opened = page.waitForResponse('**/index/queryFactory.do');
    await app.back();
    await opened;
    await page.getByTestId('mill').nth(1).click();
    await app.screen('SteelFactoryDetailPage');
  });
});

test.describe('a member', () => {
  test.use({ as: 'member' });

  test('opens a mill that was searched for', async ({ app, page }) => {
    await app.open();
    const asked = requestsOf(page, 'index/queryFactory.do');
    await app.show('IronFactoryPricePage', { pName: '铁厂名录', id: 5, pid: 22 });
    await expect(page.getByTestId('mill').first()).toBeVisible();
    await page.getByPlaceholder('请输入企业名称').fill('蒙山');
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('mill')).toHaveCount(1);
    // The array is not emptied here, so it shows the full history: one request on opening and one
    // for the search.
    expect(asked).toEqual([{ id: 5, keyword: '' }, { id: 5, keyword: '蒙山' }]);
    await page.getByTestId('mill').click();
    await app.screen('SteelFactoryDetailPage', { type: '铁厂名录' });
  });

  test('finds ore while typing and calls who offers it', async ({ app, page }) => {
    await app.open();
    const asked = requestsOf(page, 'index/resourceOffer.do');
    await app.show('IronPrice', { pName: '港口价格' });
    const offers = page.getByTestId('ore-offer');
    await expect(offers.first()).toBeVisible();
    await page.getByPlaceholder('请输入品名或公司名称').pressSequentially('巴混');
    // Each typed character sends its own request, after the one with an empty name on opening.
    await expect.poll(() => asked.map(({ companyName }) => companyName)).toEqual(['', '巴', '巴混']);
    // The label is absent from the first request but an empty string once a search has begun.
    expect([asked[0].label, asked[2].label]).toEqual([undefined, '']);
    await expect(offers.filter({ hasNotText: '巴混' })).toHaveCount(0);
    await page.getByLabel('清除').click();
    await page.getByTestId('search-bar-filter').click();
    await page.getByRole('button', { name: '超特粉' }).click();
    await expect.poll(() => asked.at(-1)).toMatchObject({ label: '超特粉', companyName: '', type: '铁矿石' });

    // The contacts are prepared for the next request only, so each call sets them anew before it
    // taps the first offer.
    const call = async (contacts: object[]) => {
      await app.nextAnswer('index/getSms.do', { body: { ok: true, returnValue: contacts } });
      await offers.first().getByLabel('拨打电话').click();
    };
    await call([{ name: '王建国', corpSms: '13700000001' }]);
    await expect.poll(() => app.callsOf('openURL')).toEqual([['tel:13700000001']]);
    // A single contact was dialled at once; with two, the user has to choose first. The log keeps
    // the earlier call, hence at(-1).
    await call([{ name: '李海燕', corpSms: '13700000002' }, { name: '张志强', corpSms: '13700000003' }]);
    await page.getByText('张志强').click();
    await expect.poll(async () => (await app.callsOf('openURL')).at(-1)).toEqual(['tel:13700000003']);
  });
});
