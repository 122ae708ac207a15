import { phoneDigits } from './texts';

test.each([
  ['+86 139 0002 0033', '13900020033'],
  ['0086-139-0002-0033', '13900020033'],
  ['(+86)13900020033', '13900020033'],
  ['139 0002 0033', '13900020033'],
  // Numbers that only begin alike.
  ['18613900020', '18613900020'],
  ['8613', '13'],
  ['86', '86'],
  ['025 8613 9000', '02586139000'],
  [null, ''],
])('the number in %j is %j', (typed, digits) => {
  expect(phoneDigits(typed)).toBe(digits);
});
