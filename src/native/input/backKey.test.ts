/*
 * Checks the order in which back key listeners are asked, with a plain array in place of the
 * system's list. Removing and adding again changes a listener's place there, which is what
 * onBackKey relies on.
 */
import { BackHandler } from 'react-native';

import { onBackKey } from './backKey';

test('what lies on top is asked first, whatever came last', () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  const asked: string[] = [];
  const listenAs = (name: string, layer?: 1 | 2) =>
    onBackKey(() => {
      asked.push(name);
      return false;
    }, layer);
  // The system asks the latest listener first, hence the reversal; each answers false, so the
  // press reaches all.
  const press = () => [...listeners].reverse().forEach((listener) => listener({} as never));

  listenAs('navigator');
  const closeAlert = listenAs('alert', 2);
  const closeNotice = listenAs('notice', 1);
  listenAs('screen');
  press();
  expect(asked.splice(0)).toEqual(['alert', 'notice', 'screen', 'navigator']);
  closeAlert();
  closeNotice();
  press();
  expect(asked).toEqual(['screen', 'navigator']);
});
