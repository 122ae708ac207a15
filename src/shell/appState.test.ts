import { AppState } from 'react-native';

import * as dataServer from '@/services/http/dataServer';
import { serverState } from '@/services/http/serverState';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { events } from '@/base/events';

import { watchAppState } from './appState';

jest.mock('@/native/update/liveUpdates', () => ({
  installWaitingUpdate: async () => {},
  fetchUpdate: async () => {},
}));
jest.mock('@/native/device/network', () => ({ onNetworkChange: () => () => {} }));

const RELOADS = [
  '__INDEX_MODULES_RELOAD_NOTIFICATION__',
  '__DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__',
  '__SYS_NOTIFICATION_USER_UPDATE__',
];

const toast = jest.spyOn(ToastUtils, 'show').mockImplementation();
const server = jest.spyOn(dataServer, 'callAction');

function start(screen: string) {
  const emitted: string[] = [];
  jest.spyOn(events, 'emit').mockImplementation((name) => void emitted.push(name));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const stop = watchAppState(() => screen);
  const change = listen.mock.lastCall![1] as (state: string) => void;
  return { emitted, change, stop };
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-16T17:00+08:00') });
  toast.mockClear();
  serverState.isConnected = true;
  server.mockResolvedValue({ ok: false, code: -1 });
});

test.each([
  [301, RELOADS],
  [299, []],
])('after %i seconds away', async (seconds, reloads) => {
  const { emitted, change, stop } = start('SpotPage');
  change('background');
  jest.advanceTimersByTime(seconds * 1000);
  change('active');
  await jest.advanceTimersByTimeAsync(1);
  // A look at the notifications is no absence.
  jest.advanceTimersByTime(400_000);
  change('inactive');
  change('active');
  expect(emitted).toEqual(['__VIDEO_BLUR_STATE__', ...reloads]);
  stop();
});

test.each([
  ['the same day', 1, []],
  ['the next day', 15, RELOADS],
])('without a connection what is on show stays for %s alone, and loads once there is one', async (_day, hours, reloads) => {
  const { emitted, change, stop } = start('SpotPage');
  change('background');
  jest.advanceTimersByTime(hours * 3_600_000);
  emitted.length = 0;
  serverState.isConnected = false;
  server.mockResolvedValue(null);
  change('active');
  await jest.advanceTimersByTimeAsync(1);
  expect([emitted, toast.mock.calls]).toEqual([[], [['无法连接到服务器']]]);
  await jest.advanceTimersByTimeAsync(8000);
  expect(emitted).toEqual([]);
  await jest.advanceTimersByTimeAsync(2000);
  expect(emitted).toEqual(reloads);
  server.mockResolvedValue({ ok: false, code: -1 });
  await jest.advanceTimersByTimeAsync(3000);
  expect(emitted).toEqual([...reloads, ...RELOADS]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect([emitted.length, toast.mock.calls.length]).toEqual([reloads.length + RELOADS.length, 1]);
  stop();
});

test('the home tab hears of every change', () => {
  const { emitted, change, stop } = start('HomePage');
  change('inactive');
  change('active');
  expect(emitted).toEqual(['__SYS_APP_STATE_CHANGE__', '__SYS_APP_STATE_CHANGE__']);
  stop();
});
