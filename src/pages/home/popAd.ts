import type { AdConfigReply } from '@/services/ads/adConfig';
import type { AdRecord } from '@/services/ads/storedAds';
import { storage } from '@/services/storage/storage';
import { getCurrentDate } from '@/services/values/dates';

type Handled = { time?: string; hide?: boolean };

/** The pop-up ad, if it is to show now. */
export const popAdOfToday = (reply: AdConfigReply): Promise<AdRecord | null> =>
  drawPopAd(reply.config?.IIndexPopAD?.IIndexPopAD1?.[0]);

/** The ad, if it is to show now. An unlucky draw settles it for the day, a tap on it for good. */
export async function drawPopAd<Ad extends AdRecord>(ad?: Ad | null): Promise<Ad | null> {
  const chance = parseInt(String(ad?.probability), 10);
  if (!ad?.imgUrl || Number.isNaN(chance)) return null;
  const handled = await storage.load<Handled>({ key: 'popAds' }).catch((): Handled => ({}));
  const time = getCurrentDate();
  if (handled.hide || handled.time === time) return null;
  const drawn = Math.floor(Math.random() * 100) + 1;
  if (drawn <= chance) return ad;
  await storage.save({ key: 'popAds', data: { time } });
  return null;
}
