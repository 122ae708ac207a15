/*
 * Fills in the application and inquiry forms and checks both the messages they show and the bodies
 * they send. Photos are uploaded as soon as they are picked, ahead of the submission, so the tests
 * break the upload and the final save separately. Each form is submitted too early on purpose in
 * several tests, to see which missing entry it names first. The button helper finds the visible
 * controls, write edits a line on a screen of its own, and bodyOf reads what was sent.
 */
import type { Page, Request } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button as named, confirm } from '../controls';
import { pickPhotos as pick } from '../media';
import { passLogin } from '../phone';

const UPLOAD = 'business/uploadPhoto.do';

test.use({ as: 'member' });

/**
 * Leaves out hidden buttons, so that one of the same name on a screen beneath the current one is
 * not matched.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });

/** Fills a line of a form on the screen that it opens. */
async function write(app: App, line: RegExp, text: string): Promise<void> {
  // The same expression finds the line before and after the edit, so it must also match once the
  // text has been added. Callers therefore pass only a beginning, such as /^基地名称/.
  await button(app.page, line).click();
  const input = await app.screen('InputTextPage');
  await input.getByRole('textbox').fill(text);
  await input.getByTestId('navigator-back').click();
  await expect(button(app.page, line)).toContainText(text);
}

/**
 * Takes the pending wait instead of a finished request, so it can be set up before the click that
 * submits. The resulting promise may be awaited more than once, as is done where further fields
 * are checked.
 */
const bodyOf = (request: Promise<Request>) => request.then((sent) => sent.postDataJSON());

test('an importer joins a directory; a failed upload loses nothing, and each photo goes out once', async ({ app, page }) => {
  await app.open();
  await app.show('FactoryBasePage', { id: 5, pid: 36, pName: '进口商', superPid: 36 });
  await page.getByText('申请加入').click();
  const submit = button(page, '确认提交');
  await submit.click();
  await confirm(page, '请填写基地描述');
  // One character more than the limit: of the 151 only 150 are counted.
  await page.getByPlaceholder(/^请简单介绍/).fill('多'.repeat(151));
  await expect(page.getByText('150/150')).toBeVisible();
  await page.getByPlaceholder('请填写基地名称').fill('拉萨雪域矿业');

  // Both replies say ok but carry no address of a photo: one has an empty object in the list, the
  // other no returnValue at all. Each must be treated as a failed upload.
  for (const reply of [{ returnValue: [{}] }, { message: '操作成功' }]) {
    await app.nextAnswer(UPLOAD, { body: { ok: true, ...reply } });
    await pick(page, button(page, '＋添加图片').first());
    await confirm(page, '图片上传出错！');
  }
  const uploads: Request[] = [];
  // Listening starts after the two malformed replies, so those uploads are not in the count that
  // is checked at the end.
  page.on('request', (request) => request.url().endsWith(UPLOAD) && uploads.push(request));
  const add = button(page, '＋添加图片');
  await app.nextAnswer(UPLOAD, { drop: true });
  await pick(page, add.first());
  await confirm(page, '图片上传出错！');
  await expect(page.getByPlaceholder('请填写基地名称')).toHaveValue('拉萨雪域矿业');
  await pick(page, add.first());
  await expect(page.getByText('营业执照 (1/1)')).toBeVisible();
  // The licence takes a single photo, so its add button goes away and the one left belongs to the
  // site photos. The picks below rely on this, as they use the locator without first().
  await expect(add).toHaveCount(1);
  await pick(page, add, 3);
  await expect(page.getByText('场地图片 (3/8)')).toBeVisible();
  // With 3 photos present, 6 more would make 9; the form stops at 8 and takes the add button away.
  // Deleting the eighth leaves the 7 that the sent body must list.
  await pick(page, add, 6);
  await expect(page.getByText('场地图片 (8/8)')).toBeVisible();
  await expect(add).toHaveCount(0);
  await button(page, '删除照片8').click();
  await expect(page.getByText('场地图片 (7/8)')).toBeVisible();

  await page.getByPlaceholder('请填写采购料型').fill('铁矿石');
  await page.getByPlaceholder('请填写详细地址').fill('西藏拉萨城关区1号');
  const phone = page.getByPlaceholder('请填写联系方式');
  // The first number has only ten digits; the second has eleven but starts with 2.
  for (const number of ['1390000000', '23900000000']) {
    await phone.fill(number);
    await submit.click();
    await confirm(page, '请输入正确的手机号码');
  }
  // The hyphen and the space are accepted in the field and must be gone from the number that is
  // sent.
  await phone.fill('139-0000 0000');
  const sent = bodyOf(page.waitForRequest('**/business/saveApply.do'));
  await submit.click();
  expect(await sent).toMatchObject({ id: 5, pId: 36, sms: '13900000000', sell: '', license: expect.stringMatching(/\.png$/) });
  expect((await sent).images.split(',')).toHaveLength(7);
  // One request for the dropped licence, one for its repetition, and one for each of the two picks
  // of site photos: 1 + 1 + 2 = 4. Submitting the form must not upload anything again.
  expect(uploads).toHaveLength(4);
  await confirm(page, '申请已通过');

  const field = page.getByPlaceholder('请输入企业名称');
  await field.fill('拉萨雪域');
  await field.press('Enter');
  await expect(page.getByTestId('scrap-base')).toHaveCount(1);
});

