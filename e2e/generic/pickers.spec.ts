/*
 * Checks the screens that are opened to bring back an answer: the area picker, the text input and
 * the list picker. Each test opens its screen through showForAnswer, acts as a user would and
 * compares the full list from answers, so a missing answer and a doubled one both fail. Position,
 * permission and replies are set up before the screen opens, because the area picker looks for the
 * phone on its own.
 */
import type { Page } from '@playwright/test';

import { answers, showForAnswer } from '../answers';
import { type App, expect, test } from '../app';
import { button } from '../controls';

const field = (page: Page) => page.getByRole('textbox');

/** The screen is already on its way out when the second tap comes. */
const tapBoth = (page: Page, ...names: [string, string]) =>
  page.evaluate((texts) => {
    // Both buttons are found before either is clicked, and both clicks happen in one run of
    // script, so the second still lands when the first has begun to close the screen. A text
    // without a button throws.
    const buttons = [...document.querySelectorAll('button')];
    const wanted = texts.map((text) => buttons.find((button) => button.textContent === text));
    for (const button of wanted) button!.click();
  }, names);

test.describe('area picker', () => {
  const NANJING = { latitude: 32.06, longitude: 118.78 };
  // Takes the type first and the app second. Permission and position must be in place before the
  // app opens, so that the picker's first look finds the phone.
  const inNanjing = (type?: string) => async (app: App) => {
    await app.page.context().grantPermissions(['geolocation']);
    await app.page.context().setGeolocation(NANJING);
    await app.open();
    await showForAnswer(app, 'AreaPickerPage', { title: '所在地', type });
  };
  const place = (page: Page) => page.getByTestId('location-row');

  test('hands back province, city and district', async ({ app, page }) => {
    await inNanjing()(app);
    await button(page, '江苏').click();
    await button(page, '苏州').click();
    await expect(button(page, '虎丘区')).toBeVisible();
    // The first tap decides: the single answer names 姑苏区, and the tap on 虎丘区 adds nothing.
    await tapBoth(page, '姑苏区', '虎丘区');
    await app.screen('HomePage');
    expect(await answers(page)).toEqual([['江苏 苏州 姑苏区', '江苏', '苏州', '姑苏区']]);
  });

  test('finds the phone, and a step back from a province takes that offer away', async ({ app, page }) => {
    await inNanjing('AuctionIndex')(app);
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
    await button(page, '河北').click();
    await page.getByTestId('navigator-back').click();
    // After the step back from 河北 a tap on the found place must give no answer, until the phone is
    // located anew.
    await place(page).click();
    expect(await answers(page)).toEqual([]);
    await page.getByRole('button', { name: '重新定位' }).click();
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
    await place(page).click();
    await expect.poll(() => answers(page)).toEqual([['江苏 南京 鼓楼区', '江苏', '南京', '鼓楼区']]);

    await showForAnswer(app, 'AreaPickerPage', { type: 'AuctionIndex' });
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
    await button(page, '河北').click();
    await button(page, '唐山').click();
    // With this type the city is enough, so the answer comes without a district. It stands alone
    // in the list, since the answer of the earlier opening is no longer there.
    await expect.poll(() => answers(page)).toEqual([['河北 唐山']]);
  });

  test('a position found while browsing does not change what was opened', async ({ app, page }) => {
    // Held before the picker opens, because the lookup starts with the screen and has to stay
    // pending during the first two choices.
    const findPlace = await app.holdBack('applets/getCounty.do');
    const found = page.waitForResponse('**/applets/getCounty.do');
    await inNanjing('currency')(app);
    await button(page, '河北').click();
    await button(page, '唐山').click();
    findPlace();
    // The district is tapped after the reply is in, so a picker that jumped to the found place
    // would no longer show 路北区.
    await found;
    await button(page, '路北区').click();
    const { latitude: lat, longitude: lng } = NANJING;
    // This type answers with one object, its text joined by hyphens and the phone's coordinates
    // beside it, though the chosen place is another.
    await expect.poll(() => answers(page)).toEqual([[{ text: '河北-唐山-路北区', lng, lat }]]);
  });

  test('says why there is no position', async ({ app, page }) => {
    // The reply succeeds but names just two parts, without a district, and the picker treats that
    // as no position. It is given once, so the retry gets the usual answer.
    const reply = { ok: true, code: 0, message: '', returnValue: '江苏 南京' };
    await page.route('**/applets/getCounty.do', (request) => request.fulfill({ json: reply }), { times: 1 });
    await inNanjing()(app);
    await expect(place(page)).toHaveText('无法获取位置信息,点击重试');
    await place(page).click();
    await expect(place(page)).toHaveText('江苏 南京 鼓楼区');
  });
});

