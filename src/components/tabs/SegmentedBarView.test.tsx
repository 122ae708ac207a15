/*
 * Checks which presses reach `onChange`, and when the arrow and the menu button are drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { SegmentedBarView } from './SegmentedBarView';

test('names its tabs, reports picks, and leads to the next tab while there is one', () => {
  const onChange = jest.fn();
  const tabs = [{ text: '库存' }, {}];
  const bar = { tabs, value: 'text', onChange, isShowRight: true, isShowMore: true };
  const { rerender } = render(<SegmentedBarView {...bar} />);
  fireEvent.press(screen.getByText('--'));
  fireEvent.press(screen.getByLabelText('下一个'));
  // Both presses report 1: the tab without text sits at index 1, and the arrow leads from 0 to 0 +
  // 1.
  expect(onChange.mock.calls).toEqual([[1], [1]]);
  expect(screen.getByLabelText('更多')).toBeTruthy();

  // Index 1 is the last of two tabs, so nothing is left for the arrow.
  rerender(<SegmentedBarView {...bar} tabIndex={1} />);
  expect(screen.queryByLabelText('下一个')).toBeNull();
  rerender(<SegmentedBarView {...bar} justifyItem="fixed" />);
  expect(screen.queryByLabelText('下一个')).toBeNull();
  expect(screen.queryByLabelText('更多')).toBeNull();
});
