import { type App, expect, test } from '../app';
import { answerPayment } from '../phone';

const ARTICLE = 380001;

const page = (app: App) => app.page.frameLocator('iframe').last();
const shares = async (app: App) =>
  (await app.nativeCalls()).filter(({ module }) => module === 'UMengShare').map(({ operation, args }) => [operation, args[0]]);

test('a paid article opens once it is paid for', async ({ app }) => {
  await app.open();
  await app.logIn('trial');
  await app.push('VipNewsContentPage', { data: { id: ARTICLE } });
  await page(app).getByRole('link', { name: '购买本文' }).click();
  await answerPayment(app.page, '立即支付', '¥19');
  await expect(app.page.getByText('可在我的-我的购买中查看')).toBeVisible();
  await app.page.getByRole('button', { name: '我知道了' }).click();
  await expect(page(app).getByText('第一家企业把合同量')).toBeVisible();

  await app.page.getByRole('button', { name: '分享文章' }).click();
  await expect.poll(() => shares(app)).toEqual([['shareWithTitle', '江苏三家电炉厂采购策略深度调查']]);
  await page(app).getByRole('link', { name: '现场照片' }).click();
  await expect.poll(async () => (await app.routeNames()).at(-1)).toBe('ImageGalleryPage');
  await app.back();

  await page(app).getByRole('link', { name: '一吨报废汽车' }).click();
  await page(app).getByRole('link', { name: '全年畅读' }).click();
  await answerPayment(app.page, '取消支付', '¥298');
  await expect(app.page.getByText('可在我的-我的购买中查看')).toHaveCount(0);
  await app.page.getByRole('button', { name: '分享文章' }).last().click();
  await expect.poll(async () => (await shares(app)).at(-1)).toEqual(['sharePureImage', expect.stringContaining('/pictures/')]);
});
