/*
 * Pins filling in order: a first value '{1}' is itself filled by the second, giving 'x-{1}'.
 */
import { format } from './format';

test.each<[string, unknown[], string]>([
  ['{0}-{0}', ['a'], 'a-{0}'],
  ['{0}-{1}', ['{1}', 'x'], 'x-{1}'],
  ['{a}/{b}', [{ a: 1, b: 2 }], '1/2'],
  ['{0}{1}{2}', [undefined, null, '$&'], '{0}null$&'],
  ['{0}', [null], '{0}'],
])('%s with %j is %s', (text, values, filled) => expect(format(text, ...values)).toBe(filled));
