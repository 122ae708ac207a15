import dayjs from 'dayjs';

/** A video in which a trader shows what is for sale or wanted. */
export type SupplyVideoItem = {
  id: number | string;
  /** A whole address, or a path below the content host. */
  feedTypeVideo?: string | null;
  /** The title that the publisher typed. */
  feedType?: string | null;
  address?: string | null;
  createAt?: string | number | null;
  /** The publisher's phone number. */
  sms?: string | null;
  /** What lists write under the cover. */
  comment?: string | null;
  coverPic?: string | null;
};

export type SupplyVideoReply = { video?: SupplyVideoItem[] | null };

/** The day on which something was published, or nothing when that is not known. */
export function dayOf(createAt: SupplyVideoItem['createAt']): string {
  const day = dayjs(createAt || null);
  return day.isValid() ? day.format('YYYY-MM-DD') : '';
}
