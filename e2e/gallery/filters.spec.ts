import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';

/** A control ignores a second tap within this time. */
const GUARD_MS = 550;

/** What a piece of the gallery has told its host so far. */
const calls = (page: Page) => page.getByTestId('call').allTextContents();
const expectCalls = (page: Page, expected: string[]) =>
  expect.poll(() => calls(page)).toEqual(expected);

async function openPiece(app: App, title: string): Promise<void> {
  await app.open();
  await app.push('GalleryPage', { title });
  await expect(app.page.getByText(title).first()).toBeInViewport();
}

const field = (page: Page) => page.getByRole('textbox');
const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const filter = (page: Page) => page.getByTestId('search-bar-filter');

test.describe('drop-down menu', () => {
  test('opens one column at a time and reports every choice', async ({ app, page }) => {
    await openPiece(app, '下拉筛选');
    await row(page, '全国').click();
    await row(page, '全部品种').click();
    await expectCalls(page, ['menuOpen', 'menuClose', 'closeHandler', 'menuOpen']);
    const choice = page.getByTestId('filter-panel').getByRole('button', { name: '轻废' });
    await choice.click();
    await row(page, '轻废').click();
    await choice.click();
    const chosen = ['handler 1,[2,-1]', 'menuClose', 'closeHandler'];
    await expect.poll(async () => (await calls(page)).slice(4)).toEqual([...chosen, 'menuOpen', ...chosen]);
  });

  test('a group is looked into before one of its values is chosen', async ({ app, page }) => {
    await openPiece(app, '下拉筛选');
    await row(page, '全国').click();
    await row(page, '河北').click();
    await expect(row(page, '唐山')).toBeVisible();
    await expect(page.getByRole('button', { name: '河北' })).toHaveCount(2);
    await page.getByTestId('filter-backdrop').click({ position: { x: 100, y: 700 } });
    await expect(page.getByRole('button', { name: '全国' })).toHaveCount(1);
    expect(await calls(page)).toEqual(['menuOpen', 'menuClose', 'closeHandler']);

    await row(page, '全国').click();
    await row(page, '新疆').click();
    await row(page, '全部').click();
    await expect(row(page, '新疆')).toBeVisible();
    await row(page, '新疆').click();
    // The chosen group is brought into view after 400 ms.
    await expect(page.getByRole('button', { name: '新疆' }).last()).toBeInViewport();
    await row(page, '吐鲁番').click();
    await expect(row(page, '吐鲁番')).toBeVisible();
    expect(await calls(page)).toContain('handler 0,[34,3]');
  });

  test('obeys a host with buttons of its own', async ({ app, page }) => {
    await openPiece(app, '下拉筛选（自绘按钮）');
    await page.getByText('选轻废').click();
    await expectCalls(page, ['handler 1,[2,-1]', 'menuClose']);
    await page.getByText('地区').click();
    await row(page, '河北').click();
    await row(page, '唐山').click();
    await page.getByText('重置').click();
    await page.getByText('地区').click();
    await expect(row(page, '全国')).toHaveAttribute('aria-selected', 'true');
    expect(await calls(page)).toEqual([
      ...['handler 1,[2,-1]', 'menuClose'],
      ...['menuOpen', 'handler 0,[1,3]', 'menuClose', 'menuOpen'],
    ]);
  });
});

