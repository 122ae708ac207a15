/*
 * Checks that the merged table holds a known path and that mergeActions refuses duplicates.
 */
import { actions, mergeActions } from '.';

test('a path that two subjects define stops the server', () => {
  expect(actions.get('mobile/login.do')).toBeDefined();
  const one = { 'corp/list.do': () => 1 };
  expect(() => mergeActions({ one, two: { ...one } })).toThrow('two defines "corp/list.do"');
});
