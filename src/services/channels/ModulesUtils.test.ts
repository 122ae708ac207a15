/*
 * Plays the consent flow with the device read and the user query faked, taking a JPush event as
 * the sign that the services have started. The module remembers a start beyond the end of a test,
 * so order matters: the test about agreeing must be the first to start anything.
 */
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import { DBManager } from '@/services/storage/DBManager';
import { DeviceInfo } from '@/services/device/DeviceInfo';
import { ModulesUtils } from './ModulesUtils';
import { storage } from '@/services/storage/storage';

const readDevice = jest.spyOn(DeviceInfo, 'asyncInfoByDebug');
const readUser = jest.spyOn(DBManager, 'queryUserInfo');
const started = jest.fn();
events.on('JPush', started);

const info = { version: '1', buildNumber: '1', systemVersion: '14', brand: 'b', model: 'm' };

beforeEach(() => {
  // Must be undefined, not null: preLoadModulesData takes any other value for a newer answer and
  // leaves it alone.
  delete globals.userPrivacyAgree;
  globals.__SYSTEM_INFO__ = null;
  readDevice.mockImplementation(async () => void (globals.__SYSTEM_INFO__ = info));
  readUser.mockResolvedValue(null);
});

test('without consent nothing is read and nothing starts', async () => {
  const done = jest.fn();
  await ModulesUtils.preLoadModulesData();
  ModulesUtils.initSDK(done);
  ModulesUtils.saveUserPrivacyConfirmData(false, done);
  expect(done).toHaveBeenCalledTimes(2);
  expect(readDevice).not.toHaveBeenCalled();
  expect(DeviceInfo.syncInfoByRelease()).toBeNull();
  expect(started).not.toHaveBeenCalled();
});

test('agreeing starts the services once, even when the device had been read before', async () => {
  // With the device already read, only the missing start makes the first call run initSDK; the
  // second finds both and just calls back.
  globals.__SYSTEM_INFO__ = info;
  await new Promise<void>((done) => ModulesUtils.saveUserPrivacyConfirmData(true, done));
  await new Promise<void>((done) => ModulesUtils.saveUserPrivacyConfirmData(true, done));
  expect(started).toHaveBeenCalledTimes(1);
  expect(started).toHaveBeenCalledWith(true);
});

test('a stored user counts as consent, even after a stored refusal', async () => {
  // Only a stored true settles the matter, so false still leads to the user query.
  await storage.save({ key: 'userPrivacyConfirmCache', data: false });
  readUser.mockResolvedValue({ corpID: 5 });
  await ModulesUtils.preLoadModulesData();
  expect(globals.userPrivacyAgree).toBe(true);
  expect(started).toHaveBeenCalledTimes(1);
});

test('clearing forgets the consent and the caches', async () => {
  ModulesUtils.saveUserPrivacyConfirmData(true);
  ModulesUtils.saveSteelCitySearch(['唐山']);
  expect(ModulesUtils.steelSearchCity).toEqual(['唐山']);
  await ModulesUtils.clearModulesDataCaches();
  expect(globals.userPrivacyAgree).toBeNull();
  expect(ModulesUtils.steelSearchCity).toBeNull();
  expect(await ModulesUtils.loadSteelCitySearch()).toBeNull();
  // The stored answer is gone and the user query gives null, so neither source counts as consent.
  expect(await ModulesUtils.loadUserPrivacyConfirmData()).toBe(false);
});
