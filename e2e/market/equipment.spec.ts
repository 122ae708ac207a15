/*
 * Drives the equipment market through a browser as a logged-in member: comparing machines,
 * searching makers, quoting a price, calling a maker and recovering from failed loads. Each test
 * opens the app, brings up one screen by name and follows the taps from there. The lists returned
 * by `requestsOf` keep growing while the test runs, so they are made before the taps they record.
 * Likewise `app.nextAnswer` is called before the tap whose request it spoils. The last group
 * repeats the way in as a visitor, whom the login screen interrupts.
 */
import { expect, test } from '../app';
import { passLogin } from '../phone';
import { requestsOf } from '../requests';
import { drag } from '../touch';

test.use({ as: 'member' });

test('shears are found, collected and compared in a table that keeps its names in sight', async ({ app, page }) => {
  await app.open();
  const hall = await app.show('BrandPage');
  await hall.getByRole('radio', { name: '龙门剪切机' }).click();
  await hall.getByTestId('maker').filter({ hasText: '型号：' }).first().click();

  const maker = await app.screen('EpCompanyPage', { vName: '龙门剪切机' });
  await expect(maker.getByRole('tab', { name: '龙门剪切机' })).toHaveAttribute('aria-selected', 'true');
  const machines = maker.getByTestId('commodity');
  await expect(machines).toHaveCount(2);
  await machines.nth(0).getByText('加入PK').click();
  await maker.getByText('参数PK').click();
  // One machine is not enough for a comparison, so the tap on 参数PK ends in a message and the
  // maker's screen stays open.
  await page.getByText('请至少选择2个产品进行对比').waitFor();
  await page.getByText('确定', { exact: true }).click();
  await machines.nth(1).getByText('加入PK').click();
  await maker.getByRole('tab', { name: '全部商品' }).click();
  await expect(machines).toHaveCount(8);
  await machines.nth(2).getByText('加入PK').click();
  // Opens the fourth machine by its tonnage instead of collecting it here. The two shears, the
  // third machine and this one, collected on its own screen, make the four counted below.
  await machines.nth(3).getByText(/吨/).first().click();

  // What is collected on one screen shows on those beneath it.
  const detail = await app.screen('EquipmentDetailPages');
  await detail.getByText('加入PK').click();
  await expect(detail.getByText('取消PK')).toBeVisible();
  await app.back();
  await expect(maker.getByText('取消PK')).toHaveCount(4);
  await maker.getByText('参数PK').click();

  const editor = await app.screen('PKEditorPage');
  await expect(editor.getByTestId('compared-product')).toHaveCount(4);
  await editor.getByText('开始对比').click();

  const table = await app.screen('PKDetailPage');
  const heads = table.getByTestId('compared-head');
  await expect(heads).toHaveCount(4);
  const top = (id: string) => table.getByTestId(id).evaluate((view) => view.scrollTop);
  // `boundingBox` gives null for an element that is not visible, so this may be called only while
  // the first head is shown.
  const headPlace = async () => (await heads.first().boundingBox())!;
  // Taken before any scrolling, as the later checks compare against the resting place and width.
  const { y, width } = await headPlace();
  // Only the values are scrolled. The names must follow to the same 100 pixels, while the heads
  // keep their height on the screen.
  await table.getByTestId('parameter-values').evaluate((view) => view.scrollBy(0, 100));
  await expect.poll(() => top('parameter-names')).toBe(100);
  expect((await headPlace()).y).toBe(y);
  await drag(table.getByTestId('compared-columns'), -100);
  await expect(table.getByText('基本参数')).toBeInViewport();
  // The sideways drag has to carry the heads along with their columns, while the group title 基本参数
  // stays in view.
  await expect.poll(async () => (await headPlace()).x).toBeLessThan(width / 2);

  // A column that could not be taken away is still the one that its button takes away.
  const second = await heads.nth(1).innerText();
  const asked = requestsOf(page, 'equipment/pkDetail.do');
  // The first removal loses its answer, so all four columns must remain and the same button must
  // work again.
  await app.nextAnswer('equipment/pkDetail.do', { drop: true });
  await heads.nth(1).getByLabel('移除').click();
  await page.getByText('操作失败，请检查网络后重试').waitFor();
  await page.getByText('确定', { exact: true }).click();
  await expect(heads).toHaveCount(4);
  await heads.nth(1).getByLabel('移除').click();
  await expect(heads).toHaveCount(3);
  // Both attempts must ask for the same thing. A list already shortened by the failed attempt
  // would make the second request differ from the first.
  expect(asked[0]).toEqual(asked[1]);
  expect(await heads.allInnerTexts()).not.toContain(second);

  await app.back();
  await editor.getByText('删除').click();
  await expect(editor.getByTestId('compared-product')).toHaveCount(0);
  await app.back();
  await expect(maker.getByText('取消PK')).toHaveCount(0);
});

test('makers are searched for by name, and the words kept', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'equipment/querySellGroup.do');
  const hall = await app.show('BrandPage');
  const makers = hall.getByTestId('maker');
  await expect(makers.first()).toBeVisible();
  const field = hall.getByPlaceholder('请输入想要查找的设备厂商名称');
  // Two blanks count as no input: the search ends in a message.
  await field.fill('  ');
  await hall.getByText('搜索', { exact: true }).click();
  await page.getByText('您未输入任何内容').waitFor();
  await page.getByText('确定', { exact: true }).click();

  await hall.getByRole('radio', { name: '抓钢机' }).click();
  await field.fill('徐州');
  // Typing a word drops the chosen kind, so the search below goes out with both `vid` and `vName`
  // null and the name alone decides.
  await expect(hall.getByRole('radio', { checked: true })).toHaveCount(0);
  await field.press('Enter');
  await expect(makers).toHaveCount(1);
  expect(asked.at(-1)).toEqual({ vid: null, vName: null, corpName: '徐州' });
  await field.fill('');
  // Emptying the field brings the full list back without a tap on search. `count()` does not wait
  // by itself, hence the poll.
  await expect.poll(() => makers.count()).toBeGreaterThan(5);
  await hall.getByTestId('search-history').getByText('徐州').click();
  await expect(makers).toHaveCount(1);
  await hall.getByTestId('search-history').getByLabel('清空').click();
  await expect(hall.getByTestId('search-history')).toHaveCount(0);
});

