import { DeviceEventEmitter, NativeModules, PermissionsAndroid } from 'react-native';

import { events } from '@/base/events';
import { globals } from '@/base/globals';
import { device } from '@/native/device/device';
import { openItem } from '@/services/links/openItem';
import { storage } from '@/services/storage/storage';

jest.mock('@/services/links/openItem');
jest.mock('@/services/http/firstScreen', () => ({ firstScreen: async () => undefined }));

const service = {
  setKeepLongConnInBackground: jest.fn(),
  init: jest.fn(),
  getRegistrationID: jest.fn(),
  clearAllNotifications: jest.fn(),
};
NativeModules.JPushModule = service;
device.apiLevel = 33;
const { startPushLinks } = jest.requireActual<typeof import('./pushLinks')>('./pushLinks');
const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');

const settle = () => new Promise((resolve) => setTimeout(resolve));
const pushID = () => storage.load({ key: 'pushID' }).then(
  (record) => record.pushID,
  () => undefined,
);

function notify(event: string, linkurl: string): Promise<unknown> {
  DeviceEventEmitter.emit('NotificationEvent', { notificationEventType: event, extras: { linkurl } });
  return settle();
}

test('the push service starts with the consent, and only messages that the user opens lead to a screen', async () => {
  let end = startPushLinks();
  expect(service.init).not.toHaveBeenCalled();
  expect(request).not.toHaveBeenCalled();

  globals.userPrivacyAgree = true;
  events.leave('JPush', true);
  expect(service.setKeepLongConnInBackground).toHaveBeenCalledWith(true);
  expect(service.init).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenCalledWith('android.permission.POST_NOTIFICATIONS');

  await notify('notificationArrived', 'news/1');
  expect(openItem).not.toHaveBeenCalled();
  await notify('notificationOpened', 'news/2');
  expect(openItem).toHaveBeenLastCalledWith('news', '2', 'push');

  // Android ends the views of an app that the user swipes away, while its scripts may run on.
  end();
  await notify('notificationOpened', 'news/3');
  expect(openItem).toHaveBeenCalledTimes(1);
  end = startPushLinks();
  await settle();
  expect(openItem).toHaveBeenLastCalledWith('news', '3', 'push');
  end();
});

test('the registration id is kept when it comes, however late', async () => {
  globals.userPrivacyAgree = true;
  service.getRegistrationID.mockImplementation((answer: (id: object) => void) => answer({ registerID: '' }));
  const end = startPushLinks();
  events.leave('JPush', true);
  await settle();
  expect(await pushID()).toBeUndefined();

  service.getRegistrationID.mockImplementation((answer: (id: object) => void) => answer({ registerID: '1a0018' }));
  DeviceEventEmitter.emit('ConnectEvent', { connectEnable: true });
  await settle();
  expect(await pushID()).toBe('1a0018');
  end();
});
