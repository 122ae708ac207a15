/*
 * Walks a member through three forms for publishing and one screen that saves a code as a picture.
 * A form is first sent incomplete so that its dialogs appear, then completed, and the outcome is
 * read either from the body of the request or from the listing that turns up on the board. The
 * steps of a test build on each other, since each dialog is confirmed before the next field is
 * filled. Waits for a request are set up before the click that causes it.
 */
import { readFileSync } from 'node:fs';

import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { pickFiles, pickPhotos } from '../media';
import { knownPlace } from '../phoneOptions';
import { requestsOf } from '../requests';

test.use({ ...knownPlace, as: 'member' });

test('a factory sells a used rolling mill, and finds it on the board', async ({ app, page }) => {
  await app.open();
  await app.showTab('VipPage');
  const board = await app.showTab('AuctionIndexPage');
  await board.getByRole('tab', { name: '供应', exact: true }).click();
  await expect(board.getByTestId('listing').first()).toContainText('供应');
  await button(board, '发布').click();
  await button(page.getByTestId('modalBox2'), '供  应').click();
  const form = await app.screen('AuctionPublishPages', { type: 'sell' });
  // No step has chosen a place. The form fills it in by itself, which rests on the knownPlace
  // options set for the whole file.
  await expect(form.getByText('江苏 无锡 江阴市')).toBeVisible();

  const title = form.getByPlaceholder('请输入物资/设备名称');
  // The form is sent three times too early. Title, industry and quantity are checked in that
  // order, so each round fills just the field that the last dialog asked for.
  await button(form, '发布').click();
  await confirm(page, '标题不能为空');
  await title.fill('二手五百五轧机');
  await button(form, '发布').click();
  await confirm(page, '请选择所属行业');
  await form.getByText('请选择行业').click();
  const industries = await app.screen('ListViewPage');
  await industries.getByText('钢铁冶金').click();
  await expect(form.getByText('钢铁冶金')).toBeVisible();
  await button(form, '发布').click();
  await confirm(page, '请填写数量');
  await form.getByPlaceholder('请输入数量').fill('2台');
  await form.getByPlaceholder('请输入成色').fill('8');
  // The angle brackets matter. The last step looks for this very text in the detail page, where
  // <配件> would vanish if the description were taken for markup.
  await form.getByPlaceholder('详情描述').fill('2016年投产，<配件>齐全');

  await pickPhotos(page, button(form, '＋添加图片'), 2);
  await expect(form.getByTestId('photo')).toHaveCount(2);
  const buffer = readFileSync('server/data/files/videos/yard.mp4');
  await pickFiles(page, button(form, '视频(可选)'), [{ name: 'mill.mp4', mimeType: 'video/mp4', buffer }]);
  await button(form, '播放视频').click();
  await expect(form.getByTestId('video-layer')).toBeVisible();
  await page.keyboard.press('Escape');
  // Escape may close the video layer only; the form under it has to stay open, because the next
  // steps send it.
  await expect(form.getByTestId('video-layer')).toHaveCount(0);

  // The prepared refusal is used up by the first click. The title must survive it, so that the
  // second click can send the same form without any field being filled again.
  await app.nextAnswer('disposalNew/pubSalesNote.do', { code: 500, message: '服务繁忙' });
  await button(form, '发布').click();
  await confirm(page, '服务繁忙');
  await expect(title).toHaveValue('二手五百五轧机');
  await button(form, '发布').click();
  await confirm(page, '发布成功');

  await app.screen('AuctionIndexPage');
  // To publish is not to buy: other tabs stay as they were.
  const renewed = requestsOf(page, 'report/navigation.do');
  const reports = await app.showTab('VipPage');
  await expect(reports.getByTestId('report-row').first()).toBeVisible();
  // The array grows as requests go out, so it is compared only after a report row is visible.
  // Checked any sooner, an empty array would prove nothing.
  expect(renewed).toEqual([]);
  const home = await app.showTab('HomePage');
  // Being attached is enough here, as the entry may lie outside the visible part of the home
  // screen.
  await expect(home.getByText('二手五百五轧机')).toBeAttached();
  await app.showTab('AuctionIndexPage');
  await board.getByText('二手五百五轧机').filter({ visible: true }).click();
  const listing = await app.screen('AuctionDetailPages');
  await expect(listing.getByText('二手五百五轧机').first()).toBeVisible();
  await expect(listing.frameLocator('iframe').getByText('2016年投产，<配件>齐全')).toBeVisible();
});

