import { type CastIronRow, columnsOf, filterMenus, matching } from './castIron';
import { changeText } from './LonghuBoardView';
import { withTime } from './resourcePrices';

const timesOf = (...times: (string | null)[]) => {
  const prices = times.map((lastTime, pid) => ({ pid, lastTime }));
  const { time, prices: own } = withTime({ mobileProductPrice: prices });
  return [time, own.map(({ lastTime }) => lastTime ?? '')];
};

test('a group has the time that most of its prices are of, and the first among equals', () => {
  expect(timesOf('05-28', '10:32', '10:32')).toEqual(['10:32', ['05-28', '', '']]);
  expect(timesOf('05-28', '10:32')).toEqual(['05-28', ['', '10:32']]);
  expect(timesOf(null, null, '10:32')).toEqual([undefined, ['', '', '10:32']]);
  expect(timesOf()).toEqual([undefined, []]);
});

test.each([[20, '+20'], [-20, '-20'], ['+15', '+15'], ['12.50', '+12.50'], [0, '-'], ['涨20', '-'], [null, '-']])(
  'the change %p of a mover reads %s',
  (uad, text) => expect(changeText(uad)).toBe(text),
);

const row = (province: string, specification: string): CastIronRow => ({ province, specification });
const ROWS = [row('河北', 'L8'), row('山东', 'L8'), row('河北', 'L10')];

test('cast iron is filtered by all choices together', () => {
  const menus = filterMenus({ filter: { province: '省份', tax: '票税' }, list: ROWS });
  expect(menus.map(({ key, caption, values }) => [key, caption, values.map(({ text }) => text).join()])).toEqual([
    ['province', '省份', '全部,河北,山东'],
    ['tax', '票税', '全部'],
  ]);
  expect(matching(ROWS, { province: '河北', specification: 'L8' })).toEqual([ROWS[0]]);
  expect(matching(ROWS, { province: '全部', specification: 'L8' })).toEqual([ROWS[0], ROWS[1]]);
});

test('prices take the colour of the change, which is told by the last column of that name', () => {
  const columns = columnsOf({ province: '省份', 'lastprice+tax': '报价', uad: '涨跌', 'change+time': '涨跌' });
  expect(columns).toMatchObject({ flexArr: [1, 1.5, 1, 1], useColorRuleIndexArray: [1] });
  expect(columns.colorRule).toEqual([3, expect.any(Function)]);
  expect(columnsOf({ lastprice: '报价' }).colorRule).toEqual({});
});
