import { expect, test } from '../app';
import { button, confirm, type View } from '../controls';
import { comeBack, passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';
import { scrollToEnd } from '../touch';

const listings = (view: View) => view.getByTestId('listing').filter({ visible: true });
const tab = (view: View, name: string) => view.getByRole('tab', { name, exact: true });
const GREY = 'rgb(167, 167, 167)';

test.use({ ...knownPlace, as: 'member' });

test('the tab shows the lots of a city by kind, and grey what was read', async ({ app }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await expect(board.getByTestId('disposal-city')).toHaveText('无锡');

  await board.getByTestId('disposal-city').click();
  const places = await app.screen('AreaPickerPage');
  await button(places, '广东').click();
  await button(places, '深圳').click();
  await expect(board.getByTestId('disposal-city')).toHaveText('深圳');
  await expect(listings(board).first()).toContainText('广东 深圳');

  await tab(board, '企业处置').click();
  await expect(listings(board).first()).toContainText('处置公告');
  const title = listings(board).first().getByText(/处置公告$/);
  await expect(title).not.toHaveCSS('color', GREY);
  await title.click();
  await expect(button(await app.screen('AuctionDetailPages'), '收藏')).toBeVisible();
  await app.back();
  await expect(title).toHaveCSS('color', GREY);

  await button(board, '浏览记录').click();
  const visited = await app.screen('MyHistoryPages');
  await expect(listings(visited)).toHaveCount(1);
});

test('a kind that fails to load leaves the tab with its listings', async ({ app, page }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await expect(board.getByTestId('disposal-city')).toHaveText('无锡');
  await app.nextAnswer('disposalNew/index.do', { code: 0, message: '服务繁忙' });
  await tab(board, '求购').click();
  await confirm(page, '服务繁忙');
  await expect(tab(board, '全部')).toHaveAttribute('aria-selected', 'true');
});

test('a kind that is chosen right after a return is waited for, and its failure told', async ({ app, page }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await expect(board.getByTestId('disposal-city')).toHaveText('无锡');
  const letGo = await app.holdBack('index/giveService.do');
  await comeBack(page, 360_000);
  await tab(board, '求购').click();
  await page.route('**/disposalNew/index.do', (route) => route.abort());
  letGo();
  await expect(page.getByText('操作失败，请检查网络后重试')).toBeVisible();
  await expect(tab(board, '全部')).toHaveAttribute('aria-selected', 'true');
});

test('a kind is chosen without moving the reader, even one without listings', async ({ app }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await expect(board.getByTestId('disposal-city')).toHaveText('无锡');
  const topOf = async (name: string) => (await tab(board, name).boundingBox())!.y;
  await scrollToEnd(listings(board).first());
  await tab(board, '求购').scrollIntoViewIfNeeded();
  const top = await topOf('求购');

  const { result } = await app.post('disposalNew/index.do', { page: 1, pageSize: 20, type: '求购' });
  const deliver = await app.holdBack('disposalNew/index.do', { ok: true, returnValue: { ...result, list: [] } });
  await tab(board, '求购').click();
  await expect(board.getByText('加载中...')).toBeVisible();
  expect(await topOf('求购')).toBe(top);
  deliver();
  await expect(board.getByText('暂无数据')).toBeVisible();
  expect(await topOf('求购')).toBe(top);
});

test('who lacks the right to a part of the board is told so, though the tab begins with what a member saw', async ({ app, page }) => {
  await app.open();
  await button(await app.showTab('AuctionIndexPage'), '企业信息').waitFor();
  await app.logIn('newcomer');
  const answers = '**/disposalNew/index.do';
  await page.route(answers, (route) => route.abort());
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await expect(board.getByText(/点击重新加载/)).toBeVisible();
  await page.unroute(answers);
  await button(board, '企业信息').click();
  await expect(page.getByRole('alertdialog')).toContainText('仅供正式会员');
  await app.screen('AuctionIndexPage');
});

test('the publish sheet closes by its own buttons only', async ({ app, page }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await button(board, '发布').click();
  await page.keyboard.press('Escape');
  const sheet = page.getByTestId('modalBox2');
  await expect(button(sheet, '人工发布')).toBeVisible();
  await button(sheet, '拍卖招标').click();
  await app.screen('AuctionPublishPages', { type: 'auction' });
  await expect(sheet).toBeHidden();
});

test('a search marks its hits, narrows them down, and is remembered', async ({ app, page }) => {
  await app.open();
  const search = await app.show('AssetSearchPages', { type: '拍卖招标' });
  await search.getByPlaceholder('请输入搜索的内容').fill('交易须知');
  await button(search, '搜索').click();
  const found = await app.screen('SearchResultePage');
  await expect(tab(found, '拍卖招标')).toHaveAttribute('aria-selected', 'true');
  await expect(listings(found).first()).toContainText('（交易须知在正文中）');

  await button(found, '全国').click();
  await page.keyboard.press('Escape');
  await expect(found.getByTestId('filter-panel')).toHaveCount(0);
  await button(found, '全国').click();
  await found.getByText('江苏', { exact: true }).click();
  await found.getByText('全部', { exact: true }).click();
  await expect(listings(found).first()).toContainText('江苏');
  await tab(found, '供应').click();
  await expect(button(found, '全国')).toBeVisible();

  await found.getByText('搜索', { exact: true }).click();
  const again = await app.screen('AssetSearchPages');
  await expect(again.getByPlaceholder('请输入搜索的内容')).toHaveValue('交易须知');
  await again.getByTestId('searched-word').click();
  const foundAgain = await app.screen('SearchResultePage');
  await expect(tab(foundAgain, '拍卖招标')).toHaveAttribute('aria-selected', 'true');
  expect(await app.routeNames()).toEqual(['Tab', 'SearchResultePage']);

  await listings(foundAgain).first().click();
  await expect(button(await app.screen('AuctionDetailPages2'), '前往报名')).toBeVisible();
  await app.back();
  await expect(listings(foundAgain).first().getByText(/在正文中/)).toHaveCSS('color', GREY);
});

test('the choice of a first entry, or of one under it, shows in the header of its menu', async ({ app, page }) => {
  await app.open();
  const entry = (text: string) => ({ text, value: text });
  const menus = [
    { name: '全国', values: [{ ...entry('江苏'), values: ['全部', '苏州'].map(entry) }] },
    { name: '信息类型', values: ['不限', '废旧物资'].map(entry) },
  ];
  await page.route('**/getDisFilterNav2.do', (route) => route.fulfill({ json: { ok: true, returnValue: menus } }));
  const search = await app.show('AssetSearchPages', { type: '拍卖招标' });
  await search.getByPlaceholder('请输入搜索的内容').fill('废');
  await button(search, '搜索').click();
  const found = await app.screen('SearchResultePage');
  const panel = found.getByTestId('filter-panel');
  await button(found, '全国').click();
  await panel.getByText('江苏').click();
  await panel.getByText('苏州').click();
  await button(found, '苏州').click();
  await panel.getByText('全部').click();
  await expect(panel).toHaveCount(0);
  await expect(button(found, '江苏')).toBeVisible();

  await button(found, '信息类型').click();
  await panel.getByText('不限').click();
  await expect(panel).toHaveCount(0);
  await expect(button(found, '不限')).toBeVisible();
});

test.describe('to a visitor', () => {
  test.use({ as: 'visitor' });

  test('a way into the board asks for the right of the account that logs in there', async ({ app, page }) => {
    await app.open();
    const board = await app.showTab('AuctionIndexPage');
    await button(board, '企业信息').click();
    await passLogin(app, await app.openAccount('newcomer'));
    await button(page, '取消').click();
    await app.screen('AuctionIndexPage');

    await app.logIn('member');
    await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
    await button(board, '企业信息').click();
    await app.screen('AuctionCompanyPages2');
  });
});
