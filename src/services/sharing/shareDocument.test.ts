/*
 * Checks names made from titles with forbidden signs, leading dots, only blanks or too much text.
 */
import { fileNameOf } from './shareDocument';

test.each([
  ['5月28日废钢周报：本周上涨20元/吨', '5月28日废钢周报：本周上涨20元 吨.pdf'],
  ['../../etc/passwd', 'etc passwd.pdf'],
  ['  ', '报告.pdf'],
  ['长'.repeat(300), `${'长'.repeat(80)}.pdf`],
])('a document titled %p', (title, name) => expect(fileNameOf(title)).toBe(name));
