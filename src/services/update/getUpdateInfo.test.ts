/*
 * Takes one release check through its stages: before consent, with consent but no device facts,
 * and with them. The steps share the globals and the post mock, so their order matters.
 */
import * as deviceFacts from '@/native/device/deviceFacts';
import { DeviceInfo } from '@/services/device/DeviceInfo';
import { HttpUtils } from '@/services/http/HttpUtils';
import { globals } from '@/base/globals';

import { getUpdateInfo } from './getUpdateInfo';

const post = jest.spyOn(HttpUtils, 'post').mockResolvedValue();
const read = jest.spyOn(deviceFacts, 'readDeviceRecord');

test('the release check waits for consent and needs no device facts', () => {
  getUpdateInfo(jest.fn());
  expect(post).not.toHaveBeenCalled();

  globals.userPrivacyAgree = true;
  // Refuses once only; the sync further down reads a record.
  read.mockImplementationOnce(() => {
    throw new Error('refused');
  });
  expect(DeviceInfo.syncInfoByRelease()).toBeNull();
  getUpdateInfo(jest.fn());
  expect(post.mock.lastCall?.[1]).toEqual({ versionID: '', client: 'android' });

  read.mockReturnValueOnce({ version: '1', buildNumber: '7', systemVersion: '', brand: '', model: '' });
  DeviceInfo.syncInfoByRelease();
  const answer = jest.fn();
  getUpdateInfo(answer);
  const [action, request, callback] = post.mock.lastCall!;
  expect([action, request]).toEqual(['mobile/getUpdateInfo.do', { versionID: '7', client: 'android' }]);
  // An empty text still counts as an error, because only null means success; an empty result then
  // does reach the callback.
  callback(null, '');
  expect(answer).not.toHaveBeenCalled();
  callback('', null);
  expect(answer).toHaveBeenCalledWith('');
});
