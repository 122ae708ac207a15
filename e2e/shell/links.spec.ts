import { type App, expect, furnish, test } from '../app';

const ANDROID = 'zelvo200300400://zelvo200300400/';

test('pushes, jumps and opened addresses lead to their screens', async ({ app, context }) => {
  await furnish(context, 'empty', { userPrivacyConfirmCache: true });
  await app.open();
  await app.emit('JPushNotification', { extras: { linkurl: 'dis_disposal/88' } });
  await app.screen('AuctionDetailPages', { id: '88', type: 'dispose' });
  await app.emit('toNavigation', 'zvhNew/31');
  await app.screen('NewsContentPage', { data: { id: '31' }, isFromBusiness: 'zelvo' });
  await app.emit('toNavigation', 'priceModel');
  await app.screen('PriceForcastPage');
  await app.emit('openedURL', `${ANDROID}quan/pelko/duvavav/0/${encodeURIComponent('重废')}/x`);
  const quote = { from: 'pelko', type: 'duvavav', id: '0', title: '重废', options: 'x' };
  await app.screen('QuanPage', quote);

  const open = await app.routeNames();
  await app.emit('JPushNotification', { extras: {} });
  await app.emit('JPushNotification', { extras: { linkurl: 'priceModel' } });
  await app.emit('toNavigation', 'dis_disposal/88');
  await app.emit('openedURL', `${ANDROID}BlankPage`);
  await app.page.clock.runFor(500);
  expect(await app.routeNames()).toEqual(open);

  await app.emit('openedURL', `${ANDROID}tab/my`);
  await expect(app.page.getByRole('tab', { name: '我的' })).toHaveAttribute('aria-selected', 'true');
});

test('an address that starts the app waits for the first screen', async ({ app }) => {
  await app.open(`/?launch=${encodeURIComponent(`${ANDROID}news/77`)}`);
  await app.screen('NewsContentPage2', { data: { id: '77' } });
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2']);
});

test('on an iPhone pushes come by their own events', async ({ app }) => {
  await app.open('/?os=ios');
  await app.emit('postNotification', { type: 'news', articleID: 5 });
  await app.screen('NewsContentPage2', { data: { id: '5' } });
  await app.emit('pushController', 'sell/6');
  await app.screen('ResourceDetailPage', { id: '6' });
});

test.describe('a first start', () => {
  test.use({ home: 'new' });

  test('the push service starts with the consent and opens messages', async ({ app, page }) => {
    await app.open();
    const agree = page.getByText('同意', { exact: true });
    await expect(agree).toBeVisible();
    const services = async () =>
      (await app.nativeCalls())
        .map((call) => call.module)
        .filter((name) => ['JPush', 'Tools', 'ZVDeviceInfo'].includes(name));
    expect(await services()).toEqual([]);
    await agree.click();
    await expect.poll(services).toContain('JPush');
    await app.emit('JPushNotification', { extras: { linkurl: 'news/1' } });
    await app.screen('NewsContentPage2', { data: { id: '1' } });
    expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage2']);
  });

  test('the address of a tab waits for the answer to the question for consent', async ({ app, page }) => {
    await app.open(`/?launch=${encodeURIComponent(`${ANDROID}tab/bidding`)}`);
    await page.clock.runFor(1000);
    await app.screen('HomePage');
    await page.getByText('同意', { exact: true }).click();
    await app.screen('AuctionIndexPage');
  });
});

test.describe('tapped links', () => {
  test.beforeEach(async ({ app }) => {
    await app.open();
    await app.show('GalleryPage', { title: '链接' });
  });

  const tap = (app: App, title: string) => app.page.getByText(title, { exact: true }).click();

  test('menu entries open by their keys', async ({ app }) => {
    const entry = { id: 7, pid: 1 };
    const cases: [string, string, object][] = [
      ['钢厂调价', 'OtherSteelAdjustPricePage', { id: 7, pid: 21, pURL: 'duvavavtiaojiaByDuvavav' }],
      ['废钢现货', 'SteelScrapListPage', { ...entry, pURL: 'pelkoByDuvavav' }],
      ['行情', 'SpotPage', { ...entry, pURL: 'SpotPage' }],
      ['其他栏目', 'BxgNewsListPage', { ...entry, pURL: 'unknownKey' }],
    ];
    for (const [pName, route, data] of cases) {
      await tap(app, `菜单 ${pName}`);
      await app.screen(route, { ...data, pName });
      await app.back();
    }
    await tap(app, '菜单 网页');
    const url = 'https://example.com/?topBar=true';
    await app.screen('QuanPage', { url, showWebViewTitleBar: true });
  });

  test('a link code waits for the login', async ({ app, page }) => {
    await tap(app, '广告 数据宝');
    await app.screen('UserLoginPage');
    await page.evaluate(() => {
      const { routes, back } = (window as any).__app;
      const { callback } = routes().at(-1).params.data;
      back();
      callback();
    });
    await app.screen('TreasureIndexPage');
  });

  test('a tile without the right offers the membership', async ({ app, page }) => {
    await tap(app, '处置 无权限');
    await expect(page.getByText('本功能仅供正式会员使用！是否升级正式会员？')).toBeVisible();
    await page.getByText('是的').click();
    await app.screen('AuctionVipPage');
  });
});
