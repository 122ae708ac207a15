/*
 * Checks that stopping speech on Android waits for the engine's blank text to end, and that a
 * second stop doesn't speak it again.
 */
import { speak, stop } from 'expo-speech';

import { stopSpeech } from './speech';

jest.mock('expo-speech', () => ({ speak: jest.fn(), stop: jest.fn(async () => {}) }));
jest.mock('./device', () => ({ device: { os: 'android' } }));

test("waits for the start of Android's engine, once", async () => {
  let isSilent = false;
  const stopped = stopSpeech().then(() => (isSilent = true));
  // Lets the import and the mocked stop settle first.
  await new Promise(setImmediate);
  expect(isSilent).toBe(false);
  jest.mocked(speak).mock.calls[0][1]!.onDone!();
  await stopped;
  await stopSpeech();
  expect(stop).toHaveBeenCalledTimes(2);
  expect(speak).toHaveBeenCalledTimes(1);
});
