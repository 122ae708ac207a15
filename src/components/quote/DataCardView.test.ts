import { figureOf } from './DataCardView';

test.each([
  ['3.85', '3.85'],
  ['1,250吨', '1,250'],
  ['约-12.5%', '-12.5'],
  ['2510-2550', '2510-2550'],
  ['-50--30元', '-50--30'],
  [3850, '3850'],
  ['***', '***'],
  [null, ''],
])('%p shows as %s', (text, figure) => expect(figureOf(text)).toBe(figure));
