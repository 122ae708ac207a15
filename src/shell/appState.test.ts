import { AppState } from 'react-native';

import { watchAppState } from './appState';
import { events } from '@/base/events';

jest.mock('@/native/update/liveUpdates', () => ({
  installWaitingUpdate: async () => {},
  fetchUpdate: async () => {},
}));

const RELOADS = [
  '__INDEX_MODULES_RELOAD_NOTIFICATION__',
  '__DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__',
];

function start(screen: string) {
  const emitted: string[] = [];
  jest.spyOn(events, 'emit').mockImplementation((name) => void emitted.push(name));
  const listen = jest.spyOn(AppState, 'addEventListener');
  watchAppState(() => screen);
  const change = listen.mock.lastCall![1] as (state: string) => void;
  return { emitted, change };
}

beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }));

test.each([
  [301, RELOADS],
  [299, []],
])('after %i seconds away', (seconds, reloads) => {
  const { emitted, change } = start('SpotPage');
  change('background');
  jest.advanceTimersByTime(seconds * 1000);
  change('active');
  // A look at the notifications is no absence.
  jest.advanceTimersByTime(400_000);
  change('inactive');
  change('active');
  expect(emitted).toEqual(['__VIDEO_BLUR_STATE__', ...reloads]);
});

test('the home tab hears of every change', () => {
  const { emitted, change } = start('HomePage');
  change('inactive');
  change('active');
  expect(emitted).toEqual(['__SYS_APP_STATE_CHANGE__', '__SYS_APP_STATE_CHANGE__']);
});
