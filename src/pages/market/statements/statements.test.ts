import { DX } from './DX';
import { getUrls, statementRows } from './statement';

test.each([
  [1234.56, '壹千贰百叁拾肆元伍角陆分'],
  [105, '壹百零伍元整'],
  [110, '壹百拾元整'],
  [1010, '壹千零拾元整'],
  [15, '拾伍元整'],
  ['20.10', '贰拾元壹角'],
  [20.1, '贰拾元壹角'],
  [0.5, '伍角'],
  [0.05, '伍分'],
  ['12.345', '拾贰元叁角肆分'],
  [10000.01, '壹万元零壹分'],
  [100000000, '壹亿元整'],
  [100010000, '壹亿零壹万元整'],
  [1000000000, '拾亿元整'],
  ['999999999999.99', '玖千玖百玖拾玖亿玖千玖百玖拾玖万玖千玖百玖拾玖元玖角玖分'],
  ['0.00', '零元整'],
])('%s reads %s', (amount, text) => {
  expect(DX(amount)).toBe(text);
});

test.each([-5, '01', '1.', '', ' 1', '1e3', '1000000000000', null])('%p is no amount', (amount) => {
  expect(DX(amount)).toBe('数据非法');
});

test('weights and fees are counted in decimals, and a second grade has its own line', () => {
  const statement = {
    id: 1,
    pass: 85.1,
    netweight: '30.5',
    deductweight: 0.3,
    deductwaterweight: 0.2,
    freight: 0.1,
    otherfee: 0.2,
    json: { price1: 2600, price2: 2400, snapshot: { level1: { code: '重废A' }, level2: { code: '中废' } } },
  };
  const rowsOf = (pass: number) => Object.fromEntries(statementRows({ ...statement, pass }).map(({ label, ...row }) => [label, row]));
  expect(rowsOf(85.1)).toMatchObject({
    级别: { value: '重废A 85.1%', second: '中废 14.9%' },
    结算重量: { value: '30.00' },
    结算单价: { value: 2600, second: 2400 },
    其他罚款: { value: '0.3' },
  });
  expect(rowsOf(100)).toMatchObject({ 级别: { second: null }, 结算单价: { second: null } });
});

test('photos come as one path, as several or not at all', () => {
  expect([getUrls('a.jpg'), getUrls(['a.jpg', 'b.jpg']), getUrls(null)].map(({ length }) => length)).toEqual([1, 2, 0]);
});
