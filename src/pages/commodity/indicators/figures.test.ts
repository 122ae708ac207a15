/*
 * Checks that the wording of a change alone picks the colour, with 涨 winning over 跌.
 */
import { demandFigure } from './figures';

const RISE = '#F11200';
const FALL = '#00A800';

test('what is in demand has the colour of its change in words', () => {
  const colors = ['涨20', '跌20', '涨后跌', '平', undefined].map((uad) => demandFigure({ uad }).color);
  expect(colors).toEqual([RISE, FALL, RISE, 'gray', 'gray']);
});
