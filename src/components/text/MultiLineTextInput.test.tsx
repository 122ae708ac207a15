/*
 * Draws the field and checks its props: multiline must be on, and a submitBehavior that is left
 * unset passes as 'newline'.
 */
import { render, screen } from '@testing-library/react-native';

import { MultiLineTextInput } from './MultiLineTextInput';

test('the return key is left to the field, which alone knows where the caret is', () => {
  render(<MultiLineTextInput testID="input" value="ab" />);
  const { multiline, submitBehavior = 'newline' } = screen.getByTestId('input').props;
  expect({ multiline, submitBehavior }).toEqual({ multiline: true, submitBehavior: 'newline' });
});
