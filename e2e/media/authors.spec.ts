/*
 * Follows authors through opening an account, having it reviewed, writing articles, and being
 * followed. `writeArticle` fills a composer and leaves it unsent, so that each test can choose its
 * own way on: the preview, a puzzle or a login in between. Server refusals are prepared with
 * `app.nextAnswer` just before the tap that meets them. Dialogs must be answered in the order they
 * appear, with `confirm` for plain messages and `answer` for questions.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { type App, expect, test } from '../app';
import { button, confirm, frame, type View } from '../controls';
import { pickFiles, pickPhotos } from '../media';
import { drop, passLogin, puzzleBox } from '../phone';

/**
 * Finds the dialog by its question first, since a reply such as 取消 can also be a button on the
 * screen beneath.
 */
const answer = (page: Page, question: string, reply: string) =>
  button(page.getByRole('alertdialog').filter({ hasText: question }), reply).click();

/** Shows the user's account anew. */
async function lookAgain(app: App) {
  await app.back();
  return app.show('MyZelvoIndexPage');
}

/**
 * Expects an empty composer. It leaves a cover, a title, a category, one text and three pictures,
 * enough for the article to be published.
 */
async function writeArticle(page: Page, composer: View, title: string) {
  await pickPhotos(page, button(composer, '添加封面'));
  await composer.getByPlaceholder('请输入一个标题').fill(title);
  await composer.getByText('请选择一个类别').click();
  await page.getByText('钢厂动态').click();
  await button(composer, '文字').click();
  await composer.getByPlaceholder('请输入文字').fill('到货少了<三成>\n明天再看');
  // A tap beside the text closes the keyboard, and the buttons come back.
  await composer.getByText('文章', { exact: true }).click();
  // Waits for each picture to appear before adding the next, so the picks cannot overtake each
  // other.
  for (const count of [1, 2, 3]) {
    await pickPhotos(page, button(composer, '图片'));
    await expect(composer.getByTestId('article-picture')).toHaveCount(count);
  }
}

test.describe('a user without an account', () => {
  test.use({ as: 'member' });

  test('opens one, which is refused, mended and approved, and publishes an article', async ({ app, page }) => {
    await app.open();
    let home = await app.show('MyZelvoIndexPage');
    await expect(home.getByText('对不起,您尚未开通泽沃号...')).toBeVisible();
    await button(home, '我要开通').click();
    let form = await app.screen('EditZelvoUserPage');
    await button(form, '开通').click();
    await confirm(page, '请上传头像');
    await pickPhotos(page, form.getByText('上传头像'));
    // The phone number in the nickname is what gets this first request refused. The form itself
    // accepts it, and the reason appears only with the review.
    await form.getByPlaceholder('请输入昵称').fill('江阴老陈13800001111');
    await form.getByText('请简单介绍下').click();
    const editor = await app.screen('InputTextPage');
    await editor.getByPlaceholder('请简单介绍下').fill('二十年废钢老兵');
    await editor.getByText('完成').click();
    await expect(form.getByText('二十年废钢老兵')).toBeVisible();
    await button(form, '开通').click();
    await confirm(page, '修改成功');

    await expect(home.getByText('审核中')).toBeVisible();
    // An account under review cannot publish yet.
    await expect(button(home, '发文章')).toHaveCount(0);
    home = await lookAgain(app);
    // The reason for the refusal is also the way back to the form.
    await home.getByText('不能包含电话号码').click();
    form = await app.screen('EditZelvoUserPage');
    await form.getByPlaceholder('请输入昵称').fill('江阴老陈');
    await button(form, '保存').click();
    await confirm(page, '修改成功');
    await expect(home.getByText('审核中')).toBeVisible();
    // Saving the mended name starts another review, so the screen has to be opened once more
    // before 发文章 is offered.
    home = await lookAgain(app);

    await button(home, '发文章').click();
    const composer = await app.screen('PublishNewsPage');
    await composer.getByText('发布', { exact: true }).click();
    await confirm(page, '请选择一个类别');
    // Carries the account's number, so that the search for the title further down finds this
    // article and no other.
    const title = `今天的到货 ${app.account!.sms}`;
    await writeArticle(page, composer, title);

    await button(composer, '预览').click();
    const preview = await app.screen('PublishPreviewPage');
    await expect(frame(preview).getByText('到货少了<三成>')).toBeVisible();
    // Looks only inside the content, where the cover does not count: three pictures, as many as
    // were added.
    await expect(frame(preview).locator('[data-part=content] img')).toHaveCount(3);
    await preview.getByText('发布', { exact: true }).click();
    await answer(page, '确定需要发布吗?', '是的');
    await confirm(page, '发布成功!');

    await home.getByText(title).click();
    const article = await app.screen('NewsContentPage');
    await expect(frame(article).getByRole('heading', { level: 1 })).toHaveText(title);
    await expect(frame(article).locator('[data-part=content]')).toContainText('到货少了<三成>');
    await expect(frame(article).locator('[data-part=content] img')).toHaveCount(3);
    await app.back();
  });
});