test('who wants help with publishing saves the code of the customer service', async ({ app, page }) => {
  await app.open();
  const screen = await app.show('AuctionQRcodePages');
  await button(screen, '保存二维码至相册').click();
  await expect(page.getByText('保存成功！')).toBeVisible();
});

test('the older board takes demand by few fields, with a variety of a channel', async ({ app, page }) => {
  await app.open();
  const form = await app.show('AssetNewPublishPage', { type: 'buy', pid: 7 });
  await form.getByPlaceholder('请填写标题').fill('长期收购废钢');
  await button(form, '发布').click();
  await confirm(page, '请选择品种');
  await button(form, '请选择品种').click();
  const varieties = await app.screen('ListViewPage');
  // Counting starts at zero, so this takes the second button of the list.
  await varieties.getByRole('button').nth(1).click();
  await form.getByPlaceholder('请填写数量').fill('300');
  await button(form, '请选择所在地').click();
  const places = await app.screen('AreaPickerPage');
  for (const name of ['江苏', '无锡', '江阴市']) await button(places, name).click();
  await form.getByPlaceholder(/^请填写真实情况/).fill('现款结算');
  // The promise is created before the click and awaited after it; a request sent in between would
  // otherwise be missed.
  const sent = page.waitForRequest('**/disposal/saveSupplyAndDemand.do');
  await button(form, '发布').click();
  // Only the listed fields are compared. The title gains the prefix 求购:, the places are joined by
  // a comma and then a space, and 吨 is sent although the test never picks a unit.
  expect((await sent).postDataJSON()).toMatchObject({
    type: 'buy',
    title: '求购:长期收购废钢',
    tradeAddress: '江苏,无锡 江阴市',
    unit: '吨',
    vid: expect.anything(),
  });
  await confirm(page, '发布成功');
});

test('the older form for machines asks before it throws away what was written', async ({ app, page }) => {
  await app.open();
  const form = await app.show('AuctionPublishPage', { type: 'sell' });
  await form.getByPlaceholder('6-30个字').fill('二手车床');
  await button(form, '提交发布').click();
  // 二手车床 has four characters and falls short of the six that the placeholder demands; 二手车床十二台 has
  // seven and passes.
  await confirm(page, '标题字数太少');
  await form.getByPlaceholder('6-30个字').fill('二手车床十二台');
  // The ways out are kept as functions so that each starts in its own turn. Both must raise the
  // question, and declining it must leave the form standing for the second way and for the steps
  // below.
  for (const leave of [() => page.keyboard.press('Escape'), () => form.getByTestId('navigator-back').click()]) {
    await leave();
    const question = page.getByRole('alertdialog').filter({ hasText: '是否需要退出' });
    await button(question, '取消').click();
    await expect(question).toHaveCount(0);
  }
  await form.getByPlaceholder(/^800个字以内/).fill('设备更新');
  await form.getByPlaceholder('请填写数字').fill('12');
  // Confirming the picker without moving it replaces the known place with one that begins with
  // 北京,北京.
  await button(form, '江苏 无锡 江阴市').click();
  await button(form, '确定').click();
  await expect(button(form, /^北京,北京,/)).toBeVisible();
  const sent = page.waitForRequest('**/disposal/saveSell.do');
  await button(form, '提交发布').click();
  expect((await sent).postDataJSON()).toMatchObject({ title: '供应：二手车床十二台', unit: '台', validDate: '30', vid: expect.anything() });
  await confirm(page, '发布成功');
});