test('a part of an upload can fail, a stalled one can be given up, and what got lost is not done twice', async ({ app, page }) => {
  await app.open();
  await app.show('SteelScrapBasePublishPage');
  const photos = button(page, /^场地图片/);
  const letGo = await app.holdBack(UPLOAD);
  await pick(page, photos);
  // The wait for the failed request is created before the cancel button is pressed, which shows
  // that giving up really ends the request. Only afterwards is the held answer let go, and the
  // line must still read as empty.
  const givenUp = page.waitForEvent('requestfailed');
  await button(page, '取消上传').click();
  await givenUp;
  letGo();
  await expect(photos).toContainText('最多添加');
  // A single address as a plain string has to count as a success too, not only a list of
  // addresses.
  await app.nextAnswer(UPLOAD, { body: { ok: true, returnValue: 'http://h.cn/a.png' } });
  await pick(page, photos);
  await expect(photos).not.toContainText('最多添加');
  // Two photos are sent and one address comes back as null, so the message must say that 1 of 2
  // failed.
  await app.nextAnswer(UPLOAD, { body: { ok: true, returnValue: ['http://h.cn/a.png', null] } });
  await pick(page, photos, 2);
  await confirm(page, '2张图片中有1张上传失败');
  await pick(page, photos);
  await pick(page, button(page, /^营业执照/));
  await write(app, /^基地名称/, '日喀则废钢');
  await write(app, /^详细地址/, '西藏日喀则1号');

  // The first submission ends in a network message with the entries still in place, and the second
  // is confirmed. The inbox must nevertheless hold exactly one approval, so both together may
  // count as one application.
  await app.nextAnswer('business/saveApply.do', { loses: true });
  await button(page, '发布').click();
  await confirm(page, '操作失败，请检查网络后重试');
  await expect(button(page, /^基地名称/)).toContainText('日喀则废钢');
  await button(page, '发布').click();
  await confirm(page, '申请已通过');
  await app.show('InboxPage');
  await expect(page.getByText('您的申请已通过，日喀则废钢已收录。')).toHaveCount(1);
});

test('a scrap base applies with its licence and photos, of which the last pick counts', async ({ app, page }) => {
  await app.open();
  await app.show('SteelScrapBasePublishPage');
  await expect(button(page, /^联系方式/)).toContainText(app.account!.sms);
  const submit = button(page, '发布');
  // The form names one missing entry at a time, in the order licence, site photos, name, address.
  // Each step below supplies just the entry that was asked for and submits again.
  await submit.click();
  await confirm(page, '请上传您的营业执照');
  await pick(page, button(page, /^营业执照/));
  await expect(button(page, /^营业执照/)).toContainText('已上传');
  await submit.click();
  await confirm(page, '请上传您的场地图片');
  // A new pick replaces the former one on this form: after 3 and then 2 photos the line must say
  // 2, not 5.
  for (const count of [3, 2]) {
    await pick(page, button(page, /^场地图片/), count);
    await expect(button(page, /^场地图片/)).toContainText(`已上传 ${count} 张`);
  }
  await submit.click();
  await confirm(page, '基地名称不能为空');
  await write(app, /^基地名称/, '那曲高原废钢');
  await submit.click();
  await confirm(page, '请填写您基地详细的地址');
  await write(app, /^详细地址/, '西藏那曲1号');

  await app.nextAnswer('business/saveApply.do', { code: 500, message: '服务器繁忙' });
  await submit.click();
  await confirm(page, '服务器繁忙');
  // Created after the refused attempt, so it catches the body of the repeated submission.
  const sent = bodyOf(page.waitForRequest('**/business/saveApply.do'));
  await submit.click();
  expect(await sent).toMatchObject({ type: 1, corpName: '那曲高原废钢', buy: null, sell: null, sms: app.account!.sms });
  await confirm(page, '申请已通过');
  await app.screen('HomePage');
});

