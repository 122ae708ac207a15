/*
 * Checks that speech requests run in turn, that only the latest text is read, and that callbacks
 * report starts and ends. The engine's start and stop are faked, while the splitting of long texts
 * is the real one. The queue and the current reader live in the module and carry over from test to
 * test.
 */
import { startSpeech, stopSpeech } from '@/native/device/speech';

import { speak, stopSpeak } from './speech';

jest.mock('@/native/device/speech', () => ({
  ...jest.requireActual('@/native/device/speech'),
  startSpeech: jest.fn(),
  stopSpeech: jest.fn(),
}));
const { speechParts } = jest.requireActual<typeof import('@/native/device/speech')>('@/native/device/speech');

test('a new text replaces the one before, and a missing one does nothing', async () => {
  const order: string[] = [];
  jest.mocked(stopSpeech).mockImplementation(async () => void order.push('stop'));
  jest.mocked(startSpeech).mockImplementation(async (text) => void order.push(text));
  speak({ action: 'start', text: null });
  speak({ action: 'start', text: '一' });
  await new Promise((done) => speak({ action: 'start', text: '二', callback: done }));
  // Both requests are queued before the first one runs, so "一" stops the engine, finds itself
  // outdated and never starts. The null text returns before queuing and adds no stop.
  expect(order).toEqual(['stop', 'stop', '二']);
  expect(await new Promise((done) => speak({ action: 'stop', text: '', callback: done }))).toBe(false);
});

test('a text that is stopped while the engine still starts is never read', async () => {
  let started = () => {};
  jest.mocked(stopSpeech).mockImplementationOnce(() => new Promise((done) => (started = done)));
  const told: boolean[] = [];
  const callback = (isRead: boolean) => told.push(isRead);
  speak({ action: 'start', text: '一', callback });
  // Lets the queued request reach stopSpeech, which puts the resolver into started; before that,
  // started does nothing.
  await Promise.resolve();
  speak({ action: 'stop', text: '', callback });
  started();
  await new Promise((done) => speak({ action: 'start', text: '二', callback: done }));
  expect(jest.mocked(startSpeech).mock.calls).toEqual([['二', expect.anything()]]);
  // The single false comes from the stop request itself; the outdated start tells its callback
  // nothing.
  expect(told).toEqual([false]);
});

test('who had a text read learns that another one or another screen has ended it', async () => {
  jest.mocked(stopSpeech).mockImplementation(async () => {});
  const told: boolean[] = [];
  const start = () =>
    new Promise<void>((done) => speak({ action: 'start', text: '一', callback: (isRead) => (told.push(isRead), done()) }));
  await start();
  await new Promise((done) => speak({ action: 'start', text: '二', callback: done }));
  expect(told).toEqual([true, false]);
  await start();
  stopSpeak();
  // stopSpeak returns no promise, so the queued stop gets time to finish here.
  await new Promise(setImmediate);
  expect(told).toEqual([true, false, true, false]);
});

test('long texts are cut after sentences and lose nothing', () => {
  // The second part fits the limit with its 7 characters and stays whole despite the full stop
  // inside it.
  expect(speechParts('废钢上涨。市场平稳。全文', 8)).toEqual(['废钢上涨。', '市场平稳。全文']);
  expect(speechParts('一二三四五六七', 3)).toEqual(['一二三', '四五六', '七']);
});