test('a purchase request is found and answered with a price', async ({ app, page }) => {
  await app.open();
  const asked = requestsOf(page, 'index/querySellGroupIndex.do');
  const index = await app.show('EquipmentPage', { pName: '设备采购' });
  const groups = index.getByTestId('sell-group');
  await expect(groups.first()).toBeVisible();
  await index.getByRole('radio', { name: '630吨' }).click();
  await expect.poll(() => asked.at(-1)?.productValue).toBe('630吨');

  // Offers that can't be loaded leave the old ones, under their own name.
  await app.nextAnswer('index/querySellGroupIndex.do', { drop: true });
  await index.getByRole('tab', { name: '抓钢机' }).click();
  await page.getByText('操作失败，请检查网络后重试').waitFor();
  await page.getByText('确定', { exact: true }).click();
  // The tap on the other tab failed, so the filter of the old offers must still be the checked
  // one. The same tap is then repeated and succeeds.
  await expect(index.getByRole('radio', { name: '630吨' })).toBeChecked();
  await index.getByRole('tab', { name: '抓钢机' }).click();
  await expect(index.getByRole('radio', { name: '22吨' })).toBeChecked();
  expect(asked[0]).toEqual({ vid: null, productValue: null });
  // 22吨 is shown as checked although the request named no value: a newly opened tab asks with
  // null, and 630吨 is not carried over from the tab before.
  expect(asked.at(-1)?.productValue).toBeNull();

  await index.getByText(/^采购.*抓钢机/).first().click();
  const request = await app.screen('EquipmentQuotePricePage');
  await request.getByText('我要报价').click();
  const price = request.getByPlaceholder('请输入您的报价');
  await price.fill('12.5');
  // The point is dropped, not rounded at: 12.5 becomes 125, and the user is told so.
  await expect(page.getByText(/小数点已去掉/)).toBeVisible();
  await expect(price).toHaveValue('125');
  await app.nextAnswer('index/saveSalesNoteUnauditedLink.do', { drop: true });
  await request.getByText('报价', { exact: true }).click();
  await page.getByText('操作失败，请检查网络后重试').waitFor();
  await page.getByText('确定', { exact: true }).click();
  await request.getByText('我要报价').last().click();
  // The failed quote closed the input, yet the price typed before must be there when it is opened
  // again.
  await expect(price).toHaveValue('125');
  await request.getByText('报价', { exact: true }).click();
  await page.getByText('报价成功').waitFor();

  await app.back();
  // The request is opened anew, so the price has to come from what was saved and not from the form
  // that sent it.
  await index.getByText(/^采购.*抓钢机/).first().click();
  await expect((await app.screen('EquipmentQuotePricePage')).getByText('¥125', { exact: true })).toBeVisible();
});

test('the maker of an offer is called, or the sibling app opened', async ({ app, page }) => {
  await app.open();
  const offer = await app.show('EquipmentDetailPage', { id: 691002 });
  await offer.getByText('联系厂家').click();
  await page.getByText('确定拨打此电话吗?').waitFor();
  await page.getByText('确定', { exact: true }).click();
  await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/^tel:/)]]);
  // With false in place of the maker's details there is no number to dial, and the same button
  // offers the other app instead.
  await app.nextAnswer('business/querySellGroupDetail.do', { body: { ok: true, returnValue: false } });
  await offer.getByText('联系厂家').click();
  await page.getByText('是否需要打开佩可再生App?').waitFor();
});

test('a maker that failed to load comes with its machines', async ({ app, page }) => {
  await app.open();
  // Asks the server directly for a maker that exists, so the test needs no fixed id. It relies on
  // the list holding at least one.
  const { result: makers } = await app.post('equipment/querySellGroup.do');
  const [{ corpID, corpName }] = makers;
  await app.nextAnswer('equipment/brandDetail.do', { drop: true });
  // The maker and its machines come from two requests. Both are lost here, and a single tap on
  // reload must bring back both.
  await app.nextAnswer('equipment/querySellGroupDetail.do', { drop: true });
  const maker = await app.show('EpCompanyPage', { corpID });
  await maker.getByText(/重新加载/).click();
  await expect(maker.getByText(corpName, { exact: true })).toBeVisible();
  await expect(maker.getByTestId('commodity').first()).toBeVisible();

  // The tab that is chosen already brings them again.
  const again = page.waitForRequest('**/querySellGroupDetail.do');
  await maker.getByRole('tab', { name: '全部商品' }).click();
  await again;
});

test.describe('a visitor', () => {
  test.use({ as: 'visitor' });

  test('who leaves the login can still ask for the makers', async ({ app }) => {
    await app.open();
    // The login comes up over the hall, so the test waits for that screen first. Going back
    // uncovers the hall without its makers.
    await app.push('BrandPage');
    await app.screen('UserLoginPage');
    await app.back();
    const hall = await app.screen('BrandPage');
    await hall.getByText(/重新加载/).click();
    await passLogin(app);
    await expect(hall.getByTestId('maker').first()).toBeVisible();
  });
});
