/*
 * Checks the helpers that colour and word price changes, and those that reshape records, lists and
 * texts. They come through `CommonUtils`, except `changeInWords`, which is taken from its own
 * module.
 */
import {
  arrGroupsByRow,
  objToArr,
  objToArrBySign,
  optimizeTxt,
  parseCoordinate,
  priceColor,
  timeColor,
  uadFormatTxt,
} from './CommonUtils';
import { changeInWords } from './values/changeTexts';

// In '5-10' the minus decides: what stands before it is dropped and a fall of 10 remains. Values
// without a direction keep their text and get no colour.
test.each([
  ['12', 'red', '↑12'],
  ['涨50', 'red', '↑50'],
  ['+20', 'red', '↑20'],
  ['-3', 'green', '↓3'],
  ['跌5', 'green', '↓5'],
  ['5-10', 'green', '↓10'],
  ['-0.39%', 'green', '↓0.39%'],
  ['--', undefined, '--'],
  ['0', undefined, '0'],
  ['持平', undefined, '持平'],
  ['', undefined, ''],
  [null, undefined, null],
])('the change %p is %p and reads %p', (change, color, text) => {
  expect(priceColor(change).color).toBe(color);
  expect(uadFormatTxt(change)).toBe(text);
});

test('a change reads the same, whether it came as a number or in words', () => {
  const changes = [200, '-30', '-1,200', 0, '涨200', '平', '-', undefined];
  expect(changes.map(changeInWords)).toEqual(['涨200', '跌30', '跌1200', '平', '涨200', '平', '-', '']);
});

test('a time of day is red, a date is not', () => {
  expect([timeColor('10:30'), timeColor('2021-05-06'), timeColor(null)]).toEqual([{ color: 'red' }, {}, {}]);
});

test('records become cells, lists become rows', () => {
  const row = { name: '重废', priceStr: 980, uad: '+20' };
  // The plus in the key joins two fields and is not printed; the one in '980+20' belongs to the
  // value '+20'.
  expect(objToArr(row, ['name', 'priceStr+uad'])).toEqual(['重废', '980+20']);
  expect(objToArrBySign(row, ['priceStr+uad'], ' ')).toEqual(['980 +20']);
  expect(objToArr(null, ['name'])).toBeNull();
  expect(arrGroupsByRow([1, 2, 3, 4, 5, 6, 7], 3)).toEqual([[1, 2, 3], [4, 5, 6], [7]]);
});

test('texts are read and cleaned', () => {
  expect(parseCoordinate('31.2,121.5')).toEqual({ latitude: '31.2', longitude: '121.5' });
  expect(parseCoordinate('31.2')).toEqual({});
  // Only the first ↵ goes, the last one stays.
  expect(optimizeTxt('一\r\n二↵三↵')).toBe('一二三↵');
});
