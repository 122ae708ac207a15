import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { globals } from '@/base/globals';

import { MORE_TEXT, PriceCardSwiper, type QuoteItem, renderItem, withTail } from './PriceCardSwiper';

const page = (count: number): QuoteItem[] => Array.from({ length: count }, (_, pid) => ({ name: '重废', pid }));

test.each([
  [[3, 3, 3], [3, 3, 3, 1]],
  [[3, 3, 2], [3, 3, 3]],
  [[], []],
])('the card that leads to more follows pages of %j cards', (given, expected) => {
  const pages = given.map(page);
  const tailed = withTail(pages, 3);
  expect(tailed.map((cards) => cards.length)).toEqual(expected);
  expect(pages.map((cards) => cards.length)).toEqual(given);
  if (tailed.length) expect(tailed.at(-1)!.at(-1)!.name).toBe(MORE_TEXT);
  expect(withTail(tailed, 3)).toBe(tailed);
});

test.each([
  [12, 1.5, ['+12', '+1.5%'], '#FFE2E1'],
  [-12, -1.5, ['-12', '-1.5%'], '#DEF9DF'],
  [0, 0, ['-', '稳'], '#F0F0F0'],
])('a change of %p and %p percent', (uad, uadRange, texts, ground) => {
  render(renderItem({ name: '钢坯', avg: 3000, uad, uadRange }, 0, { itemWidth: 100, itemHeight: 60 }));
  texts.forEach((text) => expect(screen.getByText(text)).toBeTruthy());
  const card = screen.getByTestId('quote-card').children[0] as { props: any };
  expect(StyleSheet.flatten(card.props.style)).toMatchObject({ backgroundColor: ground });
});

test('three cards fill a screen', () => {
  globals.__ScreenWidth__ = 375;
  render(<PriceCardSwiper data={[page(3)]} />);
  const { width, height } = StyleSheet.flatten(screen.getAllByTestId('quote-card')[0].props.style);
  expect([width, height]).toEqual([expect.closeTo(111.67, 2), expect.closeTo(69.79, 2)]);
  expect(StyleSheet.flatten(screen.getByTestId('carousel').props.style).height).toBeCloseTo(89.79, 2);
});