test.describe('an author', () => {
  test.use({ as: 'author' });

  test('sends an upright photo as a cover of 16 to 9', async ({ app, page }) => {
    await app.open();
    await button(await app.show('MyZelvoIndexPage'), '发文章').click();
    const composer = await app.screen('PublishNewsPage');
    // Twice as high as wide, so a cover of 16 to 9 can only come from cutting it.
    const buffer = await sharp({ create: { width: 320, height: 640, channels: 3, background: 'teal' } }).jpeg().toBuffer();
    await pickFiles(page, button(composer, '添加封面'), [{ name: 'yard.jpg', mimeType: 'image/jpeg', buffer }]);

    const sizes = (pictures: HTMLImageElement[]) => pictures.map((one) => [one.naturalWidth, one.naturalHeight]);
    // At a width of 320 the height is 320 × 9 / 16 = 180. The precision of -0.5 allows a
    // difference below about 1.58 pixels, so 179 and 181 pass as well.
    await expect.poll(() => composer.locator('img').evaluateAll(sizes)).toContainEqual([320, expect.closeTo(180, -0.5)]);
  });

  test('is asked before anything written is lost', async ({ app, page }) => {
    await app.open();
    const home = await app.show('MyZelvoIndexPage');
    await button(home, '发文章').click();
    const composer = await app.screen('PublishNewsPage');
    await button(composer, '文字').click();
    // An empty text goes without a question. Only the written one further down is worth asking
    // about.
    await button(composer, '删除').click();
    await expect(composer.getByText('点击下面的按钮可以添加一段文字或一张图片')).toBeVisible();

    await button(composer, '文字').click();
    const text = composer.getByPlaceholder('请输入文字');
    await text.fill('第一行');
    await button(composer, '删除').click();
    await answer(page, '确定要删除此段文字吗?', '取消');
    // Escape stands for going back. It must raise the same question as 取消 in the heading, and the
    // refusal must keep the text.
    await page.keyboard.press('Escape');
    await answer(page, '您的文章还在编辑中', '取消');
    await composer.getByPlaceholder('请输入一个标题').fill('标题');
    await composer.getByText('请选择一个类别').click();
    await page.getByText('期货', { exact: true }).last().click();

    await app.nextAnswer('business/saveArticle.do', { code: 0, message: '请稍后再试' });
    await composer.getByText('发布', { exact: true }).click();
    await answer(page, '确定需要发布吗?', '是的');
    await confirm(page, '请稍后再试');
    // A refused save shows two messages in turn, the server's and then a general one. Both have to
    // be closed before the composer can be used.
    await confirm(page, '操作失败');
    await expect(text).toHaveValue('第一行');
    await composer.getByText('取消', { exact: true }).click();
    await answer(page, '您的文章还在编辑中', '确定');
    await app.screen('MyZelvoIndexPage');
  });

  test('keeps an article through a puzzle and a login, after which it is published', async ({ app, page }) => {
    await app.open();
    await button(await app.show('MyZelvoIndexPage'), '发文章').click();
    const composer = await app.screen('PublishNewsPage');
    await writeArticle(page, composer, '今天的到货');
    const publish = async () => {
      await composer.getByText('发布', { exact: true }).click();
      await answer(page, '确定需要发布吗?', '是的');
    };
    // This code makes the app ask for a puzzle instead of reporting a failure. The article waits
    // in the composer meanwhile, and is sent by a new tap.
    await app.nextAnswer('business/saveArticle.do', { code: -429 });
    await publish();
    await expect(puzzleBox(page)).toBeVisible();
    await drop(page);
    await confirm(page, '验证通过！');

    await app.nextAnswer('business/saveArticle.do', { code: -1 });
    // Both answers are laid out before the tap: the save is refused with -1, and the login request
    // that follows fails with -2, which brings up the login screen.
    await app.nextAnswer('mobile/login.do', { code: -2 });
    await publish();
    const login = await app.screen('UserLoginPage');
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    await button(login, '账号密码').click();
    await passLogin(app, app.account);
    // No further tap on 发布 comes between the login and this message: the interrupted save is
    // carried on by itself.
    await confirm(page, '发布成功!');
    await app.screen('MyZelvoIndexPage');
  });

  test('does not leave their profile to someone else who logs in over its form', async ({ app, page }) => {
    await app.open();
    const home = await app.show('MyZelvoIndexPage');
    await home.getByText('废钢老孙工作室').click();
    const form = await app.screen('EditZelvoUserPage');
    await app.nextAnswer('business/saveOrUpdateZelvoSign.do', { code: -1 });
    await app.nextAnswer('mobile/login.do', { code: -2 });
    await button(form, '保存').click();
    await button(await app.screen('UserLoginPage'), '账号密码').click();
    // Logs in as someone other than the author, unlike the test above, which passes `app.account`.
    // The form must then close, and the screen beneath must show a user without an account.
    await passLogin(app);
    await app.screen('MyZelvoIndexPage');
    await expect(button(home, '我要开通')).toBeVisible();
  });

  test('is followed, and the follow can be taken back', async ({ app, page }) => {
    await app.open();
    const account = await app.show('MyZelvoIndexPage', { corpID: '30008' });
    await button(account, '关注').click();
    await confirm(page, '操作成功');
    await button(account, '已关注').click();
    await answer(page, '是否取消关注?', '是的');
    await confirm(page, '操作成功');
    await expect(button(account, '关注')).toBeVisible();
  });

  test('keeps articles and videos apart, and deletes one', async ({ app, page }) => {
    await app.open();
    // The author's own id goes into the prepared videos, so that the list belongs to the account
    // that is open.
    const { corpID } = (await app.post('business/ZelvoSign.do')).result.zelvoSign;
    const videoAnswer = (titles: string[]) => ({
      body: {
        ok: true,
        returnValue: {
          zelvoSign: { zelvoSignID: 1, corpID, nickname: '老孙' },
          list: titles.map((videoTitle, index) => ({ zelvoVideoID: index, corpID, videoTitle })),
        },
      },
    });
    // The video tab depends on this switch, which has to be set before the screen is built.
    await page.evaluate(() => ((window as any).__app.globals.hasZVVideo = true));
    const home = await app.show('MyZelvoIndexPage');
    await expect(home.getByText('尚未发表文章')).toBeVisible();
    await app.nextAnswer('business/getMyZelvoVideo.do', videoAnswer(['码头实拍', '夜里的钢厂']));
    await home.getByRole('tab', { name: '视频' }).click();
    await expect(home.getByText('码头实拍')).toBeVisible();
    await expect(home.getByText('尚未发表文章')).toHaveCount(0);

    await app.nextAnswer('business/delZelvoSignVideo.do', { body: { ok: true, returnValue: true } });
    // The server holds none of these videos, so the list read after the deletion is prepared too,
    // with the first title left out.
    await app.nextAnswer('business/getMyZelvoVideo.do', videoAnswer(['夜里的钢厂']));
    await button(home, '删除').first().click();
    await answer(page, '确定需要删除吗?', '确定');
    await confirm(page, '操作成功');
    await expect(home.getByText('码头实拍')).toHaveCount(0);
    // Going back to the articles must show their own empty list, untouched by what happened among
    // the videos.
    await home.getByRole('tab', { name: '文章' }).click();
    await expect(home.getByText('尚未发表文章')).toBeVisible();
  });
});
