import dayjs from 'dayjs';

import type { AdRecord } from '@/services/ads/storedAds';
import { changeDecimal } from '@/services/futures/numbers';
import { globals } from '@/base/globals';

/** An ad among the rows of a list, known by its `ad`. */
export type ListAdRow = { title: ''; time: ''; ad: AdRecord };

const DAY_MS = 86_400_000;
/** 1970 began on a Thursday. */
const DAYS_BEFORE_1970 = 4;
const ROWS_BETWEEN_ADS = 4;

/** Counts weeks from Sunday to Saturday; a date alone is midnight in Greenwich, with slashes here. */
function weekOf(date: string | number | Date): number {
  const time = typeof date === 'string' && date.includes('/') ? dayjs(date).valueOf() : new Date(date).getTime();
  return Math.trunc((Math.trunc(time / DAY_MS) + DAYS_BEFORE_1970) / 7);
}

/** What the quote screens share: rounding, the weeks and months of a history, and ads in lists. */
export const QuoteUtils = {
  changeDecimal,

  isWeekEqual: (one: string | number | Date, other: string | number | Date): boolean =>
    weekOf(one) === weekOf(other),

  /** Compares the months of two dates such as "2023-05-01", whatever their years. */
  isMonthEqual: (one: string, other: string): boolean => one.split('-')[1] === other.split('-')[1],

  /** The rows with the ads of a quote channel among them. */
  handleAd: <Row>(rows: readonly Row[] | null | undefined, channelId: number | string) =>
    QuoteUtils.handleAd2(rows, channelId, 'IQuoteAD'),

  /** The rows with the slot's ads among them: one before the first row, then one after every fourth. */
  handleAd2<Row>(
    rows: readonly Row[] | null | undefined,
    id: number | string,
    slot: string,
  ): (Row | ListAdRow)[] {
    const ads = globals.adConfig?.[slot]?.[`${slot}${id}`];
    const list: (Row | ListAdRow)[] = [...(rows ?? [])];
    if (!list.length || !Array.isArray(ads)) return list;
    ads.slice(0, Math.floor(list.length / ROWS_BETWEEN_ADS) + 1).forEach((ad: AdRecord | null, order) => {
      if (ad) list.splice(order * (ROWS_BETWEEN_ADS + 1), 0, { title: '', time: '', ad });
    });
    return list;
  },
};
