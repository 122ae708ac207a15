/*
 * Renders the alert host and drives it through the services that raise alerts, to check how alerts
 * close and how they queue.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import * as backKey from '@/native/input/backKey';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { showUpdate } from '@/services/update/update';

import { AlertHost } from './AlertHost';

const onBackKey = jest.spyOn(backKey, 'onBackKey');
/**
 * Calls the handler that was registered last, which belongs to the alert now shown.
 */
const pressBack = () => act(() => void onBackKey.mock.lastCall![0]());
const tapBeside = () => fireEvent.press(screen.getByTestId('alert-backdrop'));

test('only an alert with a way to be dismissed closes without a button', () => {
  render(<AlertHost />);
  act(() => showUpdate(true, true, 'https://h/a'));
  tapBeside();
  pressBack();
  fireEvent.press(screen.getByText('确定'));
  expect(screen.queryByRole('alertdialog')).toBeNull();

  for (const leave of [tapBeside, pressBack]) {
    const next = jest.fn();
    act(() => AlertUtils.alertTipsWithPermissions('用于定位', next));
    leave();
    expect(next).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('用于定位')).toBeNull();
  }
});

test('a page has one alert at a time, and takes no place from others', () => {
  render(<AlertHost />);
  const page = {};
  act(() => {
    // The first alert is still open, so the other 499 from this page are dropped, while the one
    // that doesn't come from the page takes the second place.
    for (let i = 0; i < 500; i++) AlertUtils.alertFromPage(page, `${i}`);
    AlertUtils.alertWithMsg('余额不足');
  });
  for (const text of ['0', '余额不足']) {
    expect(screen.getByText(text)).toBeTruthy();
    fireEvent.press(screen.getByText('确定'));
  }
  expect(screen.queryByText('确定')).toBeNull();
  // Once its earlier alert is closed, the page can raise another.
  act(() => AlertUtils.alertFromPage(page, '再来'));
  expect(screen.getByText('再来')).toBeTruthy();
});
