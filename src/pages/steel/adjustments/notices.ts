import type { PriceNotice } from '@/components/feed/AdjustPriceRowView';
import type { AdRecord } from '@/services/ads/storedAds';

type Id = number | string;

/** A notice as the server lists it: an article of whoever changes a price. */
export type NoticeRow = {
  id: Id;
  /** Whose notice it is. */
  link?: string | null;
  text?: string | null;
  time?: string | null;
  /** The change in words, such as "上调30元/吨". */
  uad?: string | null;
  defaultPicUrl?: string | null;
  logo?: string | null;
  /** Whose notifications can be switched on, and whether they are. */
  pId?: Id | null;
  push?: boolean | null;
};

export type NoticeAd = Pick<AdRecord, 'imgUrl' | 'linkUrl' | 'showTitlebar'>;

/** A page of notices with what stands above them. */
export type NoticeReply = {
  news?: NoticeRow[] | null;
  /** Words that are searched for often. */
  steel?: { category: string }[] | null;
  ad?: (NoticeAd | null)[] | null;
};

export const cardOf = ({ id, link, text, time, pId, push }: NoticeRow): PriceNotice => ({
  id,
  title: link,
  priceStr: text,
  dateTime: time,
  pid: pId,
  push,
});
