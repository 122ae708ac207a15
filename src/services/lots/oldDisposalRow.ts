/** A notice in the lists of the older disposal board. */
export type OldDisposalRow = {
  id: number | string;
  title: string;
  city?: string | null;
  /** When it was published. */
  time?: string | null;
  defaultPicUrl?: string | null;
  /** It has pictures. */
  isImg?: boolean;
  /** It comes with documents. */
  isEnclosure?: boolean;
  /** Until when offers are taken. */
  sku_auctionBidsTime?: string | null;
};
