/*
 * Renders the head and row of a list table with real layouts and reads the colours back from the
 * drawn texts. One test covers colours and taps, the other a layout built from column
 * descriptions.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { priceTableLayout, tableLayoutOf } from '@/services/CommonUtils';

import { ListTableHead, ListTableRow } from './ListTable';

const row = { remarks: '唐山普方坯', priceStr: '3050', uad: '跌20', dateTime: '10:30' };
/**
 * Flattening merges the style list with later entries winning, so this gives the colour that is
 * finally shown.
 */
const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('a row is coloured by its layout, or as a whole', () => {
  const layout = priceTableLayout('唐山钢坯');
  const onPress = jest.fn();
  const { rerender } = render(<ListTableRow layout={layout} row={row} onPress={onPress} />);
  expect(['3050', '跌20', '10:30'].map(colorOf)).toEqual(['#454545', 'green', 'red']);
  fireEvent.press(screen.getByText('3050'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The same row with a colour of its own: the layout's rules no longer count, not even for the
  // falling price.
  rerender(<ListTableRow layout={layout} row={row} color="red" />);
  expect(['3050', '跌20', '10:30'].map(colorOf)).toEqual(['red', 'red', 'red']);
});

test('the server can choose the columns', () => {
  const layout = tableLayoutOf([{ name: '涨跌', value: 'uad' }, { name: '价格', value: 'priceStr', flex: 1 }]);
  render(
    <>
      <ListTableHead layout={layout} />
      <ListTableRow layout={layout} row={row} />
    </>,
  );
  // The first column names no flex and gets 3; the second keeps its 1.
  expect(layout.flexArr).toEqual([3, 1]);
  expect([screen.getByText('涨跌'), screen.queryByText('唐山普方坯')]).toEqual([expect.anything(), null]);
  expect([colorOf('跌20'), colorOf('3050')]).toEqual(['green', '#454545']);
});
