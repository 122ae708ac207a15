/*
 * Checks the price table through what it draws: colours, taps, two-line cells and the shape of the
 * ready-made layouts. The cell component is wrapped in a counter, which lets the redraw test tell
 * which rows were really drawn again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { priceColor, priceTableConfig, priceTableLayout } from '@/services/CommonUtils';

import { PriceTableCell } from './PriceTableCell';
import { PriceTableView } from './PriceTableView';

// The real cell still does the drawing; jest.fn only records the calls. Jest lifts this call above
// the imports, so the table receives the wrapped cell as well.
jest.mock('./PriceTableCell', () => {
  const actual = jest.requireActual('./PriceTableCell');
  return { PriceTableCell: jest.fn(actual.PriceTableCell) };
});

const rows = [
  { name: '重废', priceStr: '2680', uad: '涨30', describe: '6mm' },
  { name: '中废', priceStr: '2590', uad: '', describe: '4mm' },
];
const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('the second column is red in the body, and rows can be tapped', () => {
  const tableItemClick = jest.fn();
  render(<PriceTableView data={rows} tableItemClick={tableItemClick} />);
  expect(['价格(不含税)', '2680', '重废'].map(colorOf)).toEqual(['#454545', 'red', '#454545']);
  // A tap on the header must not be reported; only the body row below adds a call, with its record
  // and index.
  fireEvent.press(screen.getByText('料型'));
  fireEvent.press(screen.getByText('中废'));
  expect(tableItemClick.mock.calls).toEqual([[rows[1], 1]]);
});

test('two fields stand in two lines; lines without a rule take the colour of the row', () => {
  render(
    <PriceTableView
      data={rows}
      hideHeader
      itemKeys={['priceStr+uad', 'name', 'describe']}
      colorRule={[1, (text: string) => ({ color: text === '重废' ? 'blue' : 'gray' })]}
      colorRuleExtra={{ 0: { color2: priceColor } }}
      useColorRuleWhenExtraColorIsNull
      useColorRuleIndexArray={[2]}
    />,
  );
  expect(screen.queryByText('料型')).toBeNull();
  // The rule reads column 1, the name, so the first row is blue and the second gray. The price
  // line has no rule and takes that colour, as does column 2 by sharing it; only the change line
  // has its own rule and turns red. The second row's empty change adds no line.
  expect(['2680', '涨30', '6mm', '2590', '4mm'].map(colorOf)).toEqual(['blue', 'red', 'blue', 'gray', 'gray']);
  expect(screen.getAllByTestId('table-row')[1]).toHaveTextContent('2590中废4mm');
});

test('a redraw of the owner draws only the rows that changed', () => {
  const data = Array.from({ length: 500 }, (_, index) => ({ id: index, name: `第${index}行`, priceStr: '1', describe: '' }));
  const tapped = jest.fn();
  // A screen makes its columns, rules and actions anew each time that it draws.
  const draw = (suffix: string) => (
    <PriceTableView
      hideHeader
      data={data}
      itemKeys={['name', 'priceStr']}
      flexArr={[1, 1]}
      colorRule={[1, (text: string) => ({ color: Number(text) > 1 ? 'red' : 'green' })]}
      tableItemClick={(row) => tapped(row.id + suffix)}
    />
  );
  const drawn = jest.mocked(PriceTableCell);
  const { rerender } = render(draw('a'));
  // Forgets the 1000 cells of the first draw, 500 rows of two columns, so that only redraws are
  // counted.
  drawn.mockClear();
  rerender(draw('b'));
  expect(drawn).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('第7行'));
  // The row was not drawn again, yet its tap reaches the newest action, because the table looks
  // the action up at the time of the tap.
  expect(tapped).toHaveBeenCalledWith('7b');
  // The record is changed in place and the array stays the same one. The change is still noticed
  // since the owner's redraw builds the cell texts anew; just the two cells of this row are drawn.
  data[3].priceStr = '2';
  rerender(draw('c'));
  expect(drawn).toHaveBeenCalledTimes(2);
  expect(colorOf('2')).toBe('red');
});

test('a table that scrolls draws only what is near', () => {
  // All 500 entries are the same object, which works because rows are keyed by index.
  const data = Array.from({ length: 500 }, () => rows[0]);
  render(<PriceTableView data={data} fixedHeaderAndBodyScrollable />);
  expect(screen.getAllByTestId('table-row').length).toBeLessThan(50);
});

test('every layout has a title, a field and a width for each column', () => {
  expect(Object.keys(priceTableConfig)).toHaveLength(18);
  Object.values(priceTableConfig).forEach(({ headers, itemKeys, flexArr }) => {
    expect([headers.length, flexArr.length]).toEqual([itemKeys.length, itemKeys.length]);
  });
  // Every plain object inherits a property of this name, so a bare lookup would find a function
  // instead of a layout.
  expect(priceTableLayout('constructor').headers).toEqual(['钢厂', '价格', '涨跌', '日期']);
  expect(Object.keys(priceTableLayout('港口报价/元').colorRule)).toEqual(['4', '5']);
  expect(Object.keys(priceTableLayout('铁厂报价').colorRule)).toEqual(['3']);
});
