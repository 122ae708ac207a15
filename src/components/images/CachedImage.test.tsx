/*
 * Checks the referer, the frame's background and the second try of CachedImage. No picture is
 * really loaded: the tests fire 'load' and 'error' at the Image of expo-image and read the result
 * from the flattened style of the view marked 'frame'.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { globals } from '@/base/globals';

import { CachedImage } from './CachedImage';

// No connection change is ever told of here, so a second try can come from the timer alone. The
// inner function stands for the one that ends the subscription, which the effect returns as its
// cleanup.
jest.mock('@/native/device/network', () => ({ onNetworkChange: () => () => {} }));

const picture = () => screen.UNSAFE_getByType(Image).props;
const background = () => StyleSheet.flatten(screen.getByTestId('frame').props.style).backgroundColor;
const source = { uri: 'https://pictures.example/1.jpg?w=200' };

test('the referer names the version only after consent', () => {
  globals.__SYSTEM_INFO__ = { version: '5.10.2' } as any;
  globals.userPrivacyAgree = null;
  const { rerender } = render(<CachedImage source={source} />);
  expect(picture().source.headers.Referer).toBe('zelvoapp-android-.zelvo.example');
  globals.userPrivacyAgree = true;
  rerender(<CachedImage source={source} />);
  // The dots of 5.10.2 become hyphens, which keeps the version a single label of the name.
  expect(picture().source.headers.Referer).toBe('zelvoapp-android-5-10-2.zelvo.example');
});

test('a grey box keeps the place until the picture is there', () => {
  render(<CachedImage testID="frame" source={source} style={{ borderRadius: 9 }} />);
  expect(background()).toBe('#F6F6F6');
  fireEvent(screen.UNSAFE_getByType(Image), 'load');
  expect(background()).toBeUndefined();
});

test('"none" leaves the place empty', () => {
  render(<CachedImage testID="frame" source={source} loadingIndicatorStyle="none" />);
  expect(background()).toBeUndefined();
});

describe('a picture that could not be loaded', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Finds only the Image of expo-image; the sign is drawn with that of react-native and does not
  // count as loading.
  const isLoading = () => screen.UNSAFE_queryAllByType(Image).length > 0;
  const fail = () => fireEvent(screen.UNSAFE_getByType(Image), 'error');
  // A minute is far more than the 5000 ms before a second try, so one that is planned has begun by
  // then.
  const wait = () => act(() => jest.advanceTimersByTime(60_000));

  test('gets one more try, during which its sign stays', () => {
    render(<CachedImage testID="frame" source={source} />);
    fail();
    const sign = background();
    expect(isLoading()).toBe(false);
    wait();
    expect(isLoading()).toBe(true);
    expect(background()).toBe(sign);
    // The second failure ends in 'missing', which sets no timer, so another minute brings no third
    // try.
    fail();
    wait();
    expect(isLoading()).toBe(false);
    expect(background()).toBe(sign);
  });

  test('leaves no try behind for the picture that takes its place, or once it has gone', () => {
    const { rerender, unmount } = render(<CachedImage testID="frame" source={source} />);
    fail();
    rerender(<CachedImage testID="frame" source={{ uri: 'https://pictures.example/2.jpg' }} />);
    fireEvent(screen.UNSAFE_getByType(Image), 'load');
    // A timer left from the first address would overwrite the outcome of the second, and the grey
    // box would come back over a loaded picture.
    wait();
    expect(background()).toBeUndefined();
    rerender(<CachedImage testID="frame" source={source} />);
    fail();
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});