test('without the permission the area picker leads to the settings', async ({ app, page }) => {
  // The permission query is replaced before the page loads, so the first question of the app is
  // already answered with a refusal.
  await page.addInitScript(() => {
    const denied = { state: 'denied' } as PermissionStatus;
    navigator.permissions.query = () => Promise.resolve(denied);
  });
  await app.open('/?os=ios');
  await showForAnswer(app, 'AreaPickerPage', {});
  await page.getByText('无法获取位置权限，请前往设置里打开应用权限').click();
  // The tap on the message must reach the native side as a call to open the settings.
  expect(await app.nativeCalls()).toContainEqual({ module: 'Linking', operation: 'openSettings', args: [] });
  await page.keyboard.press('Escape');
  await app.screen('HomePage');
  expect(await answers(page)).toEqual([]);
});

test.describe('text input', () => {
  test.beforeEach(({ app }) => app.open());

  test('hands the text back once, by the bar, by the keyboard and by the back key', async ({ app, page }) => {
    // Each way out has to give the same single answer, so the loop opens the screen afresh for
    // each.
    const leave = {
      bar: () => page.getByTestId('navigator-back').click(),
      keyboard: () => field(page).press('Enter'),
      backKey: () => page.keyboard.press('Escape'),
    };
    for (const way of Object.values(leave)) {
      await showForAnswer(app, 'InputTextPage', { id: 7, isNumc: true, text: '5' });
      await expect(field(page)).toBeFocused();
      // A numeric field drops other characters: 12a3 becomes 123.
      await field(page).fill('12a3');
      await expect(field(page)).toHaveValue('123');
      await way();
      await expect.poll(() => answers(page)).toEqual([['123', 7]]);
      // Leaves 600 ms for a second answer that might follow while the screen goes away.
      await page.clock.runFor(600);
      expect(await answers(page)).toHaveLength(1);
    }
  });

  test('keeps a filled text that was only looked at', async ({ app, page }) => {
    await showForAnswer(app, 'InputTextPage', { text: '重废', isText: true, bottomText: '最多 240 字' });
    await expect(page.getByText('最多 240 字')).toBeVisible();
    await page.getByRole('button', { name: '完成' }).click();
    await expect(field(page)).toHaveCount(0);
    // Untouched text is handed back all the same, and the id is undefined as none was given.
    expect(await answers(page)).toEqual([['重废', undefined]]);
  });
});

test.describe('list picker', () => {
  test.beforeEach(({ app }) => app.open());

  test('picks once and marks the present choice', async ({ app, page }) => {
    await showForAnswer(app, 'ListViewPage', { id: 'unit', array: ['吨', '公斤', '件'], index: 1 });
    // Positions count from 0, so index 1 marks 公斤.
    await expect(button(page, '公斤')).toHaveAttribute('aria-selected', 'true');
    await tapBoth(page, '件', '吨');
    await app.screen('HomePage');
    // The first of the two taps counts. The answer holds the text, the id, the position 2 and the
    // whole list.
    expect(await answers(page)).toEqual([['件', 'unit', 2, ['吨', '公斤', '件']]]);
  });

  test('adds and deletes entries of the caller’s own list', async ({ app, page }) => {
    await showForAnswer(app, 'ListViewPage', { array: ['甲', '乙'], index: 1, showAddButton: true, canSwipe: true });
    await page.getByRole('button', { name: '新增' }).click();
    // Adding with the field still empty leaves the dialog open.
    await page.getByText('增加').click();
    await expect(page.getByText('新增选项')).toBeVisible();
    await field(page).fill('丙');
    await page.getByText('增加').click();
    await expect(button(page, '丙')).toBeVisible();
    await expect(page.getByText('新增选项')).toHaveCount(0);

    // The wheel acts where the pointer is, so it must rest on the row before the sideways turn
    // that uncovers the delete button.
    await button(page, '甲').hover();
    await page.mouse.wheel(80, 0);
    await page.getByRole('button', { name: '删除' }).first().click();
    await expect(button(page, '甲')).toHaveCount(0);
    // The mark follows the entry and not its position: 乙 moves from 1 to 0 and stays selected.
    await expect(button(page, '乙')).toHaveAttribute('aria-selected', 'true');
    await button(page, '丙').click();
    // The position and the list are those after both changes, so 丙 is at 1 and 甲 is gone.
    await expect.poll(() => answers(page)).toEqual([['丙', undefined, 1, ['乙', '丙']]]);
  });
});
