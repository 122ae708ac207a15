/*
 * Types into the dialog and submits it, to check what the owner receives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AlertInputView } from './AlertInputView';

test('each showing starts without texts', () => {
  const onSubmit = jest.fn();
  const dialog = (show: boolean) => <AlertInputView show={show} placeholder="密码" onSubmit={onSubmit} />;
  const { rerender } = render(dialog(true));
  fireEvent.changeText(screen.getByPlaceholderText('密码'), 'secret');
  fireEvent.press(screen.getByText('确定'));
  rerender(dialog(false));
  rerender(dialog(true));
  fireEvent.press(screen.getByText('确定'));
  // Hiding unmounts the dialog and its texts, so the second submit finds no first text and passes
  // undefined.
  expect(onSubmit.mock.calls).toEqual([['secret'], [undefined]]);
});

// Typing into the second input alone leaves a gap at index 0, which the matcher treats as
// undefined.
test('several inputs give a list, with nothing where nothing was typed', () => {
  const onSubmit = jest.fn();
  render(<AlertInputView show num={2} placeholder="内容" onSubmit={onSubmit} />);
  fireEvent.changeText(screen.getAllByPlaceholderText('内容')[1], 'b');
  fireEvent(screen.getAllByPlaceholderText('内容')[1], 'submitEditing');
  expect(onSubmit).toHaveBeenCalledWith([undefined, 'b']);
});
