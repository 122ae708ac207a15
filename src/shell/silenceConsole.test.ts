/*
 * Gives `silenceConsole` a target whose four methods share one mock, so a single check covers them
 * all.
 */
import { silenceConsole } from './silenceConsole';

test('nothing that is logged comes out', () => {
  const write = jest.fn();
  const target = { info: write, log: write, warn: write, error: write };
  silenceConsole(target);
  target.info('a');
  target.log('password');
  target.warn('b');
  target.error(new Error('c'));
  expect(write).not.toHaveBeenCalled();
});
