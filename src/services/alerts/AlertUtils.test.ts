import * as externalUrl from '@/native/otherApps/externalUrl';
import { offerPackage } from '@/native/update/updater';
import { settings } from '@/settings';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import { ALERT_EVENT, type AlertRequest, AlertUtils } from './AlertUtils';
import { checkUpdate, showUpdate } from '@/services/update/update';

jest.mock('@/native/update/updater', () => ({ offerPackage: jest.fn() }));

const shown: AlertRequest[] = [];
events.on(ALERT_EVENT, (request) => shown.push(request));

const opened = jest.spyOn(externalUrl, 'openExternalUrl').mockResolvedValue();
const texts = (request?: AlertRequest) => request?.buttons.map((button) => button.text);

beforeEach(() => {
  shown.length = 0;
  Object.assign(globals, { __IS_ANDROID__: true, userInfo: null });
});

test('an alert has one button unless the second has a text; some messages never show', () => {
  for (const message of ['', undefined, '无法连接到服务器', '您尚未开通泽沃号', { no: 'text' }]) {
    AlertUtils.alertWithMsg(message as string);
  }
  expect(shown).toEqual([]);
  AlertUtils.alertWithMsg('失败');
  AlertUtils.alertWithMsg('删除?', '删除', null, '取消');
  expect(shown.map(texts)).toEqual([['确定'], ['删除', '取消']]);
  expect(shown[0]).toMatchObject({ title: '泽沃资讯', message: '失败' });
});

test('a refused permission is named, with a way to the settings on iOS', () => {
  AlertUtils.alertMessageWithPermissions('location');
  expect(shown[0].message).toBe('获取位置权限失败,请到设置里打开相应权限');
  expect(texts(shown[0])).toEqual(['确定']);
  globals.__IS_ANDROID__ = false;
  AlertUtils.alertMessageWithPermissions('日历');
  expect(shown[1].message).toBe('获取日历权限失败，请前往设置里面打开应用权限');
  expect(texts(shown[1])).toEqual(['确定', '取消']);
});

test('a locked account leads to the specialist, or to the hotline', () => {
  AlertUtils.lockAccount();
  expect(shown[0].message).toBe('您的账号登录异常，请联系客服');
  shown[0].buttons[0].onPress?.();
  expect(opened).toHaveBeenLastCalledWith(`tel:${settings.hotline}`);
  globals.userInfo = { corpID: 1, name: '小王' };
  AlertUtils.lockAccount('13800138000');
  expect(shown[1].message).toBe('您的账号登录异常，请联系您的客服专员: 小王');
  shown[1].buttons[0].onPress?.();
  expect(opened).toHaveBeenLastCalledWith('tel:13800138000');
});

describe('a new release', () => {
  test('is offered only when a reply names one, in either spelling', () => {
    globals.__IS_ANDROID__ = false;
    for (const info of [null, {}, { url: 'u' }]) checkUpdate(info);
    expect(shown).toEqual([]);
    checkUpdate({ isForceUpdate: true, isUpdate: false, url: 'https://h/a' });
    expect(shown[0]).toMatchObject({
      title: '发现新版本，是否升级到最新版本？',
      message: '1，修复若干bug。\n2，优化运行性能。',
    });
    expect(texts(shown[0])).toEqual(['升级']);
    checkUpdate({ update: true, updateUrl: 'https://h/b', version: '2.0' });
    expect(texts(shown[1])).toEqual(['取消', '升级']);
    shown[1].buttons[1].onPress?.();
    expect(opened).toHaveBeenLastCalledWith('https://h/b');
  });

  test('goes to the installer of the Android app, or to an alert where there is none', () => {
    jest.mocked(offerPackage).mockReturnValueOnce(true);
    checkUpdate({ isUpdate: true, url: 'https://h/a.apk', md5: 'm' }, true);
    expect(offerPackage).toHaveBeenCalledWith(
      expect.objectContaining({ updateUrl: 'https://h/a.apk', md5: 'm', forceDialog: true, forced: false }),
    );
    expect(shown).toEqual([]);
    checkUpdate({ isUpdate: true, url: 'https://h/a.apk' });
    expect(shown).toHaveLength(1);
  });

  test('that is mandatory can only be confirmed', () => {
    showUpdate(true, true, 'https://h/a');
    showUpdate(true, false, 'https://h/a');
    showUpdate();
    expect(shown.map(texts)).toEqual([['确定'], ['更新', '取消']]);
  });
});
