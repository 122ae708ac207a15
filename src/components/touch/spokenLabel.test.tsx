/*
 * Gives both touchables the number 304 as a label, which needs a cast to pass the type check, and
 * expects the text '304'.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { ZVTouchableHighlight } from './ZVTouchableHighlight';
import { ZVTouchableOpacity } from './ZVTouchableOpacity';

test.each([ZVTouchableOpacity, ZVTouchableHighlight])('%p hands on a name that came as a number as a text', (Touchable) => {
  render(
    <Touchable testID="button" accessibilityLabel={304 as unknown as string} onPress={jest.fn()}>
      <View />
    </Touchable>,
  );
  expect(screen.getByTestId('button').props.accessibilityLabel).toBe('304');
});