test.describe('search bars', () => {
  test('a keyword counts once the field is left', async ({ app, page }) => {
    await openPiece(app, '搜索栏');
    await expectCalls(page, ['reload {"keyword":""}']);
    await field(page).fill('废铜');
    await page.waitForTimeout(200);
    expect(await calls(page)).toHaveLength(1);
    await field(page).press('Enter');
    await expectCalls(page, ['reload {"keyword":""}', 'reload {"keyword":"废铜"}']);

    await field(page).click();
    await page.getByRole('button', { name: '清除' }).click();
    await expect(field(page)).toHaveValue('');
    expect(await calls(page)).toHaveLength(2);
    await field(page).blur();
    await expect.poll(() => calls(page)).toHaveLength(3);
    expect((await calls(page))[2]).toBe('reload {"keyword":""}');
    expect(await calls(page)).not.toContain('toSearch');
  });

  test('the two-level filter reloads with every choice', async ({ app, page }) => {
    await openPiece(app, '搜索栏（地区）');
    await field(page).fill('基地');
    await filter(page).click();
    await row(page, '山西').click();
    await row(page, '太原').click();
    await expect(filter(page)).toHaveText('太原');
    await filter(page).click();
    await row(page, '太原').click();
    await expectCalls(page, [
      'reload "","全国","全部"',
      'reload "基地","全国","全部"',
      'reload "基地","山西","太原"',
      'reload "基地","山西","太原"',
    ]);
  });

  test('a panel that does not fit takes its share of the free height', async ({ app, page }) => {
    await openPiece(app, '搜索栏（地区）');
    await filter(page).click();
    const free = 844 - 50 - 44 - 10;
    const panel = page.getByTestId('filter-panel');
    await expect.poll(async () => (await panel.boundingBox())?.height).toBeCloseTo(0.8 * free, 0);
    await page.getByTestId('filter-backdrop').click({ position: { x: 100, y: 720 } });
    await expect(panel).toHaveCount(0);
  });

  test('grids report the tapped item and leave the query alone', async ({ app, page }) => {
    await openPiece(app, '搜索栏（分类）');
    await filter(page).click();
    await row(page, '铝').click();
    await expect(filter(page)).toHaveText('铝');
    await expectCalls(page, ['reload ""', 'itemClick 2,"铝",2']);

    await openPiece(app, '搜索栏（品牌）');
    await filter(page).click();
    await row(page, '奔驰').click();
    await expect(filter(page)).toHaveText('奔驰');
    await page.waitForTimeout(GUARD_MS);
    await filter(page).click();
    await page.getByRole('button', { name: '全部' }).last().click();
    await expect(filter(page)).toHaveText('全部');
    await expectCalls(page, ['reload ""', 'itemClick 3,"奔驰",1', 'itemClick "","",""']);
  });

  test('the province bar reloads on explicit acts only', async ({ app, page }) => {
    await openPiece(app, '搜索栏（省份）');
    const reload = (keyword: string, category: string) =>
      `reload ${JSON.stringify({ keyword, category })}`;
    const expected = [reload('', '全国')];
    await field(page).fill('东岭');
    await field(page).blur();
    await filter(page).click();
    await row(page, '全国').click();
    await expect(page.getByTestId('filter-panel')).toHaveCount(0);
    await expectCalls(page, expected);

    await filter(page).click();
    await row(page, '江苏').click();
    expected.push(reload('东岭', '江苏'));
    await expectCalls(page, expected);
    for (let time = 0; time < 2; time++) {
      await page.getByText('热词：江岭').click();
      await expect(field(page)).toHaveValue('江岭');
      expected.push(reload('江岭', '江苏'));
      await expectCalls(page, expected);
      await field(page).fill('别的');
      await page.waitForTimeout(500);
    }
    await page.getByRole('button', { name: '清除' }).click();
    await expectCalls(page, [...expected, reload('', '江苏')]);
  });

  test('a host can take the keyword in place of the query', async ({ app, page }) => {
    await openPiece(app, '搜索栏（仅关键词）');
    await field(page).fill('焦炭');
    await field(page).press('Enter');
    await page.getByRole('button', { name: '清除' }).click();
    await expectCalls(page, ['reload {"keyword":""}', 'onSearch "焦炭"', 'onSearch ""']);
    await expect(filter(page)).toHaveCount(0);
  });
});

