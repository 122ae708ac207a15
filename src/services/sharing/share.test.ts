/*
 * Checks the address and texts that reach the native share calls, and when a share is announced.
 * `UMengShare` is mocked, so the cases read the arguments of its last call. `toShare` adds the
 * sharer to a given address too, whereas `toAuctionShare` and `toShareUrlWithoutUI` add it only to
 * the page they build from the id.
 */
import { UMengShare } from '@/native/otherApps/UMengShare';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { settings } from '@/settings';

import {
  toAuctionShare,
  toShare,
  toSharePureImage,
  toShareUrlWithoutUI,
} from './share';

jest.mock('@/native/otherApps/UMengShare', () => ({
  UMengShare: {
    shareWithTitle: jest.fn(async () => undefined),
    shareWithTitleAndPlatformType: jest.fn(async () => undefined),
    sharePureImage: jest.fn(async () => undefined),
  },
}));

const native = jest.mocked(UMengShare);
const news = `${settings.dataHost}/data/news/share.do?id=42`;
const lot = `${settings.dataHost}/data2/disposalNew/share.do?id=42`;

// With sharer 7, an address that has a query gets `&f=7`, one without gets `?f=7`; no sharer
// leaves it alone.
test.each([
  [undefined, undefined, news],
  [undefined, 7, `${news}&f=7`],
  ['https://x.test/a?b=1', 7, 'https://x.test/a?b=1&f=7'],
  ['https://x.test/a', 7, 'https://x.test/a?f=7'],
])('a link %s shared by %s leads to %s', (url, from, address) => {
  toShare(42, '', '标题', url, 'picture', from);
  // The empty text is replaced by one made from the app's name; the last two places are the mini
  // program's.
  const card = ['标题', '泽沃资讯内容分享...', address, 'picture', undefined, undefined];
  expect(native.shareWithTitle).toHaveBeenLastCalledWith(...card);
});

test('lots and direct shares name the sharer in their own pages only', () => {
  const address = () => native.shareWithTitle.mock.lastCall?.[2];
  toAuctionShare(42, '', '', null, null, 7, null, null, 'sell');
  expect(address()).toBe(`${lot}&f=7&label=sell`);
  toAuctionShare(42, '', '', 'https://x.test/a', null, 7, null, null, 'sell');
  expect(address()).toBe('https://x.test/a');

  const direct = () => native.shareWithTitleAndPlatformType.mock.lastCall?.slice(0, 4);
  toShareUrlWithoutUI('WEIXIN', 42, '', '标题', null, null, 7);
  expect(direct()).toEqual(['WEIXIN', '标题', '泽沃资讯内容分享...', `${news}&f=7`]);
  toShareUrlWithoutUI('WEIXIN', 42, '文', '标题', 'https://x.test/a', null, 7);
  expect(direct()).toEqual(['WEIXIN', '标题', '文', 'https://x.test/a']);
});

test('only a finished share is told of', async () => {
  const toast = jest.spyOn(ToastUtils, 'show');
  native.sharePureImage.mockRejectedValueOnce(new Error('cancelled'));
  toSharePureImage('http://x.test/a.png');
  // One turn lets the rejection reach `announce`, which swallows it; checking sooner would prove
  // nothing.
  await Promise.resolve();
  expect(toast).not.toHaveBeenCalled();
  toSharePureImage('http://x.test/a.png');
  await Promise.resolve();
  expect(native.sharePureImage).toHaveBeenLastCalledWith('https://x.test/a.png');
  expect(toast).toHaveBeenCalledWith('分享成功');
});
