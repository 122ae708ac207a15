/*
 * Checks when the pop-up ad is shown and what is remembered of it, using the real storage module
 * under the key popAds, which is emptied before each test.
 */
import { storage } from '@/services/storage/storage';
import { getCurrentDate } from '@/services/values/dates';

import { popAdOfToday } from './popAd';

const reply = (probability?: number | string, imgUrl = 'https://a/1.png') => ({
  config: { IIndexPopAD: { IIndexPopAD1: [{ imgUrl, probability }] } },
});
/**
 * A load that fails, as it does for a missing key, reads as null: nothing was settled.
 */
const handled = () => storage.load({ key: 'popAds' }).catch(() => null);

beforeEach(() => storage.remove({ key: 'popAds' }));

test.each([
  ['no ad at all', {}],
  ['no picture', reply(100, '')],
  ['no probability', reply()],
])('%s: nothing shows and nothing is settled', async (_, answer) => {
  expect(await popAdOfToday(answer)).toBeNull();
  expect(await handled()).toBeNull();
});

// A random value of 0.6 draws floor(60) + 1 = 61, so a chance of 61 shows the ad and 60 does not.
// The refusal stores today's date, which then blocks even a chance of 100.
test('an ad shows by its probability; an unlucky draw settles the day', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.6);
  expect(await popAdOfToday(reply('61'))).toMatchObject({ imgUrl: 'https://a/1.png' });
  expect(await popAdOfToday(reply(60))).toBeNull();
  expect(await handled()).toEqual({ time: getCurrentDate() });
  expect(await popAdOfToday(reply(100))).toBeNull();
});

// A chance of 100 wins with any draw, so only the stored record decides here.
test('an ad shows again the next day, but not once it was followed', async () => {
  await storage.save({ key: 'popAds', data: { time: '2020-01-01', hide: false } });
  expect(await popAdOfToday(reply(100))).not.toBeNull();
  await storage.save({ key: 'popAds', data: { time: '2020-01-01', hide: true } });
  expect(await popAdOfToday(reply(100))).toBeNull();
});
