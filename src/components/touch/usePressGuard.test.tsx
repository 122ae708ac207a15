/*
 * Checks how the touchables drop presses that follow too soon, first by the clock and then by the
 * time that the touch event carries.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/text/Text';

import { ZVTouchableHighlight } from './ZVTouchableHighlight';
import { ZVTouchableOpacity } from './ZVTouchableOpacity';

afterEach(() => jest.useRealTimers());

test.each([
  ['ZVTouchableOpacity', ZVTouchableOpacity],
  ['ZVTouchableHighlight', ZVTouchableHighlight],
])('%s counts 500 ms from its last accepted press', (_name, Touchable) => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(
    <Touchable onPress={onPress}>
      <Text>按钮</Text>
    </Touchable>,
  );
  const start = Date.now();
  const accepted = [0, 400, 500, 800].map((time) => {
    jest.setSystemTime(start + time);
    fireEvent.press(screen.getByText('按钮'), { nativeEvent: {} });
    return onPress.mock.calls.length;
  });
  // The press at 500 is still dropped, as the gap has to be longer than that. The one at 800
  // counts, because dropped presses do not start the wait anew.
  expect(accepted).toEqual([1, 1, 1, 2]);
  expect(onPress).toHaveBeenCalledWith();
});

test('a double tap counts once, however late a busy phone handles it', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(
    <ZVTouchableOpacity onPress={onPress}>
      <Text>按钮</Text>
    </ZVTouchableOpacity>,
  );
  // By the clock the taps are handled 900 ms apart, so only the event's own times can tell a
  // double tap.
  const tap = (nativeEvent: object) => {
    fireEvent.press(screen.getByText('按钮'), { nativeEvent });
    jest.advanceTimersByTime(900);
    return onPress.mock.calls.length;
  };
  expect([7000, 7200, 7600].map((timestamp) => tap({ timestamp }))).toEqual([1, 1, 2]);
  // The same gaps under the other spelling of the event's time.
  expect([9000, 9200, 9600].map((timeStamp) => tap({ timeStamp }))).toEqual([3, 3, 4]);
});
