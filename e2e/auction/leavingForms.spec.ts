/*
 * Checks on four forms that leaving doesn't silently lose what was written: an untouched form
 * closes at once, a filled one asks first. FORMS holds what differs between them, so one loop
 * serves all four, and each round ends on HomePage, where the next one starts.
 */
import { expect, test } from '../app';
import { button } from '../controls';
import { knownPlace } from '../phoneOptions';

test.use({ ...knownPlace, as: 'member' });

const FORMS = [
  { route: 'AuctionPublishPages', data: { type: 'sell' }, field: '请输入物资/设备名称' },
  { route: 'AssetNewPublishPage', data: { type: 'buy' }, field: '请填写标题' },
  { route: 'AddSubscribePages', data: {}, field: '一次只能输入一个关键词' },
  { route: 'AddSubscribePage', data: {}, field: '请输入关键词' },
] as const;

test('publishing and subscribing ask before they throw away what was written', async ({ app, page }) => {
  await app.open();
  for (const { route, data, field } of FORMS) {
    const untouched = await app.show(route, data);
    await expect(untouched.getByPlaceholder(field)).toBeVisible();
    await untouched.getByTestId('navigator-back').click();
    await app.screen('HomePage');

    const form = await app.show(route, data);
    await form.getByPlaceholder(field).fill('轧机');
    const question = page.getByRole('alertdialog').filter({ hasText: '是否需要退出' });
    // Escape and the browser's history must ask just like the back button. Refusing keeps the form
    // and its text, so the same form can be left again by the next way.
    for (const leave of [() => page.keyboard.press('Escape'), () => page.evaluate(() => window.history.back())]) {
      await leave();
      await button(question, '取消').click();
      await expect(form.getByPlaceholder(field)).toHaveValue('轧机');
    }
    await form.getByTestId('navigator-back').click();
    await button(question, '确定').click();
    await app.screen('HomePage');
  }
});
