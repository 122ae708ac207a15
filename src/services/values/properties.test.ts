import { propertiesOf } from './properties';

test.each([
  ['{"产量":"8吨","台数":2,"备注":null,"附件":{"a":1}}', ['产量=8吨', '台数=2', '备注=', '附件=']],
  [{ 配置: '标准' }, ['配置=标准']],
  ['{"产量":', []],
  ['["8吨"]', []],
  ['"8吨"', []],
  ['null', []],
  ['', []],
  [undefined, []],
])('reads the parameters of %j', (given, lines) => {
  expect(propertiesOf(given).map(({ name, value }) => `${name}=${value}`)).toEqual(lines);
});
