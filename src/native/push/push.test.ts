const PermissionsAndroid = { request: jest.fn() };
const Linking = { sendIntent: jest.fn(), openSettings: jest.fn().mockResolvedValue(undefined) };

/** The modules as the app finds them in a build with these native ones. */
function build(NativeModules: object) {
  jest.resetModules();
  const DeviceEventEmitter = { addListener: jest.fn() };
  jest.doMock('react-native', () => ({ DeviceEventEmitter, Linking, NativeModules, PermissionsAndroid }));
  jest.doMock('expo-application', () => ({ applicationId: 'com.zelvo.app' }));
  jest.doMock('../device/device', () => ({ device: { apiLevel: 33 } }));
  return {
    ...jest.requireActual<typeof import('./pushService')>('./pushService'),
    ...jest.requireActual<typeof import('./notificationSettings')>('./notificationSettings'),
  };
}

test('a build without the push service asks for nothing and allows nothing', async () => {
  const { pushService, checkNotifyEnabled } = build({});
  pushService.start();
  pushService.clearNotifications();
  expect(PermissionsAndroid.request).not.toHaveBeenCalled();
  expect(await pushService.registration()).toBeNull();
  expect(await checkNotifyEnabled()).toBe(false);
});

test.each([
  [1, true],
  [0, false],
  [-1, false],
])('the service answers %i to whether notifications are allowed', async (state, allowed) => {
  const JPushModule = { isNotificationEnabled: (answer: (state: number) => void) => answer(state) };
  expect(await build({ JPushModule }).checkNotifyEnabled()).toBe(allowed);
});

test('a phone without a page for notifications opens the settings of the app', async () => {
  Linking.sendIntent.mockRejectedValue(new Error('Could not launch'));
  build({}).openNotifySetting();
  await new Promise((resolve) => setTimeout(resolve));
  const [action, [app]] = Linking.sendIntent.mock.lastCall;
  expect([action, app.value]).toEqual(['android.settings.APP_NOTIFICATION_SETTINGS', 'com.zelvo.app']);
  expect(Linking.openSettings).toHaveBeenCalled();
});
