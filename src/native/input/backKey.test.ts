import { BackHandler } from 'react-native';

import { onBackKey } from './backKey';

test('a layer over all screens is asked before a screen that came to the front later', () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  const asked: string[] = [];
  const listenAs = (name: string, isInFront?: boolean) =>
    onBackKey(() => {
      asked.push(name);
      return false;
    }, isInFront);
  const press = () => [...listeners].reverse().forEach((listener) => listener({} as never));

  listenAs('navigator');
  const closeNotice = listenAs('notice', true);
  listenAs('screen');
  press();
  expect(asked.splice(0)).toEqual(['notice', 'screen', 'navigator']);
  closeNotice();
  press();
  expect(asked).toEqual(['screen', 'navigator']);
});
