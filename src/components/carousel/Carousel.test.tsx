import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Text } from '@/components/text/Text';

import { Carousel } from './Carousel';

const drawPage = (text: string, _index: number, isShown: boolean) => <Text>{isShown ? `>${text}` : text}</Text>;

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

function placeAt(y: number) {
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((answer) => answer(0, y, 300, 100));
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('turns every few seconds, but not while it is scrolled away', () => {
  placeAt(200);
  render(<Carousel data={['a', 'b']} renderPage={drawPage} autoPlay interval={4} />);
  fireEvent(screen.getByTestId('carousel'), 'layout', { nativeEvent: { layout: { width: 300, height: 100 } } });
  wait(3900);
  expect(screen.getByText('>a')).toBeTruthy();
  wait(200);
  expect(screen.getByText('>b')).toBeTruthy();
  placeAt(-120);
  wait(9000);
  expect(screen.getByText('>b')).toBeTruthy();
  placeAt(200);
  wait(4000);
  expect(screen.getByText('>a')).toBeTruthy();
});

test('without a loop the last page stays', () => {
  placeAt(200);
  render(<Carousel data={['a', 'b']} renderPage={drawPage} autoPlay interval={1} loop={false} />);
  for (let second = 0; second < 5; second++) wait(1000);
  expect(screen.getByText('>b')).toBeTruthy();
});
