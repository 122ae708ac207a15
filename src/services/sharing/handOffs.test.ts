/*
 * Checks how a user is handed on to WeChat, other apps and the points mall, how a video is
 * converted, and above all what is told when that fails. Native calls and `HttpUtils.post` are
 * replaced by mocks, whose one-time answers choose the branch that `handOffs` takes. Call counts
 * add up within a test, so the order of its steps matters.
 */
import { canOpenExternalUrl, openExternalUrl } from '@/native/otherApps/externalUrl';
import { OnlinePay } from '@/native/otherApps/OnlinePay';
import { convertVideo } from '@/native/video/videoConversion';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { globals } from '@/base/globals';

import { convertMovToMp4, openURL, toJifenShop, toPelko, toWxMiniProgram } from './handOffs';

// The bare `canOpenExternalUrl` mock returns undefined, on which `isPelkoInstalled` can't call
// `then`, so a test sets its answer first.
jest.mock('@/native/otherApps/externalUrl', () => ({
  canOpenExternalUrl: jest.fn(),
  openExternalUrl: jest.fn(async () => undefined),
}));
jest.mock('@/native/video/videoConversion', () => ({ convertVideo: jest.fn() }));

const canOpen = jest.mocked(canOpenExternalUrl);
const open = jest.mocked(openExternalUrl);
const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation(() => undefined);

test('a mini program starts only when WeChat is there and takes the app', async () => {
  const toast = jest.spyOn(ToastUtils, 'show');
  const supported = jest.spyOn(OnlinePay, 'isWXAppSupportApi').mockResolvedValue(true);
  const registered = jest.spyOn(OnlinePay, 'registerWxApp').mockResolvedValue(true);
  const launch = jest.spyOn(OnlinePay, 'wxLaunchMp');
  await toWxMiniProgram('');
  expect(supported).not.toHaveBeenCalled();
  await toWxMiniProgram('gh_1');
  expect(launch).toHaveBeenCalledWith('gh_1');
  expect(toast).not.toHaveBeenCalled();

  // Registration fails first, then support; in the second case `&&` skips the registration. Both
  // end in the same notice, and the launch count stays at one.
  registered.mockResolvedValueOnce(false);
  await toWxMiniProgram('gh_1');
  supported.mockResolvedValueOnce(false);
  await toWxMiniProgram('gh_1');
  expect(launch).toHaveBeenCalledTimes(1);
  expect(toast.mock.calls).toEqual([['请先下载安装微信！'], ['请先下载安装微信！']]);
});

test('opening an address tells what went wrong', async () => {
  const codes: number[] = [];
  const attempt = () => openURL('app://x', (code) => codes.push(code));
  await openURL('', (code) => codes.push(code));
  canOpen.mockRejectedValueOnce(new Error());
  await attempt();
  canOpen.mockResolvedValueOnce(false);
  await attempt();
  // This answer lasts: the next attempt fails at opening with -400, the last one succeeds and
  // reports nothing, so five calls leave four codes.
  canOpen.mockResolvedValue(true);
  open.mockRejectedValueOnce(new Error());
  await attempt();
  await attempt();
  expect(codes).toEqual([-500, -501, -404, -400]);
});

test('the sibling app is opened at the path, or offered for download', async () => {
  canOpen.mockResolvedValueOnce(true);
  toPelko();
  // `toPelko` returns nothing to await; its alert comes in a promise callback, which has run once
  // this line is past.
  await Promise.resolve();
  expect(alert).toHaveBeenLastCalledWith(expect.stringContaining('打佩可'), '打开', expect.any(Function), '取消');
  alert.mock.lastCall?.[2]?.();
  expect(open).toHaveBeenLastCalledWith('pelko-zelvo://zelvo/');

  canOpen.mockResolvedValueOnce(false);
  toPelko('bases_index');
  await Promise.resolve();
  expect(alert).toHaveBeenLastCalledWith(expect.stringContaining('下载'), '下载', expect.any(Function), '取消');
});

test('the points mall is for full members', () => {
  const post = jest.spyOn(HttpUtils, 'post');
  // The mock calls back before `post` returns, so what follows can be checked without waiting.
  post.mockImplementation(async (_action, _params, callback) => callback('https://mall', null));
  const opened = jest.fn();
  globals.userInfo = { corpID: 1, roleID: 2 };
  toJifenShop(opened);
  expect(post).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith('对不起，积分商城只向泽沃正式会员开放');
  globals.userInfo = { corpID: 1, roleID: 1 };
  toJifenShop(opened);
  expect(opened).toHaveBeenCalledWith(expect.objectContaining({ url: 'https://mall' }));
  for (const [answer, told] of [
    ['未知错误', '操作失败，请稍后再试'],
    [null, '操作失败，请稍后再试'],
    ['积分商城维护中', '积分商城维护中'],
  ]) {
    // Overrides the lasting answer for one call; null and the unknown error become the general
    // text, while the third text is shown as it came.
    post.mockImplementationOnce(async (_action, _params, callback) => callback(null, answer));
    toJifenShop(opened);
    expect(alert).toHaveBeenLastCalledWith(told);
  }
  expect(opened).toHaveBeenCalledTimes(1);
});

test.each([
  ['/new.mp4', 'file:///new.mp4'],
  ['file:///new.mp4', 'file:///new.mp4'],
  ['Canceled', 'old.mov'],
  [null, 'old.mov'],
])('a conversion that answers %s gives %s', async (answer, path) => {
  jest.mocked(convertVideo).mockResolvedValueOnce(answer);
  expect(await convertMovToMp4('old.mov')).toBe(path);
});
