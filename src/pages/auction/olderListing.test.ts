import { isCallable, propertiesOf } from './olderListing';

test.each([
  [{}, ['价格：电议或面议']],
  [{ quantity: 0, price: 0 }, ['数量：0', '价格：¥0']],
  [{ quantity: 32, unit: '吨', price: '2480/吨', varietyName: '废铜' }, ['所属行业：废铜', '数量：32 吨', '价格：¥2480/吨']],
  [{ skuJson: '{"company":"某钢厂","evaluationValue":""}' }, ['价格：电议或面议', '业主公司：某钢厂']],
  [{ skuJson: '{broken' }, ['价格：电议或面议']],
  [{ skuJson: 'null' }, ['价格：电议或面议']],
])('%j', (item, shown) => {
  expect(propertiesOf({ title: '', ...item }).map((fact) => fact.join(''))).toEqual(shown);
});

test.each([[undefined, false], ['', false], ['无', false], ['****', true]])('the number %p', (tel, expected) => {
  expect(isCallable({ title: '', tel, sms: '13700000001' })).toBe(expected);
});
