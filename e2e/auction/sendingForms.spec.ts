/*
 * Checks what becomes of a form or a photo when the server refuses, keeps the app waiting or no
 * longer accepts the login. Two helpers open the form for 企业处置 and fill it in; the tests then
 * prepare answers or hold them back before they trigger the sending. That order is essential,
 * since a prepared answer has to be in place when the request arrives.
 */
import type { App } from '../app';
import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { pickPhotos } from '../media';
import { logInElsewhere, passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';

test.use({ ...knownPlace, as: 'member' });

async function openForm(app: App) {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await button(board, '发布').click();
  await button(app.page.getByTestId('modalBox2'), '企业处置').click();
  return app.screen('AuctionPublishPages');
}

async function fillForm(app: App) {
  const form = await openForm(app);
  await form.getByPlaceholder('请输入物资/设备名称').fill('二手轧机');
  await form.getByText('请选择行业').click();
  await (await app.screen('ListViewPage')).getByText('钢铁冶金').click();
  await form.getByPlaceholder('详情描述').fill('配件齐全');
  // The phone fills in where it is.
  await expect(form.getByText('请选择所在地')).toHaveCount(0);
  return form;
}

test('a form cannot be left while it is sent, and can again after a refusal', async ({ app, page }) => {
  const form = await fillForm(app);
  // The answer stays pending until the returned function is called, which gives the test time to
  // try both ways out.
  const refuse = await app.holdBack('disposalNew/pubArticle.do', { ok: false, message: '服务繁忙' });
  await button(form, '发布').click();
  await expect(form.getByTestId('loading-view')).toBeVisible();

  const back = form.getByTestId('navigator-back');
  // Without force, the click would wait for whatever covers the button to go away. Neither this
  // nor Escape may leave the form; the dialog that follows shows it is still there.
  await back.click({ force: true });
  await page.keyboard.press('Escape');
  refuse();
  await confirm(page, '服务繁忙');
  await back.click();
  await app.screen('AuctionIndexPage');
});

test('a form that goes out again after a login holds its screen again', async ({ app, page }) => {
  const form = await fillForm(app);
  // The first answer rejects the sending as logged out and the second rejects the renewed login,
  // so the user is led to the login screen.
  await app.nextAnswer('disposalNew/pubArticle.do', { code: -1 });
  await app.nextAnswer('mobile/login.do', { code: -2 });
  await button(form, '发布').click();
  await button(await app.screen('UserLoginPage'), '账号密码').click();
  // Set only now, when the first sending has already been answered, so that it holds back the
  // second one.
  const letGo = await app.holdBack('disposalNew/pubArticle.do');
  await passLogin(app, app.account);
  // Nobody has tapped 发布 again: the login alone sends the form once more.
  await expect(form.getByTestId('loading-view')).toBeVisible();

  await form.getByTestId('navigator-back').click({ force: true });
  await page.keyboard.press('Escape');
  letGo();
  await confirm(page, '发布成功');
  await app.screen('AuctionIndexPage');
});

test.describe('a photo that is picked after another phone has signed the user out', () => {
  test('waits for their login', async ({ app, page }) => {
    const form = await openForm(app);
    await app.nextAnswer('business/uploadPhoto.do', { code: -1 });
    await app.nextAnswer('mobile/login.do', { code: -2 });
    await pickPhotos(page, button(form, '＋添加图片'));
    const login = await app.screen('UserLoginPage', { code: -2 });
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    await button(login, '账号密码').click();
    await passLogin(app, app.account);
    // The photo was picked once, before the login, and is uploaded afterwards without a second
    // pick.
    await expect(form.getByTestId('photo')).toHaveCount(1);
  });

  test('is not sent for another account', async ({ app, page, request }) => {
    const form = await openForm(app);
    // Here the login is really lost to another device, not merely refused by a prepared answer.
    await logInElsewhere(request, app.account!.sms);
    await pickPhotos(page, button(form, '＋添加图片'));
    await button(await app.screen('UserLoginPage'), '账号密码').click();
    // Called without app.account, unlike the test above, so someone else logs in. The waiting
    // photo must then fail and leave neither an upload nor a picture behind.
    await passLogin(app);
    await confirm(page, '图片上传出错！');
    await expect(form.getByTestId('upload')).toHaveCount(0);
    await expect(form.getByTestId('photo')).toHaveCount(0);
  });
});