test('tags fold after the eighth and report every tap', async ({ app, page }) => {
  await openPiece(app, '单选标签');
  const tags = page.getByRole('radio');
  await expect(tags).toHaveCount(8 + 8 + 12);
  await expect(page.getByRole('button', { name: '收起' })).toHaveCount(1);
  await page.getByRole('button', { name: '展开' }).click();
  await expect(tags).toHaveCount(12 + 8 + 12);
  await tags.nth(11).click();
  await page.waitForTimeout(GUARD_MS);
  await tags.nth(11).click();
  await expectCalls(page, ['change {"city":"武安"},11', 'change {"city":"武安"},11']);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(2);
});

/** Opens a screen whose callback keeps its answers for `answers`. */
async function openForAnswer(app: App, name: string, data: object): Promise<void> {
  await app.page.evaluate(
    ([route, params]) => {
      (window as any).answers = [];
      const callback = (...args: unknown[]) => (window as any).answers.push(args);
      (window as any).__app.push(route, { ...params, callback });
    },
    [name, data] as const,
  );
}
/** The screen is already on its way out when the second tap comes. */
const tapBoth = (page: Page, ...names: [string, string]) =>
  page.evaluate((texts) => {
    const buttons = [...document.querySelectorAll('button')];
    const wanted = texts.map((text) => buttons.find((button) => button.textContent === text));
    for (const button of wanted) button!.click();
  }, names);

const answers = (page: Page): Promise<unknown[][]> => page.evaluate(() => (window as any).answers);

test.describe('area picker', () => {
  const NANJING = { latitude: 32.06, longitude: 118.78 };
  const inNanjing = (type?: string) => async (app: App) => {
    await app.page.context().grantPermissions(['geolocation']);
    await app.page.context().setGeolocation(NANJING);
    await app.open();
    await openForAnswer(app, 'AreaPickerPage', { title: '所在地', type });
  };
  const place = (page: Page) => page.getByTestId('location-row');

  test('hands back province, city and district', async ({ app, page }) => {
    await inNanjing()(app);
    await row(page, '江苏').click();
    await row(page, '苏州').click();
    await expect(row(page, '虎丘区')).toBeVisible();
    await tapBoth(page, '姑苏区', '虎丘区');
    await expect.poll(() => app.routeNames()).toEqual(['Tab']);
    expect(await answers(page)).toEqual([['江苏 苏州 姑苏区', '江苏', '苏州', '姑苏区']]);
  });

  test('finds the phone, and a step back from a province takes that offer away', async ({ app, page }) => {
    await inNanjing('AuctionIndex')(app);
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
    await row(page, '河北').click();
    await page.getByTestId('navigator-back').click();
    await place(page).click();
    expect(await answers(page)).toEqual([]);
    await page.getByRole('button', { name: '重新定位' }).click();
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
    await page.waitForTimeout(GUARD_MS);
    await place(page).click();
    await expect.poll(() => answers(page)).toEqual([['江苏 南京 鼓楼区', '江苏', '南京', '鼓楼区']]);

    await openForAnswer(app, 'AreaPickerPage', { type: 'AuctionIndex' });
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
    await row(page, '河北').click();
    await row(page, '唐山').click();
    await expect.poll(() => answers(page)).toEqual([['河北 唐山']]);
  });

  test('a position found while browsing does not change what was opened', async ({ app, page }) => {
    await page.route('**/applets/getCounty.do', async (request) => {
      await page.waitForTimeout(1500);
      await request.continue();
    });
    await inNanjing('currency')(app);
    await row(page, '河北').click();
    await row(page, '唐山').click();
    await page.waitForTimeout(1500);
    await row(page, '路北区').click();
    const { latitude: lat, longitude: lng } = NANJING;
    await expect.poll(() => answers(page)).toEqual([[{ text: '河北-唐山-路北区', lng, lat }]]);
  });

  test('says why there is no position', async ({ app, page }) => {
    const reply = { ok: true, code: 0, message: '', returnValue: '江苏 南京' };
    await page.route('**/applets/getCounty.do', (request) => request.fulfill({ json: reply }), { times: 1 });
    await inNanjing()(app);
    await expect(place(page)).toHaveText('无法获取位置信息,点击重试');
    await place(page).click();
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
  });
});

