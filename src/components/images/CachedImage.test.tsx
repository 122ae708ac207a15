import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { globals } from '@/base/globals';

import { CachedImage } from './CachedImage';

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
