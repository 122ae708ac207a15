/*
 * Draws a price whose style asks for a fixed line height, and checks that the drawn text may
 * shrink and carries no such height.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { PriceText } from './PriceText';

test('a text that a phone shrinks has no fixed line height', () => {
  render(<PriceText style={{ fontSize: 15, lineHeight: 20 }}>2310</PriceText>);
  const { adjustsFontSizeToFit, style } = screen.getByText('2310').props;
  expect(adjustsFontSizeToFit).toBe(true);
  expect(StyleSheet.flatten(style).lineHeight).toBeUndefined();
});
