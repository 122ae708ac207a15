import { NativeModules, Platform } from 'react-native';

import { forwardNativeEvents } from './nativeEvents';
import { getDeviceToken } from './pushToken';

let mockLinked = true;
const mockLibrary = {
  requestPermissionsAsync: jest.fn(() => new Promise(() => undefined)),
  getDevicePushTokenAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: () => mockLibrary.getLastNotificationResponse.mockReturnValue(null),
  addNotificationResponseReceivedListener: jest.fn((_listener: () => void) => ({ remove: jest.fn() })),
};
jest.mock('expo', () => ({ requireOptionalNativeModule: () => (mockLinked ? {} : null) }));
jest.mock('expo-notifications', () => mockLibrary);

const settle = () => jest.advanceTimersByTimeAsync(0);
const opened = (payload: object) =>
  mockLibrary.getLastNotificationResponse.mockReturnValue({ notification: { request: { trigger: { payload } } } });

beforeEach(() => {
  jest.useFakeTimers();
  Platform.OS = 'ios';
  mockLinked = true;
});
afterEach(() => jest.useRealTimers());

test("the phone's token comes whatever the user says to notifications, and is not waited for too long", async () => {
  mockLibrary.getDevicePushTokenAsync.mockResolvedValueOnce({ type: 'ios', data: '0a1b' });
  expect(await getDeviceToken()).toBe('0a1b');

  mockLibrary.getDevicePushTokenAsync.mockReturnValueOnce(new Promise(() => undefined));
  const late = expect(getDeviceToken()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(5000);
  await late;
});

test('a build without the library has no token and asks for nothing', async () => {
  mockLinked = false;
  await expect(getDeviceToken()).rejects.toThrow();
  NativeModules.Tools = { getToken: async () => 'of the module' };
  expect(await getDeviceToken()).toBe('of the module');
  expect(mockLibrary.requestPermissionsAsync).not.toHaveBeenCalled();
});

test('a message that started the app is opened once, and so is each later one', async () => {
  const emit = jest.fn();
  opened({ type: 'news', articleID: 1 });
  const end = forwardNativeEvents(emit);
  await settle();
  const [listener] = mockLibrary.addNotificationResponseReceivedListener.mock.lastCall!;
  listener();
  expect(emit.mock.calls).toEqual([['postNotification', { type: 'news', articleID: 1 }]]);

  opened({ type: 'news', articleID: 2 });
  listener();
  expect(emit).toHaveBeenLastCalledWith('postNotification', { type: 'news', articleID: 2 });
  end();
  expect(mockLibrary.addNotificationResponseReceivedListener.mock.results[0].value.remove).toHaveBeenCalled();
});
