import { readFileSync } from 'node:fs';

import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { pickFiles, pickPhotos } from '../media';
import { knownPlace } from '../phoneOptions';

test.use({ ...knownPlace, as: 'member' });

test('a factory sells a used rolling mill, and finds it on the board', async ({ app, page }) => {
  await app.open();
  const board = await app.showTab('AuctionIndexPage');
  await button(board, '发布').click();
  await button(page.getByTestId('modalBox2'), '供  应').click();
  const form = await app.screen('AuctionPublishPages', { type: 'sell' });
  await expect(form.getByText('江苏 无锡 江阴市')).toBeVisible();

  const title = form.getByPlaceholder('请输入物资/设备名称');
  await button(form, '发布').click();
  await confirm(page, '标题不能为空');
  await expect(title).toBeInViewport();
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
  await form.getByPlaceholder('详情描述').fill('2016年投产，<配件>齐全');

  await pickPhotos(page, button(form, '＋添加图片'), 2);
  await expect(form.getByTestId('photo')).toHaveCount(2);
  const buffer = readFileSync('server/data/files/videos/yard.mp4');
  await pickFiles(page, button(form, '视频(可选)'), [{ name: 'mill.mp4', mimeType: 'video/mp4', buffer }]);
  await button(form, '播放视频').click();
  await expect(form.getByTestId('video-layer')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(form.getByTestId('video-layer')).toHaveCount(0);

  await app.nextAnswer('disposalNew/pubSalesNote.do', { code: 500, message: '服务繁忙' });
  await button(form, '发布').click();
  await confirm(page, '服务繁忙');
  await expect(title).toHaveValue('二手五百五轧机');
  await button(form, '发布').click();
  await confirm(page, '发布成功');

  await app.screen('AuctionIndexPage');
  await board.getByRole('tab', { name: '供应', exact: true }).click();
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
