import { type App, expect, test } from '../app';
import { drop, logInElsewhere, puzzleBox } from '../phone';
import { drawFinger } from '../touch';

test.beforeEach(({ app }) => app.open());

const stackData = (app: App) =>
  app.page.evaluate(() => (window as any).__app.routes().at(-1).params?.data?.code);

test('an expired login is repaired unseen', async ({ app, page }) => {
  await app.logIn();
  await page.request.post('/data2/mobile/signOut.do');
  await app.nextAnswer('mobile/signOut.do', { code: -1 });
  expect(await app.post('mobile/signOut.do')).toEqual({ result: true, error: null, message: '' });
  expect(await app.routeNames()).toEqual(['Tab']);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a login elsewhere leads to the login page', async ({ app, page, request }) => {
  const { sms } = await app.logIn();
  await logInElsewhere(request, sms);
  await app.nextAnswer('mobile/signOut.do', { code: -1 });
  expect(await app.post('mobile/signOut.do')).toMatchObject({ result: null, error: '' });
  await app.screen('UserLoginPage');
  expect(await stackData(app)).toBe(-2);
  expect(await page.evaluate(() => (window as any).__app.globals.userInfo)).toBeNull();
});

test('too many requests: the puzzle is solved by dragging', async ({ app, page }) => {
  await app.show('BlankPage');
  await app.nextAnswer('mobile/signOut.do', { code: -429 });
  const answer = app.post('mobile/signOut.do');

  await expect(puzzleBox(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await drop(page, 12);
  await expect(page.getByText('验证失败！')).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();

  await expect(page.getByText('向右滑动左侧箭头填充拼图')).toBeVisible();
  const outdated = { ok: true, code: 0, message: '', returnValue: -1 };
  await app.nextAnswer('corpVerify/check.do', { body: outdated });
  const picture = page.getByTestId('puzzle').locator('img');
  const before = await picture.getAttribute('src');
  await drop(page);
  await expect(picture).not.toHaveAttribute('src', before!);

  await expect(page.getByText('向右滑动左侧箭头填充拼图')).toBeVisible();
  await drop(page, 2);
  await expect(page.getByText('验证通过！')).toBeVisible();
  expect(await app.routeNames()).toEqual(['Tab', 'BlankPage']);
  await page.getByRole('button', { name: '确定' }).click();
  await expect(puzzleBox(page)).toHaveCount(0);
  expect(await answer).toMatchObject({ result: null, error: '' });
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('a puzzle whose sizes come as texts is solved as any other', async ({ app, page }) => {
  await page.route('**/corpVerify/getImage.do', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const texts = Object.entries(json.returnValue).map(([name, value]) => [name, String(value)]);
    await route.fulfill({ response, json: { ...json, returnValue: Object.fromEntries(texts) } });
  });
  await app.nextAnswer('mobile/signOut.do', { code: -429 });
  const answer = app.post('mobile/signOut.do');
  const puzzle = page.getByTestId('puzzle');
  await expect(puzzle).toBeVisible();
  expect((await puzzle.boundingBox())!.width).toBeGreaterThan(200);
  await drop(page);
  await page.getByRole('button', { name: '确定' }).click();
  await expect(puzzleBox(page)).toHaveCount(0);
  await answer;
});

test('a puzzle that can not be checked closes, and asks for no login', async ({ app, page }) => {
  await app.nextAnswer('mobile/signOut.do', { code: -429 });
  const answer = app.post('mobile/signOut.do');
  await expect(page.getByText('向右滑动左侧箭头填充拼图')).toBeVisible();
  await app.nextAnswer('corpVerify/check.do', { code: -1, message: '请先登录' });
  await drop(page);
  await expect(page.getByText('请先登录')).toBeVisible();
  expect(await answer).toMatchObject({ result: null, error: '' });
  await expect(puzzleBox(page)).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('a puzzle that can not be fetched lets the caller go on', async ({ app, page }) => {
  await app.nextAnswer('mobile/signOut.do', { code: -429 });
  await app.nextAnswer('corpVerify/getImage.do', { code: 500, message: '服务器繁忙' });
  expect(await app.post('mobile/signOut.do')).toMatchObject({ result: null, error: '' });
  await expect(page.getByText('服务器繁忙')).toBeVisible();
  await expect(puzzleBox(page)).toHaveCount(0);
});

test('replies that are none end as a lost connection', async ({ app, page }) => {
  for (const answer of [{ body: '<html>' }, { body: '' }, { drop: true }]) {
    await app.nextAnswer('mobile/signOut.do', answer);
    expect(await app.post('mobile/signOut.do')).toMatchObject({ error: '无法连接到服务器' });
  }
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(await app.post('mobile/signOut.do')).toMatchObject({ error: null });
});

test('the renewal notice comes in the box that anything closes', async ({ app, page }) => {
  await app.logIn('trial');
  const box = page.getByTestId('modalBox');
  const notice = async () => {
    await app.nextAnswer('index/giveService.do', { code: -1 });
    await app.post('index/giveService.do');
    await expect(box.getByText('泽沃资讯：')).toBeInViewport();
    await page.clock.runFor(400);
  };
  await notice();
  await page.keyboard.press('Escape');
  await expect(box).toHaveCount(0);
  await notice();
  await page.mouse.click(200, 200);
  await expect(box).toHaveCount(0);
  await notice();
  const lift = await drawFinger(page, { x: 200, y: 400 }, { x: 200, y: 530 });
  await lift();
  await expect(box).toHaveCount(0);
  await notice();
  await box.getByText('去续费').click();
  await expect(box).toHaveCount(0);
  expect(await app.routeNames()).toEqual(['Tab', 'PurchasePage']);
});

test('the bare box closes on request only; the mask keeps taps from the tabs', async ({
  app,
  page,
}) => {
  const box = page.getByTestId('modalBox2');
  await app.emit('chuzhiPublish', { action: 'open', height: 430 });
  await expect(box).toBeVisible();
  await page.keyboard.press('Escape');
  await page.mouse.click(200, 100);
  await page.clock.runFor(500);
  await expect(box).toBeVisible();
  await app.emit('chuzhiPublish', { action: 'close' });
  await expect(box).toHaveCount(0);

  const [first, last] = ['首页', '我的'].map((name) => page.getByRole('tab', { name }));
  const tap = async () => {
    const area = (await last.boundingBox())!;
    await page.mouse.click(area.x + 20, area.y + 20);
  };
  await page.evaluate(() => {
    const { emit } = (window as any).__app;
    const callback = () => Object.assign(window, { told: true });
    emit('__TAB__MASTLAYER__', { show: true, style: { backgroundColor: 'black', opacity: 0.4 } });
    Object.assign(window, {
      enableMask: () => emit('__TAB__MASTLAYER__', { show: true, enable: true, callback }),
    });
  });
  await tap();
  await expect(page.getByTestId('tab-mask')).toBeVisible();
  await page.evaluate(() => (window as any).enableMask());
  await tap();
  await expect(page.getByTestId('tab-mask')).toHaveCount(0);
  expect(await page.evaluate(() => (window as any).told)).toBe(true);
  await expect(first).toHaveAttribute('aria-selected', 'true');
  await tap();
  await expect(last).toHaveAttribute('aria-selected', 'true');
});

test('photos are uploaded and served back in their order', async ({ app, page }) => {
  await app.logIn();
  const addresses: string[] = await page.evaluate(async () => {
    const { http, tools } = (window as any).__app;
    const files = ['/pictures/lot/1.jpg', '/pictures/lot/2.jpg'].map(async (address) => {
      const bytes = await (await fetch(address)).blob();
      return { path: URL.createObjectURL(bytes), mime: 'image/jpeg' };
    });
    const form = tools.toFormData([...(await Promise.all(files)), { mime: 'jpg' }]);
    return new Promise((done) => http.upload('business/uploadPhoto.do', form, done));
  });
  expect(addresses).toHaveLength(2);
  for (const [at, address] of addresses.entries()) {
    const original = await page.request.get(`/pictures/lot/${at + 1}.jpg`);
    expect(await (await page.request.get(address)).body()).toEqual(await original.body());
  }
  const refused = await page.evaluate(() => {
    const { http, tools } = (window as any).__app;
    const form = tools.toFormData({ path: 'data:text/html,<script>', mime: 'image/jpeg' });
    return new Promise((done) =>
      http.upload('business/uploadPhoto.do', form, (_: unknown, error: string) => done(error)),
    );
  });
  expect(refused).toBe('只能上传图片或视频');
  await expect(page.getByText('只能上传图片或视频')).toBeVisible();
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('a closed screen is reported to the log service', async ({ app, page }) => {
  await app.show('BlankPage', { id: 5 });
  await app.back();
  const records = async () => (await page.request.get('/__test/pageViews')).json();
  await expect
    .poll(records)
    .toContainEqual(expect.objectContaining({ logTarget: 'BlankPage', logTargetId: 5 }));
});
