/*
 * Checks the style of the search bar's outermost view with and without `containerStyle`.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ProvinceSearchBarView } from './ProvinceSearchBarView';

test('fills its place, unless the host says how large it is', () => {
  const style = () => StyleSheet.flatten((screen.toJSON() as any).props.style);
  const { rerender } = render(<ProvinceSearchBarView />);
  expect(style()).toEqual({ flex: 1 });
  // The given style replaces the default instead of joining it, so `flex` must be gone.
  rerender(<ProvinceSearchBarView containerStyle={{ height: 56 }} />);
  expect(style()).toEqual({ height: 56 });
});
