import { fireEvent, render, screen } from '@testing-library/react-native';

import { MultiLineTextInput } from './MultiLineTextInput';

test('a return on Android adds one line break, a burst of them no second one', () => {
  const onChangeText = jest.fn();
  render(<MultiLineTextInput multiline testID="input" value="ab" onChangeText={onChangeText} />);
  for (const timeStamp of [1000, 1200, 1400, 1800]) {
    fireEvent(screen.getByTestId('input'), 'submitEditing', { timeStamp });
  }
  expect(onChangeText.mock.calls).toEqual([['ab\n'], ['ab\n']]);
});
