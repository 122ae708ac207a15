/*
 * Covers goods offered by yards: publishing, finding, reporting and calling, then the channels,
 * the user's own posts and the text of a description. The long first test uses one member as both
 * seller and buyer, so the goods it publishes are the ones it finds, calls about and takes down.
 * Tests that only need some goods use `lastingGoods`, which avoids those being taken down. Many
 * lookups keep only visible elements, since the same button or card can exist more than once in
 * the page. Waits for a request are set up before the tap that sends it.
 */
import { readFileSync } from 'node:fs';

import type { Locator, Page } from '@playwright/test';

import type { App } from '../app';
import { expect, test } from '../app';
import { button, confirm, frame, link } from '../controls';
import { pickFiles, pickPhotos } from '../media';
import { passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';
import { requestsOf } from '../requests';

test.use({ ...knownPlace, as: 'member' });

/**
 * Fills in the identity form that publishing leads to. It expects that screen to be opening
 * already and returns right after the tap on 提交, so the caller has to wait for the screen that
 * follows.
 */
async function verifyName(app: App, page: Page): Promise<void> {
  const screen = await app.screen('RealNamePage');
  await screen.getByPlaceholder('请填写真实姓名').fill('陈国强');
  await screen.getByPlaceholder('请填写正确二代身份证号').fill('32028119750314001X');
  await button(page, '提交').click();
}

/** Goods that no test takes down: theirs are in Jiangsu. */
const lastingGoods = (home: Locator) => home.getByTestId('goods-source').filter({ hasText: '山东' }).first();

test('a yard offers 30 tons; a buyer finds them nearby, watches the video, saves and calls', async ({ app, page }) => {
  // Triples the time limit, as this one test walks through the whole life of an offer.
  test.slow();
  await app.open();
  const home = await app.show('ResourcePage');
  await button(home, '发布货源').filter({ visible: true }).click();
  const form = await app.screen('QuanNewPublishPage');
  const publish = button(form, '发布');
  // The form names one problem at a time, in a fixed order: description, photos, kind, quantity.
  // Each step below mends just the problem reported and taps 发布 again.
  await publish.click();
  await confirm(page, '货源描述不能为空');
  // The `<` and the line break are there on purpose: the detail screen must still show the line
  // that comes after them.
  await form.getByPlaceholder(/^尽可能详细/).fill('破碎料30吨，堆比重<1.2\n现场装车');
  await pickPhotos(page, button(form, '上传图片'), 2);
  await publish.click();
  await confirm(page, '图片不能少于三张');
  // Photos add up over several picks: two are refused as too few, and one more makes the three
  // that are needed.
  await pickPhotos(page, button(form, '上传图片'), 1);
  await expect(form.getByTestId('photo')).toHaveCount(3);
  // The path is relative to the directory the tests are started from.
  const buffer = readFileSync('server/data/files/videos/yard.mp4');
  await pickFiles(page, button(form, '视频(可选)'), [{ name: 'yard.mp4', mimeType: 'video/mp4', buffer }]);
  await button(form, '播放视频').click();
  // Escape must close the video only. The form beneath has to keep its entries, since the steps
  // after this build on them.
  await page.keyboard.press('Escape');
  await expect(form.getByTestId('video-layer')).toHaveCount(0);
  await publish.click();
  await confirm(page, '请选择分类');
  await form.getByRole('radio', { name: '废钢', exact: true }).click();
  await form.getByPlaceholder('请填写真实数据').fill('0');
  await publish.click();
  await confirm(page, '数量不能为0');
  await form.getByPlaceholder('请填写真实数据').fill('30');
  await button(form, /选择货物所在地/).click();
  const places = await app.screen('AreaPickerPage');
  // The place is chosen level by level, and each tap brings up the names of the next one.
  for (const name of ['江苏', '无锡', '江阴市']) await button(places, name).click();
  await expect(form.getByText('江苏-无锡-江阴市')).toBeVisible();

  await publish.click();
  // A complete form is still held back until the name is verified. Afterwards the same form is
  // back, and it can be sent without filling it in again.
  await button(page, '前往认证').click();
  await verifyName(app, page);
  await app.screen('QuanNewPublishPage');
  // The server's own message must reach the user, and the form must survive the refusal, because
  // the next tap sends it unchanged.
  await app.nextAnswer('goodsSource/saveSource.do', { code: 500, message: '服务繁忙' });
  await publish.click();
  await confirm(page, '服务繁忙');
  await publish.click();
  await confirm(page, '发布成功');

  await app.screen('ResourcePage');
  await button(home, '最新发布').filter({ visible: true }).click();
  // Sorting by distance needs a position, which `knownPlace` supplies. The new goods are expected
  // first.
  await button(home, '离我最近').click();
  const nearest = home.getByTestId('goods-source').first();
  await expect(nearest).toContainText('破碎料30吨');
  await nearest.getByText('破碎料30吨').click();

  const source = await app.screen('ResourceDetailPage');
  await expect(frame(source).getByText('现场装车')).toBeVisible();
  await button(source, '播放视频').click();
  await expect(source.getByText('00:00:01')).toBeVisible();
  await button(source, '暂停').click();
  await button(source, '收藏').click();
  await confirm(page, '操作成功');
  await button(source, '举报').click();
  await page.getByRole('radio', { name: '交易纠纷' }).click();
  // Listens before the report is sent, so the request cannot slip by.
  const report = page.waitForRequest('**/goodsSource/accusation.do');
  await button(page, '提交举报').click();
  // Nothing was typed as an explanation. `anything()` matches all but null and undefined, so this
  // passes when `describe` is absent or null and fails on an empty text.
  expect((await report).postDataJSON()).toEqual(expect.not.objectContaining({ describe: expect.anything() }));
  await page.getByText('反馈成功').click();
  await expect(page.getByText('反馈成功')).toHaveCount(0);
  await button(source, '拨打联系电话').click();
  await button(page.getByRole('alertdialog').filter({ hasText: '谨慎支付' }), '拨打').click();
  // The goods are the member's own, so the number dialled is that of the account in use.
  await expect.poll(async () => (await app.nativeCalls()).at(-1)?.args[0]).toBe(`tel:${app.account!.sms}`);

  const own = await app.show('QuanMyPublishPage');
  await expect(own.getByTestId('own-source')).toHaveCount(1);
  await button(own, '新 发').click();
  const copy = await app.screen('QuanNewPublishPage');
  // The new offer starts as a copy of the old one, photos included, so changing the quantity from
  // 30 to 45 is enough to publish it.
  await expect(copy.getByTestId('photo')).toHaveCount(3);
  await copy.getByPlaceholder('请填写真实数据').fill('45');
  await button(copy, '发布').click();
  await confirm(page, '发布成功');
  await app.screen('QuanMyPublishPage');
  await expect(own.getByTestId('own-source')).toHaveCount(2);
  // The newer offer stands first, so this takes down the 45 tons and must leave the 30.
  await button(own, '下架货源').first().click();
  await button(page, '确认').click();
  await expect(own.getByText('45吨')).toHaveCount(0);
  await expect(own.getByText('30吨', { exact: true })).toBeVisible();
});

test('channels keep their filters, and the channel manager leads to one of them', async ({ app, page }) => {
  await app.open();
  const home = await app.show('ResourcePage');
  // Cards of channels that were opened before may still be in the page, so only the visible ones
  // count.
  const cards = home.getByTestId('goods-source').filter({ visible: true });
  await expect(cards.first()).toBeVisible();
  await button(home, '全国').filter({ visible: true }).click();
  const sent = page.waitForRequest('**/goodsSource/sourceData.do');
  await button(home, '山东').click();
  expect((await sent).postDataJSON()).toMatchObject({ id: 21, area: '山东', order: 'dateTime', page: 1 });
  await expect(cards.first()).toContainText('山东');

  await home.getByRole('tab', { name: '小金属' }).click();
  await expect(cards.first()).toContainText(/钼铁|硬质合金/);
  await home.getByRole('tab', { name: '废钢', exact: true }).click();
  // The filter was set before switching to 小金属 and back. Finding 山东 on the button again shows that
  // the channel kept it.
  await expect(button(home, '山东').filter({ visible: true })).toBeVisible();

  await button(home, '频道管理').click();
  const channels = await app.screen('NavMorePage');
  await button(channels, '废纸').click();
  await app.screen('ResourcePage');
  // The tap in the manager does not open another screen: it returns to the one beneath and selects
  // the channel there.
  await expect(home.getByRole('tab', { name: '废纸', exact: true })).toHaveAttribute('aria-selected', 'true');
  await expect(cards.first()).toContainText(/黄板纸|书页纸/);
});

test('a sub-channel starts on its own kind, and leads to the supply itself', async ({ app, page }) => {
  await app.open();
  const asked: unknown[] = [];
  // Added before the list is opened, so that its first request is recorded too. Each request
  // passes through here, and `&&` keeps only those with the right ending.
  page.on('request', (request) => request.url().endsWith('querySell.do') && asked.push(request.postDataJSON()));
  const list = await app.show('ResourceListPage', { id: 98, title: '废纸' });
  await expect(button(list, '废纸')).toBeVisible();
  await list.getByTestId('goods-source').first().click();
  await app.screen('AuctionDetailPage', { type: 'sell', isFromResource: true });
  // Compared as a whole list, so a second request, even a repeated one, would fail the test.
  expect(asked).toEqual([expect.objectContaining({ vid: 98, page: 1 })]);
});

test('the posts on the disposal board stand by kind and by the outcome of their review', async ({ app }) => {
  await app.open();
  const own = await app.show('QuanMyRelease');
  const posts = own.getByTestId('own-post');
  await own.getByRole('tab', { name: '待审核' }).click();
  await expect(posts.first()).toContainText('转让');
  await own.getByRole('tab', { name: '未通过' }).click();
  // The kind is changed while 未通过 is chosen, and the outcome must stay as it was.
  await own.getByRole('tab', { name: '我的求购' }).click();
  await expect(posts.first()).toContainText('求购');
  await expect(own.getByRole('tab', { name: '未通过' })).toHaveAttribute('aria-selected', 'true');
});

test.describe('a visitor', () => {
  test.use({ as: 'visitor' });

  test('who wants to call a seller logs in, and goes on to the call', async ({ app, page }) => {
    await app.open();
    const home = await app.show('ResourcePage');
    await button(lastingGoods(home), '拨打电话').click();
    // The tap on the call button is not repeated after the login: the warning that precedes the
    // call has to appear by itself.
    await passLogin(app);
    await button(page.getByRole('alertdialog').filter({ hasText: '谨慎支付' }), '确定').click();
    await expect.poll(async () => (await app.nativeCalls()).at(-1)?.args[0]).toMatch(/^tel:\d+$/);
  });

  test('whose account has other channels sees goods after the login, whichever tab was open', async ({ app, page }) => {
    await app.open();
    const home = await app.show('ResourcePage');
    const cards = home.getByTestId('goods-source').filter({ visible: true });
    // Leaves the first tab, so that the open one is not simply the default when the tabs are
    // replaced.
    await home.getByRole('tab').nth(1).click();
    await expect(cards.first()).toBeVisible();
    const showData = [{ id: 21, text: '废钢' }, { id: 98, text: '废纸' }];
    // Set only now, after the visitor's own channels have loaded. The login then brings these two
    // instead.
    await page.route('**/index/navigation.do', (route) => route.fulfill({ json: { ok: true, returnValue: { showData } } }));
    await button(home, '拨打电话').filter({ visible: true }).first().click();
    await passLogin(app);
    // A list of texts checks the number and the order of the tabs as well as their names.
    await expect(home.getByRole('tab')).toHaveText(['废钢', '废纸']);
    await expect(cards.first()).toBeVisible();
  });
});

test('a tap on the filter or the outcome that is chosen loads again', async ({ app, page }) => {
  await app.open();
  const home = await app.show('ResourcePage');
  await expect(home.getByTestId('goods-source').first()).toBeVisible();
  // Recording starts once the first goods are shown, so the single entry expected below comes from
  // the repeated tap.
  const goods = requestsOf(page, 'goodsSource/sourceData.do');
  await button(home, '最新发布').filter({ visible: true }).click();
  await home.getByTestId('filter-panel').getByText('最新发布').click();
  // A soft check: should it fail, the second half of the test still runs and reports its own
  // result.
  await expect.configure({ soft: true }).poll(() => goods).toMatchObject([{ order: 'dateTime', page: 1 }]);

  const posts = requestsOf(page, 'disposal/supplyAndDemandList.do');
  const own = await app.show('QuanMyRelease');
  for (const name of ['我的供应', '已审核', '待审核']) await own.getByRole('tab', { name }).click();
  // The opening and three taps are four steps but leave three requests. The last one, with status
  // 2, belongs to the outcome that was not chosen before.
  await expect.poll(() => posts.map(({ status }) => status)).toEqual([1, 1, 2]);
});

test('a description shows as it was typed, and an iPhone dials the number in it', async ({ app, page }) => {
  await app.open('/?os=ios');
  // Put into the page as markup, `<Mn` would begin a tag and `<!--` a comment, and the text after
  // them would vanish.
  const content = 'Cu<Mn 水分<5% 价格2350 司机13912345678 <!-- 完';
  await page.route('**/goodsSource/detail.do', async (route) => {
    // Takes the real reply and replaces the description alone, so the pictures checked below are
    // still the server's.
    const reply = await (await route.fetch()).json();
    await route.fulfill({ json: { ...reply, returnValue: { ...reply.returnValue, content } } });
  });
  await lastingGoods(await app.show('ResourcePage')).getByText(/预览/).click();
  const source = await app.screen('ResourceDetailPage');
  await expect.soft(frame(source).getByText(content)).toBeVisible();
  await expect(frame(source).locator('img').first()).toBeVisible();
  await link(source, '13912345678').click();
  await expect.poll(async () => (await app.nativeCalls()).at(-1)?.args[0]).toBe('tel:13912345678');
});
