import { stackScreens } from '../../src/shell/routes';
import { expect, test } from '../app';

test.beforeEach(({ app }) => app.open());

test('the five tabs switch at once and are created when first shown', async ({ app, page }) => {
  for (const label of ['首页', '行情', '报告', '处置', '我的']) {
    await expect(page.getByRole('tab', { name: label })).toBeVisible();
  }
  await expect(page.getByText('我的客服专员')).toHaveCount(0);
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(page.getByText('我的客服专员').first()).toBeVisible();
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('every route opens, and an unknown name changes nothing', async ({ app, page }) => {
  test.setTimeout(120_000);
  const names = Object.keys(stackScreens);
  expect(names).toHaveLength(259);
  for (const name of names) {
    await app.push(name);
    expect(await app.routeNames()).toEqual(['Tab', name]);
    await page.waitForTimeout(20);
    await app.back();
  }
  await app.push('ZelvoVideoListPage');
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('back requests by name, list and key keep live parameters', async ({ app, page }) => {
  for (const name of ['SettingPage', 'DeveloperPage', 'InboxPage']) await app.push(name);
  await page.evaluate(() => {
    (window as any).answers = [];
    (window as any).__app.push('RealNamePage', {
      callback: (value: number) => (window as any).answers.push(value),
    });
  });
  await app.back(['SettingPage', 'DeveloperPage']);
  expect(await app.routeNames()).toEqual(['Tab', 'InboxPage', 'RealNamePage']);
  const answers = await page.evaluate(() => {
    (window as any).__app.routes()[2].params.data.callback(7);
    return (window as any).answers;
  });
  expect(answers).toEqual([7]);
  await app.back('InboxPage');
  expect(await app.routeNames()).toEqual(['Tab', 'InboxPage']);
});

test('each screen moves by its own transition', async ({ app, page }) => {
  const shift = () =>
    page.evaluate(() => {
      const all = document.querySelectorAll('[data-testid="navigator-back"]');
      const box = all[all.length - 1]?.getBoundingClientRect();
      return { left: box?.left, top: box?.top };
    });
  await app.push('SettingPage');
  await expect.poll(shift).toEqual({ left: 0, top: 0 });

  const moving = (transition: string) =>
    page.evaluate(async (value) => {
      const { push, routes } = (window as any).__app;
      push('DeveloperPage', { id: 1 }, value);
      let left = 0;
      let top = 0;
      for (let frame = 0; frame < 20; frame++) {
        await new Promise(requestAnimationFrame);
        const all = document.querySelectorAll('[data-testid="navigator-back"]');
        if (routes().length !== 3 || all.length < 2) continue;
        const box = all[all.length - 1].getBoundingClientRect();
        left = Math.max(left, box.left);
        top = Math.max(top, box.top);
      }
      return { across: left > 0, down: top > 0 };
    }, transition);
  expect(await moving('forHorizontal')).toEqual({ across: true, down: false });
  await app.back();
  await page.waitForTimeout(600);
  expect(await moving('forVertical')).toEqual({ across: false, down: true });
  await app.back();
  await page.waitForTimeout(600);
  expect(await moving('null')).toEqual({ across: false, down: false });
});

test('a screen that is brought back by its name leaves as it came', async ({ app, page }) => {
  await page.evaluate(() => (window as any).__app.push('SettingPage', { id: 1 }, 'forVertical'));
  await app.push('DeveloperPage');
  await page.evaluate(() => (window as any).__app.http.navigateWithTabName('SettingPage', { id: 2 }));
  await expect.poll(() => app.routeNames()).toEqual(['Tab', 'SettingPage']);
  const params = await page.evaluate(() => (window as any).__app.routes().at(-1).params);
  expect(params).toEqual({ transition: 'forVertical', data: { id: 2 } });
});

test('Escape and the browser back button act as the back key', async ({ app, page }) => {
  await app.push('SettingPage');
  await app.push('DeveloperPage');
  await expect(page.getByText('开发者模式')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect.poll(() => app.routeNames()).toEqual(['Tab', 'SettingPage']);
  await page.goBack();
  await expect.poll(() => app.routeNames()).toEqual(['Tab']);
  await page.getByRole('tab', { name: '行情' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tab', { name: '首页' })).toHaveAttribute('aria-selected', 'true');
});
