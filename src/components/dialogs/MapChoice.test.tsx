/*
 * Checks which texts count as a place, and how the list of map apps behaves when one is absent or
 * fails to open.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/text/Text';
import { canOpenExternalUrl, openExternalUrl } from '@/native/otherApps/externalUrl';
import { ToastUtils } from '@/services/alerts/ToastUtils';

import { MapChoice, spotOf } from './MapChoice';

// Replaces the module's functions with mocks, so no real app is asked for or opened.
jest.mock('@/native/otherApps/externalUrl');
const place = { qqCoordinate: '31.2,121.4', address: '沪太路&1号' };

test('only two numbers are a place', () => {
  expect(spotOf(place)).toEqual({ latitude: 31.2, longitude: 121.4, address: '沪太路&1号' });
  for (const qqCoordinate of [null, '', '31.2', ',', '31.2,121.4&dev=1', '31.2,', '1,2,3']) {
    expect(spotOf({ qqCoordinate })).toBeNull();
  }
});

test('the user chooses among the map apps of the phone, and learns when one does not open', async () => {
  // Leaves out the one app whose address starts with amapuri, so its row must not appear.
  jest.mocked(canOpenExternalUrl).mockImplementation(async (url) => !url.startsWith('amapuri'));
  jest.mocked(openExternalUrl).mockRejectedValue(new Error('gone'));
  const toast = jest.spyOn(ToastUtils, 'show');
  render(
    <MapChoice tellsFailure>{(show) => show && <Text onPress={() => show(place)}>去</Text>}</MapChoice>,
  );
  fireEvent.press(await screen.findByText('去'));
  expect(screen.queryByText('高德地图')).toBeNull();
  fireEvent.press(screen.getByText('百度地图'));
  // The & in the address has to arrive as %26, or it would begin a new parameter.
  expect(openExternalUrl).toHaveBeenCalledWith(expect.stringMatching(/location=31.2,121.4&title=%E6.*%261%E5%8F%B7&/));
  // Gives the handler of the rejected promise a turn before the toast is checked.
  await Promise.resolve();
  expect(toast).toHaveBeenCalledWith('无法打开百度地图,长按地址可复制');
});
