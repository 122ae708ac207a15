/*
 * Presses the three targets of the share panel and checks which native operation each one reaches,
 * and with which arguments in which order. The first test expects the Android operations, the
 * second switches the platform flag and expects those of the iPhone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { UMengShare } from '@/native/otherApps/UMengShare';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';

import { ShareViewHint } from './ShareViewHint';

// Each operation has to return a promise, since the panel calls `catch` on what it gets.
jest.mock('@/native/otherApps/UMengShare', () => ({
  UMengShare: {
    toShareMiniProgram: jest.fn(async () => undefined),
    toShareImage: jest.fn(async () => undefined),
    shareWithTitleAndPlatformType: jest.fn(async () => undefined),
    sharePureImageWithPlatformType: jest.fn(async () => undefined),
  },
}));

const native = jest.mocked(UMengShare);
const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation(() => undefined);

/**
 * Presses in a fixed order, on which the expected lists of calls depend.
 */
const pressAll = () =>
  ['微信', '朋友圈', '微信收藏'].forEach((name) => fireEvent.press(screen.getByText(name)));

test('a mini program goes to a chat only, and a picture anywhere', () => {
  const card = { content: '介绍', url: 'https://x.test', miniId: 'gh_1', page: 'pages/a' };
  const { unmount } = render(<ShareViewHint {...card} />);
  pressAll();
  // The title was left out, so the app's name stands in; `undefined` is the missing thumbnail.
  const expected = ['泽沃资讯', '介绍', 'https://x.test', undefined, 'pages/a', 'gh_1'] as const;
  expect(native.toShareMiniProgram.mock.calls).toEqual([expected]);
  expect(alert.mock.calls).toEqual([['获取失败,请重试'], ['获取失败,请重试']]);

  // The first panel has to go, or `getByText` would find each name twice.
  unmount();
  render(<ShareViewHint image="http://x.test/a.png" />);
  pressAll();
  // The panel was given `http`; the picture is expected to go out as `https`.
  const picture = 'https://x.test/a.png';
  expect(native.toShareImage.mock.calls).toEqual([
    [picture, 'WEIXIN'],
    [picture, 'WEIXIN_CIRCLE'],
    [picture, 'WEIXIN_FAVORITE'],
  ]);
});

test('an iPhone gets its own operations', () => {
  globals.__IS_ANDROID__ = false;
  render(<ShareViewHint image="https://x.test/a.png" miniId="gh_1" page="pages/a" />);
  pressAll();
  expect(native.shareWithTitleAndPlatformType.mock.calls[0]).toEqual(
    ['WEIXIN', '泽沃资讯', undefined, undefined, undefined, 'gh_1', 'pages/a'],
  );
  expect(native.sharePureImageWithPlatformType.mock.calls.map((call) => call[0])).toEqual([
    'WEIXIN_CIRCLE',
    'WEIXIN_FAVORITE',
  ]);
});