test('without the permission the area picker leads to the settings', async ({ app, page }) => {
  await page.addInitScript(() => {
    const denied = { state: 'denied' } as PermissionStatus;
    navigator.permissions.query = () => Promise.resolve(denied);
  });
  await app.open('/?os=ios');
  await openForAnswer(app, 'AreaPickerPage', {});
  await page.getByText('无法获取位置权限，请前往设置里打开应用权限').click();
  expect(await app.nativeCalls()).toContainEqual({ module: 'Linking', operation: 'openSettings', args: [] });
  await page.keyboard.press('Escape');
  await expect.poll(() => app.routeNames()).toEqual(['Tab']);
  expect(await answers(page)).toEqual([]);
});

test.describe('text input', () => {
  test.beforeEach(({ app }) => app.open());

  test('hands the text back once, by the bar, by the keyboard and by the back key', async ({ app, page }) => {
    const leave = {
      bar: () => page.getByTestId('navigator-back').click(),
      keyboard: () => field(page).press('Enter'),
      backKey: () => page.keyboard.press('Escape'),
    };
    for (const way of Object.values(leave)) {
      await openForAnswer(app, 'InputTextPage', { id: 7, isNumc: true, text: '5' });
      await expect(field(page)).toBeFocused();
      await field(page).fill('12a3');
      await expect(field(page)).toHaveValue('123');
      await way();
      await expect.poll(() => answers(page)).toEqual([['123', 7]]);
      await page.waitForTimeout(600);
      expect(await answers(page)).toHaveLength(1);
    }
  });

  test('keeps a filled text that was only looked at', async ({ app, page }) => {
    await openForAnswer(app, 'InputTextPage', { text: '重废', isText: true, bottomText: '最多 240 字' });
    await expect(page.getByText('最多 240 字')).toBeVisible();
    await page.getByRole('button', { name: '完成' }).click();
    await expect(field(page)).toHaveCount(0);
    expect(await answers(page)).toEqual([['重废', undefined]]);
  });
});

test.describe('list picker', () => {
  test.beforeEach(({ app }) => app.open());

  test('picks once and marks the present choice', async ({ app, page }) => {
    await openForAnswer(app, 'ListViewPage', { id: 'unit', array: ['吨', '公斤', '件'], index: 1 });
    await expect(row(page, '公斤')).toHaveAttribute('aria-selected', 'true');
    await tapBoth(page, '件', '吨');
    await expect.poll(() => app.routeNames()).toEqual(['Tab']);
    expect(await answers(page)).toEqual([['件', 'unit', 2, ['吨', '公斤', '件']]]);
  });

  test('adds and deletes entries of the caller’s own list', async ({ app, page }) => {
    await openForAnswer(app, 'ListViewPage', { array: ['甲', '乙'], index: 1, showAddButton: true, canSwipe: true });
    await page.getByRole('button', { name: '新增' }).click();
    await page.getByText('增加').click();
    await expect(page.getByText('新增选项')).toBeVisible();
    await field(page).fill('丙');
    await page.getByText('增加').click();
    await expect(row(page, '丙')).toBeVisible();
    await expect(page.getByText('新增选项')).toHaveCount(0);

    await row(page, '甲').hover();
    await page.mouse.wheel(80, 0);
    await page.getByRole('button', { name: '删除' }).first().click();
    await expect(row(page, '甲')).toHaveCount(0);
    await expect(row(page, '乙')).toHaveAttribute('aria-selected', 'true');
    await row(page, '丙').click();
    await expect.poll(() => answers(page)).toEqual([['丙', undefined, 1, ['乙', '丙']]]);
  });
});
