import { expect, test } from '../app';
import { doubleTap } from '../touch';

test.beforeEach(({ app }) => app.open());

test('the five tabs switch at once and are created when first shown', async ({ app, page }) => {
  for (const label of ['首页', '行情', '报告', '处置', '我的']) {
    await expect(page.getByRole('tab', { name: label })).toBeVisible();
  }
  // The tabs' screens stand in one view, above the bar.
  const created = page.getByTestId('tab-HomePage').locator('xpath=../preceding-sibling::*[1]/*');
  await expect(created).toHaveCount(1);
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(page.getByRole('tab', { name: '我的' })).toHaveAttribute('aria-selected', 'true');
  await expect(created).toHaveCount(2);
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('an unknown route changes nothing', async ({ app }) => {
  await app.push('ZelvoVideoListPage');
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('back requests by name, list and key keep live parameters', async ({ app, page }) => {
  for (const name of ['BlankPage', 'GalleryPage', 'ListViewPage']) await app.show(name);
  await page.evaluate(() => {
    (window as any).answers = [];
    (window as any).__app.push('QuanPage', {
      callback: (value: number) => (window as any).answers.push(value),
    });
  });
  await app.back(['BlankPage', 'GalleryPage']);
  expect(await app.routeNames()).toEqual(['Tab', 'ListViewPage', 'QuanPage']);
  const answers = await page.evaluate(() => {
    (window as any).__app.routes()[2].params.data.callback(7);
    return (window as any).answers;
  });
  expect(answers).toEqual([7]);
  await app.back('ListViewPage');
  expect(await app.routeNames()).toEqual(['Tab', 'ListViewPage']);
});

test('each screen moves by its own transition', async ({ app, page }) => {
  const blank = page.getByTestId('blank-screen');
  await app.show('BlankPage');

  /** Where the next screen is when it first shows. */
  const moving = (transition: string) =>
    page.evaluate(async (value) => {
      (window as any).__app.push('BlankPage', { id: 1 }, value);
      const all = () => document.querySelectorAll('[data-testid="blank-screen"]');
      let left = 0;
      let top = 0;
      for (let frame = 0; frame < 20; frame++) {
        await new Promise(requestAnimationFrame);
        if (all().length < 2) continue;
        const box = all()[1].getBoundingClientRect();
        left = Math.max(left, box.left);
        top = Math.max(top, box.top);
      }
      return { across: left > 0, down: top > 0 };
    }, transition);
  const close = async () => {
    await app.back();
    await expect(blank).toHaveCount(1);
  };
  expect(await moving('forHorizontal')).toEqual({ across: true, down: false });
  await close();
  expect(await moving('forVertical')).toEqual({ across: false, down: true });
  await close();
  expect(await moving('null')).toEqual({ across: false, down: false });
});

test('a double tap on the back button closes one screen, and the next tap the one beneath', async ({ app, page }) => {
  for (const name of ['SettingPage', 'GalleryPage', 'ListViewPage']) await app.show(name);
  const back = page.getByTestId('navigator-back').last();
  await doubleTap(back);
  expect(await app.routeNames()).toEqual(['Tab', 'SettingPage', 'GalleryPage']);
  await back.click();
  await doubleTap(back);
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('a screen that is brought back by its name leaves as it came', async ({ app, page }) => {
  await page.evaluate(() => (window as any).__app.push('SettingPage', { id: 1 }, 'forVertical'));
  await app.show('DeveloperPage');
  await page.evaluate(() => (window as any).__app.http.navigateWithTabName('SettingPage', { id: 2 }));
  await app.screen('SettingPage');
  const params = await page.evaluate(() => (window as any).__app.routes().at(-1).params);
  expect(params).toEqual({ transition: 'forVertical', data: { id: 2 } });
});

test('the back key closes the login page before a box of the screen beneath', async ({ app, page }) => {
  await app.open();
  const lot = await app.show('AuctionDetailPages', { id: 670126, type: 'sell' });
  await lot.getByRole('button', { name: '举报' }).click();
  const box = lot.getByText('举报反馈');
  await expect(box).toBeVisible();
  await app.show('UserLoginPage');
  await page.keyboard.press('Escape');
  await app.screen('AuctionDetailPages');
  await expect(box).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(box).toHaveCount(0);
  await app.screen('AuctionDetailPages');
});

test('Escape and the browser back button act as the back key', async ({ app, page }) => {
  await app.show('GalleryPage');
  await app.show('BlankPage');
  await page.keyboard.press('Escape');
  await app.screen('GalleryPage');
  await page.goBack();
  await app.screen('HomePage');
  await page.getByRole('tab', { name: '行情' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tab', { name: '首页' })).toHaveAttribute('aria-selected', 'true');
});
