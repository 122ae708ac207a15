import type { Figure } from '@/services/futures/numbers';

import type { ReportReply } from './ExchangeReport';

export type Area = { city: string; sum?: Figure };
/** What lies in a warehouse today, and what lay there the day before. */
export type Warehouse = { warehouse?: string | null; preVolume?: Figure; volume?: Figure; change?: Figure };
export type ReceiptDay = { datetime: string; sum?: Figure; change?: Figure };

export type DailyComment = {
  id: number;
  text?: string | null;
  channelName?: string | null;
  hits?: number | null;
  time?: string | null;
  description?: string | null;
  link?: string | null;
  sharePicUrl?: string | null;
};

export type ReceiptReply = ReportReply & {
  proportion?: Area[] | null;
  /** The city whose warehouses `proportionDetail` lists. */
  city?: string | null;
  proportionDetail?: Warehouse[] | null;
  positionTotal?: ReceiptDay[] | null;
  ranking?: Warehouse[] | null;
  newsList?: DailyComment[] | null;
};
