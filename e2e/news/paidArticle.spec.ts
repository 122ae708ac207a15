/*
 * Follows a paid article from the offer through payment to reading and sharing, then a second one
 * whose payment is cancelled. The links to buy are inside the article's frame, the notices and the
 * share button on the screen around it.
 */
import { type App, expect, test } from '../app';
import { button, frame } from '../controls';
import { answerPayment } from '../phone';

const ARTICLE = 380001;

/**
 * Keeps the operation and its first argument only, so that the expectations needn't repeat the
 * rest of the call.
 */
const shares = async (app: App) =>
  (await app.nativeCalls()).filter(({ module }) => module === 'UMengShare').map(({ operation, args }) => [operation, args[0]]);

test('a paid article opens once it is paid for', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  const article = await app.show('VipNewsContentPage', { data: { id: ARTICLE } });
  await frame(article).getByRole('link', { name: '购买本文' }).click();
  await answerPayment(page, '立即支付', '¥19');
  await expect(article.getByText('可在我的-我的购买中查看')).toBeVisible();
  await button(article, '我知道了').click();
  await expect(frame(article).getByText('第一家企业把合同量')).toBeVisible();

  await button(article, '分享文章').click();
  await expect.poll(() => shares(app)).toEqual([['shareWithTitle', '江苏三家电炉厂采购策略深度调查']]);
  await frame(article).getByRole('link', { name: '现场照片' }).click();
  await app.screen('ImageGalleryPage');
  await app.back();

  await frame(article).getByRole('link', { name: '一吨报废汽车' }).click();
  await expect(article).toBeHidden();
  const next = await app.screen('VipNewsContentPage');
  await frame(next).getByRole('link', { name: '全年畅读' }).click();
  await answerPayment(page, '取消支付', '¥298');
  // A cancelled payment must not bring the notice of a purchase.
  await expect(next.getByText('可在我的-我的购买中查看')).toHaveCount(0);
  await button(next, '分享文章').click();
  // This article, still unpaid, is shared as a picture, the paid one above by its title.
  await expect.poll(async () => (await shares(app)).at(-1)).toEqual(['sharePureImage', expect.stringContaining('/pictures/')]);
});
