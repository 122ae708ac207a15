/*
 * Checks which map app opens for a place, and which map address is kept from the user's
 * subscriptions. The phone's apps are faked by the start of the links they accept. The saved
 * address goes through storage and outlasts each call, so the steps of the last test build on each
 * other.
 */
import { canOpenExternalUrl, openExternalUrl } from '@/native/otherApps/externalUrl';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';

import { getDuvavavUrl, mapNaviGo, saveDuvavavUrl } from './maps';

jest.mock('@/native/otherApps/externalUrl');
/**
 * The & must be encoded, or it would end the title within the link.
 */
const target = { latitude: 31.2, longitude: 121.5, address: '沪太路&1号' };

test.each([
  ['amapuri://', 'amapuri://viewMap?'],
  ['bdapp://', 'bdapp://map/marker?location=31.2,121.5&title=%E6%B2%AA%E5%A4%AA%E8%B7%AF%261%E5%8F%B7&'],
])('a place opens in the map app that is there: %s', async (installed, opened) => {
  jest.mocked(canOpenExternalUrl).mockImplementation(async (url) => url.startsWith(installed));
  jest.mocked(openExternalUrl).mockResolvedValue();
  await mapNaviGo(target);
  expect(openExternalUrl).toHaveBeenCalledTimes(1);
  expect(openExternalUrl).toHaveBeenCalledWith(expect.stringContaining(opened));
});

test('without a map app the user is told to install one', async () => {
  const alert = jest.spyOn(AlertUtils, 'alertWithMsg');
  jest.mocked(canOpenExternalUrl).mockResolvedValue(false);
  await mapNaviGo(target);
  expect(alert).toHaveBeenCalledWith('请先安装百度或者高德地图!');
});

test('the first list that names the map page decides', async () => {
  const saved = () => new Promise(getDuvavavUrl);
  expect(await saved()).toBeNull();
  saveDuvavavUrl({
    subscription: [{ quanID: 21, url: 'first' }, { quanID: 21, url: 'second' }],
    mySubscribeids: [{ quanID: 21, url: 'third' }, { url: 'ZelvoVideo' }],
  });
  // Within one list the last match wins, and later lists are then skipped, which is why the video
  // entry there goes unnoticed.
  expect(await saved()).toBe('second');
  expect(globals.hasZVVideo).toBe(false);
  saveDuvavavUrl({ subscription: null, otherSubscribeids: [{ url: 'ZelvoVideo' }] });
  expect(globals.hasZVVideo).toBe(true);
  // Lists without a map address write nothing, so the earlier one stays.
  expect(await saved()).toBe('second');
});
