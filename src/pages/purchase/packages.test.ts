/*
 * Runs packagesIn over offers that differ in iterm alone and compares months and prices as text,
 * so a price of 980.00 that lost its zeros would fail.
 */
import { packagesIn } from './packages';

/**
 * The any lets the last case pass a number, which PayMealInfo's type forbids.
 */
const offer = (iterm: any) => ({ id: 1, corpID: 2, iterm });

test.each<[string, any, string[]]>([
  ['keeps the order and the prices as they are written', '12:980.00, 24:1764', ['12 980.00', '24 1764']],
  ['leaves out what has no price', '12:,24,:5,36:2352', ['36 2352']],
  ['finds nothing in an empty text', '', []],
  ['finds nothing in what is no text', 12, []],
])('an offer %s', (_what, iterm, found) => {
  expect(packagesIn(offer(iterm)).map(({ months, money }) => `${months} ${money}`)).toEqual(found);
});
