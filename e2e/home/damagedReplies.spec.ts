import { expect, test } from '../app';

const FEED = 'index/indexByProduct_v2.do';

test.use({ home: 'usual' });

const row = { id: 1, type: 'news', text: '完好的一条', time: '10:00' };

test('a damaged record leaves out its row or part, at the next start too', async ({ app, page }) => {
  const returnValue = {
    box: [null, { ...row, time: 7 }, { ...row, text: { damaged: true } }, row],
    topList: [null],
    hotList: [{ text: { damaged: true } }],
    mustRead: 5,
    subscription: {},
  };
  await app.nextAnswer(FEED, { body: { ok: true, returnValue } });
  await app.open();
  await expect(page.getByText('完好的一条')).toBeVisible();
  await page.waitForFunction(() => localStorage.firstPageDataCache?.includes('完好的一条'));

  await app.nextAnswer(FEED, { drop: true });
  await app.open();
  await expect(page.getByText('完好的一条')).toBeVisible();
  await page.getByRole('tab', { name: '行情' }).click();
  await expect(page.getByRole('tab', { name: '行情' })).toHaveAttribute('aria-selected', 'true');
});

test('a channel list that is none keeps the good channels, or offers the reload', async ({ app, page }) => {
  await page.route('**/index/indexNew.do', (route) => route.fulfill({ json: { ok: true, returnValue: {} } }));
  await app.open();
  await expect(page.getByText('点击重新加载')).toBeVisible();
  await page.unroute('**/index/indexNew.do');
  await page.getByText('点击重新加载').click();
  await expect(page.getByTestId('推荐_1')).toBeVisible();

  const damaged = { showData: [null, { id: 0, text: '推荐' }, { id: {}, text: null }] };
  for (const returnValue of [{}, damaged]) {
    await app.nextAnswer('index/indexNew.do', { body: { ok: true, returnValue } });
    await app.open();
    await expect(page.getByRole('tab', { name: '推荐' })).toBeVisible();
  }
});

test('damaged apps and cells cost no screen', async ({ app, page }) => {
  const sound = { quanID: 7, name: '基价地图', url: 'map', oldPLogo: '' };
  const apps = { subscription: [null], mySubscribeids: [null, { ...sound, name: { damaged: true }, oldPLogo: 0 }, sound] };
  await app.open();
  await app.nextAnswer('business/queryPSubscription.do', { body: { ok: true, returnValue: apps } });
  await expect((await app.show('HomeAppManagerPage')).getByText('基价地图')).toBeVisible();

  const offers = [{ name: '铁精粉', factoryName: null }, { name: { damaged: true }, describe: '65%' }];
  await app.nextAnswer('index/resourceOffer.do', { body: { ok: true, returnValue: offers } });
  await expect((await app.show('IronPrice')).getByText('铁精粉', { exact: true })).toBeVisible();
});
