import dayjs from 'dayjs';

import type { BannerAd } from '@/components/ads/AdBanner';
import type { AdRecord } from '@/services/ads/storedAds';
import type { InboxItem } from '@/services/storage/inbox';
import { isToday } from '@/services/values/dates';
import { globals } from '@/base/globals';

export type CategoryEntry = {
  url?: string | null;
  showTitlebar?: boolean;
  tipCount?: number | null;
  name?: string | null;
  oldPLogo?: string | null;
};

/** The answer of "business/index.do". */
export type LegacyHome = {
  popAd?: (AdRecord & { remark?: string | null })[] | null;
  subscription?: CategoryEntry[] | null;
  /** New messages, and the later numbers of readers of older ones. */
  box?: (Partial<InboxItem> & { id: number; defaultPicUrl?: string })[] | null;
  box2?: Pick<InboxItem, 'id' | 'hits'>[] | null;
  ad?: BannerAd[] | null;
  isLogin?: boolean;
  myAd?: BannerAd[] | null;
  /** Three pictures that dress the page for the New Year. */
  nian?: BannerAd[] | null;
};

export type TextAd = { content?: string | null; txtColor?: string | null; linkUrl?: string; showTitlebar?: boolean };
export type InboxRow = InboxItem | { ad: TextAd };

const ROWS_BETWEEN_ADS = 4;

export const textAds = (slot: 'TInboxAD' | 'TIndexTextAD'): TextAd[] => {
  const ads = globals.adConfig?.[slot]?.[slot];
  return Array.isArray(ads) ? ads.filter(Boolean) : [];
};

/** The first messages with a text ad after every fourth. */
export function withTextAds(messages: readonly InboxItem[], count: number): InboxRow[] {
  const ads = textAds('TInboxAD');
  return messages.slice(0, count).flatMap((message, index) => {
    const isFourth = (index + 1) % ROWS_BETWEEN_ADS === 0;
    const ad = isFourth ? ads[(index + 1) / ROWS_BETWEEN_ADS - 1] : undefined;
    return ad ? [message, { ad }] : [message];
  });
}

/** A message's time: " 16:05" for today's, "05-28 16:05" for others. */
export function messageTime(time?: string | null): string {
  if (!time) return '';
  const moment = dayjs(time);
  return moment.format(isToday(time) ? ' HH:mm' : 'MM-DD HH:mm');
}