test('photos still go out when the server has forgotten the login meanwhile', async ({ app, page }) => {
  await app.open();
  await app.show('JoinPage', { id: 5, pid: 36 });
  // The screen was opened with a login, and only now do the cookies go. The upload therefore
  // starts from a page that still takes itself to be logged in.
  await page.context().clearCookies();
  await pick(page, button(page, '＋添加图片').first());
  await expect(page.getByText('营业执照 (1/1)')).toBeVisible();
});

test('makers apply without photos', async ({ app, page }) => {
  await app.open();
  await app.show('SteelScrapBaseDetailPage', { corpID: 40003, pid: 11 });
  await button(page, '厂商申请').click();
  await button(page, '发布').click();
  await confirm(page, '名称不能为空');
  // This variant of the form has no lines for licence, photos or material, which is why the body
  // below has empty images and a null licence.
  await expect(button(page, /^(营业执照|场地图片|采购料型)/)).toHaveCount(0);
  await write(app, /^名 +称/, '林芝轧钢厂');
  await write(app, /^详细地址/, '西藏林芝1号');
  const sent = bodyOf(page.waitForRequest('**/business/saveApply.do'));
  await button(page, '发布').click();
  expect(await sent).toMatchObject({ type: 10, images: '', license: null });
  await confirm(page, '申请已通过');
});

test('photos of scrap go to a base and its neighbours for a price', async ({ app, page }) => {
  // Granted before the app opens, so no permission prompt can get in the way.
  await page.context().grantPermissions(['geolocation']);
  await app.open();
  // Zhangjiagang; Suzhou has another base.
  await app.show('SteelScrapBaseDetailPage', { corpID: 40001 });
  await button(page, '拍照询价').click();
  const submit = button(page, '发布');
  await submit.click();
  await confirm(page, '请上传货源图片');
  await pick(page, button(page, /^货源图片/), 2);
  await expect(button(page, /^货源图片/)).toContainText('已上传 2 张');
  await submit.click();
  await confirm(page, '请填写货物吨数');
  await write(app, /^货物吨数/, '12');
  await submit.click();
  await confirm(page, '请选择货源地');
  await button(page, /^货源地/).click();
  const places = await app.screen('AreaPickerPage');
  // Province, city and district are picked one after another on the same screen; the line shows
  // them with spaces, while the sent address joins them without.
  for (const name of ['江苏', '南京', '鼓楼区']) await named(places, name).click();
  await expect(button(page, /^货源地/)).toContainText('江苏 南京 鼓楼区');

  const copy = page.getByRole('checkbox', { name: '同时向苏州其他1家基地询价' });
  await expect(copy).toBeChecked();
  // The copy to the other base is on by default; unticking it must arrive as sendAll: false. The
  // content checked below is never typed in this test, so it comes from the form itself.
  await copy.click();
  await expect(copy).not.toBeChecked();
  const sent = bodyOf(page.waitForRequest('**/business/saveBaseInquiry.do'));
  await submit.click();
  expect(await sent).toMatchObject({
    content: '老板,这种废钢收么?送到给什么价?',
    address: '江苏南京鼓楼区',
    quantity: '12',
    toCorpID: 40001,
    sendAll: false,
  });
  await confirm(page, '询价已发出');
  await app.show('InboxPage');
  await expect(page.getByText(/^已向张家港.*江苏南京鼓楼区，12吨，2张图片/)).toBeVisible();
});

test.describe('without a login', () => {
  // Overrides the member setting of the file for this group.
  test.use({ as: 'visitor' });

  test('the first photo asks for one, and nothing has to be picked or written again', async ({ app, page }) => {
    await app.open();
    await app.show('JoinPage', { id: 5, pid: 36 });
    await page.getByPlaceholder('请填写基地名称').fill('拉萨雪域矿业');
    // The pick is interrupted by the login. Once that is passed, the chosen photo must be uploaded
    // without a second pick, and the name typed before must still be there.
    await pick(page, button(page, '＋添加图片').first());
    await passLogin(app);
    await expect(page.getByText('营业执照 (1/1)')).toBeVisible();
    await expect(page.getByPlaceholder('请填写基地名称')).toHaveValue('拉萨雪域矿业');
  });
});
